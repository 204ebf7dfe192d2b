namespace Lumora;

/// <summary>A place on one of the planner's two pages, and the jobs that are dealt into it, by their ids.</summary>
/// <param name="OpensAt">The average fans from which it gets a card.</param>
/// <param name="Early">Its deck at first; <see cref="NoCard"/> leaves the place empty for the month.</param>
/// <param name="LateFrom">The fans from which the other deck is used.</param>
/// <param name="Keeps">What a stored offer may bring back here.</param>
public sealed record CardPlace(string Name, long OpensAt, int[] Early, long LateFrom, int[] Late, int[] Keeps)
{
    public const int NoCard = 0;

    // csharpier-ignore
    public static readonly IReadOnlyList<CardPlace> GroupPage =
    [
        new("G_1", 0,          [2, 3, 1],            0,           [2, 3, 1],        Keeps: [1, 2, 3]),
        new("G_2", 0,          [2, 3, 1],            1_000,       [4, 5, 6],        Keeps: [1, 2, 3, 4, 5, 6]),
        new("G_3", 1_000,      [4, 5, 6, NoCard],    30_000,      [7, 8, 9],        Keeps: [4, 5, 6, 7, 8, 9]),
        new("G_4", 30_000,     [7, 8, 9, NoCard],    200_000,     [11, 11, 10],     Keeps: [7, 8, 9, 10, 11, 12]),
        new("G_5", 200_000,    [11, 11, 10, NoCard], 3_000_000,   [7, 14, 13],      Keeps: [7, 10, 11, 12, 13, 14]),
        new("G_6", 3_000_000,  [7, 14, 13, NoCard],  20_000_000,  [17, 16],         Keeps: [7, 13, 14, 16, 17]),
        new("G_7", 20_000_000, [17, 16, NoCard],     200_000_000, [18, 19, NoCard], Keeps: [16, 17, 18, 19]),
    ];

    // csharpier-ignore
    public static readonly IReadOnlyList<CardPlace> SoloPage =
    [
        new("sG_1", 0, [20, 21, 22, 23, 24], 0, [20, 21, 22, 23, 24],
            Keeps: [20, 21, 22, 23, 24]),
        new("sG_2", 0, [20, 21, 22, 23, 24], 30_000, [25, 26, 27, 28, 28],
            Keeps: [20, 21, 22, 23, 24, 25, 26, 27, 28, 29]),
        new("sG_3", 200_000, [25, 26, 27, 28, 28, NoCard, NoCard, NoCard, NoCard, NoCard], 3_000_000, [30, 31, 32, 33],
            Keeps: [25, 26, 27, 28, 29, 30, 31, 32, 33]),
        new("sG_4", 200_000_000, [34], 0, [34], Keeps: [34]) { OnlyInDecember = true },
    ];

    public bool OnlyInDecember { get; init; }

    public bool IsReached => schedule_controll.test_tatal_rank >= OpensAt;

    /// <summary>It can have a card in this month.</summary>
    public bool IsInSeason => !OnlyInDecember || schedule_controll.IsDecember;

    /// <summary>It takes part in this month's deal.</summary>
    public bool IsOpen => IsReached && IsInSeason;

    /// <summary>What it offers once it is reached.</summary>
    public IEnumerable<Job> FirstJobs => Early.Distinct().Select(Job.Of).OfType<Job>();

    /// <summary>The job that is dealt into it, or null.</summary>
    public Job? Deal()
    {
        var deck = schedule_controll.test_tatal_rank >= LateFrom ? Late : Early;
        return Job.Of(deck.Length == 1 ? deck[0] : deck[Dice.Int(0, deck.Length)]);
    }
}
