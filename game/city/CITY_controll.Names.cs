namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class CITY_controll
{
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
}
