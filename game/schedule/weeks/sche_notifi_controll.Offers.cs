namespace Lumora;

/// <summary>What the cat and the golden bird offer.</summary>
public partial class sche_notifi_controll
{
    internal const int FullAffection = 100;

    /// <summary>So many boxes of the bird bring a topic for albums.</summary>
    internal const int BoxesForTopic = 100;

    const int InvitationRow = 580;
    const int AffectionRow = 581;
    const int BoxRow = 583;
    const int FanCamOpensRow = 584;
    const string FanCamRow = "61";

    Node cat_bar;

    /// <summary>Who dances for the bird's box.</summary>
    Node for_box;

    /// <summary>How fond the cat is of the player, 0 to 100.</summary>
    public static int cat_love
    {
        get => Store.Int("cat_love");
        set => Store.Set("cat_love", value);
    }

    Node OfferButton => btn_week[Week.Count];

    /// <summary>Takes the offer. The cat's can be taken once, and the notice stays to show its affection.</summary>
    public void Go_To_living()
    {
        if (_matter == Matter.Bird)
            UnityAds_controller.ShowAdsFor(AdReward.LuckyBox);
        else if (GotoLiving.gift_int == (int)Matter.Cat)
            VisitCat();
    }

    /// <summary>The fan cam for the bird's box has been watched. The box comes even if the bird has flown off.</summary>
    public void AdsResult_7()
    {
        if (Stored.Count("GoldenBirdPoint") >= BoxesForTopic)
            NewTopic.Find(Topic.GoldenWings);

        LuckyBox.Btn();
        Scene.Find("LuckyBox(Clone)")?.Remove();
        exitBtn();
    }

    void OfferVisit()
    {
        ShowOffer();
        ShowAffection();
    }

    void OfferLuckyBox()
    {
        ShowOffer();
        talk2_text.Text = $"{text_controll.data[BoxRow]}\n{text_controll.data[FanCamOpensRow]}";
        for_box.Active = true;
        OfferButton.Row = FanCamRow;
    }

    void ShowOffer()
    {
        manager_Text.Row = NoticeRow;
        OfferButton.Active = true;
        foreach (var (index, speaker) in img_npc.Index())
            speaker.Active = index == (int)_matter;
    }

    void ShowAffection()
    {
        var affection = $"{text_controll.data[AffectionRow]} : {cat_love}/{FullAffection}";
        talk2_text.Text = $"{text_controll.data[InvitationRow]}\n{affection}";
        cat_bar.Fill = cat_love / (float)FullAffection;
    }

    void VisitCat()
    {
        GotoLiving.gift_int = (int)Matter.Schedule;
        if (cat_love < FullAffection)
            cat_love++;

        if (cat_love >= FullAffection)
        {
            NewTopic.Find(Topic.CuriousCat);
            Main_controll._Main_controll2?.CanelInvokeSetGotoLiving();
        }

        Device.Now.OpenWeb(Language.Chosen == Language.Korean ? Addresses.KoreanGame : Addresses.OtherGame);
        Money_controll.GiveGems(1, OfferButton);
        Scene.Find("GotoLiving(Clone)")?.Remove();

        ShowAffection();
        Effects.Burst("stars", img_npc[(int)Matter.Cat], "ui/love");
    }
}
