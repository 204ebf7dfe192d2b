namespace Lumora;

/// <summary>Shows something for a few seconds; done is called once it has been seen.</summary>
public interface IAds
{
    void Show(Action done);
}

/// <summary>
/// A short break for a reward: whoever offers one sets VideoADs_N to its purpose and calls ShowAds. The rewards stand in
/// UnityAds_controller.Rewards.cs.
/// </summary>
public static partial class UnityAds_controller
{
    /// <summary>What the next break is for; 0: nothing.</summary>
    public static int VideoADs_N;
    public static IAds? Ads = new HouseAds();

    /// <summary>What the one on screen is for.</summary>
    static int s_shown;

    public static void ShowAdsFor(AdReward reward)
    {
        VideoADs_N = (int)reward;
        ShowAds();
    }

    public static void ShowAds()
    {
        if (s_shown != 0)
        {
            VideoADs_N = s_shown;
            return;
        } // a second tap in the same moment
        if (!Device.Now.Online)
            notification_controll.Show(Notice.NoConnection);
        if (!Device.Now.Online || Ads == null || VideoADs_N == 0)
        {
            VideoADs_N = 0;
            return;
        }
        s_shown = VideoADs_N;
        Ads.Show(GetReward);
    }

    /// <summary>It has been watched: the reward comes once, and only if its panel is still there.</summary>
    public static void GetReward()
    {
        var purpose = VideoADs_N;
        VideoADs_N = s_shown = 0;
        if (purpose == 0)
            return;
        if (!s_rewards.TryGetValue(purpose, out var give))
            Log.Error(nameof(UnityAds_controller), $"purpose {purpose} has no reward");
        else
            give();
        QUEST.CountUpTo("TQ_9_adWatch", 10);
        QUEST.CountUpTo("DQ_1_adWatch", 10);
    }
}
