using System.Numerics;

namespace Lumora;

/// <summary>A straight piece of a <see cref="ParadeRoute"/>.</summary>
/// <param name="Box">The object that it is walked in.</param>
/// <param name="End">Where it ends there: an x or a y, as the way goes.</param>
public sealed record ParadeLeg(Vector2 Way, string Box, float End)
{
    public bool EndsAt(Vector2 place) => Vector2.Dot(place - new Vector2(End), Way) >= 0;
}

/// <summary>How the idols of the encore cross the stage.</summary>
public sealed record ParadeRoute(Vector2 Start, ParadeLeg[] Legs)
{
    static readonly Vector2 s_right = Vector2.UnitX;
    static readonly Vector2 s_up = Vector2.UnitY;
    static readonly Vector2 s_left = -s_right;
    static readonly Vector2 s_down = -s_up;

    static readonly ParadeRoute s_fromTheLeft = new(
        Start: new(-2496, 42),
        [
            new(s_right, "ending_Idol_box", End: -1388),
            new(s_up, "ending_Idol_box", End: 470),
            new(s_right, "ending_Idol_box2", End: 1268),
            new(s_down, "ending_Idol_box", End: -22),
            new(s_right, "ending_Idol_box", End: 2501),
        ]
    );

    static readonly ParadeRoute s_fromTheRight = new(
        Start: new(2496, -58),
        [
            new(s_left, "ending_Idol_box4", End: 1288),
            new(s_down, "ending_Idol_box4", End: -492),
            new(s_left, "ending_Idol_box3", End: -1369),
            new(s_up, "ending_Idol_box3", End: -14),
            new(s_left, "ending_Idol_box4", End: -2606),
        ]
    );

    /// <summary>The acts come from the two sides by turns.</summary>
    public static ParadeRoute Of(int stage) => stage % 2 == 0 ? s_fromTheLeft : s_fromTheRight;
}
