namespace Lumora;

/// <summary>The cash shop: money for gems, gems for a fan cam, and where love gems come from.</summary>
public partial class cashshop_controll : Component, ISpeaks
{
    public const int MoneyTab = 1;
    public const int GemsTab = 2;
    public const int LoveGemsTab = 3;

    /// <summary>The tab to open with.</summary>
    public static int cash_shop_N;

    /// <summary>The money pack that is being bought, 1 to 10.</summary>
    public static int BuyMoney_i;

    Node[] tab = [],
        page = [],
        amount = [],
        price = [];

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, btn_exit, holds: true);
        change_lang();
        StartOffers();
        Turn(Math.Clamp(cash_shop_N, MoneyTab, LoveGemsTab));
    }

    public void change_lang()
    {
        for (var i = 0; i < amount.Length; i++)
        {
            amount[i].Text = MoneyWords.InAllUnits(MoneyPack.All[i].Money);
            price[i].Text = $"{MoneyPack.All[i].Gems:n0}";
        }
    }

    public void Turn(int to)
    {
        for (var i = 0; i < tab.Length; i++)
        {
            tab[i].On = i == to - 1;
            page[i].Active = i == to - 1;
        }
    }

    void TapTab(int tapped)
    {
        audio_controll.btn_1();
        Turn(tapped);
    }

    public void btn_tab_1() => TapTab(MoneyTab);

    public void btn_tab_2() => TapTab(GemsTab);

    public void btn_tab_3() => TapTab(LoveGemsTab);

    public void new_looks_btn() => cash_sell_itempakage.btn();

    // ---------------------------------------------------------------- money

    /// <summary>How high the picture of the pack that is being bought piles its money.</summary>
    internal static int PileHeight => MoneyPack.All.ElementAtOrDefault(BuyMoney_i - 1)?.Pile ?? 0;

    static MoneyPack ChosenPack => MoneyPack.All[BuyMoney_i - 1];

    void BuyMoney(int pack)
    {
        audio_controll.btn_1();
        BuyMoney_i = pack;
        BuyOrNot_controll.Ask(Purchase.MoneyPack, Currency.Gems, ChosenPack.Gems, parent: Node.Parent!.Name);
    }

    public void btn_money_1() => BuyMoney(1);

    public void btn_money_2() => BuyMoney(2);

    public void btn_money_3() => BuyMoney(3);

    public void btn_money_4() => BuyMoney(4);

    public void btn_money_5() => BuyMoney(5);

    public void btn_money_6() => BuyMoney(6);

    public void btn_money_7() => BuyMoney(7);

    public void btn_money_8() => BuyMoney(8);

    public void btn_money_9() => BuyMoney(9);

    public void btn_money_10() => BuyMoney(10);

    /// <summary>Gives the money of the pack that has been paid, whether the shop is still open or not.</summary>
    public static void rear_btn_money()
    {
        Money_controll.GiveMoney(ChosenPack.Money);
    }

    /// <summary>Says that there are too few gems.</summary>
    public static void notifi_1() => notification_controll.Show(Notice.NotEnoughGems);

    // ---------------------------------------------------------------- the end

    public void btn_exit()
    {
        if (Node.Removed)
            return;

        audio_controll.btn_1();
        CloseWindow();
    }

    public void CloseWindow()
    {
        Scene.Find<shop_controll>("SHOP(Clone)")?.StartFromCashshop();

        Node.Remove();
    }

    /// <summary>However it closes, the main screen counts on.</summary>
    protected override void Removed()
    {
        cash_shop_N = 0;
        foreach (var offer in GemOffer.All.Where(offer => offer.State != OfferState.Rested))
            Main_controll._Main_controll2?.RepeatOffer(offer);
    }
}
