namespace Lumora;

public partial class xmlcont
{
    /// <summary>The idols of each collection quest.</summary>
    public static readonly IReadOnlyList<int[]> Quests =
    [
        [6, 9],
        [5, 15, 16, 17],
        [7, 11, 22, 23],
        [8, 12, 14, 24],
        [3, 19],
        [10, 13, 20, 48],
        [28, 66, 81],
        [39, 40, 50, 51],
        [32, 33, 34, 64],
        [30, 31, 60, 90],
        [52, 53, 70],
        [41, 91, 100],
        [76, 77, 95, 102],
        [62, 63, 92, 93],
        [0, 1, 18, 143],
        [130, 131, 135, 136],
    ];
}
