using System.Numerics;

namespace Lumora;

/// <summary>Somebody who walks along the street of a <see cref="SaleBar"/>: the part "buyer" of the kit.</summary>
public abstract partial class WalkingBuyer : Component
{
    /// <summary>The five looks are the pictures "icon_136" to "icon_140".</summary>
    protected const int FirstLook = 136;
    const int Looks = 5;

    /// <summary>The fans of boy groups have only three of them.</summary>
    const int FirstBoyGroupLook = 137;
    const int BoyGroupLooks = 3;

    /// <summary>One buyer of so many is on fire, and buys so many times as much.</summary>
    const int FireLots = 30;
    const int FireFactor = 10;

    /// <summary>Nobody walks quite like the next one, or is quite as tall: by up to this share.</summary>
    const float PaceSpread = .15f;
    const float HeightSpread = .07f;

    /// <summary>
    /// For the eye some begin up to so far behind, in their own units, and catch up within so many seconds.
    /// </summary>
    const float MostBehind = 170;
    const float CatchUpSeconds = 7;

    static readonly Vector2 s_flamePlace = new(0, 258);

    protected Node head_img,
        clo_img,
        leg_1_img,
        leg_2_img,
        fire;

    /// <summary>It lives as long as its buyer.</summary>
    Node? _flame;

    /// <summary>How many times the usual amount this one buys.</summary>
    protected int Factor => fire.Active ? FireFactor : 1;

    /// <summary>The look of a fan of such a group; null for a group without a gender.</summary>
    protected static int? DrawLook(string gender) =>
        gender switch
        {
            "m" => FirstBoyGroupLook + Dice.Int(0, BoyGroupLooks),
            "f" => FirstLook + Dice.Int(0, Looks),
            "x" => DrawLook(Dice.Int(0, 2) == 1 ? "f" : "m"),
            _ => null,
        };

    protected void Wear(int look)
    {
        head_img.Sprite = $"icon_{look}_1";
        clo_img.Sprite = $"icon_{look}_4";
        leg_1_img.Sprite = $"icon_{look}_6";
        leg_2_img.Sprite = $"icon_{look}_6";

        head_img.Parent!.Person.Tall *= 1 + Spread(HeightSpread);
        Node.AnimationSpeed += Spread(PaceSpread);
    }

    static float Spread(float most) => most * (2 * Dice.Loose.NextSingle() - 1);

    /// <summary>Whoever comes walks a little faster or slower than the others; lanes count up the way they are walked.</summary>
    protected void FindOwnPace() =>
        Movement.CatchUp(Node, MostBehind * Dice.Loose.NextSingle() * MathF.Abs(Node.Scale.X), CatchUpSeconds);

    /// <summary>Draws whether this one is a big spender.</summary>
    protected void DrawFire()
    {
        fire.Active = Dice.Int(0, FireLots) == 0;
        if (!fire.Active)
            return;

        _flame = Templates.Place("Prefab/sell_fire", Node);
        _flame.At = s_flamePlace;
    }

    /// <summary>The flame of a big spender leaps up.</summary>
    protected void Flare() => _flame?.Find("fire_sell")?.PlayState("fire_2");

    /// <summary>One fixed step to the right, or to the left with a speed below 0; in world units a second.</summary>
    protected void Walk(float speed) => Node.World += new Vector2(speed * Scene.Step, 0);
}
