namespace Lumora;

/// <summary>A tab on the main screen for profit, speed and automatic pickup. It goes when one is owned.</summary>
public class cash_sell_controll : Component
{
    public static bool IsSoldOut =>
        shop_controll.BUFF_PROFIT == 1 || shop_controll.BUFF_SPEED == 1 || shop_controll.BUFF_AUTO == 1;

    protected override void FirstFrame() => buy_check();

    public void buy_check()
    {
        if (IsSoldOut)
            Node.Remove();
    }

    public void btn()
    {
        if (Tutorial_controll.Runs)
            return;

        Main_controll._Main_controll2?.open_shop_2();
        Scene.Settle();
        Scene.Get<shop_controll>()?.btn_buff_shop();
    }
}

/// <summary>Opens the new hair and clothes, a gift of the house.</summary>
public static class cash_sell_itempakage
{
    const string Panel = "Prefab/HAIR_CLO_PAC";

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

    const int Gems = 1000;
    const int FirstItem = 226;
    const int FirstWomensItem = 231;
    const int LastItem = 235;

    /// <summary>Everything comes twice, which makes it better.</summary>
    const int Copies = 2;

    /// <summary>Gems, and ten looks of hair and clothes.</summary>
    public static void GetItemPackage()
    {
        if (!Storefront.MayTake(Pack))
            return;

        Storefront.MarkTaken(Pack);
        Money_controll.GiveGems(Gems);
        for (var number = FirstItem; number <= LastItem; number++)
            GiveLook(number);
    }

    static void GiveLook(int number)
    {
        var sex = number < FirstWomensItem ? "m" : "f";
        for (var copy = 0; copy < Copies; copy++)
        {
            ItemGrant.Give(Catalogue.Hair, number, sex);
            ItemGrant.Give(Catalogue.Clo, number, sex);
        }
    }
}
