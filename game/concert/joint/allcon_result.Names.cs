namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class allcon_result
{
    /// <summary>There is no way back to having chosen nothing.</summary>
    public void _select_0() { }
}
