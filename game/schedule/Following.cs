namespace Lumora;

/// <summary>What a month brings and costs, by the fans that the group's members have on average.</summary>
/// <param name="Fans">From so many on.</param>
/// <param name="FanBuff">The percent that a solo card promises.</param>
/// <param name="Viewers">Who tunes in for each heart of a live stream.</param>
/// <param name="WeekFans">New fans after each week.</param>
/// <param name="HeartFans">New fans for a heart; a bad mood costs as many.</param>
/// <param name="MemberCost">For each member in each week on stage.</param>
/// <param name="GiftChance">In ten, that the fans send a gift.</param>
/// <param name="SecondGiftChance">In ten, that another one comes with it.</param>
/// <param name="GiftKinds">So many of the gifts can come.</param>
public sealed record Following(
    long Fans,
    int FanBuff,
    DiceRange Viewers,
    DiceRange WeekFans,
    DiceRange HeartFans,
    long MemberCost,
    int GiftChance,
    int SecondGiftChance,
    int GiftKinds
)
{
    // csharpier-ignore
    static readonly Following[] s_all =
    [
        //  fans         buff viewers          fans of a week      fans of a heart    cost       gifts
        new(0,           10,  new(1, 10),      new(0, 50),         new(0, 10),        5_000,     1, 0, 4),
        new(500,         20,  new(10, 50),     new(50, 200),       new(10, 50),       10_000,    2, 0, 8),
        new(10_000,      30,  new(50, 100),    new(200, 500),      new(50, 100),      50_000,    3, 0, 12),
        new(100_000,     40,  new(100, 200),   new(500, 2_500),    new(100, 500),     100_000,   4, 0, 16),
        new(1_000_000,   50,  new(200, 500),   new(2_500, 5_000),  new(500, 1_000),   200_000,   4, 1, 20),
        new(10_000_000,  60,  new(500, 1_000), new(5_000, 10_000), new(1_000, 2_000), 5_000_000, 4, 2, 24),
        new(100_000_000, 70,  new(500, 1_000), new(5_000, 10_000), new(1_000, 2_000), 1_000_000, 5, 2, 31),
    ];

    /// <summary>That of the group whose month it is; null below no fans at all.</summary>
    public static Following? Now => s_all.LastOrDefault(band => schedule_controll.test_tatal_rank >= band.Fans);

    public DiceRange BadMoodFans => new(-HeartFans.From, -HeartFans.Until);
}
