namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public partial class PlugIn_controller
{
    public void Reward() => UnityAds_controller.GetReward();
}
