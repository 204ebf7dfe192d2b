namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class pre_F_countdown_s_MC
{
    /// <summary>The number of the rival that has won.</summary>
    public int Rrandom;
}
