namespace Lumora;

/// <summary>The city quarter.</summary>
public partial class CITY_controll : Component
{
    /// <summary>Seconds until gems can be picked up in the city.</summary>
    public static int ab_time;

    /// <summary>How far the new office building is, 0 to 4.</summary>
    public static int up_step
    {
        get => Store.Int("up_step");
        set => Store.Set("up_step", value);
    }

    public static int iron_int
    {
        get => Material.Iron.Stock;
        set => Material.Iron.Stock = value;
    }

    public static int brick_int
    {
        get => Material.Bricks.Stock;
        set => Material.Bricks.Stock = value;
    }

    public static int apple_int
    {
        get => Material.Apples.Stock;
        set => Material.Apples.Stock = value;
    }

    /// <summary>Gives a material, or takes it with a negative amount, and shows the new stock.</summary>
    public static void Give(Material material, int amount) => material.Add(amount);
}
