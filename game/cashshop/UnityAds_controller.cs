namespace Lumora;

/// <summary>Shows something for a few seconds; done is called once it has been seen.</summary>
public interface IAds
{
    void Show(Action done);
}

/// <summary>A short break for a reward: UnityAds_controller.ShowAdsFor(AdReward.Casting).</summary>
public static partial class UnityAds_controller
{
    /// <summary>The <see cref="AdReward"/> of the next break.</summary>
    public static int VideoADs_N;

    public static IAds? Ads = new HouseAds();

    /// <summary>What the one on screen is for.</summary>
    static AdReward s_shown;

    static AdReward Wanted
    {
        get => (AdReward)VideoADs_N;
        set => VideoADs_N = (int)value;
    }

    public static void ShowAdsFor(AdReward reward)
    {
        Wanted = reward;
        ShowAds();
    }

    public static void ShowAds()
    {
        // A second tap in the same moment changes nothing.
        if (s_shown != AdReward.None)
        {
            Wanted = s_shown;
            return;
        }

        if (!Device.Now.Online)
            notification_controll.Show(Notice.NoConnection);

        if (!Device.Now.Online || Ads == null || Wanted == AdReward.None)
        {
            Wanted = AdReward.None;
            return;
        }

        s_shown = Wanted;
        Ads.Show(GetReward);
    }

    /// <summary>Whoever asked for one of these wants it no longer: a break that is on its way brings nothing.</summary>
    public static void Withdraw(params ReadOnlySpan<AdReward> rewards)
    {
        foreach (var reward in rewards)
        {
            if (Wanted == reward)
                Wanted = AdReward.None;
        }
    }

    /// <summary>It has been watched: the reward comes once, and only if its panel is still there.</summary>
    public static void GetReward()
    {
        var reward = Wanted;
        Wanted = AdReward.None;
        s_shown = AdReward.None;
        if (reward == AdReward.None)
            return;

        if (s_rewards.TryGetValue(reward, out var give))
            give();
        else
            Log.Error(nameof(UnityAds_controller), $"purpose {reward} has no reward");

        QUEST.CountUpTo(Quest.Ads);
        QUEST.CountUpTo(Quest.DailyAds);
    }
}
