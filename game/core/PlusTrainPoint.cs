namespace Lumora;

/// <summary>What an idol can gain: strength, or one of the six things that lessons teach.</summary>
public enum Gain
{
    HP = 0,
    Practice = 1,
    Recording = 2,
    Variety = 3,
    Acting = 4,
    Writing = 5,
    Composing = 6,
    FullHP = 7,
}

/// <summary>What an idol has gained, rising over the figure. Its creator sets the shared fields just before.</summary>
public class PlusTrainPoint : Component
{
    /// <summary>So long it is seen. That of a lesson takes the lesson's last second.</summary>
    const float Seconds = 1;

    /// <summary>Nobody learns nothing.</summary>
    const string Least = "1";

    const float FullLetterSize = 51;
    const string ShortRise = "Short_anim";
    const string LongRise = "Long_anim";

    /// <summary>The number of <see cref="Kind"/>.</summary>
    public static int Icon_N;
    public static long PlusPoint;
    public static float PlusPoint_HP;

    /// <summary>Shows "MAX" in place of the gain.</summary>
    public static bool MAX_point;

    /// <summary>It belongs to a running lesson and waits for its last second.</summary>
    public static bool TrainingNow;

    /// <summary>The length of the lesson that a change of HP waits for.</summary>
    public static float HPTime_train;

    static readonly Dictionary<Gain, string> TrainingIcon = new()
    {
        [Gain.HP] = "ui/icon_hp",
        [Gain.Practice] = "icon_60_",
        [Gain.Recording] = "icon_59_",
        [Gain.Variety] = "icon_61_",
        [Gain.Acting] = "icon_62_",
        [Gain.Writing] = "icon_63_",
        [Gain.Composing] = "icon_64_",
        [Gain.FullHP] = "ui/icon_hp",
    };

    /// <summary>While one of these is open, it makes no sound.</summary>
    static readonly string[] s_quiet =
    [
        "PRODUCING(Clone)",
        "SCHEDULE(Clone)",
        "SHOP(Clone)",
        "CONCERT(Clone)",
        "MANAGE(Clone)",
        "CASTING(Clone)",
        "INVENTORY(Clone)",
        "AhYukDae_Select(Clone)",
        "AkYukDae(Clone)",
        "ENDING(Clone)",
    ];

    Node Icon,
        PlusPoint_t;

    // This label's own copies of the shared fields.
    Gain Icon_N_pv;
    bool TrainingNow_pv;
    bool _isMax;
    long PlusPoint_pv;
    float PlusPoint_HP_pv;
    float _lessonSeconds;

    /// <summary>What the next label shows.</summary>
    public static Gain Kind
    {
        get => (Gain)Icon_N;
        set => Icon_N = (int)value;
    }

    internal static void LevelUpSound()
    {
        if (!s_quiet.Any(name => Scene.Find(name) != null))
            audio_controll.levelup();
    }

    /// <summary>At once, for the next label may be made before this one's first frame.</summary>
    protected override void Created()
    {
        Node.Alpha = 0;

        Icon_N_pv = Kind;
        TrainingNow_pv = TrainingNow;
        _isMax = MAX_point;
        PlusPoint_pv = PlusPoint;
        PlusPoint_HP_pv = PlusPoint_HP;
        _lessonSeconds = HPTime_train;
    }

    protected override void FirstFrame()
    {
        LevelUpSound();
        if (!Enum.IsDefined(Icon_N_pv))
            return;

        if (Icon_N_pv == Gain.FullHP)
            SetData_FullHP();
        else if (TrainingNow_pv)
            WaitForLesson();
        else if (Icon_N_pv == Gain.HP)
            SetData_HP();
        else
            SetData();
    }

    void WaitForLesson()
    {
        if (Icon_N_pv == Gain.HP)
        {
            After(_lessonSeconds - Seconds, SetData_HP);
            return;
        }

        var lesson = Lesson.Of(Icon_N_pv);
        PlusPoint_pv = lesson.Points;
        After(lesson.Seconds - Seconds, SetData);
    }

    void SetData_FullHP()
    {
        // Small letters, for its neighbours have one, too.
        PlusPoint_t.LetterSize = FullLetterSize;
        Show("+FULL", Styles.Colour("green"), ShortRise);
    }

    void SetData_HP()
    {
        if (PlusPoint_HP_pv >= 0)
            Show($"+{PlusPoint_HP_pv:0.#}", Styles.Colour("green"), ShortRise);
        else
            Show($"{PlusPoint_HP_pv:0.#}", Styles.Colour("red"), ShortRise);
    }

    void SetData()
    {
        if (TrainingNow_pv)
        {
            Node.ToFront();
            _isMax = MAX_point;
        }

        var text = _isMax ? "MAX" : text_change(PlusPoint_pv);
        Show(text, Styles.Colour("black"), TrainingNow_pv ? LongRise : ShortRise);
    }

    internal static string text_change(long points) =>
        points switch
        {
            < 1 => Least,
            < 1_000 => $"+{points:n0}",
            < 1_000_000 => $"+{points / 1_000:n0}K",
            < 1_000_000_000 => $"+{points / 1_000_000:n0}M",
            _ => $"+{points / 1_000_000_000:n0}B",
        };

    void Show(string text, Colour colour, string rise)
    {
        Node.Alpha = 1;
        Icon.Sprite = TrainingIcon[Icon_N_pv];
        PlusPoint_t.Text = text;
        PlusPoint_t.TextColour = colour;
        Node.PlayState(rise);
        After(Seconds, Node.Remove);
    }
}
