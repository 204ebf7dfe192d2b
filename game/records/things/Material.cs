namespace Lumora;

/// <summary>What the city is built with, and the apples that open its doors.</summary>
public sealed record Material(string Key, string Picture)
{
    public static readonly Material Iron = new("iron_int", "ui/iron");
    public static readonly Material Bricks = new("brick_int", "ui/brick");
    public static readonly Material Apples = new("apple_int", "ui/apple");

    public static readonly IReadOnlyList<Material> All = [Iron, Bricks, Apples];

    public int Stock
    {
        get => Store.Int(Key);
        set => Store.Set(Key, value);
    }

    /// <summary>Adds to the stock, or takes from it as far as it goes.</summary>
    public void Add(int more) => Stock = (int)Math.Clamp((long)Stock + more, 0, int.MaxValue);
}
