namespace Lumora;

/// <summary>An offer of the boosts' page that costs none of the game's money.</summary>
/// <param name="Name">By which the storefront knows it.</param>
public sealed record BoostPack(string Name, params Boost[] Boosts)
{
    public static readonly BoostPack Auto = new("buff_auto", Boost.Auto);
    public static readonly BoostPack Speed = new("buff_speed", Boost.Speed);
    public static readonly BoostPack Exp = new("buff_exp", Boost.Exp);
    public static readonly BoostPack Profit = new("buff_profit", Boost.Profit);
    public static readonly BoostPack NoBanner = new("buff_ad", Boost.NoBanner);
    public static readonly BoostPack AppleTree = new("apple_tree", Boost.AppleTree);
    public static readonly BoostPack EmeraldTree = new("emerald_tree", Boost.EmeraldTree);
    public static readonly BoostPack Three = new("buff_three", Boost.Auto, Boost.Profit, Boost.Speed);
    public static readonly BoostPack Five = new("buff_all", [.. Three.Boosts, Boost.Exp, Boost.NoBanner]);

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

    /// <summary>One boost of a pack is enough: nobody gets it a second time.</summary>
    public bool IsOwned => Boosts.Any(boost => boost.IsOwned);

    public bool MayBeTaken => !IsOwned && Storefront.MayTake(Name);
}
