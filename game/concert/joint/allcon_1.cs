namespace Lumora;

/// <summary>The street before the joint concert: fans arrive, and after six seconds the doors are open.</summary>
public class allcon_1 : Component
{
    const int WaitingRow = 2268;
    const string DoorsOpenRow = "2269";

    const float DotSeconds = .3f;
    const float WalkSeconds = 4;
    const float ChatSeconds = 2;

    static readonly DiceRange s_chatRows = new(2270, 2273);

    /// <summary>The looks of the four passers-by.</summary>
    static readonly int[][] s_companies =
    [
        [137, 138, 139, 140],
        [139, 136, 140, 138],
        [139, 138, 137, 140],
        [139, 137, 138, 140],
    ];

    /// <summary>The ends of the scene: in each, another one of the four jumps for joy and says nothing.</summary>
    static readonly string[] s_ends =
    [
        "Animation/street_img",
        "Animation/street_img 1",
        "Animation/street_img 2",
        "Animation/street_img 3",
    ];
    static readonly DiceRange s_endLots = new(2, 6);

    Node content_text,
        fan_motion,
        idol_head,
        idol_hat,
        light,
        stick,
        deco;
    Node[] head = [],
        clo = [],
        legs = [],
        talk_box = [],
        talk_box_text = [],
        light_stick = [];

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        content_text_con1();
        DressPassersBy();
        foreach (var readyMade in light_stick)
            GroupStick.Show(Group.First, readyMade, stick, light, deco);

        After(WalkSeconds, ani_cont);
        fan_motion.Animation = "Animation/fan_1";

        if (Group.First.MemberAt(0) is { } idol)
            Wardrobe.DressHead(idol_head, idol_hat, idol);
    }

    void DressPassersBy()
    {
        foreach (var (i, look) in s_companies.PickOne()!.Select(FanLook.Numbered).Index())
        {
            head[i].Sprite = look.Head;
            clo[i].Sprite = look.Clothes;
            legs[i].Sprite = look.Legs;
        }
    }

    // ---------------------------------------------------------------- the waiting text

    void content_text_con1() => ShowWaiting("", then: content_text_con2);

    void content_text_con2() => ShowWaiting(".", then: content_text_con3);

    void content_text_con3() => ShowWaiting("..", then: content_text_con4);

    void content_text_con4() => ShowWaiting("...", then: content_text_con1);

    void ShowWaiting(string dots, Action then)
    {
        content_text.Text = text_controll.data[WaitingRow] + dots;
        After(DotSeconds, then);
    }

    // ---------------------------------------------------------------- at the doors

    void ani_cont()
    {
        foreach (var words in talk_box_text)
            words.Row = $"{s_chatRows.Roll()}";

        var jumper = s_endLots.Roll() - s_endLots.From;
        fan_motion.Animation = s_ends[jumper];
        foreach (var (i, bubble) in talk_box.Index())
        {
            bubble.Active = i != jumper;
            head[i].Parent!.Animation = i == jumper ? "delete/fan_motion_1" : "delete/allcon_adu";
        }

        CancelAll();
        content_text.Row = DoorsOpenRow;
        After(ChatSeconds, next);
    }

    void next()
    {
        Node.Active = false;
        Node.Above<concert_controll>()?.main_3_cont();
    }
}
