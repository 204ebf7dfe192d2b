namespace Lumora;

/// <summary>What somebody costs who works on an album, and the points that it brings to their craft.</summary>
public sealed record StaffFee(long Cost, long Points)
{
    public static readonly StaffFee Nothing = new(0, 0);

    /// <summary>An idol's fee from this ability upward.</summary>
    sealed record Band(long Ability, StaffFee Fee);

    static readonly Band[] s_idols =
    [
        new(0, new(50_000, 25)),
        new(100, new(90_000, 50)),
        new(500, new(180_000, 110)),
        new(1_000, new(1_300_000, 350)),
        new(5_000, new(2_800_000, 500)),
        new(10_000, new(3_200_000, 1_500)),
        new(30_000, new(4_500_000, 2_300)),
        new(50_000, new(5_000_000, 3_300)),
        new(100_000, new(5_800_000, 7_700)),
        new(200_000, new(6_300_000, 15_000)),
        new(500_000, new(7_000_000, 17_000)),
        new(1_000_000, new(8_000_000, 20_000)),
        new(3_000_000, new(9_000_000, 30_000)),
        new(5_000_000, new(10_000_000, 44_000)),
        new(10_000_000, new(15_000_000, 90_000)),
        new(20_000_000, new(30_000_000, 130_000)),
        new(50_000_000, new(40_000_000, 350_000)),
        new(100_000_000, new(50_000_000, 580_000)),
        new(200_000_000, new(60_000_000, 2_500_000)),
        new(500_000_000, new(70_000_000, 4_000_000)),
        new(1_000_000_000, new(100_000_000, 10_000_000)),
        new(10_000_000_000, new(300_000_000, 50_000_000)),
    ];

    /// <summary>By the teacher's level, counted from 0.</summary>
    public static readonly IReadOnlyList<StaffFee> Teachers =
    [
        new(1_000_000, 50),
        new(3_000_000, 500),
        new(5_000_000, 3_000),
        new(7_000_000, 15_000),
        new(10_000_000, 40_000),
        new(30_000_000, 115_000),
        new(50_000_000, 550_000),
        new(70_000_000, 4_000_000),
        new(100_000_000, 10_000_000),
        new(300_000_000, 50_000_000),
    ];

    public static StaffFee OfIdol(long ability) =>
        s_idols.LastOrDefault(band => ability >= band.Ability)?.Fee ?? Nothing;

    public StaffFee Plus(StaffFee other) => new(Cost + other.Cost, Points + other.Points);
}
