namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class HAIR_CLO_PAC_product
{
    public int itmeN => IsHair ? hair_num : clo_num;

    /// <summary>1 for women, 0 for men.</summary>
    public int gender => Item?.Gender == "f" ? 1 : 0;
}
