namespace Lumora.Tests;

public class CashShopTest : HubTest
{
    static HouseCard? Card => Scene.Find<HouseCard>("HOUSE_AD(Clone)");
    static cashshop_controll Shop => Scene.Find<cashshop_controll>("CASH_SHOP(Clone)")!;

    void Open(int tab)
    {
        Scene.Run(
            tab == 1 ? Hub.open_cashshop_money
            : tab == 2 ? Hub.open_cashshop_gamstone
            : Hub.open_cashshop_pinkgamstone
        );
        Scene.Advance(1 / 60f);
    }

    [Fact]
    public void A_card_pays_once_however_it_ends()
    {
        Enter();
        Open(2);
        Scene.Run(Shop.btn_ads_1);
        Scene.Run(Shop.btn_ads_1);
        Assert.Single(Scene.FindAll("HOUSE_AD(Clone)"));
        Wait(4.9);
        Assert.Equal(0, Money_controll.alone);
        Wait(.2);
        Assert.Equal(
            (null, 10, 1f, 1f),
            (Card, Money_controll.alone, Store.Float("TQ_9_adWatch_pt"), Store.Float("DQ_1_adWatch_pt"))
        );
        Scene.Run(Shop.btn_ads_1);
        Assert.Null(Card); // it rests

        Scene.Run(Shop.btn_ads_2);
        Scene.Run(() =>
        {
            var card = Card!;
            card.Close();
            card.Close();
        });
        Wait(6);
        Assert.Equal(30, Money_controll.alone);
        Scene.Run(Shop.btn_ads_3);
        var left = Card!;
        Scene.Run(Exit.ExitBtn);
        Assert.Equal((true, 60), (left.Node.Removed, Money_controll.alone));

        cashshop_controll.time_first_check_Cash_1 = 2;
        Scene.Run(Shop.btn_ads_1);
        Scene.Run(Shop.btn_exit);
        Scene.Run(Card!.Close); // the shop beneath has gone
        Assert.Equal((70, 1), (Money_controll.alone, Store.Int("time_first_check_Cash_1")));
        Wait(3);
        Assert.InRange(cashshop_controll.event_time_Cash_1, 176, 178);
        NoErrors();
    }

    [Fact]
    public void The_end_of_the_game_ends_the_card_as_well()
    {
        App.Start();
        Scene.Root.Find("COMPANY_LOGO")!.Remove();
        Scene.Root.Find("MAIN")!.Remove();
        Scene.Advance(1 / 60f);
        Open(2);
        Scene.Run(Shop.btn_ads_3);
        Scene.Advance(1 / 60f);
        App.End();
        Assert.Equal(
            (30, 1, 180),
            (Store.Int("alone"), Store.Int("time_first_check_Cash_3"), Store.Int("event_time_Cash_3"))
        );
    }

    [Fact]
    public void An_offer_rests_three_minutes_in_the_shop_and_behind_it()
    {
        Enter();
        Open(2);
        Scene.Run(Shop.btn_ads_1);
        Scene.Run(Card!.Close);
        Wait(60);
        Assert.Equal("02:00", Scene.Find("rest")!.Text);
        Scene.Run(Shop.btn_exit);
        Wait(60);
        Open(2);
        Assert.InRange(cashshop_controll.event_time_Cash_1, 57, 60);
        Wait(61);
        Assert.Equal((2, 3), (Store.Int("time_first_check_Cash_1"), Scene.FindAll("watch").Count()));
        NoErrors();
    }

    [Fact]
    public void The_purse_turns_to_its_tab_and_a_paid_pack_needs_no_shop()
    {
        Money_controll.living = 0;
        Store.Set("living_text", "0");
        Store.Set("alone", 8000);
        Enter();
        Open(3);
        Open(1);
        Assert.Single(Scene.FindAll("CASH_SHOP(Clone)"));
        Assert.Equal(10, Scene.FindAll("amount").Count());
        Assert.Equal(
            ["5MG", "1B 100MG", "10QG"],
            new[] { 0, 5, 9 }.Select(i => Scene.FindAll("amount").ElementAt(i).Text)
        );
        Scene.Run(Shop.btn_money_6);
        Scene.Run(Shop.btn_exit);
        Scene.Run(Scene.Get<BuyOrNot_controll>()!.OK_Btn);
        Assert.Equal((1_100_000_000, 0), (Money_controll.living, Money_controll.alone));
        NoErrors();
    }

    [Fact]
    public void Neither_idol_nor_tip_comes_twice_in_a_row()
    {
        Enter();
        var last = ("", "");
        for (var i = 0; i < 12; i++)
        {
            UnityAds_controller.VideoADs_N = 13;
            Scene.Run(UnityAds_controller.ShowAds);
            var now = (TextOf("name_text"), TextOf("tip_text"));
            Assert.True(now.Item1 != last.Item1 && now.Item2 != last.Item2);
            last = now;
            Scene.Run(Card!.Close);
        }
        Device.IsOnline = false;
        UnityAds_controller.VideoADs_N = 13;
        Scene.Run(UnityAds_controller.ShowAds);
        Assert.Equal((null, 0, "No internet connection"), (Card, UnityAds_controller.VideoADs_N, TextOf("notifi_T")));
    }

    [Fact]
    public void Whoever_is_announced_dances()
    {
        string? Announced(string purpose) => Scene.Find("fan_cam/" + purpose)!.Find("dancer")!.Person.Who;

        Enter();
        Open(2);
        var all = new[] { "SmallGemOffer", "MiddleGemOffer", "LargeGemOffer" }.Select(Announced).ToList();
        Assert.Equal(3, all.Distinct().Count());

        Scene.Run(Shop.btn_ads_2);
        Scene.Settle();
        Assert.Equal(all[1], Card!.Node.Find("dancer")!.Person.Who);
        Scene.Run(Card.Close);
        Assert.NotEqual(all[1], Announced("MiddleGemOffer"));
        Assert.Equal(all[2], Announced("LargeGemOffer"));

        // An idol who has left dances no more.
        Group.Current.Members = [.. Group.Current.Members.Where(member => $"{member}" != all[2])];
        Scene.Run(IFollowsGroup.TellAll);
        Assert.NotEqual(all[2], Announced("LargeGemOffer"));
        NoErrors();
    }

    [Fact]
    public void Gifts_are_taken_once_a_game()
    {
        Enter();
        var gems = Money_controll.alone;
        cash_sell_itempackage.GetItemPackage();
        cash_sell_itempackage.GetItemPackage();
        Assert.Equal(
            (gems + 1000, 10, 10, 40f),
            (Money_controll.alone, Store.Int("NumOfHair"), Store.Int("NumOfClo"), Store.Float("TQ_5_Fancy_pt"))
        );
        Store.Set("Company_Lv", 15);
        Assert.Equal(
            [true, true, false, false],
            new[] { "starter_1", "starter_2", "starter_3", "emeralds_10" }.Select(Storefront.MayTake)
        );
        NoErrors();
    }

    [Fact]
    public void The_tabs_of_the_main_screen()
    {
        Store.Set("x_mas_point", -70);
        Enter();
        Templates.Place("Prefab/cash_sell_itempackage_2", "Main_panel");
        var boosts = Templates.Place("Prefab/cash_sell", "Main_panel");
        Scene.Settle();
        Assert.Equal(("30", 30), (TextOf("point_text"), Store.Int("x_mas_point")));
        Assert.True(boosts.Shown);
        Store.Set("BUFF_AUTO", 1);
        boosts.Get<cash_sell_controll>()!.buy_check();
        Assert.True(boosts.Removed);
    }
}
