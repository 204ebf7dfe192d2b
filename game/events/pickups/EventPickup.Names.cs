namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class EventPickup
{
    public void destroy_click() => _destroy();
}
