namespace Lumora;

/// <summary>One of the four who review an album. Its text is the row of the worst review less the level.</summary>
/// <param name="Most">What the value is at most on each level but the best.</param>
public sealed record Reviewer(int WorstRow, long[] Most)
{
    public static readonly Reviewer Critic = new(240, [0, 50, 100, 150, 300, 600, 1_200, 2_400, 3_000]);
    public static readonly Reviewer Journal = new(
        250,
        [800, 3_200, 7_200, 19_200, 48_000, 115_200, 307_200, 432_000, 864_000]
    );
    public static readonly Reviewer Netizens = new(260, [0, 100, 200, 300, 600, 1_200, 2_400, 4_800, 6_000]);
    public static readonly Reviewer Fans = new(270, [0, 8, 16, 24, 32, 40, 48, 64, 72]);

    /// <summary>0 to 9.</summary>
    public int Level(long value) => Most.Count(most => value > most);
}

/// <summary>An album's own ways onto the ladder of <see cref="Grade"/>, 27 steps from "F-" to "PP+".</summary>
public static class AlbumGrades
{
    /// <summary>Where each step begins for a concept score.</summary>
    // csharpier-ignore
    static readonly long[] s_conceptSteps =
    [
        0,     1,     25,     // F
        50,    67,    83,     // D
        100,   133,   167,    // C
        200,   233,   267,    // B
        300,   367,   433,    // A
        500,   667,   833,    // S
        1_000, 1_667, 2_333,  // SS
        3_000, 4_000, 5_000,  // P
        6_000, 8_000, 10_000, // PP
    ];

    /// <summary>The same for the journal score. P and PP show no sign, so their parts begin together.</summary>
    // csharpier-ignore
    static readonly long[] s_journalSteps =
    [
        0,         534,       1_067,     // F
        1_601,     3_201,     4_801,     // D
        6_401,     9_068,     11_735,    // C
        14_401,    22_401,    30_401,    // B
        38_401,    57_601,    76_801,    // A
        96_001,    140_801,   185_601,   // S
        230_401,   356_401,   486_401,   // SS
        614_401,   614_401,   614_401,   // P
        2_150_401, 2_150_401, 2_150_401, // PP
    ];

    /// <summary>0 to 26, or -1 below 0.</summary>
    public static int ConceptStep(long score) => s_conceptSteps.Count(from => score >= from) - 1;

    /// <summary>0 to 26, or -1 below 0.</summary>
    public static int JournalStep(long score) => s_journalSteps.Count(from => score >= from) - 1;
}
