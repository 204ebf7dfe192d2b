namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class allcon_endingidol
{
    public int pv;

    public void reply_get_idol() => Node.Above<allcon_2>()?.ending_idol_repeat();
}
