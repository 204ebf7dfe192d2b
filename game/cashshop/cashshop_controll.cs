namespace Lumora;

/// <summary>The cash shop: money for gems, gems for a short break, and where love gems come from.</summary>
public partial class cashshop_controll : Component, ISpeaks
{
    /// <summary>The tab to open with: 1 money, 2 gems, 3 love gems.</summary>
    public static int cash_shop_N;

    /// <summary>The money pack that is being bought, 1 to 10.</summary>
    public static int BuyMoney_i;

    /// <summary>Each pack's price in gems, and its money.</summary>
    static readonly (int Gems, long Money)[] s_money =
    [
        (50, 5_000_000),
        (100, 10_000_000),
        (200, 20_000_000),
        (400, 50_000_000),
        (800, 110_000_000),
        (8_000, 1_100_000_000),
        (15_000, 10_000_000_000),
        (30_000, 100_000_000_000),
        (50_000, 100_000_000_000_000),
        (100_000, 10_000_000_000_000_000),
    ];

    Node[] tab = [],
        page = [],
        amount = [],
        price = [];
    Node? new_looks;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        Panels.Enter(Node, btn_exit, true);
        change_lang();
        if (new_looks != null)
            new_looks.Active = cash_sell_itempakage.IsThere;
        StartOffers();
        Turn(Math.Clamp(cash_shop_N, 1, 3));
    }

    public void change_lang()
    {
        for (var i = 0; i < amount.Length; i++)
        {
            amount[i].Text = Money_controll.money_text(s_money[i].Money);
            price[i].Text = $"{s_money[i].Gems:n0}";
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

    public void btn_tab_1()
    {
        audio_controll.btn_1();
        Turn(1);
    }

    public void btn_tab_2()
    {
        audio_controll.btn_1();
        Turn(2);
    }

    public void btn_tab_3()
    {
        audio_controll.btn_1();
        Turn(3);
    }

    public void new_looks_btn() => cash_sell_itempakage.btn();

    // ---------------------------------------------------------------- money

    static void BuyMoney(int pack)
    {
        audio_controll.btn_1();
        BuyMoney_i = pack;
        BuyOrNot_controll.Ask(8, 1, s_money[pack - 1].Gems);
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
        Money_controll.living += s_money[BuyMoney_i - 1].Money;
        Money_controll.G_controll();
    }

    static void GiveMoney(int pack)
    {
        BuyMoney_i = pack;
        rear_btn_money();
    }

    public static void rear_btn_money_1() => GiveMoney(1);

    public static void rear_btn_money_2() => GiveMoney(2);

    public static void rear_btn_money_3() => GiveMoney(3);

    public static void rear_btn_money_4() => GiveMoney(4);

    public static void rear_btn_money_5() => GiveMoney(5);

    public static void rear_btn_money_6() => GiveMoney(6);

    public static void rear_btn_money_7() => GiveMoney(7);

    public static void rear_btn_money_8() => GiveMoney(8);

    public static void rear_btn_money_9() => GiveMoney(9);

    public static void rear_btn_money_10() => GiveMoney(10);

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
        if (Scene.Find("OFFICE(Clone)") != null)
            Scene.Find<shop_controll>("SHOP(Clone)")?.StartFromCashshop();
        Node.Remove();
    }

    /// <summary>However it closes, the main screen counts on.</summary>
    protected override void Removed()
    {
        cash_shop_N = 0;
        for (var n = 1; n <= 3; n++)
            if (State(n) != 2)
                Main_controll._Main_controll2?.RepeatOffer(n);
    }
}
