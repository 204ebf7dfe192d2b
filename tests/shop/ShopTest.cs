namespace Lumora.Tests;

public class ShopTest : GameTest
{
    void Follow(string lines) => Assert.Empty(Play.Follow(lines));

    void OpenShop(string before)
    {
        Follow($"use {Plays.File("00-ready.play")}\n{before}\nstart\nenter");
        Follow("call Main_controll.open_shop_2");
    }

    [Theory]
    [InlineData("enterT_lv", 1, "job", 2, 2, "48M 400KG")]
    [InlineData("comT_lv", 100, "job", 5, 5, "19B 600MG")]
    [InlineData("venT_lv", 100, "job", 6, 7, "4BG")]
    [InlineData("officeS_lv", 59, "real", 7, 8, "1B 740M 500KG")]
    [InlineData("actingS_lv", 39, "real", 11, 12, "5B 221M 500KG")]
    public void A_level_costs_its_price_and_the_last_one_takes_the_button(
        string key,
        int level,
        string tab,
        int label,
        int button,
        string price
    )
    {
        OpenShop($"set Office_N 5\nset Lock_act 1\nset living_text \"20000000000\"\nset {key} {level}");
        Follow(
            $"""
            tap btn_{tab}
            expect text job_offer_text_label[{label}] "{price}"
            tap job_offer_up_btn[{button}]
            expect store {key} {level + 1}
            """
        );

        var isAtTop = level > 1;
        Assert.Equal(isAtTop, Scene.Find(key + "_text")!.Text == "MAX");
        Assert.Equal(isAtTop, !Play.Object($"job_offer_up_btn[{button}]")!.Shown);
    }

    [Theory]
    [InlineData(8, 1, "icon_129", true)]
    [InlineData(9, 2, "icon_129_1", false)]
    [InlineData(100, 10, "icon_129_9", false)]
    public void A_new_van_stands_before_the_office(int level, int look, string picture, bool promisesNewLook)
    {
        OpenShop($"set living_text \"4000000000\"\nset venT_lv {level}");
        Follow(
            $"""
            tap btn_job
            tap job_offer_up_btn[7]
            expect picture ven_img {picture}
            expect {(promisesNewLook ? "shown" : "hidden")} UP_img[7]
            back
            expect picture Ven Ven/vancar_{look}
            """
        );
    }

    [Fact]
    public void The_offers_clock_keeps_its_pace_however_the_shop_was_opened()
    {
        OpenShop("set event_time_product_1_M 1000\nset RanProduct_1_M 1\nset time_first_check_product_1_M 1");
        Follow("back\ncall Main_controll.open_shop\nback\nwait 0.5");
        var before = FancyShop.event_time_product_1_M;
        Wait(10);
        Assert.Equal(before - 10, FancyShop.event_time_product_1_M);
    }
}
