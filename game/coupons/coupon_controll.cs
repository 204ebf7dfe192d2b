namespace Lumora;

/// <summary>The coupon window.</summary>
public partial class coupon_controll : Component
{
    /// <summary>What the support codes found out about the casting.</summary>
    public static string CastingList = "";
}
