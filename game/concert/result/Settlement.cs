namespace Lumora;

/// <summary>The bill of a concert.</summary>
/// <param name="HasBoost">The boost makes a profit greater, and a loss too.</param>
public sealed record Settlement(long Tickets, long Goods, long Rent, Split Split, bool HasBoost)
{
    /// <summary>What the boosts add to profit and to experience.</summary>
    public const double Boost = .3;

    const long Most = 8_000_000_000_000_000_000;
    const long LeastInTenThousands = -999_999_999_999_999_999;

    public long Takings => Stored.Sum(Tickets, Goods, long.MaxValue);

    /// <summary>Below 0 when the idols pay.</summary>
    public long IdolsShare => Split.Of(Takings);

    public long Profit
    {
        get
        {
            var plain = (long)Int128.Clamp((Int128)Takings - IdolsShare - Rent, -Most, Most);
            var least = MoneyWords.ByTenThousands ? LeastInTenThousands : -Most;
            return Math.Max(least, HasBoost ? Boosted(plain) : plain);
        }
    }

    public static long Boosted(long profit) => Stored.Sum(profit, (long)(profit * Boost), Most);
}
