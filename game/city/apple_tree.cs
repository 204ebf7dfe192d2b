namespace Lumora;

/// <summary>The tree beside the office.</summary>
public partial class apple_tree : Component
{
    Node apples;
    Node emeralds;

    /// <summary>It bears what the player owns.</summary>
    public void ShowFruit()
    {
        apples.Active = coupon_controll.apple_tree_int == 1;
        emeralds.Active = shop_controll.em_tree_int == 1;
    }
}
