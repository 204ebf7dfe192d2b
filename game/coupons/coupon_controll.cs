namespace Lumora;

/// <summary>The coupon window.</summary>
public partial class coupon_controll : Component
{
    /// <summary>What the support codes found out about the casting.</summary>
    public static string CastingList = "";

    /// <summary>1 once the apple tree is owned.</summary>
    public static int apple_tree_int
    {
        get => Store.Int("apple_tree_int");
        set => Store.Set("apple_tree_int", value);
    }
}
