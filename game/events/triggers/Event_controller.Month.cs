namespace Lumora;

/// <summary>The stories at the end of a month.</summary>
public partial class Event_controller
{
    /// <summary>Seconds between the month's report and a story that comes by chance.</summary>
    const float AfterReportSeconds = 3;

    const int FanSiteStory = 87;

    /// <summary>1 when a scene of this kind has been played since its story was last tried.</summary>
    public static int Shooting_event,
        Veriaty_event,
        Fcountdown_event,
        Radio_event,
        FirstPitch_event;

    /// <summary>Whom the story of each would be about.</summary>
    public static Character? ShootingIdol,
        VarietyIdol,
        CountdownIdol,
        RadioIdol,
        FirstPitchIdol;

    /// <summary>
    /// A story that waits for its popup keeps its idol, whatever is written to the shared field meanwhile.
    /// </summary>
    sealed record Waiting(int Story, Character Idol);

    Waiting? _afterReport;

    /// <summary>Each scene that was played gets one chance.</summary>
    public void TrySceneStories()
    {
        TryScene(ref Shooting_event, ShootingIdol, EventFromShooting);
        TryScene(ref Veriaty_event, VarietyIdol, EventFromVeraPyojung);
        TryScene(ref Fcountdown_event, CountdownIdol, EventFromFcountdown);
        TryScene(ref Radio_event, RadioIdol, EventFromRadio);
        TryScene(ref FirstPitch_event, FirstPitchIdol, EventFromFirstPitch_s);
    }

    static void TryScene(ref int wasPlayed, Character? idol, Action trigger)
    {
        if (NowEvent || wasPlayed != 1)
            return;

        wasPlayed = 0;
        var hasNoGroupAnyMore = idol is { Group: null };
        if (hasNoGroupAnyMore)
            return;

        Event.EventIdol_Number = idol?.Id ?? Event.EventIdol_Number;
        trigger();
    }

    public void EventFromFestival() => TellRarely(story: 79);

    public void EventFromVeriaty() => Tell(80);

    public void EventFromVeriaty_s() => Tell(81);

    public void EventFromFirstPitch_s() => TellRarely(story: 82);

    public void EventFromRadio() => TellRarely(story: 83);

    public void EventFromFcountdown() => TellRarely(story: 84);

    public void EventFromVeraPyojung() => TellRarely(story: 85);

    public void EventFromShooting() => TellRarely(story: 86);

    /// <summary>1 once a fan has opened a site, which happens once in a game.</summary>
    public static int HomeMaster
    {
        get => Store.Int("HomeMaster");
        set => Store.Set("HomeMaster", value);
    }

    public void EventFromHomeMaster()
    {
        if (NowEvent || HomeMaster != 0 || Dice.Int(0, Chances.Lots) >= Chances.FanSiteLots)
            return;

        HomeMaster = 1;
        Tell(FanSiteStory);
    }

    /// <summary>Draws whether something happens shortly after the month's report.</summary>
    public void InvokeRandomTimeFromSche()
    {
        if (NowEvent || Group.Current.Members.Count == 0)
            return;

        if (Chances.AfterReport.For(Dice.Int(0, Chances.Lots)) is not { } drawn)
            return;

        var idol = drawn.About switch
        {
            Whom.Anybody => DrawMember()!,
            Whom.FirstMember => Group.Current.Members[0],
            _ => new(Event.EventIdol_Number),
        };
        if (!drawn.Fits(idol))
            return;

        Event.Event_N = drawn.Story;
        Event.EventIdol_Number = idol.Id;
        _afterReport = new(drawn.Story, idol);
        After(AfterReportSeconds, RandomTimeFromSche);
    }

    /// <summary>Who has opened the next panel meanwhile is not disturbed.</summary>
    public void RandomTimeFromSche()
    {
        var (story, idol) = _afterReport ?? new(Event.Event_N, new(Event.EventIdol_Number));
        CacleInvokeRandomTimeFromSche();
        if (Chances.AfterReport.Any(chance => chance.Story == story))
            Tell(story, idol);
    }
}
