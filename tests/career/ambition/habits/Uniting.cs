namespace Lumora.Career;

/// <summary>The joint concert: every group on one stage.</summary>
sealed class Uniting(Player player) : Habit(player)
{
    const float LongestConcert = 900;

    /// <summary>Its date opens with this one.</summary>
    const int LastHallBefore = 11;

    static readonly string[] s_onward = ["next_1", "next_2", "next_3", "concert_start_before", "btn_next_step"];

    public bool IsDone { get; private set; }

    public override bool IsDue =>
        !IsDone
        && Group.Count == Group.MostGroups
        && concert_result_cont.all_sell_check >= LastHallBefore
        && Venue.Of(Venue.Joint).Rent <= Money
        && !schedule_controll.IsDecember
        && Hands.Sees("concert_open");

    public override void Do()
    {
        Hands.Tap("concert_open", "btn_16", "btn_next_go");
        Hands.Tap("group_selec_1", "group_selec_2", "group_selec_3", "group_selec_4", "nect_allcon_3");
        Hands.Until(Watch, "the end of the joint concert", LongestConcert);
        Hands.Tap("select_gem", "_exit");
        IsDone = true;
    }

    bool Watch()
    {
        Hands.TryTap(s_onward);
        return Scene.Get<allcon_result>() != null;
    }
}
