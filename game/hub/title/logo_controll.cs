namespace Lumora;

/// <summary>The title: the best idols dance, the fans gather, and a tap leads to the main screen.</summary>
public partial class logo_controll : Component
{
    const int StandInDances = 4;
    const string TapToStartRow = "1374";

    /// <summary>How full the loading bar is after each step, of a hundred.</summary>
    const int GaugeAtStart = 80;
    const int GaugeAfterRanking = 85;
    const int GaugeAfterName = 87;
    const int GaugeAfterIdols = 90;

    /// <summary>The languages of the pictures in logo_. Chinese has only one; English stands in.</summary>
    static readonly Language[] s_logos =
    [
        Language.Korean,
        Language.English,
        Language.Portuguese,
        Language.Japanese,
        Language.SimplifiedChinese,
        Language.Thai,
    ];

    /// <summary>The dance of a new player's stand-in.</summary>
    public static int random_idol_dance_N;

    Node? Plz_t,
        notice_twi;
    Node[] logo_ = [];

    Action? _entered;

    /// <summary>Waits for the tap on the title, for what it would hide.</summary>
    public static void WhenEntered(Action call)
    {
        if (Scene.Root.Find("MAIN")?.Get<logo_controll>() is { } title)
            title._entered = title._entered - call + call; // once, however often it is asked for
        else
            call();
    }

    protected override void Created()
    {
        if (Producing_controll.concetp_string == "")
            random_idol_dance_N = Dice.Int(0, StandInDances);

        notice_twi?.Active = Addresses.Post != "";
    }

    protected override void FirstFrame()
    {
        Panels.Enter(Node, back: null, holds: true);
        MainPlayerprefs.Gauge(GaugeAtStart);
        FindBestIdols();
        lang();

        light_controll_1();
        audio_controll.title_sound();
        Plz_t?.Row = TapToStartRow;
        Every(Gathering.StepSeconds, fan_plus_check, first: 1);
        Check_NewForceUpdate_ByVersion();
    }

    /// <summary>The game's name in the player's language.</summary>
    public void lang()
    {
        var language = Language.Chosen.IsChinese ? Language.SimplifiedChinese : Language.Chosen;
        var shown = s_logos.Contains(language) ? language : Language.English;
        for (var i = 0; i < logo_.Length; i++)
            logo_[i].Active = s_logos.ElementAtOrDefault(i) == shown;

        MainPlayerprefs.Gauge(GaugeAfterName);
    }

    public void btn_tap_to_the_start()
    {
        Node.Active = false;
        broa_opening.Resume();

        Scene.Find<date_controll>("Text_cont")?.weather_controll();
        PlugIn_controller._PlugIn_controller?.RequestBanner();
        company_logo_controll.SetSound(setting_controll.sound_int);
        audio_controll.SwitchEffects(true);
        audio_controll.main_song();

        Node.Remove();
        _entered?.Invoke();
    }

    public void btn_tiw() => Device.Now.OpenWeb(Addresses.Post);
}
