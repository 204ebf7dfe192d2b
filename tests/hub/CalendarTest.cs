namespace Lumora.Tests;

public class CalendarTest : HubTest
{
    [Fact]
    public void After_December_comes_a_new_year_for_the_group_and_the_company()
    {
        Store.Set("month_0", 13);
        Store.Set("year_0", 2);
        Store.Set("Operate_month", 13);
        Store.Set("ContractYear0", 3);
        Store.Set("ContractCheck0", 2);
        Store.Set("Me_Idol_PlusedAge_46", 1);
        date_controll.date_update();
        Assert.Equal(
            (1, 3, 4, 1),
            (Store.Int("month_0"), Store.Int("year_0"), Store.Int("ContractYear0"), Store.Int("ContractCheck0"))
        );
        Assert.Equal(
            (1, 1, 0),
            (Store.Int("Operate_month"), Store.Int("Operate_year"), Store.Int("Me_Idol_PlusedAge_46"))
        );
    }

    [Theory]
    [InlineData("3/15", 3, 0, 1)]
    [InlineData("03/15", 3, 0, 0)]
    [InlineData("3/15", 3, 1, 0)] // has had it this year
    [InlineData("12/1", 1, 0, 0)]
    [InlineData("1/9", 13, 0, 1)] // whoever ends the year runs date_update first
    public void A_birthday_makes_a_year_older_once(string birthday, int month, int had, int older)
    {
        Store.Set("Me_Idol_birthday_31", birthday);
        Store.Set("month_0", month);
        Store.Set("Me_Idol_PlusedAge_31", had);
        Store.Set("Me_Idol_age_31", 17);
        if (month == 13)
        {
            date_controll.date_update();
        }
        date_controll.HappyBirthday();
        Assert.Equal((17 + older, had | older), (Store.Int("Me_Idol_age_31"), Store.Int("Me_Idol_PlusedAge_31")));
    }

    [Fact]
    public void Only_the_first_idol_who_turns_20_brings_the_topic()
    {
        Enter();
        foreach (var id in new[] { "20", "46" })
        {
            Store.Set("Me_Idol_birthday_" + id, "4/2");
            Store.Set("Me_Idol_age_" + id, 19);
        }
        Store.Set("month_0", 4);
        date_controll.HappyBirthday();
        Assert.Equal(
            (20, 20, 1, 1),
            (
                Store.Int("Me_Idol_age_20"),
                Store.Int("Me_Idol_age_46"),
                Store.Int("Topic_36"),
                Scene.FindAll("NewTopic(Clone)").Count()
            )
        );
    }

    [Theory]
    [InlineData(6, 0, "Prefab/RandomShop")]
    [InlineData(12, 1, "")] // the merchant has been there
    [InlineData(9, 0, "Prefab/AhYukDae_Select")]
    [InlineData(3, 0, "")]
    public void Some_months_bring_visitors(int month, int been, string opens)
    {
        Store.Set("month_0", month);
        Store.Set("SanginApear_0", been);
        Main_controll._child2 = "";
        date_controll.date_update();
        Assert.Equal(opens, Main_controll._child2);
    }

    [Fact]
    public void The_contract_ends_after_five_years_and_asks_once()
    {
        Enter();
        Store.Set("ContractYear0", 5);
        date_controll.date_update();
        date_controll.date_update();
        Main_controll._child2 = "";
        Wait(.4);
        Assert.Equal("", Main_controll._child2);
        Wait(.2);
        Assert.Equal("Prefab/ENDING", Main_controll._child2);
        Store.Set("ContractCheck0", 2);
        Main_controll._child2 = "";
        date_controll.date_update();
        Wait(.6);
        Assert.Equal("", Main_controll._child2);
    }

    [Fact]
    public void It_snows_in_winter_unless_the_player_has_switched_it_off()
    {
        Store.Set("month_0", 12);
        Enter();
        Assert.Equal(
            (true, 1, 1),
            (Scene.Find("snow") != null, Scene.Find("weather_img")!.Alpha, Scene.Find("award_icon")!.Alpha)
        );
        Store.Set("weather_on_off", 1);
        date_controll.date_Controll_!.weather_controll();
        Assert.True(Scene.Find("snow") == null && Scene.Find("weather_img")!.Alpha == 0);
        Store.Set("weather_on_off", 0);
        Store.Set("month_0", 3);
        date_controll.date_update();
        date_controll.date_Controll_!.weather_controll();
        Assert.True(Scene.Find("snow") == null && Scene.Find("award_icon")!.Alpha == 0);
    }
}
