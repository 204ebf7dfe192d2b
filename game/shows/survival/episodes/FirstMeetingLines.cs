namespace Lumora;

/// <summary>What the jury says at the first meeting.</summary>
static class FirstMeetingLines
{
    /// <summary>The presenter's two lines about the player's agency.</summary>
    public sealed record Fame(int FirstRow, int SecondRow);

    public const int Agencies = 20;
    public const int FirstAgencyRow = 1825;

    public const int GuestJudgeRow = 1811,
        ComeInRow = 1813,
        GuestGroupRow = 1821,
        RevealRow = 1883,
        NextAgencyRow = 1884,
        ClosingRow = 1885;

    public static readonly Sayings Welcome = new(1805, Count: 2);
    public static readonly Sayings Introduction = new(1807, Count: 2);
    public static readonly Sayings Warning = new(1809, Count: 2);

    /// <summary>The agencies' names are ordered by their fame.</summary>
    const int FirstKnownAgency = 6,
        FirstGreatAgency = 13;

    /// <summary>From S to F.</summary>
    static readonly Sayings[] s_verdicts =
    [
        new(1873, Count: 5),
        new(1868, Count: 5),
        new(1863, Count: 5),
        new(1858, Count: 5),
        new(1854, Count: 4),
        new(1849, Count: 5),
    ];

    /// <summary>By the average fans of the player's group, from F to P.</summary>
    static readonly Fame[] s_fame =
    [
        new(1815, 1845),
        new(1818, 1845),
        new(1819, 1846),
        new(1820, 1846),
        new(1821, 1847),
        new(1822, 1847),
        new(1823, 1847),
        new(1824, 1848),
    ];

    public static Sayings VerdictOn(int grade) => s_verdicts[ShowGrade.Row(grade)];

    public static Sayings AboutAgency(int agency) =>
        agency switch
        {
            < FirstKnownAgency => new(1815, Count: 4),
            < FirstGreatAgency => new(1820, Count: 2),
            _ => new(1823, Count: 2),
        };

    /// <summary>Null below 0.</summary>
    public static Fame? AboutPlayer(long averageFans) => s_fame.ElementAtOrDefault(Grade.Letter(averageFans, Grade.P));
}
