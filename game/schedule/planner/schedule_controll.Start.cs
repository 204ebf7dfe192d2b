namespace Lumora;

/// <summary>The month begins, and the planner becomes the frame of its scenes.</summary>
public partial class schedule_controll : IOutlastsTutorial
{
    /// <summary>What the planner is called among the open panels while its month runs.</summary>
    public const string RunningName = "NowSchedule";

    const float HighlightSeconds = .5f;

    /// <summary>The steps of the awards in which the winners speak, and the one that follows them.</summary>
    const float FirstSpeech = 10.1f;
    const float AfterSpeeches = AwardStep.MainPrize;

    /// <summary>The weeks that are not running are so faint.</summary>
    const float RestingAlpha = .4f;

    /// <summary>Skips the speeches of the awards.</summary>
    public static Node? skip_btn_static;

    Node skip_btn,
        auto_icon,
        btn_sche_exit;

    /// <summary>The four weeks above the scene, and what each shows there.</summary>
    Node[] week_slot = [];
    Node[] running_icon = [];
    Node[] running_ring = [];

    public bool IsRunning => running_view.Active;

    bool IOutlastsTutorial.IsUnderWay => IsRunning;

    public void btn_go()
    {
        RealBtn_go();
        if (!Tutorial_controll.Runs || !IsRunning)
            return;

        TUTORIAL.Tuto_Step_N = GuideStep.StartMonth;
        Tutorial_controll.Advance();
    }

    public void RealBtn_go()
    {
        if (IsRunning)
            return;

        if (Week.FirstFree != null)
        {
            Main_controll.notifi_7();
            return;
        }

        Panels.Enter(Node, back: null, holds: true, RunningName);
        Week.Begin(1);
        StoreExperience();
        audio_controll.concept_song();

        ShowRunningView();
        GetHPFirst();
        SetIdolThumnails();
        Every(HighlightSeconds, week_controll);
    }

    /// <summary>Only the running week is bright.</summary>
    public void week_controll()
    {
        if (Week.Running is not { } running)
            return;

        foreach (var week in Week.All)
        {
            var tint = Styles.Colour(week == running ? "white" : "taken");
            week_img_array1[week.Slot].Tint = tint;
            week_img_array2[week.Slot].Tint = tint;
            week_slot[week.Slot].Alpha = week == running ? 1 : RestingAlpha;
        }

        if (running == Week.Last)
            Cancel(week_controll);
    }

    static bool CanSkipAwards => talk_box_talk_controll.award_int is >= FirstSpeech and < AfterSpeeches;

    /// <summary>The button is there as long as it does something. Each step of the awards asks for it.</summary>
    public static void OfferAwardSkip() => skip_btn_static?.Active = CanSkipAwards;

    public void award_skip()
    {
        if (!CanSkipAwards)
            return;

        talk_box_talk_controll.award_int = AfterSpeeches;
        Scene.Find<talk_box_talk_controll>("talk_box_text(Clone)")?.award_controll();
        OfferAwardSkip();
    }

    void ShowRunningView()
    {
        Cancel(update_class);
        week_img_array1 = running_icon; // the others fade away with their view
        week_img_array2 = running_ring;
        update_class();

        booking_view.Active = false;
        running_view.Active = true;
        auto_icon.Active = shop_controll.BUFF_AUTO == 1;
        trophy_iocn.Active = false;
    }
}
