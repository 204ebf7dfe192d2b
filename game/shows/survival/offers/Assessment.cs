namespace Lumora;

/// <summary>What the manager says about an entrant of a grade, and what help costs for that grade.</summary>
/// <param name="EarlyPrice">In the first two months.</param>
/// <param name="Move">How the entrant takes the verdict.</param>
public sealed record Assessment(
    int RemarkRow,
    int VerdictRow,
    int OfferRow,
    long EarlyPrice,
    long StylePrice,
    long TeamPrice,
    string Move,
    string Face
)
{
    const long Million = 1_000_000;

    /// <summary>From S to F.</summary>
    // csharpier-ignore
    static readonly Assessment[] s_all =
    [
        new( 835, 1900, 1906, 1_000 * Million, 3_000 * Million, 5_000 * Million, "jump",  "laugh"),
        new( 920, 1901, 1907, 1_000 * Million, 3_000 * Million, 5_000 * Million, "hop",   "happy"),
        new(1053, 1902, 1908,   500 * Million,   700 * Million, 1_000 * Million, "clap",  "happy"),
        new( 913, 1903, 1909,   100 * Million,   300 * Million,   500 * Million, "nod",   "calm"),
        new( 916, 1904, 1910,    50 * Million,    70 * Million,   100 * Million, "nod",   "sad"),
        new( 910, 1905, 1911,    10 * Million,    30 * Million,    50 * Million, "tired", "sad"),
    ];

    public static Assessment Of(int grade) => s_all[ShowGrade.Row(grade)];
}
