namespace Lumora;

public static partial class UnityAds_controller
{
    /// <summary>What each purpose pays. Whoever offers a break adds a line here.</summary>
    static readonly Dictionary<int, Action> s_rewards = new()
    {
        [1] = casting_controll.CastingByAds_Result_ST,
        [2] = On<Event>("EVENT(Clone)", e => e.event_Yes_Result()),
        [9] = On<album_sell_controll>("Album_sell(Clone)", s => s.to_finish_result()),
        [10] = On<NOTIFICATION_AD>("NOTIFICATION_AD(Clone)", n => n.AdsResult_10()),
        [13] = () => cashshop_controll.Watched(1),
        [14] = () => cashshop_controll.Watched(2),
        [15] = () => cashshop_controll.Watched(3),
    };

    static Action On<T>(string panel, Action<T> give)
        where T : class =>
        () =>
        {
            if (Scene.Find<T>(panel) is { } asker)
                give(asker);
        };
}
