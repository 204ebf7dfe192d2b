namespace Lumora;

/// <summary>The wardrobe.</summary>
public partial class Inventory : Component
{
    public static int NumofSpHair,
        NumofSpClo;
}
