namespace Lumora;

/// <summary>The cash shop: money, gems and love gems.</summary>
public partial class cashshop_controll : Component
{
    /// <summary>The money pack that is being bought, 1 to 10.</summary>
    public static int BuyMoney_i;

    /// <summary>Each pack's price in gems, and its money.</summary>
    static readonly (int Gems, long Money)[] s_money =
    [
        (50, 5_000_000), (100, 10_000_000), (200, 20_000_000), (400, 50_000_000), (800, 110_000_000), (8_000, 1_100_000_000),
        (15_000, 10_000_000_000), (30_000, 100_000_000_000), (50_000, 100_000_000_000_000), (100_000, 10_000_000_000_000_000),
    ];

    void BuyMoney(int pack) { audio_controll.btn_1(); BuyMoney_i = pack; BuyOrNot_controll.Ask(8, 1, s_money[pack - 1].Gems); }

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

    /// <summary>Gives the money of the pack that has been paid.</summary>
    public void rear_btn_money() { Money_controll.living += s_money[BuyMoney_i - 1].Money; Money_controll.G_controll(); }
}
