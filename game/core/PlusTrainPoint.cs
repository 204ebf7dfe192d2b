using SkiaSharp;

namespace Lumora;

/// <summary>What an idol has gained, rising over the figure. Its creator sets the shared fields just before.</summary>
public partial class PlusTrainPoint : Component
{
    /// <summary>0: HP, 1 to 6: the six lessons, 7: HP is full again.</summary>
    public static int Icon_N;
    public static long PlusPoint;
    public static float PlusPoint_HP;

    /// <summary>Shows "MAX" in place of the gain.</summary>
    public static bool MAX_point;

    /// <summary>It belongs to a running lesson and waits for its last second; HPTime_train is the lesson's length.</summary>
    public static bool TrainingNow;
    public static float HPTime_train;

    static readonly SKColor s_good = new(0, 193, 17),
        s_bad = SKColors.Red;
    static readonly string[] TrainingIcon =
    [
        "ui/icon_hp",
        "icon_60_",
        "icon_59_",
        "icon_61_",
        "icon_62_",
        "icon_63_",
        "icon_64_",
    ];

    /// <summary>While one of these is open, it makes no sound.</summary>
    static readonly string[] s_quiet =
    [
        "PRODUCING(Clone)",
        "SCHEDULE(Clone)",
        "SHOP(Clone)",
        "CONCERT(Clone)",
        "HOME(Clone)",
        "MANAGE(Clone)",
        "CASTING(Clone)",
        "INVENTORY(Clone)",
        "CASHSHOP(Clone)",
        "AhYukDae_Select(Clone)",
        "AkYukDae(Clone)",
        "ENDING(Clone)",
        "ENDING",
    ];

    Node Icon,
        PlusPoint_t;
    int _kind;
    bool _lesson,
        _max;
    long _gain;
    float _hp;

    internal static void LevelUpSound()
    {
        if (!s_quiet.Any(name => Scene.Find(name) != null))
            audio_controll.levelup();
    }

    protected override void FirstFrame()
    {
        LevelUpSound();
        Node.Alpha = 0;
        (_kind, _lesson, _max, _gain, _hp) = (Icon_N, TrainingNow, MAX_point, PlusPoint, PlusPoint_HP);
        if (_kind is < 0 or > 7)
            return;
        if (_kind == 7)
            SetData_FullHP();
        else if (!_lesson)
            (_kind == 0 ? (Action)SetData_HP : SetData)();
        else if (_kind == 0)
            After(HPTime_train - 1, SetData_HP);
        else
        {
            var (time, gain) = Lesson(_kind);
            _gain = gain;
            After(time - 1, SetData);
        }
    }

    static (float Time, long Gain) Lesson(int kind) =>
        kind switch
        {
            1 => (training_controll.PracTrain_time, training_controll.Plus_Prac_T_pt),
            2 => (training_controll.RecoTrain_time, training_controll.Plus_Reco_T_pt),
            3 => (training_controll.VeraTrain_time, training_controll.Plus_Vera_T_pt),
            4 => (training_controll.ActTrain_time, training_controll.Plus_Act_T_pt),
            5 => (training_controll.WriteTrain_time, training_controll.Plus_Write_T_pt),
            _ => (training_controll.CompTrain_time, training_controll.Plus_Comp_T_pt),
        };

    void SetData_FullHP()
    {
        PlusPoint_t.LetterSize = 51;
        Show(0, "+FULL", s_good, "Short_anim");
    } // its neighbours have one, too

    void SetData_HP() => Show(0, _hp >= 0 ? $"+{_hp}" : $"{_hp}", _hp >= 0 ? s_good : s_bad, "Short_anim");

    void SetData()
    {
        if (_lesson)
            Node.ToFront();
        Show(
            _kind,
            _max ? "MAX"
                : _gain < 1 ? "1"
                : text_change(_gain),
            SKColors.Black,
            _lesson ? "Long_anim" : "Short_anim"
        );
    }

    internal static string text_change(long gain) =>
        gain switch
        {
            < 1_000 => $"+{gain:n0}",
            < 1_000_000 => $"+{gain / 1_000:n0}K",
            < 1_000_000_000 => $"+{gain / 1_000_000:n0}M",
            _ => $"+{gain / 1_000_000_000:n0}B",
        };

    void Show(int icon, string text, SKColor colour, string state)
    {
        Node.Alpha = 1;
        Icon.Sprite = TrainingIcon[icon];
        PlusPoint_t.Text = text;
        PlusPoint_t.TextColour = colour;
        Node.PlayState(state);
        After(1, Node.Remove);
    }
}
