namespace Lumora.Career;

/// <summary>Books four weeks, collects what floats up in their shows, and reads the report.</summary>
sealed class Working(Player player) : Habit(player)
{
    /// <summary>A December with its awards is the longest.</summary>
    const float LongestMonth = 600;

    public override bool IsDue => true;

    public override void Do()
    {
        OpenPlanner();
        BookWeeks();
        Hands.Tap("btn_go");
        Hands.Until(Watch, "the month's report", LongestMonth);
        Diary.Prove(Deed.Month, () => Quest.Months.Progress, () => Hands.TapObject("btn_exitscheresult"));
    }

    /// <summary>The manager warns of tired members, and they get their drinks if there is money for them.</summary>
    void OpenPlanner()
    {
        Hands.Tap("open_schedule2");
        if (Hands.Sees("GoSche"))
            Hands.Tap(Main_controll.AllHP_Price <= Money ? "btn_hp_full" : "GoSche");
    }

    /// <summary>The group's cards first; solo cards fill the weeks that are left.</summary>
    void BookWeeks()
    {
        BookPage();
        if (Week.FirstFree == null)
            return;

        Hands.Tap("btn_solo_controll");
        BookPage();
    }

    void BookPage()
    {
        const float Dealing = 2;

        Hands.Wait(Dealing);
        while (Week.FirstFree != null && Hands.TryTap("btn_choice"))
            Hands.Wait(Hands.Glance);
    }

    bool Watch()
    {
        Hands.Snatch("btn_love");
        Hands.TryTap(Hands.Buttons(Scene.Root, "btn_go_1", "btn_go_2", "btn_go_3", "btn_go_4"));
        if (Scene.Get<award_notifi_controll>() is { } awards)
            Hands.TryTap(Hands.Buttons(awards.Node, "btn_go", "btn_go2", "BTN_go_btn2_5", "btn_go3"));

        return Scene.Get<sche_result_controll>() != null;
    }
}
