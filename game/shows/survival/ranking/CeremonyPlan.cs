using System.Numerics;

namespace Lumora;

/// <summary>The ranking ceremony of one month.</summary>
public sealed record CeremonyPlan
{
    const float ChairDistance = 284;
    const float TopChairY = 1043;
    const float StepHeight = 269.8f;

    /// <summary>Spots side by side, from left to right.</summary>
    public sealed record Row(float Y, params float[] X);

    /// <summary>So many places are called before anybody hears of a seventh member.</summary>
    public required int Survivors { get; init; }
    public required int Chairs { get; init; }

    /// <summary>The host's lines: how many stay, where the countdown starts, and the congratulation.</summary>
    public required int CutRow { get; init; }
    public required int StartRow { get; init; }
    public required int CongratulationRow { get; init; }

    /// <summary>Where the contestants wait, from the back to the front.</summary>
    public required IReadOnlyList<Row> Rows { get; init; }

    /// <summary>
    /// Four ways to hand out the spots, counted from 1, so that nobody can read a place from where one stands.
    /// </summary>
    public required IReadOnlyList<int[]> Layouts { get; init; }

    public int Contestants => Layouts[0].Length;

    static readonly float[] s_five = [-407, -198, 0, 198, 407];
    static readonly float[] s_ten = [-855, -673, -485, -291, -100, 100, 291, 485, 673, 855];

    // csharpier-ignore
    static readonly CeremonyPlan s_afterStyleBattle = new()
    {
        Survivors = 21,
        Chairs = 21,
        CutRow = 2074,
        StartRow = 2077,
        CongratulationRow = 2113,
        Rows = [new(-1015, s_five), new(-1191, s_ten), new(-1378, s_ten), new(-1572, s_ten)],
        Layouts =
        [
            [5, 16, 30, 6, 24, 11, 15, 33, 13, 28, 22, 34, 1, 23, 9, 29, 8, 35,
             20, 14, 31, 25, 7, 17, 2, 19, 12, 32, 18, 27, 3, 4, 26, 10, 21],
            [11, 20, 22, 15, 5, 6, 7, 21, 29, 34, 10, 23, 16, 31, 35, 14, 8, 32,
             12, 4, 1, 13, 26, 9, 2, 18, 33, 19, 17, 3, 30, 28, 25, 24, 27],
            [28, 26, 33, 13, 9, 24, 1, 17, 22, 25, 5, 6, 15, 35, 34, 11, 14, 16,
             27, 2, 29, 3, 23, 18, 31, 32, 7, 21, 30, 19, 4, 12, 20, 8, 10],
            [9, 10, 7, 23, 4, 21, 31, 24, 1, 13, 33, 28, 17, 26, 30, 15, 32, 12,
             20, 29, 35, 18, 3, 22, 2, 14, 16, 34, 11, 25, 6, 27, 8, 5, 19],
        ],
    };

    static readonly CeremonyPlan s_afterColourStage = new()
    {
        Survivors = 13,
        Chairs = 13,
        CutRow = 2075,
        StartRow = 2078,
        CongratulationRow = 2114,
        Rows =
        [
            new(-1015, s_five),
            new(-1298, -567, -385, -197, 0, 197, 385, 567),
            new(-1576, -758, -570, -389, -188, 0, 188, 389, 570, 758),
        ],
        Layouts =
        [
            [17, 7, 5, 19, 8, 16, 11, 21, 3, 9, 10, 6, 20, 18, 13, 12, 14, 2, 4, 15, 1],
            [18, 11, 17, 2, 14, 10, 19, 9, 7, 13, 3, 5, 16, 20, 8, 4, 6, 21, 15, 1, 12],
            [8, 12, 19, 1, 13, 15, 10, 17, 16, 2, 3, 4, 7, 11, 6, 21, 20, 14, 5, 9, 18],
            [11, 16, 2, 4, 18, 13, 7, 8, 19, 17, 21, 3, 6, 15, 20, 12, 14, 5, 1, 10, 9],
        ],
    };

    static readonly CeremonyPlan s_final = new()
    {
        Survivors = 6,
        Chairs = 7,
        CutRow = 2076,
        StartRow = 2078,
        CongratulationRow = 2115,
        Rows = [new(-839, s_five), new(-1122, -671, -489, -301, -108, 108, 301, 489, 671)],
        Layouts =
        [
            [9, 2, 3, 11, 7, 8, 4, 10, 1, 6, 12, 5, 13],
            [2, 6, 3, 11, 4, 13, 1, 7, 12, 8, 9, 5, 10],
            [11, 3, 13, 1, 5, 6, 12, 9, 4, 7, 8, 2, 10],
            [10, 3, 7, 12, 6, 4, 2, 13, 1, 9, 11, 8, 5],
        ],
    };

    public static CeremonyPlan Of(int month) =>
        month switch
        {
            Season.FinalMonth => s_final,
            Season.TeamMonth => s_afterColourStage,
            _ => s_afterStyleBattle,
        };

    /// <summary>Where the first, the second and so on wait.</summary>
    public IEnumerable<Vector2> Spots(int layout)
    {
        var spots = Rows.SelectMany(row => row.X, (row, x) => new Vector2(x, row.Y)).ToList();
        return Layouts[layout].Select(number => spots[number - 1]);
    }

    /// <summary>A pyramid: one chair at the top, one more on each step below, every row in the middle.</summary>
    public IEnumerable<Vector2> ChairSpots()
    {
        var left = Chairs;
        for (var step = 0; left > 0; step++)
        {
            var count = Math.Min(step + 1, left);
            left -= count;
            for (var chair = 0; chair < count; chair++)
                yield return new(
                    (chair - (count - 1) / 2f) * ChairDistance,
                    MathF.Round(TopChairY - step * StepHeight)
                );
        }
    }
}
