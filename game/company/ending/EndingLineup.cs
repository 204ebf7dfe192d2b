using System.Numerics;

namespace Lumora;

/// <summary>Where the members stand in an ending, the most loved one first.</summary>
/// <param name="Places">For each of up to ten members its row and its place in it.</param>
/// <param name="Rows">For so many members, where the rows stand, from the front; others stay as they are.</param>
public sealed record EndingLineup(EndingLineup.Place[] Places, Func<int, Vector2[]> Rows, float Scale = 1)
{
    public sealed record Place(int Row, float X, float Y);

    /// <summary>Brings two or four into the middle of the picture, where their row does not do that.</summary>
    public float EvenShift { get; init; }

    /// <summary>Whoever stands here is not seen; the template has a row for them behind the others.</summary>
    public static readonly Place InTheWings = new(0, 600, 245);

    // csharpier-ignore
    static readonly Place[] s_twoRows =
    [
        new(0, -17, 4),       new(0, -197, 4),       new(0, 171, 4),       new(0, -358, 4),       new(0, 361, 4),
        new(1, -17, 124.86f), new(1, -197, 124.86f), new(1, 171, 124.86f), new(1, -385, 124.86f), new(1, 361, 124.86f),
    ];

    // csharpier-ignore
    static readonly Place[] s_threeRows =
    [
        new(0, 390, -303), new(0, 207, -303), new(0, 572, -303),
        new(1, 463, -358), new(1, 287, -358), new(1, 635, -358),
        new(2, 309, -7),   new(2, 482, -7),   new(2, 136, -7),   new(2, 633, -7),
    ];

    static readonly Place[] s_frontFive = InARow(0, -167, 166, -332, 331);
    static readonly Place[] s_oneRow = [.. s_frontFive, .. InARow(-500, 500, -648, 663, -852)];

    public static readonly EndingLineup TwoRows = new(
        s_twoRows,
        members =>
            members switch
            {
                2 or 4 => [new(109, 0)],
                7 or 9 => [new(0, 0), new(109, 0)],
                _ => [new(0, 0), new(0, 0)],
            }
    );

    public static readonly EndingLineup BesideScreen = new(
        s_threeRows,
        members =>
            members switch
            {
                2 => [new(201, 0)],
                4 or 6 => [new(3, 0), new(-72, 201)],
                5 => [new(3, 0), new(12, 201)],
                7 or 9 => [new(3, 0), new(-72, 201), new(82, 0)],
                8 or 10 => [new(3, 0), new(-72, 201), new(0, 0)],
                _ => [new(3, 0)],
            }
    );

    public static readonly EndingLineup BelowChart = new(
        s_threeRows,
        members =>
            members switch
            {
                2 => [new(201, 200)],
                4 or 6 => [new(61, 200), new(-9, 413)],
                5 => [new(61, 200), new(71, 413)],
                7 or 9 => [new(61, 200), new(-9, 413), new(141, 200)],
                8 or 10 => [new(61, 200), new(-9, 413), new(77, 200)],
                _ => [new(106, 200)],
            }
    );

    public static readonly EndingLineup OneRow = new(
        s_oneRow,
        members => [new(int.IsOddInteger(members) ? 18 : 111, -152)]
    );

    public static readonly EndingLineup FarAway = new(
        s_oneRow,
        members => [new(int.IsOddInteger(members) ? -8 : 50, -234)],
        Scale: .7f
    );

    public static readonly EndingLineup FiveInFront = new(
        [.. s_frontFive, .. Enumerable.Repeat(InTheWings, 5)],
        _ => [new(311, -251)]
    )
    {
        EvenShift = 83,
    };

    static Place[] InARow(params float[] xs) => [.. xs.Select(x => new Place(0, x, 245))];
}
