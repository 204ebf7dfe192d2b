namespace Lumora;

/// <summary>
/// The grade of an ability that all who sing have together, counted from 0 for F-. Up to SS+ the steps are those of
/// one idol; then comes only P, and later.
/// </summary>
static class SumGrade
{
    const long LeastForP = 10_000_000_000;

    static readonly string[] s_signs = ["-", "", "+"];

    static readonly long[] s_least =
    [
        .. Grade.Letters.Take(Grade.P).SelectMany(letter => s_signs.Select(sign => Grade.Least(letter + sign))),
        LeastForP,
    ];

    public static int Count => s_least.Length;

    /// <summary>Null below 0.</summary>
    public static int? Of(long sum) => sum < 0 ? null : Array.FindLastIndex(s_least, least => sum >= least);
}
