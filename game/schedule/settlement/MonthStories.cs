namespace Lumora;

/// <summary>The stories that a month's work may bring at its end. The first one that begins stops all others.</summary>
static class MonthStories
{
    const int February = 2;
    const int September = 9;

    /// <summary>After so many months a fan may open a site for the group.</summary>
    const int MonthsForFanSite = 10;

    /// <summary>So many shows of a kind are a jubilee.</summary>
    const int Jubilee = 100;

    /// <summary>The month that has just begun belongs to the sports day.</summary>
    public static bool IsSportsMonth => date_controll.month is February or September;

    /// <summary>Every member gives each story a chance of its own, until one of them is too worn out.</summary>
    public static void Try()
    {
        var group = Group.Current;
        if (group[GroupKeys.HomeMasterTold] == 0)
            group[GroupKeys.HomeMaster]++;

        if (IsSportsMonth || Scene.Get<Event_controller>() is not { } events)
            return;

        foreach (var (place, member) in schedule_controll.Ranking.Index())
        {
            TryGroupStories(events, group);

            var isLoaded = place < schedule_controll.Idol_HP.Length;
            var hp = isLoaded ? schedule_controll.Idol_HP[place] : member.HP;
            if (events.TryWornOut(member, hp))
                return;
        }
    }

    static void TryGroupStories(Event_controller events, Group group)
    {
        if (group[GroupKeys.HomeMasterTold] == 0 && group[GroupKeys.HomeMaster] >= MonthsForFanSite)
            events.EventFromHomeMaster();

        events.TrySceneStories();

        if (group[GroupKeys.FestivalsTold] == 0 && group[GroupKeys.Festivals] >= Jubilee)
            events.EventFromFestival();

        TrySoloJubilees(events);

        if (group[GroupKeys.VarietyShowsTold] == 0 && group[GroupKeys.VarietyShows] >= Jubilee)
            events.EventFromVeriaty();
    }

    static void TrySoloJubilees(Event_controller events)
    {
        var soloists = Week.All.Where(week => week.PlayedJob is { IsSolo: true }).Select(week => week.Soloist).ToList();
        foreach (var member in schedule_controll.Ranking.Where(soloists.Contains))
        {
            if (member.SoloVarietyTold || member.SoloVarietyShows < Jubilee || Event_controller.NowEvent)
                continue;

            Event.EventIdol_Number = member.Id;
            events.EventFromVeriaty_s();
        }
    }
}
