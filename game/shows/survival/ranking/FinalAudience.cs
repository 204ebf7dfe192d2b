namespace Lumora;

/// <summary>
/// The audience of the final. It is as large as that of a battle: a quick player gains on the other finalists.
/// </summary>
static class FinalAudience
{
    const float HalfWidth = 790;

    /// <summary>Hearts appear far above their fan's own number, so the rows lie as far down in their parent.</summary>
    const float FirstRowY = -1790;
    const float RowDistance = 80;

    /// <summary>
    /// From the stage towards the camera. Neighbouring rows differ, so that nobody stands behind another.
    /// </summary>
    static readonly int[] s_rows = [13, 12, 13, 12, 11, 10];
    const int UpperRows = 4;

    public static void Fill(Node upper, Node lower)
    {
        foreach (var (row, fans) in s_rows.Index())
        {
            for (var seat = 0; seat < fans; seat++)
            {
                var x = HalfWidth * ((2f * seat + 1) / fans - 1);
                pdu_fan_controll.Seat(row < UpperRows ? upper : lower, new(x, FirstRowY - row * RowDistance));
            }
        }
    }
}
