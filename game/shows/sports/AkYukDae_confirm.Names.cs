namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class AkYukDae_confirm
{
    /// <summary>What is asked.</summary>
    public static int Notice_N;
}
