namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Sangin_Item_Box
{
    /// <summary>1 while the wardrobe has special hair, or special clothes, that the player has not seen.</summary>
    public static int NewSHair => new NewMark(Catalogue.SpHair).IsKnown ? 1 : 0;
    public static int NewSClo => new NewMark(Catalogue.SpClo).IsKnown ? 1 : 0;
}
