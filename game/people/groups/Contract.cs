namespace Lumora;

/// <summary>A group is under contract for five years at a time, and earns a title at the end of each.</summary>
public static class Contract
{
    public const int Years = 5;

    const int FirstTitleRow = 1287;
    const int Titles = 22;

    /// <summary>
    /// The number of the title that a group earns: the grade of its average fans, counted as a float.
    /// </summary>
    public static int TitleFor(Group group) => Math.Clamp(Grade.Step((long)(float)group.AverageFans), 0, Titles - 1);

    /// <summary>The title with this stored number; null when the text is the number of none.</summary>
    public static string? TitleName(string number) =>
        int.TryParse(number, out var title) && title is >= 0 and < Titles
            ? text_controll.data[FirstTitleRow + title]
            : null;
}
