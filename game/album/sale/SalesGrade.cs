namespace Lumora;

/// <summary>How well an album sells, by its journal score. The lists have one entry for each week.</summary>
/// <param name="PreOrders">What one buyer orders before the sale.</param>
/// <param name="Records">What one buyer takes home.</param>
/// <param name="Streams">What one tick brings, like the views.</param>
/// <param name="FullStreams">So many fill the bar of a week.</param>
/// <param name="News">The event that tells of the release.</param>
public sealed record SalesGrade(
    string Letter,
    long MostScore,
    DiceRange PreOrders,
    DiceRange[] Records,
    DiceRange[] Streams,
    DiceRange[] Views,
    float FullStreams,
    float FullViews,
    Action<Event_controller> News
)
{
    /// <summary>So many records fill the bar of a week and make the next week a number one, for every grade.</summary>
    public const float FullRecords = 50_000;

    public static readonly IReadOnlyList<SalesGrade> All =
    [
        new(
            Letter: "F",
            MostScore: 1_600,
            PreOrders: new(20, 200),
            Records: [new(10, 100), new(5, 50), new(3, 30), new(1, 10)],
            Streams: [new(1_000, 3_000), new(700, 2_000), new(500, 1_000), new(300, 500)],
            Views: [new(1_000, 4_000), new(800, 3_000), new(800, 3_000), new(400, 2_000)],
            FullStreams: 450_000,
            FullViews: 225_000,
            News: events => events.EventFromMSRank100()
        ),
        new(
            Letter: "D",
            MostScore: 6_400,
            PreOrders: new(100, 1_000),
            Records: [new(50, 500), new(25, 250), new(15, 150), new(10, 100)],
            Streams: [new(3_000, 5_000), new(2_000, 4_000), new(1_000, 3_000), new(500, 1_500)],
            Views: [new(4_000, 8_000), new(2_000, 6_000), new(2_000, 6_000), new(1_000, 4_000)],
            FullStreams: 750_000,
            FullViews: 375_000,
            News: events => events.EventFromMSRank100()
        ),
        new(
            Letter: "C",
            MostScore: 14_400,
            PreOrders: new(200, 2_000),
            Records: [new(100, 1_000), new(50, 500), new(25, 250), new(15, 150)],
            Streams: [new(5_000, 10_000), new(3_000, 6_000), new(2_000, 4_000), new(1_000, 3_000)],
            Views: [new(8_000, 12_000), new(4_000, 6_000), new(4_000, 6_000), new(2_000, 4_000)],
            FullStreams: 1_500_000,
            FullViews: 750_000,
            News: events => events.EventFromMSRank50()
        ),
        new(
            Letter: "B",
            MostScore: 38_400,
            PreOrders: new(400, 2_400),
            Records: [new(200, 1_200), new(100, 1_000), new(50, 500), new(25, 250)],
            Streams: [new(10_000, 30_000), new(7_000, 20_000), new(5_000, 10_000), new(2_000, 7_000)],
            Views: [new(12_000, 16_000), new(8_000, 12_000), new(8_000, 12_000), new(4_000, 6_000)],
            FullStreams: 4_500_000,
            FullViews: 2_250_000,
            News: events => events.EventFromMSRank50()
        ),
        new(
            Letter: "A",
            MostScore: 96_000,
            PreOrders: new(800, 2_400),
            Records: [new(400, 1_400), new(200, 1_200), new(100, 1_000), new(50, 500)],
            Streams: [new(30_000, 50_000), new(20_000, 40_000), new(10_000, 30_000), new(5_000, 15_000)],
            Views: [new(20_000, 40_000), new(14_000, 30_000), new(14_000, 30_000), new(6_000, 20_000)],
            FullStreams: 7_500_000,
            FullViews: 3_750_000,
            News: events => events.EventFromMSRank10()
        ),
        new(
            Letter: "S",
            MostScore: 230_400,
            PreOrders: new(1_200, 3_200),
            Records: [new(600, 1_600), new(400, 1_400), new(200, 1_200), new(100, 1_000)],
            Streams: [new(50_000, 100_000), new(40_000, 80_000), new(30_000, 60_000), new(20_000, 40_000)],
            Views: [new(40_000, 80_000), new(30_000, 40_000), new(30_000, 40_000), new(20_000, 30_000)],
            FullStreams: 15_000_000,
            FullViews: 7_500_000,
            News: events => events.EventFromMSRank10()
        ),
        new(
            Letter: "SS",
            MostScore: 614_400,
            PreOrders: new(1_600, 3_600),
            Records: [new(800, 1_800), new(600, 1_600), new(400, 1_400), new(200, 1_200)],
            Streams: [new(100_000, 500_000), new(70_000, 300_000), new(50_000, 100_000), new(30_000, 50_000)],
            Views: [new(60_000, 100_000), new(40_000, 80_000), new(40_000, 80_000), new(20_000, 50_000)],
            FullStreams: 75_000_000,
            FullViews: 37_500_000,
            News: events => events.EventFromMSRank3()
        ),
        new(
            Letter: "P",
            MostScore: long.MaxValue,
            PreOrders: new(2_000, 4_000),
            Records: [new(1_000, 2_000), new(800, 1_500), new(400, 1_000), new(200, 500)],
            Streams: [new(500_000, 1_000_000), new(400_000, 800_000), new(300_000, 600_000), new(150_000, 400_000)],
            Views: [new(100_000, 200_000), new(80_000, 160_000), new(80_000, 160_000), new(40_000, 100_000)],
            FullStreams: 150_000_000,
            FullViews: 75_000_000,
            News: events => events.EventFromMSRank3()
        ),
    ];

    public static SalesGrade Of(long journalScore) => All.First(grade => journalScore <= grade.MostScore);
}
