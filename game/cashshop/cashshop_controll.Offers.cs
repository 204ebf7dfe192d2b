namespace Lumora;

/// <summary>Three offers of gems for a short break, each with its own rest. The main screen counts them while the shop is closed.</summary>
public partial class cashshop_controll
{
    const int Rests = 180;

    /// <summary>0: never taken, 1: rests, 2: ready.</summary>
    public static int time_first_check_Cash_1,
        time_first_check_Cash_2,
        time_first_check_Cash_3;

    /// <summary>Seconds of rest that are left.</summary>
    public static int event_time_Cash_1,
        event_time_Cash_2,
        event_time_Cash_3;

    Node[] watch = [],
        rest = [];

    internal static ref int State(int offer)
    {
        if (offer == 1)
            return ref time_first_check_Cash_1;
        if (offer == 2)
            return ref time_first_check_Cash_2;
        return ref time_first_check_Cash_3;
    }

    internal static ref int Left(int offer)
    {
        if (offer == 1)
            return ref event_time_Cash_1;
        if (offer == 2)
            return ref event_time_Cash_2;
        return ref event_time_Cash_3;
    }

    static void SetOffer(int offer, int state, int left)
    {
        Store.Set("time_first_check_Cash_" + offer, State(offer) = state);
        Store.Set("event_time_Cash_" + offer, Left(offer) = left);
    }

    void StartOffers()
    {
        for (var n = 1; n <= 3; n++)
            State(n) = Store.Int("time_first_check_Cash_" + n);
        Every(1, CountOffers);
        ShowOffers();
    }

    void CountOffers()
    {
        for (var n = 1; n <= 3; n++)
            if (State(n) == 1)
                SetOffer(n, Left(n) > 1 ? 1 : 2, Left(n) - 1);
        ShowOffers();
    }

    void ShowOffers()
    {
        for (var n = 1; n <= watch.Length; n++)
        {
            watch[n - 1].Active = State(n) != 1;
            rest[n - 1].Active = State(n) == 1;
            rest[n - 1].Text = $"{Left(n) / 60:00}:{Left(n) % 60:00}";
        }
    }

    public void btn_ads_1() => Watch(1);

    public void btn_ads_2() => Watch(2);

    public void btn_ads_3() => Watch(3);

    void Watch(int offer)
    {
        audio_controll.btn_1();
        if (State(offer) == 1)
            return;
        UnityAds_controller.VideoADs_N = 12 + offer;
        UnityAds_controller.ShowAds();
    }

    /// <summary>The break is over: gems, and the offer rests. This needs no open shop.</summary>
    internal static void Watched(int offer)
    {
        SetOffer(offer, 1, Rests);
        audio_controll.cha_ching();
        if (Scene.Find<cashshop_controll>("CASH_SHOP(Clone)") is not { } shop)
        {
            Money_controll.alone += 10 * offer;
            Money_controll.G_controll();
            Main_controll._Main_controll2?.RepeatOffer(offer);
            return;
        }
        Money_controll.GiveGems(10 * offer, shop.watch[offer - 1]);
        shop.ShowOffers();
    }
}
