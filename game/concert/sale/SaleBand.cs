namespace Lumora;

/// <summary>How lively the ticket sale is when those who sing have at least so many fans on average.</summary>
/// <param name="Pace">Seconds from one chance of a buyer to the next.</param>
/// <param name="Flowers">So many bouquets come for sure.</param>
/// <param name="OneMoreAt">The draws of 0 to 9 that bring one more; null: there is no draw.</param>
sealed record SaleBand(long Fans, float Pace, int Flowers, Range? OneMoreAt = null)
{
    const int FlowerLots = 10;

    static readonly SaleBand[] s_all =
    [
        new(Fans: 0, Pace: 1, Flowers: 0),
        new(Fans: 500, Pace: .7f, Flowers: 0, OneMoreAt: 0..1),
        new(Fans: 10_000, Pace: .5f, Flowers: 0, OneMoreAt: 8..10),
        new(Fans: 100_000, Pace: .4f, Flowers: 1, OneMoreAt: 6..10),
        new(Fans: 1_000_000, Pace: .3f, Flowers: 2, OneMoreAt: 4..10),
        new(Fans: 10_000_000, Pace: .2f, Flowers: 3, OneMoreAt: 2..10),
        new(Fans: 100_000_000, Pace: .1f, Flowers: 4),
    ];

    /// <summary>Null for fewer fans than none.</summary>
    public static SaleBand? For(long fans) => s_all.LastOrDefault(band => fans >= band.Fans);

    public int DrawFlowers()
    {
        if (OneMoreAt is not { } lucky)
            return Flowers;

        var lot = Dice.Int(0, FlowerLots);
        return lot >= lucky.Start.Value && lot < lucky.End.Value ? Flowers + 1 : Flowers;
    }
}

/// <summary>What the sale takes in when those who sing have at least so many fans on average.</summary>
/// <param name="Order">An order from afar.</param>
/// <param name="Purchase">What somebody spends who comes to the shop.</param>
/// <param name="Times">Both are multiplied by a draw from this range.</param>
sealed record Takings(long Fans, long Order, long Purchase, Range? Times = null)
{
    static readonly Takings[] s_all =
    [
        new(Fans: long.MinValue, Order: 0, Purchase: 0),
        new(Fans: 0, Order: 15_000, Purchase: 45_000),
        new(Fans: 500, Order: 30_000, Purchase: 90_000),
        new(Fans: 10_000, Order: 60_000, Purchase: 180_000),
        new(Fans: 100_000, Order: 120_000, Purchase: 360_000),
        new(Fans: 1_000_000, Order: 240_000, Purchase: 720_000),
        new(Fans: 10_000_000, Order: 360_000, Purchase: 1_080_000),
        new(Fans: 100_000_000, Order: 720_000, Purchase: 1_460_000),
        new(Fans: 10_000_000_000, Order: 720_000, Purchase: 1_460_000, Times: 1..5),
        new(Fans: 1_000_000_000_000, Order: 720_000, Purchase: 1_460_000, Times: 5..10),
        new(Fans: 100_000_000_000_000, Order: 720_000, Purchase: 3_000_000, Times: 5..10),
    ];

    public static Takings For(long fans) => s_all.Last(band => fans >= band.Fans);

    public long DrawOrder() => Order * DrawTimes();

    public long DrawPurchase() => Purchase * DrawTimes();

    int DrawTimes() => Times is { } times ? Dice.Int(times.Start.Value, times.End.Value) : 1;
}
