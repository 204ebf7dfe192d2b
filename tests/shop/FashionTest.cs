namespace Lumora.Tests;

public class FashionTest : GameTest
{
    void Follow(string lines) => Assert.Empty(Play.Follow(lines));

    void Enter(string before) => Follow($"use {Plays.File("00-ready.play")}\n{before}\nstart\nenter");

    [Theory]
    [InlineData("5", "10", "35")]
    [InlineData("2147483645", "2147483647", "32")]
    public void The_birds_second_copy_raises_the_wearer_by_as_much_as_the_thing(string had, string has, string wearer)
    {
        Enter(
            $"""
            set NumOfSHair 1
            set MySHair_0 0
            set BSHD_N_0_cool "5"
            set SHair_N_0_cool "{had}"
            set Char_N_20_cool "30"
            set Char_N_31_cool "30"
            """
        );
        new Character(20).Worn(Catalogue.SpHair).Change(Catalogue.SpHair[0]);

        Follow(
            $"""
            draws LuckyBox 10 0
            call LuckyBox.Btn
            expect store NumOfSHair 1
            expect store SHair_N_0_cool "{has}"
            expect store Char_N_20_cool "{wearer}"
            expect store Char_N_31_cool "30"
            expect store DQ_2_luckybox_pt 1f
            expect store S_InvenNotice 0
            """
        );
    }

    [Theory]
    [InlineData("11", 227, 229)]
    [InlineData("3", 279, 279)]
    public void A_costume_card_gives_what_it_shows(string card, int hair, int clothes)
    {
        Enter("set x_mas_point 50");
        Follow(
            """
            open "Prefab/HAIR_CLO_PAC_2"
            call HAIR_CLO_PAC_2.Btn_Select_WOMAN
            call HAIR_CLO_PAC_2.Btn_Select_MAN
            """
        );

        Play.Object("ItemList/" + card)!.Get<HAIR_CLO_PAC_2_Idol>()!.Btn_SetBuyOrNot();
        Follow(
            $"""
            wait .1
            call BuyOrNot_controll.OK_Btn
            expect store x_mas_point 0
            expect store MyHair_0 {hair}
            expect store MyClo_0 {clothes}
            expect store InvenNotice_m 1
            back
            back
            expect hidden "HAIR_CLO_PAC_2(Clone)"
            """
        );
    }

    [Fact]
    public void The_back_key_does_not_send_the_merchant_away_under_a_card()
    {
        Enter("set month_0 12\nset idol 5000\nset NumOfSHair 1\nset MySHair_0 5");

        Follow(
            """
            draws RandomShop 4 0 0 0 0 10 5 5 6 7 8
            call RandomShop.Btn_OK
            expect field RandomShop.RanHairN[0] "5"
            expect field RandomShop.RanHairN[1] "6"
            tap "Hair/0/0/Button (1)"
            call BuyOrNot_controll.OK_Btn
            back
            expect shown "SanginResultCard(Clone)"
            wait 3.6
            back
            expect hidden "SanginResultCard(Clone)"
            expect shown "RandomShop(Clone)"
            expect store SanginApear_0 0
            """
        );
    }

    [Fact]
    public void A_draw_is_kept_when_the_game_is_closed_during_its_show()
    {
        Enter("set Company_Lv 250\nset living_text \"60000000000\"");

        Follow(
            """
            call Main_controll.open_shop_2
            put shop_controll.Clo_Gatcha_Count 99
            call shop_controll.btn_Clo_1
            wait 1
            quit
            start
            enter
            expect store living_text "0"
            expect store TQ_5_Fancy_pt 12f
            expect hidden "GACHA(Clone)"
            """
        );
        Assert.NotEmpty(Catalogue.Clo.Owned);
    }

    [Fact]
    public void The_offers_count_once_a_second_after_any_number_of_visits_from_the_wardrobe()
    {
        Enter("");
        Follow("call Main_controll.open_inventory");
        for (var visit = 0; visit < 3; visit++)
            Follow("call inventory_controll.btn_go_shop\nwait .2\nback\nexpect shown \"INVENTORY(Clone)\"");

        var before = FancyShop.event_time_product_1_M;
        Wait(10);

        Assert.InRange(before - FancyShop.event_time_product_1_M, 9, 11);
    }

    [Theory]
    [InlineData("set NumofIdols_0 0")]
    [InlineData("set Idol_Member_Numbers_0_{0..2} \"nobody\"")]
    public void The_wardrobe_opens_for_a_group_without_members(string emptied)
    {
        Enter(emptied);

        Follow(
            """
            call Main_controll.open_inventory
            expect field Inventory.GroupGender "f"
            back
            expect hidden "INVENTORY(Clone)"
            """
        );
        NoErrors();
    }

    [Theory]
    [InlineData("25", "32")]
    [InlineData("3", "22")]
    [InlineData("many", "22")]
    [InlineData("99999999999999999999", "22")]
    public void Dressing_never_leaves_a_style_below_birth_and_things(string stored, string dressed)
    {
        Enter($"use {Plays.File("fashion/00-dressing.play")}\nset Char_N_20_cool \"{stored}\"");

        Follow(
            $"""
            call Main_controll.open_inventory
            call Inventory.CloBtn
            tap "MyClo/0/107"
            tap "Idol_obj/0/20"
            call Inventory.OKBtn
            expect store Char_N_20_cool "{dressed}"
            """
        );
    }

    [Fact]
    public void A_long_list_makes_only_the_cells_in_sight()
    {
        Enter("set NumOfHair 1244\nset MyHair_{0..1243} {0..1243}");
        Follow("call Main_controll.open_inventory\nwait 1");

        var wardrobe = Scene.Get<Inventory>()!;
        Assert.True(wardrobe.InstantNum > 100);
        Assert.InRange(wardrobe.Node.Below<ItemCell>().Count(), 12, 40);
    }
}
