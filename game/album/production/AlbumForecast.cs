namespace Lumora;

/// <summary>What an album is likely to leave the agency.</summary>
public static class AlbumForecast
{
    /// <summary>Even a sale without any luck brings so much of it.</summary>
    const float UnluckyShare = .7f;

    public static AlbumBill WithoutLuck(AlbumBill likely) =>
        likely with
        {
            Records = likely.Records * UnluckyShare,
            Streams = likely.Streams * UnluckyShare,
            Views = likely.Views * UnluckyShare,
        };

    /// <param name="journalScore">What the reviews come to; see <see cref="AlbumSale.JournalScore"/>.</param>
    /// <param name="factor">The sales factor of how topic and concept fit.</param>
    public static AlbumBill Bill(long journalScore, int factor, long cost) =>
        Bill(journalScore, factor, cost, BuyerChance.Unseen);

    /// <summary>The same when the player watches the street, where more fans come to a good album.</summary>
    public static AlbumBill BillOnTheStreet(long journalScore, int factor, long cost) =>
        Bill(journalScore, factor, cost, BuyerChance.OnTheStreet(journalScore));

    static AlbumBill Bill(long journalScore, int factor, long cost, BuyerChance chance)
    {
        var grade = SalesGrade.Of(journalScore);
        var bonus = factor == album_sell_controll.NoBonus ? 1 : 1 + 1.0 / factor;
        var buyers = chance.Share(factor) * bonus;
        var copies =
            AlbumSale.PreOrderTicks * grade.PreOrders.Average
            + album_sell_controll.WeekTicks * grade.Records.Sum(week => week.Average);
        return new(
            Records: (float)(buyers * copies),
            Streams: (float)(bonus * album_sell_controll.WeekTicks * grade.Streams.Sum(week => week.Average)),
            Views: (float)(bonus * album_sell_controll.WeekTicks * grade.Views.Sum(week => week.Average)),
            cost
        );
    }

    /// <summary>So much more profit the next grade brings even without luck.</summary>
    public static long GainOfNext(SalesGrade grade, int factor)
    {
        return ProfitOf(grade.MostScore + 1) - ProfitOf(grade.MostScore);

        long ProfitOf(long score) => WithoutLuck(Bill(score, factor, cost: 0)).Profit;
    }

    /// <summary>The journal score of a plan: all grades together, times the style that the album is about.</summary>
    public static long JournalScore(IEnumerable<long> averages, IReadOnlyList<int> scores, long style)
    {
        var crafts = averages.Sum(average => Math.Max(0, Grade.Step(average)));
        var concepts = scores.Sum(score => Math.Max(0, AlbumGrades.ConceptStep(score)));
        return (crafts + concepts) * style;
    }
}
