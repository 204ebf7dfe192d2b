namespace Lumora;

/// <summary>In what the two battles differ, as far as numbers can say it.</summary>
public sealed record BattleRules
{
    /// <summary>The row that tells the player to tap the hearts.</summary>
    public required int HintRow { get; init; }

    /// <summary>The first of the four rows with which the host opens.</summary>
    public required int WelcomeRow { get; init; }

    /// <summary>What a team without the player's trainee gets twice a second.</summary>
    public required DiceRange AutomaticVotes { get; init; }

    /// <summary>For each team, in the order of their performances.</summary>
    public required IReadOnlyList<BattleAct> Acts { get; init; }

    /// <summary>For the first place, the second and so on; the places behind them get nothing.</summary>
    public required IReadOnlyList<int> PlacingBonus { get; init; }

    /// <summary>The steps are counted from 1, without these numbers.</summary>
    public IReadOnlyList<int> UnusedSteps { get; init; } = [];

    public static readonly BattleRules Style = new()
    {
        HintRow = 2056,
        WelcomeRow = 2034,
        AutomaticVotes = new(1, 10),
        Acts =
        [
            new("cool", Dance: 7, Row: 2038),
            new("cute", Dance: 12, Row: 2039),
            new("pretty", Dance: 13, Row: 2040),
            new("sexy", Dance: 11, Row: 2041),
        ],
        PlacingBonus = [30_000, 15_000, 5_000],
    };

    public static readonly BattleRules Colours = new()
    {
        HintRow = 2133,
        WelcomeRow = 2079,
        AutomaticVotes = new(1, 20),
        Acts =
        [
            new("red", Dance: 11, Row: 1739),
            new("oran", Dance: 12, Row: 1741),
            new("yell", Dance: 12, Row: 1743),
            new("gree", Dance: 7, Row: 1747),
            new("blue", Dance: 7, Row: 1751),
            new("blac", Dance: 7, Row: 1762),
            new("whi", Dance: 7, Row: 1759),
        ],
        PlacingBonus = [100_000, 80_000, 60_000, 40_000, 20_000],
        UnusedSteps = [27, 60, 70, 80, 90, 100],
    };

    /// <param name="place">Counted from 0.</param>
    public int BonusOf(int place) => PlacingBonus.ElementAtOrDefault(place);
}

/// <summary>A team's turn on the stage.</summary>
/// <param name="Key">How the names of its steps end: plus_vote_cool.</param>
/// <param name="Dance">The number of its movement.</param>
/// <param name="Row">What announces it: the host's whole line for a concept, the name for a colour.</param>
public sealed record BattleAct(string Key, int Dance, int Row);

/// <summary>What a contestant of a grade brings to a battle.</summary>
/// <param name="Style">The points in the style battle.</param>
/// <param name="Concept">The concept points on the colour-team stage.</param>
/// <param name="Ability">One of these comes on top there.</param>
public sealed record GradePoints(int Grade, DiceRange Style, DiceRange Concept, IReadOnlyList<int> Ability)
{
    /// <summary>How many values of ability each grade has.</summary>
    public const int Abilities = 3;

    public static readonly IReadOnlyList<GradePoints> All =
    [
        new(ShowGrade.F, new(0, 100), new(0, 20), [0, 10, 20]),
        new(ShowGrade.D, new(100, 1_000), new(20, 50), [30, 40, 50]),
        new(ShowGrade.C, new(1_000, 10_000), new(50, 100), [60, 70, 80]),
        new(ShowGrade.B, new(10_000, 100_000), new(100, 200), [90, 100, 110]),
        new(ShowGrade.A, new(100_000, 200_000), new(200, 400), [120, 130, 140]),
        new(ShowGrade.S, new(200_000, 500_000), new(400, 700), [150, 160, 170]),
        new(ShowGrade.SS, new(500_000, 1_000_000), new(700, 1_500), [180, 190, 200]),
        new(ShowGrade.P, new(1_000_000, 1_500_000), new(1_500, 2_500), [210, 210, 210]),
    ];

    /// <summary>Null for a code that is no grade.</summary>
    public static GradePoints? Of(int grade) => All.FirstOrDefault(row => row.Grade == grade);
}
