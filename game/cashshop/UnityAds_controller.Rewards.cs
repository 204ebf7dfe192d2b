namespace Lumora;

public static partial class UnityAds_controller
{
    /// <summary>What each purpose pays. Whoever offers a break adds a line here.</summary>
    static readonly Dictionary<AdReward, Action> s_rewards = new()
    {
        [AdReward.NewFirstOffer] = On<FancyShop>("FANCY_SHOP", shop => shop.AdsResult_3()),
        [AdReward.NewSecondOffer] = On<FancyShop>("FANCY_SHOP", shop => shop.AdsResult_4()),
        [AdReward.HairDraw] = On<FancyShop>("FANCY_SHOP", shop => shop.AdsResult_5()),
        [AdReward.ClothesDraw] = On<FancyShop>("FANCY_SHOP", shop => shop.AdsResult_6()),
        [AdReward.Casting] = casting_controll.CastingByAds_Result_ST,
        [AdReward.EventAnswer] = On<Event>("EVENT(Clone)", popup => popup.event_Yes_Result()),
        [AdReward.LuckyBox] = On<sche_notifi_controll>("SCHE_NOTIFI(Clone)", notice => notice.AdsResult_7()),
        [AdReward.FinishAlbumSale] = On<album_sell_controll>("Album_sell(Clone)", sale => sale.to_finish_result()),
        [AdReward.GoodEventEnd] = On<NOTIFICATION_AD>("NOTIFICATION_AD(Clone)", box => box.AdsResult_10()),
        [AdReward.CostumePoints] = event_getclo2.PlusSprouts,
        [AdReward.SeasonPoints] = event_get_gem_3_1.PlusFlower,
        [AdReward.SmallGemOffer] = () => cashshop_controll.Watched(GemOffer.Small),
        [AdReward.MiddleGemOffer] = () => cashshop_controll.Watched(GemOffer.Middle),
        [AdReward.LargeGemOffer] = () => cashshop_controll.Watched(GemOffer.Large),
    };

    static Action On<T>(string panel, Action<T> give)
        where T : class =>
        () =>
        {
            if (Scene.Find<T>(panel) is { } asker)
                give(asker);
        };
}
