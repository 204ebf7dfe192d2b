namespace Lumora;

/// <summary>The offers of gems. The main screen counts their rests while the shop is closed.</summary>
public partial class cashshop_controll
{
    // The seconds of rest that each offer has left.
    public static int event_time_Cash_1;
    public static int event_time_Cash_2;
    public static int event_time_Cash_3;

    Node[] watch = [],
        rest = [];

    void StartOffers()
    {
        Every(1, CountOffers);
        ShowOffers();
    }

    void CountOffers()
    {
        foreach (var offer in GemOffer.All.Where(offer => offer.IsResting))
        {
            offer.CountSecond();
            offer.SaveTime();
        }

        ShowOffers();
    }

    void ShowOffers()
    {
        foreach (var (offer, button, clock) in GemOffer.All.Zip(watch, rest))
        {
            button.Active = !offer.IsResting;
            clock.Active = offer.IsResting;
            clock.Text = ClockText.Minutes(offer.SecondsLeft);
        }
    }

    public void btn_ads_1() => Watch(GemOffer.Small);

    public void btn_ads_2() => Watch(GemOffer.Middle);

    public void btn_ads_3() => Watch(GemOffer.Large);

    static void Watch(GemOffer offer)
    {
        audio_controll.btn_1();
        if (!offer.IsResting)
            UnityAds_controller.ShowAdsFor(offer.Reward);
    }

    /// <summary>The fan cam is over: gems, and the offer rests. This needs no open shop.</summary>
    internal static void Watched(GemOffer offer)
    {
        offer.StartRest();
        audio_controll.cha_ching();
        if (Scene.Find<cashshop_controll>("CASH_SHOP(Clone)") is { } shop)
        {
            Money_controll.GiveGems(offer.Gems, shop.watch[offer.Number - 1]);
            shop.ShowOffers();
            return;
        }

        Money_controll.GiveGems(offer.Gems);
        Main_controll._Main_controll2?.RepeatOffer(offer);
    }
}
