namespace Lumora;

/// <summary>A fan cam for a reward: UnityAds_controller.ShowAdsFor(AdReward.Casting).</summary>
public static partial class UnityAds_controller
{
    /// <summary>The <see cref="AdReward"/> of the next fan cam.</summary>
    public static int VideoADs_N;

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

        if (!Device.Now.Online || Wanted == AdReward.None)
        {
            Wanted = AdReward.None;
            return;
        }

        s_shown = Wanted;
        var card = Templates.Place("Prefab/HOUSE_AD", Scene.Root).Get<HouseCard>()!;
        card.Purpose = Wanted;
        card.Done = GetReward;
    }

    /// <summary>Whoever asked for one of these wants it no longer: a fan cam that is on its way brings nothing.</summary>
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
