namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class broa_opening
{
    public static int pdu_finish
    {
        get => Season.IsOnAir ? 1 : 0;
        set => Season.IsOnAir = value == 1;
    }
}
