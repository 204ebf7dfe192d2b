namespace Lumora;

/// <summary>The settings: sound, language, what is seen on the main screen, and the ways to everything else.</summary>
public partial class setting_controll : Component, ISpeaks
{
    /// <summary>The language's code: "1" Korean, "2" English, "3" Portuguese, "4" Japanese, "5" and "6" Chinese, "7" Thai, "8" Spanish.</summary>
    public static string lang_int = "2";

    /// <summary>0: sound is on, 1: it is off.</summary>
    public static int sound_int;

    /// <summary>0: weather is shown, 1: it is not.</summary>
    public static int weather_on_off
    {
        get => date_controll.weather_on_off;
        set => date_controll.weather_on_off = value;
    }

    /// <summary>The attendance board lies over the settings.</summary>
    public static bool Attend_Setting;

    /// <summary>What its button opens. A button whose panel is not there is not shown.</summary>
    static readonly (string Button, string Panel)[] s_ways =
    [
        ("attendance", "Prefab/ATTENDANCE"),
        ("coupon", "Prefab/COUPON"),
        ("backup", "Prefab/BACKUP"),
        ("achievements", "Prefab/ACHIEVEMENTS"),
    ];

    Node sound,
        sound_icon,
        weather,
        talk,
        talk_row,
        talk_text,
        question;
    Node[] language = [];

    public static ITalkbox? Talkbox => Scene.Root.Find("TalkBox")?.Get<ITalkbox>();

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, btn_exit, true);
        foreach (var (button, panel) in s_ways)
            Node.Find(button)!.Active = Resources.Find(panel, ".xml") != null;
        ShowState();
    }

    void ISpeaks.change_lang() => ShowState();

    void ShowState()
    {
        sound_int = Store.Int("sound_int");
        weather_on_off = Store.Int("weather_on_off");
        var silent = Store.Int("Talkbox_on_off") == 1;
        sound.On = sound_int == 0;
        sound_icon.Sprite = sound_int == 0 ? "ui/do_sound_on" : "ui/do_sound_off";
        weather.On = weather_on_off == 0;
        talk_row.Active = Talkbox != null;
        talk.On = !silent;
        talk_text.Row = silent ? "2286" : "2287";
        foreach (var choice in language)
            choice.On = choice.Name == "language_" + lang_int;
    }

    // ---------------------------------------------------------------- switches

    public void btn_sound()
    {
        Store.Set("sound_int", sound_int = 1 - sound_int);
        company_logo_controll.SetSound(sound_int);
        audio_controll.btn_1();
        ShowState();
    }

    public void btn_weather()
    {
        audio_controll.btn_1();
        Store.Set("weather_on_off", weather_on_off = 1 - weather_on_off);
        Scene.Find<date_controll>("Text_cont")?.weather_controll();
        ShowState();
    }

    public void Talkbox_Btn()
    {
        audio_controll.btn_1();
        var silent = Store.Int("Talkbox_on_off") == 0;
        Store.Set("Talkbox_on_off", silent ? 1 : 0);
        if (silent)
            Talkbox?.SetFalseTalkbox();
        else
            Talkbox?.InvokeAgain();
        ShowState();
    }

    // ---------------------------------------------------------------- ways to other panels

    public void btn_attendance()
    {
        Attend_Setting = true;
        Open("Prefab/ATTENDANCE");
    }

    public void btn_notice() => Open("Prefab/NOTICE");

    public void btn_coupon() => Open("Prefab/COUPON");

    public void btn_backup() => Open("Prefab/BACKUP");

    public void btn_achievements() => Open("Prefab/ACHIEVEMENTS");

    public void btn_credits() => Open("Prefab/CREDITS");

    public void btn_share()
    {
        audio_controll.btn_1();
        UIManager.Share();
    }

    public void btn_report()
    {
        audio_controll.btn_1();
        notification_controll.Show(Notice.Report, Node.Name);
    }

    void Open(string panel)
    {
        audio_controll.btn_1();
        Main_controll.Open(panel, Node.Name);
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }
}

/// <summary>The idols' words on the main screen, which the settings switch on and off.</summary>
public interface ITalkbox
{
    void InvokeAgain();
    void SetFalseTalkbox();
}
