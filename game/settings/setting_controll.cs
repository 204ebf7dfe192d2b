namespace Lumora;

/// <summary>The settings: sound, language, what is seen on the main screen, and the ways to everything else.</summary>
public partial class setting_controll : Component, ISpeaks
{
    const string SilentRow = "2286",
        TalkingRow = "2287";

    /// <summary>0: sound is on, 1: it is off.</summary>
    public static int sound_int
    {
        get => Store.Int("sound_int");
        set => Store.Set("sound_int", value);
    }

    /// <summary>0: weather is shown, 1: it is not.</summary>
    public static int weather_on_off
    {
        get => date_controll.weather_on_off;
        set => date_controll.weather_on_off = value;
    }

    /// <summary>The idols say nothing on the main screen.</summary>
    public static bool IdolsAreSilent
    {
        get => Store.Int("Talkbox_on_off") == 1;
        set => Store.Set("Talkbox_on_off", value ? 1 : 0);
    }

    Node sound,
        sound_icon,
        weather,
        talk,
        talk_text,
        question;
    Node[] language = [];

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, btn_exit, holds: true);

        ShowState();
    }

    void ISpeaks.change_lang() => ShowState();

    void ShowState()
    {
        sound.On = sound_int == 0;
        sound_icon.Sprite = sound.On ? "ui/do_sound_on" : "ui/do_sound_off";
        weather.On = weather_on_off == 0;

        talk.On = !IdolsAreSilent;
        talk_text.Row = IdolsAreSilent ? SilentRow : TalkingRow;

        foreach (var choice in language)
            choice.On = choice.Name == "language_" + lang_int;
    }

    // ---------------------------------------------------------------- switches

    public void btn_sound()
    {
        sound_int = 1 - sound_int;
        company_logo_controll.SetSound(sound_int);
        audio_controll.btn_1();
        ShowState();
    }

    public void btn_weather()
    {
        audio_controll.btn_1();
        weather_on_off = 1 - weather_on_off;
        Scene.Find<date_controll>("Text_cont")?.weather_controll();
        ShowState();
    }

    public void Talkbox_Btn()
    {
        audio_controll.btn_1();
        IdolsAreSilent = !IdolsAreSilent;
        if (IdolsAreSilent)
            Talkbox_controll.Bubble.SetFalseTalkbox();
        else
            Talkbox_controll.Bubble.InvokeAgain();

        ShowState();
    }

    // ---------------------------------------------------------------- ways to other panels

    public void btn_attendance()
    {
        Attend_Setting = !ATTENDANCE.IsClaimedToday;
        audio_controll.btn_1();
        Main_controll.Attendance_open();
    }

    public void btn_notice() => Open("Prefab/NOTICE");

    public void btn_coupon() => Open("Prefab/COUPON");

    public void btn_backup() => Open("Prefab/BACKUP");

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
