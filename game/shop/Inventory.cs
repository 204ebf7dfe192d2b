namespace Lumora;

/// <summary>The wardrobe.</summary>
public partial class Inventory : Component
{
    public static int NumofSpHair
    {
        get => Store.Int("NumofSpHair");
        set => Store.Set("NumofSpHair", value);
    }

    public static int NumofSpClo
    {
        get => Store.Int("NumofSpClo");
        set => Store.Set("NumofSpClo", value);
    }
}
