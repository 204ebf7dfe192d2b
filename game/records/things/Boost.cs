namespace Lumora;

/// <summary>Something that helps for good once it is owned: a buff, or a tree.</summary>
public sealed record Boost(string Key)
{
    public static readonly Boost Bodyguard = new("BUFF_HP");
    public static readonly Boost Auto = new("BUFF_AUTO");
    public static readonly Boost Speed = new("BUFF_SPEED");
    public static readonly Boost Exp = new("BUFF_EXP");
    public static readonly Boost Profit = new("BUFF_PROFIT");
    public static readonly Boost NoBanner = new("BUFF_AD");
    public static readonly Boost AppleTree = new("apple_tree_int");
    public static readonly Boost EmeraldTree = new("em_tree_int");

    /// <summary>What the store says: 1 once it is owned.</summary>
    public int Flag
    {
        get => Store.Int(Key);
        set => Store.Set(Key, value);
    }

    public bool IsOwned => Flag == 1;

    public void Grant() => Flag = 1;

    public void Revoke() => Flag = 0;
}
