namespace Lumora;

/// <summary>Paying for the featured things of the fashion page.</summary>
public partial class shop_controll
{
    /// <summary>
    /// The places of their buttons among the gem window's: from here for men, and from here for women.
    /// </summary>
    const int FirstMensButton = 0;
    const int FirstWomensButton = 6;

    FancyShop _FancyShop;

    /// <summary>In the gem window: the card for hair, and that for clothes.</summary>
    ItemPreview[] asked_things = [];

    /// <summary>What the gem window asked for last, and with which of its buttons.</summary>
    FeaturedOffer? _askedOffer;
    int _askedButton;

    public bool IsAskingFor(FeaturedOffer offer) => _askedOffer == offer && btn_ok[_askedButton].Shown;

    public void open_btn_Product_1_Hair_M() => AskFor(FeaturedOffer.FirstForMen, Catalogue.Hair);

    public void open_btn_Product_1_Clo_M() => AskFor(FeaturedOffer.FirstForMen, Catalogue.Clo);

    public void open_btn_Product_2_Hair_M() => AskFor(FeaturedOffer.SecondForMen, Catalogue.Hair);

    public void open_btn_Product_2_Clo_M() => AskFor(FeaturedOffer.SecondForMen, Catalogue.Clo);

    public void open_btn_Product_1_Hair_W() => AskFor(FeaturedOffer.FirstForWomen, Catalogue.Hair);

    public void open_btn_Product_1_Clo_W() => AskFor(FeaturedOffer.FirstForWomen, Catalogue.Clo);

    public void open_btn_Product_2_Hair_W() => AskFor(FeaturedOffer.SecondForWomen, Catalogue.Hair);

    public void open_btn_Product_2_Clo_W() => AskFor(FeaturedOffer.SecondForWomen, Catalogue.Clo);

    public void btn_Product_1_Hair_M() => Buy(FeaturedOffer.FirstForMen, Catalogue.Hair);

    public void btn_Product_1_Clo_M() => Buy(FeaturedOffer.FirstForMen, Catalogue.Clo);

    public void btn_Product_2_Hair_M() => Buy(FeaturedOffer.SecondForMen, Catalogue.Hair);

    public void btn_Product_2_Clo_M() => Buy(FeaturedOffer.SecondForMen, Catalogue.Clo);

    public void btn_Product_1_Hair_W() => Buy(FeaturedOffer.FirstForWomen, Catalogue.Hair);

    public void btn_Product_1_Clo_W() => Buy(FeaturedOffer.FirstForWomen, Catalogue.Clo);

    public void btn_Product_2_Hair_W() => Buy(FeaturedOffer.SecondForWomen, Catalogue.Hair);

    public void btn_Product_2_Clo_W() => Buy(FeaturedOffer.SecondForWomen, Catalogue.Clo);

    /// <summary>The featured things stand still while another page is open.</summary>
    public void ProductAnimFalse()
    {
        foreach (var card in _FancyShop.Node.Below<Product>())
            card.CancelInvokeAnim();
    }

    void AskFor(FeaturedOffer offer, Catalogue kind)
    {
        if (Money_controll.alone < offer.Gems)
        {
            notifi_2();
            return;
        }

        var first = offer.Gender == "m" ? FirstMensButton : FirstWomensButton;
        _askedButton = first + 2 * (offer.Rank - 1) + (kind == Catalogue.Hair ? 0 : 1);
        _askedOffer = offer;
        AskForGems(_askedButton, offer.Gems);
        ShowAskedThing(offer[kind]);
    }

    /// <summary>A thing to wear turns in the place of the window's picture.</summary>
    void ShowAskedThing(Item? item)
    {
        gem_ware.Active = item == null;
        asked_things[0].Show(item?.Kind == Catalogue.Hair ? item : null);
        asked_things[1].Show(item?.Kind == Catalogue.Clo ? item : null);
    }

    void Buy(FeaturedOffer offer, Catalogue kind)
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs || !new Price(Currency.Gems, offer.Gems).TryPay())
            return;

        _FancyShop.HandOver(offer, kind);
        CloseGemWindow();
    }
}
