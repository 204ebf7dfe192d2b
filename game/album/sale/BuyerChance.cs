namespace Lumora;

/// <summary>Whether a buyer comes: a lot of 1 to 100 and so many times the sales factor must reach the least.</summary>
public sealed record BuyerChance(long MostScore, int FactorWeight, int Least)
{
    static readonly DiceRange s_lots = new(1, 101);

    /// <summary>While nobody watches the street, every album has the same chance.</summary>
    public static readonly BuyerChance Unseen = new(long.MaxValue, FactorWeight: 2, Least: 81);

    static readonly BuyerChance[] s_onTheStreet =
    [
        new(MostScore: 14_400, FactorWeight: 2, Least: 81),
        new(MostScore: 38_400, FactorWeight: 2, Least: 61),
        new(MostScore: 96_000, FactorWeight: 2, Least: 51),
        new(MostScore: 230_400, FactorWeight: 2, Least: 41),
        new(MostScore: 614_400, FactorWeight: 3, Least: 31),
        new(MostScore: 864_000, FactorWeight: 5, Least: 21),
        new(MostScore: 1_728_000, FactorWeight: 10, Least: 11),
        new(MostScore: long.MaxValue, FactorWeight: 20, Least: 6),
    ];

    public static BuyerChance OnTheStreet(long journalScore) =>
        s_onTheStreet.First(chance => journalScore <= chance.MostScore);

    public bool Comes(int factor) => s_lots.Roll() + FactorWeight * factor >= Least;
}
