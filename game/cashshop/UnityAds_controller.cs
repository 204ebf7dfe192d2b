namespace Lumora;

/// <summary>Short videos that the player watches for a reward.</summary>
public partial class UnityAds_controller : Component
{
    /// <summary>What the next video is for.</summary>
    public static int VideoADs_N;

    public static void ShowAds()
    {
        if (!Device.Now.Online) notification_controll.Show(32);
        VideoADs_N = 0;
    }
}
