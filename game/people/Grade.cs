namespace Lumora;

/// <summary>
/// The letters of the game, F to PP, each with a lower part ("-"), a middle one and an upper one ("+").
/// Abilities and fans share them.
/// </summary>
public static partial class Grade
{
    /// <summary>Places in <see cref="Letters"/>, as <see cref="Letter"/> gives them.</summary>
    public const int B = 3,
        A = 4,
        S = 5,
        SS = 6,
        P = 7,
        PP = 8;

    const int PartsOfALetter = 3;

    public static readonly string[] Letters = ["F", "D", "C", "B", "A", "S", "SS", "P", "PP"];
    static readonly string[] s_signs = ["-", "", "+"];

    /// <summary>Where each of the 27 steps begins.</summary>
    // csharpier-ignore
    static readonly long[] s_steps =
    [
        0,              100,            500,             // F
        1_000,          5_000,          10_000,          // D
        30_000,         50_000,         100_000,         // C
        200_000,        500_000,        1_000_000,       // B
        3_000_000,      5_000_000,      10_000_000,      // A
        20_000_000,     50_000_000,     100_000_000,     // S
        200_000_000,    500_000_000,    1_000_000_000,   // SS
        2_000_000_000,  5_000_000_000,  10_000_000_000,  // P
        20_000_000_000, 50_000_000_000, 100_000_000_000, // PP
    ];

    static readonly string[] s_names = [.. Letters.SelectMany(letter => s_signs.Select(sign => letter + sign))];

    /// <summary>0 to 26, or -1 below 0.</summary>
    public static int Step(long value)
    {
        var step = s_steps.Length - 1;
        while (step >= 0 && value < s_steps[step])
            step--;

        return step;
    }

    /// <summary>"F-" to "PP+"; null below 0, where whatever stands there stays.</summary>
    public static string? Of(long value) => value < 0 ? null : s_names[Step(value)];

    /// <summary>The scouts' card of an SS trainee knows no sign from P upward, and begins P later.</summary>
    public static string? OnOffer(long value) => value >= Least("P+") ? "P" : Of(Math.Min(value, Least("P-") - 1));

    /// <summary>The result of a casting ends with P+.</summary>
    public static string? OfCasting(long fans) => Of(AsCast(fans));

    /// <summary>No more fans than a casting has a grade for.</summary>
    public static long AsCast(long fans) => Math.Min(fans, Least("PP-") - 1);

    /// <summary>The least that gives this grade; -1 when it is none.</summary>
    public static long Least(string grade)
    {
        var step = Array.IndexOf(s_names, grade);
        return step < 0 ? -1 : s_steps[step];
    }

    /// <summary>The least that reaches this step.</summary>
    public static long Least(int step) => s_steps[step];

    /// <summary>The letter's place in Letters, no higher than the last one that a screen knows; -1 below 0.</summary>
    public static int Letter(long value, int last = PP) =>
        value < 0 ? -1 : Math.Min(Step(value) / PartsOfALetter, last);

    /// <summary>-1, 0 or 1: the fans are in the lower, middle or upper part of their letter.</summary>
    public static int Sign(long fans) => Step(Reached(fans)) % PartsOfALetter - 1;

    /// <summary>How many fans are missing to the next letter; within PP to its next part.</summary>
    public static long Missing(long fans)
    {
        var value = Reached(fans);
        var step = Step(value);
        var letter = step / PartsOfALetter;
        var next = letter < PP ? (letter + 1) * PartsOfALetter : step + 1;
        return next < s_steps.Length ? s_steps[next] - value : 0;
    }

    /// <summary>
    /// Fans are counted like floats, and these know neither 50 nor 100 billion: whoever has just reached them is there.
    /// </summary>
    static long Reached(long fans) => s_steps.FirstOrDefault(from => from > fans && (long)(float)from == fans, fans);
}
