namespace Lumora.Tests;

public class PurchaseTest : GameTest
{
    public PurchaseTest()
    {
        Tutorial_controll.Tutorial_N = 1;
        Store.Set("lang_int", "2");
        Scene.Root.Add(new Node("Main_panel"));
        Scene.Root.Add(new Node("Money_panel"));
    }

    static T Panel<T>(string name)
        where T : Component, new() => Scene.Find("Main_panel")!.Add(new Node(name)).Add<T>();

    static void Buy(Purchase purchase, Currency currency, long price, int loveGems = 0)
    {
        BuyOrNot_controll.Ask(purchase, currency, price, loveGems);
        Scene.Settle();
        Scene.Get<BuyOrNot_controll>()!.OK_Btn();
        Scene.Settle();
    }

    [Fact]
    public void Gold_for_gems()
    {
        (Money_controll.living, Money_controll.alone) = (1_234_567, 120);
        var shop = Panel<cashshop_controll>("CASH_SHOP(Clone)");
        Panels.Enter(shop.Node, shop.Node.Remove);
        shop.btn_money_1();
        Scene.Settle();
        Assert.Equal(
            ("50", "icon_12", "ui/offer_money_0"),
            (Scene.Find("Amount_t")!.Text, Scene.Find("Icon")!.Sprite, Scene.Find("Thing")!.Sprite)
        );
        Scene.Get<BuyOrNot_controll>()!.OK_Btn();
        Assert.Equal(
            ("6234567", 70, "BGM/effect/Chaching"),
            (Store.Text("living_text"), Store.Int("alone"), Sound.Extra.Clip)
        );

        shop.btn_money_2();
        Scene.Settle();
        Scene.Get<BuyOrNot_controll>()!.OK_Btn();
        Wait(2.9);
        Assert.Equal("Not enough gems!", Scene.Find("notifi_T")!.Text);
        Exit.ExitBtn();
        Assert.True(shop.Node.Shown);
        Exit.ExitBtn();
        Assert.Equal((false, 6_234_567, 70), (shop.Node.Shown, Money_controll.living, Money_controll.alone));
    }

    [Fact]
    public void Every_purchase_is_given_by_the_panel_that_sells_it()
    {
        (Money_controll.alone, Money_controll.idol) = (100_000, 100_000);
        Store.Set("x_mas_point", 1000);
        IdolGroup.NowGroup_N = 1;
        Panel<IdolGroupPlus>("IdolGroupPlus");
        Panel<gacha_controll>("CASTING(Clone)");
        Templates.Place("Prefab/INVENTORY_FURNI", "Main_panel");
        Store.Set("NumofIdols_1", 1);
        Store.Set("Idol_Member_Numbers_1_0", "7");
        Store.Set("MadeFirstGroup", 2);
        Templates.Place("Prefab/MANAGE", "Main_panel");
        Scene.Settle();
        var costumes = Templates.Place("Prefab/HAIR_CLO_PAC_2", "Money_panel");
        Templates.Place("Prefab/Sangin/Sangin_Item_Box_Clo", "Main_panel").Name = "Clo/1/0";
        (Sangin_Item_Box.RandomItemName, RandomShop.RanCloN) = ("Clo/1/0", ["5"]);
        Scene.Settle();
        HAIR_CLO_PAC_2_Idol.NowBuyingSolo = costumes.Find("S_new1")!.Get<HAIR_CLO_PAC_2_Idol>();
        HAIR_CLO_PAC_2_Idol.NowBuyingSolo!.ItemNumber = 40;
        Contest_Group_idol.NowBuyingGroup = costumes.Find("G_Animal1")!.Get<Contest_Group_idol>();
        Contest_Group_idol.NowBuyingGroup!.SetItemNumber();
        Store.Set("SSNumber", 143);
        Dice.Script("gacha_controll", [143, 141]);
        Interior.NowSelectRoom = 3;

        foreach (var purchase in Enum.GetValues<Purchase>().Except([Purchase.Nothing, Purchase.MoneyPack]))
            Buy(purchase, purchase >= Purchase.SoloCostume ? Currency.Emeralds : Currency.Gems, 10);

        Assert.Equal((100_000 - 24 * 10, 970), (Money_controll.alone, Store.Int("x_mas_point")));
        NoErrors();

        Assert.Equal(
            (6, 1, 141, 35, 1),
            (
                Store.Int("Memeber_N_limit_1"),
                Store.Int("Group_N_limit"),
                Store.Int("SSNumber"),
                Store.Int("TraineeMaxint"),
                Store.Int("PlusTimes")
            )
        );
        Assert.Equal(
            (1, 2),
            (
                new[] { "Insta", "Face", "Twi", "You" }.Sum(a => Store.Int($"SNS_have_{a}7")),
                new[] { "Insta", "Face", "Twi", "You" }.Max(a => Store.Int($"SNS_{a}_Lv7"))
            )
        );
        Assert.Equal(
            (8, 1, 23, 1, 13, 1),
            (
                Store.Int("HOME_N1"),
                Store.Int("BoughtSkin_22"),
                Store.Int("Room1_Fur_N1"),
                Store.Int("Skin_Room_21"),
                Store.Int("Room1_Wall_N1"),
                Store.Int("Skin_Wallpaper_room_28")
            )
        );
        Assert.Equal(
            (11, 11, 1, 5),
            (Store.Int("NumOfHair"), Store.Int("NumOfClo"), Store.Int("NumOfSClo"), Store.Int("MySClo_0"))
        );
    }

    [Fact]
    public void What_is_owned_gets_better_for_all_who_wear_it()
    {
        foreach (
            var (concept, first, now) in new[]
            {
                ("cool", "12", "30"),
                ("cute", "0", "10"),
                ("pretty", "5", "15"),
                ("sexy", "3", "8"),
            }
        )
        {
            Store.Set("BHD_N_9_" + concept, first);
            Store.Set("Hair_N_9_" + concept, now);
        }
        Store.Set("Hair_N_9_HairID", "fh_s_9");
        Store.Set("NumOfGroups", 2);
        Store.Set("NumofIdols_0", 1);
        Store.Set("NumofIdols_1", 2);
        foreach (
            var (slot, idol, hair) in new[] { ("0_0", "3", "fh_s_9"), ("1_0", "4", "fh_S_9"), ("1_1", "5", "fh_s_9") }
        )
        {
            Store.Set("Idol_Member_Numbers_" + slot, idol);
            Store.Set("IdolHair" + idol, hair);
            Store.Set($"Char_N_{idol}_cool", "100");
        }

        Store.Set("TQ_5_Fancy_pt", 8f);
        Assert.True(ItemGrant.Give(Catalogue.Hair, 9, "f"));
        Assert.Equal(
            (1, 9, 1, 1, 0),
            (
                Store.Int("NumOfHair"),
                Store.Int("MyHair_0"),
                Store.Int("NewHair_Sexy_f"),
                Store.Int("InvenNotice_f"),
                Store.Int("Quest_Tq")
            )
        );
        Assert.False(ItemGrant.Give(Catalogue.Hair, 9, "m"));
        Assert.Equal(["42", "10", "20", "11"], Stat.Concepts.Select(concept => Store.Text("Hair_N_9_" + concept.Key)));
        Assert.Equal(["112", "100", "112"], new[] { 3, 4, 5 }.Select(i => Store.Text($"Char_N_{i}_cool")));
        Assert.Equal((1, 0, 1), (Store.Int("NumOfHair"), Store.Int("InvenNotice_m"), Store.Int("Quest_Tq")));
    }
}
