namespace Lumora;

/// <summary>How fans gather before a stage where no tickets are sold: on the title, and in the photo studio.</summary>
static class Gathering
{
    public const string FanTemplate = "schedule/prefab/sche_fan_1_1";
    public const int Full = 71;
    public const float StepSeconds = .2f;
    public const float HalfWidth = 900;

    const int FansInARow = 10;
    const float FirstRowY = -300;
    const float RowDepth = 70;

    /// <summary>Rows are counted from 0; all who come later stand in this one.</summary>
    const int LastRow = 5;

    static readonly int[] s_limits = [10, 20, 30, 40, Full - 1];

    /// <summary>
    /// The numbers of the fans who come in one step: one for every limit that is not passed yet, so the rush dies down.
    /// </summary>
    public static IEnumerable<int> Newcomers(int present)
    {
        foreach (var limit in s_limits)
        {
            if (present <= limit)
                yield return ++present;
        }
    }

    /// <summary>Where the row of a fan lies; the first who came is 1.</summary>
    public static float RowY(int fan) => FirstRowY - Math.Min(LastRow, (fan - 1) / FansInARow) * RowDepth;
}
