namespace Lumora.Tests;

public class DrinksTest : HubTest
{
    static void Strength(string id, float hp, float most)
    {
        Store.Set("Me_Idol_HP_" + id, hp);
        Store.Set("Me_Idol_HPmax_" + id, most);
    }

    [Theory]
    [InlineData(0, "5,000", "HP +2", "icon_76")] // a restored save may say 0
    [InlineData(1, "5,000", "HP +2", "icon_76")]
    [InlineData(45, "225,000", "HP +90", "icon_85")]
    [InlineData(50, "250,000", "HP +100", "icon_85")]
    public void The_drink_grows_with_its_level(int level, string price, string gain, string picture)
    {
        Store.Set("beverage_lv", level);
        Enter();
        Hub.SetHPBtn();
        Assert.Equal(
            (price, gain, picture),
            (TextOf("bever_price_text"), TextOf("HpPlus_t"), Scene.Find("HpItemImg")!.Sprite)
        );
    }

    [Fact]
    public void One_drink_for_the_picked_idol()
    {
        Store.Set("living_text", "10000");
        Strength("31", 99.5f, 100);
        Enter();
        Main_controll.SelectHPIdol_N = "31";
        Hub.HPBtn();
        Assert.Equal((100f, 5000L), (Store.Float("Me_Idol_HP_31"), Money_controll.living));
        Hub.HPBtn();
        Assert.Equal((5000L, "HP is already full!"), (Money_controll.living, TextOf("Notice_t")));
        Money_controll.living = 4999;
        Hub.HPBtn();
        Assert.Equal("Not enough money!", TextOf("Notice_t"));
        Wait(1.3);
        Assert.Null(Scene.Find("Notice"));
    }

    [Theory]
    [InlineData(1.5f, 0, 0)]
    [InlineData(3.9f, 0, 5000)]
    [InlineData(3.9f, 1, 30_000)] // the guest lacks ten
    public void A_round_for_everybody(float lack, int guest, long price)
    {
        Store.Set("living_text", "100000");
        Strength("20", 50 - lack, 50);
        Strength("99", 10, 20);
        Store.Set("SpecialIdol_Int", guest);
        Store.Set("SpecialIdol_Numbers", "99");
        Enter();
        Hub.SetAll_Hp_Living_t();
        Assert.Equal(price, Main_controll.AllHP_Price);
        Main_controll.AllHP_Price = 0;
        Hub.All_HPBtn(); // the price is that of this moment
        Assert.Equal(
            (100_000 - price, 50f, guest == 1 ? 20f : 10f),
            (Money_controll.living, Store.Float("Me_Idol_HP_20"), Store.Float("Me_Idol_HP_99"))
        );
    }
}
