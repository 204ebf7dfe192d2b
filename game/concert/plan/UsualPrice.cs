namespace Lumora;

/// <summary>What a ticket usually costs when those who sing have at least so many fans together.</summary>
sealed record UsualPrice(long Fans, int Price)
{
    static readonly UsualPrice[] s_all =
    [
        new(Fans: 0, Price: 0),
        new(Fans: 1, Price: 10_000),
        new(Fans: 500, Price: 15_000),
        new(Fans: 10_000, Price: 20_000),
        new(Fans: 100_000, Price: 30_000),
        new(Fans: 1_000_000, Price: 40_000),
        new(Fans: 10_000_000, Price: 50_000),
        new(Fans: 100_000_000, Price: 60_000),
    ];

    /// <summary>Null for fewer fans than none.</summary>
    public static int? For(long fans) => s_all.LastOrDefault(band => fans >= band.Fans)?.Price;
}
