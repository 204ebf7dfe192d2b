namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public partial class broadcasting
{
    public static int apple_i => OnShow.Price;
}
