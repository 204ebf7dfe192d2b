using System.Numerics;

namespace Lumora;

/// <summary>Somebody in the show's audience, seen from behind. While the vote is open, hearts rise from here.</summary>
[OwnDraws]
public class pdu_fan_controll : Component
{
    const float FirstCheck = 5;
    const float CheckSeconds = .1f;
    const float SlowestWave = .75f;
    const int Passion = 60;

    /// <summary>A mood above it doubles the chance of a heart.</summary>
    const int Excited = 50;
    const int ExcitedOdds = 100;
    const int CalmOdds = 200;

    static readonly DiceRange s_anyLook = new(136, 141);
    static readonly DiceRange s_womensLooks = new(137, 140);

    /// <summary>A panel that takes hearts, and how far above a calm or an excited fan they appear on it.</summary>
    sealed record Hall(string Panel, float CalmRise, float ExcitedRise);

    static readonly Hall[] s_halls =
    [
        new(nameof(pdu_stage2), 100, 100),
        new(nameof(pdu_stage3), 100, -100),
        new(nameof(pdu_ranking) + "(Clone)", 1300, 1300),
    ];

    /// <summary>1 while the audience gives hearts.</summary>
    public static int pdu_stage_love;

    public int fan_passion;

    Node head_img,
        clo_img,
        leg_1_img,
        leg_2_img;

    public static bool GivesHearts
    {
        get => pdu_stage_love == 1;
        set => pdu_stage_love = value ? 1 : 0;
    }

    /// <summary>The numbers of the looks that come to this season's shows.</summary>
    public static DiceRange Looks => Season.HasBoysLook ? s_womensLooks : s_anyLook;

    /// <summary>One more for an audience.</summary>
    public static Node Seat(Node audience, Vector2 place)
    {
        var fan = Templates.Place("Prefab/pdu_fan", audience);
        fan.At = place;
        return fan;
    }

    protected override void FirstFrame()
    {
        var look = Looks.From + Dice.Int(0, Looks.Until - Looks.From);
        head_img.Sprite = $"icon_{look}_2";
        clo_img.Sprite = $"icon_{look}_5";
        leg_1_img.Sprite = $"icon_{look}_6";
        leg_2_img.Sprite = $"icon_{look}_6";

        // Each waves in a rhythm of their own.
        head_img.Parent!.AnimationSpeed = SlowestWave + Dice.Loose.NextSingle() / 2;

        fan_passion = Passion;
        Every(CheckSeconds, Invoke_check_, FirstCheck);
    }

    public void Invoke_check_()
    {
        if (!GivesHearts)
            return;

        var isExcited = Dice.Int(0, fan_passion) > Excited;
        if (Dice.Int(0, isExcited ? ExcitedOdds : CalmOdds) == 0)
            GiveHeart(isExcited);
    }

    void GiveHeart(bool isExcited)
    {
        if (s_halls.FirstOrDefault(hall => Scene.ShowsAny(hall.Panel)) is not { } hall)
            return;

        var heart = Main_controll.Open("Prefab/pdu_love_talk", hall.Panel);
        heart.At = Node.At + new Vector2(0, isExcited ? hall.ExcitedRise : hall.CalmRise);
    }
}
