namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class RandomShop
{
    public static int RadomNumofItem => NumOfRanHair + NumOfRanClo;
}
