namespace Lumora;

/// <summary>An offer of the boosts' page that costs none of the game's money.</summary>
/// <param name="Name">By which the storefront knows it.</param>
/// <param name="FromLevel">The company's level from which on it is a gift.</param>
public sealed record BoostPack(string Name, int FromLevel, params Boost[] Boosts)
{
    public static readonly BoostPack Auto = new("buff_auto", FromLevel: 6, Boost.Auto);
    public static readonly BoostPack Speed = new("buff_speed", FromLevel: 3, Boost.Speed);
    public static readonly BoostPack Exp = new("buff_exp", FromLevel: 30, Boost.Exp);
    public static readonly BoostPack Profit = new("buff_profit", FromLevel: 8, Boost.Profit);
    public static readonly BoostPack NoBanner = new("buff_ad", FromLevel: 0, Boost.NoBanner);
    public static readonly BoostPack AppleTree = new("apple_tree", FromLevel: 7, Boost.AppleTree);
    public static readonly BoostPack EmeraldTree = new("emerald_tree", FromLevel: 14, Boost.EmeraldTree);
    public static readonly BoostPack Three = new("buff_three", FromLevel: 8, Boost.Auto, Boost.Profit, Boost.Speed);
    public static readonly BoostPack Five = new(
        "buff_all",
        FromLevel: 30,
        [.. Three.Boosts, Boost.Exp, Boost.NoBanner]
    );

    /// <summary>In the order of their buttons.</summary>
    public static readonly IReadOnlyList<BoostPack> All =
    [
        Auto,
        Speed,
        Exp,
        Profit,
        NoBanner,
        AppleTree,
        EmeraldTree,
        Three,
        Five,
    ];

    /// <summary>A level of the company has opened one that nobody has taken yet.</summary>
    public static bool HasNew =>
        All.Any(pack => pack is { FromLevel: > 0, IsLeft: true } && Storefront.Now.MayTake(pack.Name));

    /// <summary>Also when the player has given up a part of it.</summary>
    public bool IsOwned => Storefront.IsTaken(Name) || Boosts.All(boost => boost.IsOwned);

    /// <summary>Nobody gets a pack of which a part is there already.</summary>
    public bool IsLeft => !Boosts.Any(boost => boost.IsOwned) && !Storefront.IsTaken(Name);
}
