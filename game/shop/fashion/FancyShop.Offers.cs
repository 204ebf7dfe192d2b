using System.Numerics;

namespace Lumora;

/// <summary>The featured things and their clocks.</summary>
public partial class FancyShop : IHasSteps
{
    /// <summary>Of a hundred, how often the first window for men has a basic hair.</summary>
    const float BasicHairForMen = 10;

    /// <summary>What the second windows draw from.</summary>
    public static readonly int[] itemN_M = [1216, 1217, 1218, 1219, 1220, 1226, 1227];
    public static readonly int[] itemN_W = [1221, 1222, 1223, 1224, 1225, 1228, 1229];

    static readonly Catalogue[] s_kinds = [Catalogue.Hair, Catalogue.Clo];
    static readonly Vector2 s_hairCardAt = new(-186, -.9f);
    static readonly Vector2 s_clothesCardAt = new(207, -1.2f);

    /// <summary>For whom the first and the second window are to be filled anew after a fan cam.</summary>
    public string Ads3_gender = "m";
    public string ResultGender = "m";

    readonly List<Window> _windows = [];

    /// <summary>In the order of <see cref="FeaturedOffer.All"/>.</summary>
    Node[] holders = [];
    Node[] clocks = [];

    sealed record Window(FeaturedOffer Offer, Node Holder, Node Clock)
    {
        public Action Tick { get; set; }
    }

    void OpenOffers()
    {
        Main_controll._Main_controll2?.StopCountFancyTime();
        foreach (var (offer, holder, clock) in FeaturedOffer.All.Zip(holders, clocks))
        {
            var window = new Window(offer, holder, clock);
            window.Tick = () => CountSecond(window);
            _windows.Add(window);

            if (!offer.IsDrawn)
                DrawBoth(offer);

            offer.IsDrawn = true;
            offer.LoadTime();
            StartClock(window);
        }

        InstantSpecialProduct();
    }

    Window WindowOf(FeaturedOffer offer) => _windows.First(window => window.Offer == offer);

    /// <summary>A window's tick and its two cards: "Set_Reset_1_timer_M", "InstantProduct2_clo_W".</summary>
    public Action? Step(string name) =>
        _windows
            .SelectMany(StepsOf)
            .FirstOrDefault(step => step.Name.Equals(name, StringComparison.OrdinalIgnoreCase))
            .Run;

    static IEnumerable<(string Name, Action Run)> StepsOf(Window window)
    {
        var offer = window.Offer;
        yield return ($"Set_Reset_{offer.Rank}_timer_{offer.Letter}", window.Tick);
        foreach (var kind in s_kinds)
            yield return ($"InstantProduct{offer.Rank}_{kind}_{offer.Letter}", () => ShowCard(window, kind));
    }

    // ---------------------------------------------------------------- what is shown

    public void InstantSpecialProduct()
    {
        foreach (var window in _windows)
            ShowCards(window);
    }

    static void ShowCards(Window window)
    {
        foreach (var kind in s_kinds)
            ShowCard(window, kind);
    }

    static void ShowCard(Window window, Catalogue kind)
    {
        var name = window.Offer.CardName(kind);
        window.Holder.Find(name)?.Remove();

        var card = Templates.Make("Prefab/SHOP/Product_" + kind.Name);
        card.Name = name;
        card.At = kind == Catalogue.Hair ? s_hairCardAt : s_clothesCardAt;
        window.Holder.Add(card);
    }

    static void DrawBoth(FeaturedOffer offer)
    {
        foreach (var kind in s_kinds)
            DrawProduct(offer, kind);
    }

    static void DrawProduct(FeaturedOffer offer, Catalogue kind)
    {
        var best = offer.Gender == "m" ? itemN_M : itemN_W;
        if (offer.Rank == 2)
            offer[kind] = kind[best[Dice.Int(0, best.Length)]];
        else if (offer.Gender == "m" && kind == Catalogue.Hair)
            offer[kind] = kind[Roll(s_forMen with { BasicChance = BasicHairForMen })];
        else
            offer[kind] = kind[Roll(PoolFor(offer.Gender))];
    }

    // ---------------------------------------------------------------- the clocks

    void StartClock(Window window)
    {
        Cancel(window.Tick);
        Every(1, window.Tick, first: 0);
    }

    void CountSecond(Window window)
    {
        var offer = window.Offer;
        offer.SecondsLeft = Math.Max(0, offer.SecondsLeft - 1);
        window.Clock.Text = ClockText.Minutes(offer.SecondsLeft);
        if (offer.SecondsLeft > 0)
            offer.SaveTime();
        else
            RenewUnlessAsked(window);
    }

    /// <summary>An offer that ran out behind its question changes as soon as that is answered.</summary>
    protected override void EveryFrame()
    {
        foreach (var window in _windows)
        {
            if (window.Offer.SecondsLeft <= 0)
                RenewUnlessAsked(window);
        }
    }

    /// <summary>What the player is about to pay for stays.</summary>
    void RenewUnlessAsked(Window window)
    {
        if (Node.Above<shop_controll>()?.IsAskingFor(window.Offer) != true)
            Renew(window);
    }

    static void Renew(Window window)
    {
        DrawBoth(window.Offer);
        ProductGender = window.Offer.Gender;
        ShowCards(window);
        window.Offer.SecondsLeft = FeaturedOffer.Seconds;
    }

    // ---------------------------------------------------------------- new things for a fan cam

    public void ResetProduct_1_Btn_M() => AskForFanCam(FeaturedOffer.FirstForMen);

    public void ResetProduct_1_Btn_W() => AskForFanCam(FeaturedOffer.FirstForWomen);

    public void ResetProduct_2_M_Btn() => AskForFanCam(FeaturedOffer.SecondForMen);

    public void ResetProduct_2_W_Btn() => AskForFanCam(FeaturedOffer.SecondForWomen);

    void AskForFanCam(FeaturedOffer offer)
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            return;

        if (offer.Rank == 1)
            Ads3_gender = offer.Gender;
        else
            ResultGender = offer.Gender;

        UnityAds_controller.ShowAdsFor(offer.Rank == 1 ? AdReward.NewFirstOffer : AdReward.NewSecondOffer);
    }

    public void AdsResult_3() => RenewAfterFanCam(new(1, Ads3_gender));

    public void AdsResult_4() => RenewAfterFanCam(new(2, ResultGender));

    void RenewAfterFanCam(FeaturedOffer offer)
    {
        var window = WindowOf(offer);
        Renew(window);
        StartClock(window);
        Effects.Burst("stars", window.Holder);
    }

    // ---------------------------------------------------------------- handing over what is paid

    public void HandOver(FeaturedOffer offer, Catalogue kind)
    {
        LastGift.Give(offer[kind]);
        InstantCard();
        DrawProduct(offer, kind);
        ShowCard(WindowOf(offer), kind);

        // All turn in step with the new one.
        foreach (var card in holders.SelectMany(holder => holder.Below<Product>()))
            card.MakeAnim_0();
    }

    public static void InstantCard() => Main_controll.Open("Prefab/SHOP/ResultCard").At = PrizeCard.Place;
}
