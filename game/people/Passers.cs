namespace Lumora;

/// <summary>The head of some trainee: its grade, its number there, and whether a boy's clothes go with it.</summary>
readonly record struct RandomHead(string Grade, int Number, bool Boy)
{
    /// <summary>How many heads there are of each grade; the first ones are boys.</summary>
    static readonly (string Grade, int Heads, int Boys)[] s_grades =
    [
        ("f", 30, 15),
        ("d", 30, 15),
        ("c", 30, 15),
        ("b", 20, 12),
        ("a", 20, 10),
        ("s", 10, 5),
        ("ss", 6, 3),
    ];

    public static RandomHead Any()
    {
        var (grade, heads, boys) = s_grades[Draw.Int(0, 7)];
        var n = Draw.Int(0, heads);
        return new(grade, n, n < boys);
    }

    public string Picture(string view) => $"Character/Trains/Train_hair/{Grade}{Number}{view}";
}

/// <summary>Somebody who might be cast; every three seconds it is somebody else.</summary>
public class casting_trainee_controll : Component
{
    Node head_img;

    protected override void FirstFrame()
    {
        change_head();
        Every(3, change_head);
    }

    public void change_head() => head_img.Sprite = RandomHead.Any().Picture("_b");
}

/// <summary>Somebody who walks by: twice through a casting, in different clothes, and once, more slowly, anywhere else.</summary>
public class casting_trainee_controll2 : Component
{
    Node head,
        clo,
        leg_1,
        leg_2,
        speed;

    protected override void FirstFrame()
    {
        change_head();
        if (Scene.Find("CASTING(Clone)") != null)
        {
            Every(6, change_head);
            After(12, Node.Remove);
            return;
        }
        Node.PlayState("past");
        Node.AnimationSpeed = speed.AnimationSpeed = .5f;
        After(6, Node.Remove);
    }

    public void change_head()
    {
        var who = RandomHead.Any();
        head.Sprite = who.Picture("_c");
        clo.Sprite = $"Character/Idols/Idol_clo/{(who.Boy ? "m" : "f")}c_co_{Draw.Int(1, 20)}_b";
        leg_1.Sprite = leg_2.Sprite = $"Character/Trains/Train_clo/basic_{who.Grade}_d";
    }
}

/// <summary>A street: somebody comes by again and again, from either side.</summary>
public class casting_street : Component
{
    Node[] lanes;
    int _next;

    protected override void Shown()
    {
        Cancel(Pass);
        Every(1.3f, Pass, 0);
    }

    void Pass() => Templates.Place("Prefab/casting_trainee_2", lanes[_next++ % lanes.Length]).At = new(917, 0);
}

/// <summary>Hearts rise from here now and then; the scene's animation asks for them.</summary>
public class casting_love_controll : Component
{
    public void repeat_love()
    {
        if (Draw.Int(0, 6) == 0)
            Rise();
    }

    public void repeat_love_1()
    {
        if (Draw.Int(0, 10) == 0)
            Rise();
    }

    void Rise() => Templates.Place("Prefab/casting_love", Node).At = new(0, 255);
}

/// <summary>A heart. Whoever catches it is wished good luck, and that is all it does.</summary>
public class casting_love_controll_2 : Component
{
    protected override void FirstFrame() => After(2, _destroy);

    public void btn_this()
    {
        Main_controll.Open("Prefab/prodadility_up").At = new(-7, -45);
        _destroy();
    }

    void _destroy() => Node.Remove();
}
