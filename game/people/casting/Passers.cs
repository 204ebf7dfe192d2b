using System.Numerics;

namespace Lumora;

/// <summary>The head of some trainee, by its grade and its number there.</summary>
readonly record struct RandomHead(CastingGrade Grade, int Number)
{
    public bool IsBoy => Number < Grade.BoyHeads;

    public static RandomHead Any()
    {
        var grade = CastingGrade.All[Dice.Int(0, CastingGrade.All.Count)];
        return new(grade, Dice.Int(0, grade.Count));
    }

    public string Picture(string view) => $"Character/Trains/Train_hair/{Grade.SmallLetter}{Number}{view}";
}

/// <summary>Somebody who might be cast; a moment later it is somebody else.</summary>
public class casting_trainee_controll : Component
{
    const float HeadSeconds = 3;

    Node head_img;

    protected override void FirstFrame()
    {
        change_head();
        Every(HeadSeconds, change_head);
    }

    public void change_head() => head_img.Sprite = RandomHead.Any().Picture("_b");
}

/// <summary>
/// Somebody who walks by: twice through a casting, in different clothes, and once, more slowly, anywhere else.
/// </summary>
public class casting_trainee_controll2 : Component
{
    const float WalkSeconds = 6;
    const float StrollingSpeed = .5f;

    /// <summary>The everyday clothes are numbered from 1 to this.</summary>
    const int Outfits = 19;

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
            Every(WalkSeconds, change_head);
            After(2 * WalkSeconds, Node.Remove);
            return;
        }

        Node.PlayState("past");
        Node.AnimationSpeed = StrollingSpeed;
        speed.AnimationSpeed = StrollingSpeed;
        After(WalkSeconds, Node.Remove);
    }

    public void change_head()
    {
        var who = RandomHead.Any();
        var sex = who.IsBoy ? "m" : "f";
        var outfit = Dice.Int(1, Outfits + 1);

        head.Sprite = who.Picture("_c");
        clo.Sprite = $"Character/Idols/Idol_clo/{sex}c_co_{outfit}_b";
        leg_1.Sprite = leg_2.Sprite = $"Character/Trains/Train_clo/basic_{who.Grade.SmallLetter}_d";
    }
}

/// <summary>A street: somebody comes by again and again, from either side.</summary>
public class casting_street : Component
{
    const float SecondsBetweenPassers = 1.3f;
    const float StreetEnd = 917;

    Node[] lanes;
    int _lane;

    protected override void Shown()
    {
        Cancel(Pass);
        Every(SecondsBetweenPassers, Pass, 0);
    }

    void Pass()
    {
        Templates.Place("Prefab/casting_trainee_2", lanes[_lane]).At = new(StreetEnd, 0);
        _lane = (_lane + 1) % lanes.Length;
    }
}

/// <summary>Hearts rise from here now and then; the scene's animation asks for them.</summary>
public class casting_love_controll : Component
{
    static readonly Vector2 s_overHead = new(0, 255);

    public void repeat_love() => MayRise(oneIn: 6);

    public void repeat_love_1() => MayRise(oneIn: 10);

    void MayRise(int oneIn)
    {
        if (Dice.Int(0, oneIn) == 0)
            Templates.Place("Prefab/casting_love", Node).At = s_overHead;
    }
}

/// <summary>A heart. Whoever catches it is wished good luck, and that is all it does.</summary>
public class casting_love_controll_2 : Component
{
    const float LifeSeconds = 2;

    static readonly Vector2 s_wishAt = new(-7, -45);

    protected override void FirstFrame() => After(LifeSeconds, _destroy);

    public void btn_this()
    {
        Main_controll.Open("Prefab/prodadility_up").At = s_wishAt;
        _destroy();
    }

    void _destroy() => Node.Remove();
}
