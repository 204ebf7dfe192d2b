using System.Numerics;

namespace Lumora;

/// <summary>A fan on the near lane, who may say something, and comes back as a buyer from its end.</summary>
public class sell_motion_controll_2 : AlbumBuyer
{
    const float LookSeconds = 2;
    const float LaneEnd = 2244;

    /// <summary>One fan of so many speaks, after one to four seconds.</summary>
    const int TalkLots = 5;
    const int LongestSilence = 4;

    static readonly Vector2 s_bubbleAt = new(5, 257);
    static readonly Vector2 s_buyerAt = new(-1574, 553);

    /// <summary>Fans and buyers walk only while their street can be seen.</summary>
    public static bool motion_set;

    /// <summary>The look of the last fan who reached the end, from 1; the next buyer wears it.</summary>
    public static int sell_motion_int;

    int? _look;

    public string gender => Group.Current.Gender;

    protected override void FirstFrame()
    {
        motion_set = true;
        Every(LookSeconds, _move);
        _look = DrawLook(gender);
        if (_look is { } look)
            Wear(look);

        FindOwnPace();
        After(Dice.Int(1, LongestSilence + 1), sell_talk);
    }

    protected override void FixedStep() => Walk(-Speed);

    public void sell_talk()
    {
        if (Dice.Int(0, TalkLots) != 0)
            return;

        Node.ToFront();
        Templates.Place("Prefab/sell_talk", Node).At = s_bubbleAt;
    }

    public void _move()
    {
        if (Node.X < LaneEnd)
            return;

        if (_look is { } look)
            sell_motion_int = look - FirstLook + 1;

        fan_drop();
        Node.Remove();
    }

    public void fan_drop() => Main_controll.Open("Prefab/sell_motion", "Up_fan_f").At = s_buyerAt;
}
