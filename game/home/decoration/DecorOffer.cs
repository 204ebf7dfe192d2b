namespace Lumora;

/// <summary>What a decoration is sold as, and for how much.</summary>
public sealed record DecorOffer(Purchase Purchase, Price Price)
{
    static readonly Price s_gems = new(Currency.Gems, 5_000);
    static readonly Price s_loveGems = new(Currency.LoveGems, 1_000);
    static readonly Price s_house = new(Currency.GemsAndLoveGems, 20_000, LoveGems: 10_000);

    /// <summary>By the number of the set.</summary>
    public static readonly Dictionary<int, DecorOffer> Furniture = new()
    {
        [20] = new(Purchase.Furniture20, s_gems),
        [21] = new(Purchase.Furniture21, s_gems),
        [22] = new(Purchase.Furniture22, s_gems),
        [23] = new(Purchase.Furniture23, s_gems),
    };

    public static readonly Dictionary<int, DecorOffer> Wallpapers = new()
    {
        [5] = new(Purchase.Wallpaper5, s_gems),
        [6] = new(Purchase.Wallpaper6, s_gems),
        [7] = new(Purchase.Wallpaper7, s_loveGems),
        [8] = new(Purchase.Wallpaper8, s_loveGems),
        [9] = new(Purchase.Wallpaper9, s_loveGems),
        [10] = new(Purchase.Wallpaper10, s_loveGems),
        [11] = new(Purchase.Wallpaper11, s_loveGems),
        [12] = new(Purchase.Wallpaper12, s_gems),
        [13] = new(Purchase.Wallpaper13, s_gems),
    };

    public static readonly Dictionary<int, DecorOffer> Skins = new()
    {
        [5] = new(Purchase.HomeSkin20, s_house),
        [6] = new(Purchase.HomeSkin21, s_house),
        [7] = new(Purchase.HomeSkin22, s_house),
        [8] = new(Purchase.HomeSkin23, s_house),
    };

    public void Ask() => BuyOrNot_controll.Ask(Purchase, Price.Currency, Price.Amount, Price.LoveGems);
}
