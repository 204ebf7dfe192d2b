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

    Gain _kind;
    bool _inLesson;
    bool _isMax;
    long _points;
    float _hp;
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

        _kind = Kind;
        _inLesson = TrainingNow;
        _isMax = MAX_point;
        _points = PlusPoint;
        _hp = PlusPoint_HP;
        _lessonSeconds = HPTime_train;
    }

    protected override void FirstFrame()
    {
        LevelUpSound();
        if (!Enum.IsDefined(_kind))
            return;

        if (_kind == Gain.FullHP)
            SetData_FullHP();
        else if (_inLesson)
            WaitForLesson();
        else if (_kind == Gain.HP)
            SetData_HP();
        else
            SetData();
    }

    void WaitForLesson()
    {
        if (_kind == Gain.HP)
        {
            After(_lessonSeconds - Seconds, SetData_HP);
            return;
        }

        var lesson = Lesson.Of(_kind);
        _points = lesson.Points;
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
        if (_hp >= 0)
            Show($"+{_hp}", Styles.Colour("green"), ShortRise);
        else
            Show($"{_hp}", Styles.Colour("red"), ShortRise);
    }

    void SetData()
    {
        if (_inLesson)
        {
            Node.ToFront();
            _isMax = MAX_point;
        }

        var text = _isMax ? "MAX" : text_change(_points);
        Show(text, Styles.Colour("black"), _inLesson ? LongRise : ShortRise);
    }

    internal static string text_change(long points) =>
        points switch
        {
            < 1 => "1",
            < 1_000 => $"+{points:n0}",
            < 1_000_000 => $"+{points / 1_000:n0}K",
            < 1_000_000_000 => $"+{points / 1_000_000:n0}M",
            _ => $"+{points / 1_000_000_000:n0}B",
        };

    void Show(string text, Colour colour, string rise)
    {
        Node.Alpha = 1;
        Icon.Sprite = TrainingIcon[_kind];
        PlusPoint_t.Text = text;
        PlusPoint_t.TextColour = colour;
        Node.PlayState(rise);
        After(Seconds, Node.Remove);
    }
}
