namespace Lumora;

/// <summary>A tab on the main screen: profit, speed and automatic pickup in one pack. It goes when one of them is owned.</summary>
public partial class cash_sell_controll : Component
{
    protected override void FirstFrame() => buy_check();

    public void buy_check()
    {
        shop_controll.BUFF_PROFIT = Store.Int("BUFF_PROFIT");
        shop_controll.BUFF_SPEED = Store.Int("BUFF_SPEED");
        shop_controll.BUFF_AUTO = Store.Int("BUFF_AUTO");
        if (shop_controll.BUFF_PROFIT == 1 || shop_controll.BUFF_SPEED == 1 || shop_controll.BUFF_AUTO == 1)
            Node.Remove();
    }

    /// <summary>The boosts stand in the shop.</summary>
    public void btn() => Main_controll.open_shop();
}

/// <summary>Opens the new hair and clothes, a gift of the house.</summary>
public static class cash_sell_itempakage
{
    const string Panel = "Prefab/HAIR_CLO_PAC";

    public static bool IsThere => Resources.Find(Panel, ".xml") != null;

    public static void btn()
    {
        audio_controll.btn_1();
        Main_controll.Open(Panel, "Money_panel");
    }
}

/// <summary>What that gift holds.</summary>
public static class cash_sell_itempackage
{
    public const string Pack = "new_looks";

    /// <summary>1,000 gems, and ten hairs and clothes, each of them twice, which makes them better.</summary>
    public static void GetItemPackage()
    {
        if (!Storefront.Now.MayTake(Pack))
            return;
        Storefront.Now.Took(Pack);
        Money_controll.alone += 1000;
        Money_controll.G_controll();
        for (var item = 226; item <= 235; item++)
        for (var times = 0; times < 2; times++)
            foreach (var kind in new[] { Catalogue.Hair, Catalogue.Clo })
                ItemGrant.Give(kind, item, item < 231 ? "m" : "f");
    }
}
