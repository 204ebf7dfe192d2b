namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class PlugIn_controller
{
    public void Reward() => UnityAds_controller.GetReward();
}
