namespace Lumora;

/// <summary>The wandering merchant.</summary>
public partial class RandomShop : Component
{
    /// <summary>1 while there are new special things in the wardrobe.</summary>
    public static int S_InvenNotice;
}
