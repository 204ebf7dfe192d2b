namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class allcon_love
{
    public void destroy() => _destroy();
}
