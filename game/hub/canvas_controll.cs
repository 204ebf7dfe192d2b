namespace Lumora;

/// <summary>The canvas of the whole game: room for the banner, and the clocks of the city.</summary>
public partial class canvas_controll : Component
{
    /// <summary>A banner at the top takes so much room.</summary>
    const float Banner = 150;

    /// <summary>Where the idols' small talk is shown.</summary>
    const float TalkOverBanner = 1545;
    const float TalkBelowTabs = 1071;

    /// <summary>In such steps it goes down until no open drawer of a tab covers it.</summary>
    const float TalkStep = 84;

    public static canvas_controll? canvas_Controll_;
    public static Company_controll? _company_controll2;

    Node? top_panel_1,
        top_panel_2;

    protected override void Created() => canvas_Controll_ = this;

    protected override void FirstFrame() => Start();

    /// <summary>Brings rooms, layout and the city's clocks up to date; some features ask for it again.</summary>
    public void Start()
    {
        _company_controll2 = Scene.Root.Find("INFO")?.Get<Company_controll>();
        office_controll.OnView?.office_scroll_check();
        Places.Home?.idol_home_check();
        ScreenSetting();
        ResumeDevelopments();
        ResumeGemClock();
    }

    /// <summary>Without a banner the bars at the top use its place.</summary>
    public void ScreenSetting()
    {
        var hasNoBanner = shop_controll.BUFF_AD != 0;
        var lift = hasNoBanner ? Banner : 0;
        top_panel_1?.Y = lift;
        top_panel_2?.Y = lift;
        PlaceTalk();
        if (hasNoBanner)
            Main_controll.produ_concert_sell_controll();
    }

    /// <summary>The idols talk over the banner. Without it they talk below the tabs and their open drawers.</summary>
    public void PlaceTalk()
    {
        if (top_panel_1?.Find("TalkBox") is not { } talk)
            return;

        if (shop_controll.BUFF_AD == 0)
        {
            talk.Y = TalkOverBanner;
            return;
        }

        talk.Y = TalkBelowTabs;
        var tabs = Scene.Root.Below<SlidingTab>().ToList();
        while (tabs.Any(tab => tab.IsOpenBeside(talk)))
            talk.Y -= TalkStep;
    }

    // ---------------------------------------------------------------- the city's developments

    void ResumeDevelopments()
    {
        foreach (var bench in Workbench.All.Where(bench => bench is { IsInUse: true, SecondsLeft: >= 0 }))
            Count(bench);
    }

    /// <summary>Counts the seconds of a bench until its work is done.</summary>
    public void Count(Workbench bench)
    {
        Action[] clocks = [artrium_devtime_1, artrium_devtime_2, artrium_devtime_3];
        Repeat(clocks[bench.Number - 1]);
    }

    /// <summary>A clock that runs already is not started again, or it would run twice as fast.</summary>
    void Repeat(Action clock)
    {
        if (!IsArmed(clock))
            Every(1, clock, first: 0);
    }

    void artrium_devtime_1() => Develop(Workbench.Iron, artrium_devtime_1);

    void artrium_devtime_2() => Develop(Workbench.Bricks, artrium_devtime_2);

    void artrium_devtime_3() => Develop(Workbench.Apples, artrium_devtime_3);

    void Develop(Workbench bench, Action clock)
    {
        bench.SecondsLeft--;
        bench.SecondsGone++;
        if (bench.SecondsLeft < 0)
            Cancel(clock);
    }

    // ---------------------------------------------------------------- the city's gems

    void ResumeGemClock()
    {
        CITY_controll.ab_time = CITY_controll.SecondsToGems;
        if (CITY_controll.ab_time >= 0 && artrium_controll.ab_int >= 1)
            Repeat(ab_time);
    }

    /// <summary>Gems can be picked up in the city when this has run out.</summary>
    void ab_time()
    {
        CITY_controll.ab_time--;
        CITY_controll.SecondsToGems = CITY_controll.ab_time;

        if (CITY_controll.ab_time < 0)
            Cancel(ab_time);
    }

    public void repeat_ab_time()
    {
        CITY_controll.ab_time = CITY_controll.SecondsToGems;
        Repeat(ab_time);
    }

    public void repeat_cancle() => Cancel(ab_time);

    // ---------------------------------------------------------------- for everybody

    /// <summary>The purse above all panels opens the cash shop.</summary>
    public void open_cashshop_money() => Main_controll._Main_controll2?.open_cashshop_money();

    public void open_cashshop_gamstone() => Main_controll._Main_controll2?.open_cashshop_gamstone();

    public void open_cashshop_pinkgamstone() => Main_controll._Main_controll2?.open_cashshop_pinkgamstone();

    /// <summary>Shows the company's level and experience anew.</summary>
    public static void _info_check() => _company_controll2?.Start();

    /// <summary>Shows everything anew after a change of the language.</summary>
    public static void loop_check()
    {
        text_controll.SetLang_Int();
        Money_controll.G_controll();
        date_controll.date_update();
        Scene.Find<date_controll>("Text_cont")?.weather_controll();
    }
}
