namespace Lumora.Tests;

public class ClocksTest : HubTest
{
    [Fact]
    public void The_rest_after_a_concert_goes_on_where_it_was()
    {
        Store.Set("time_int", 45);
        Enter();
        Assert.Equal("00:44", TextOf("concert_cool_time"));
        Assert.False(Scene.Find("concertbtnbtn")!.CanTap);
        Wait(44);
        Assert.Equal("Concert", TextOf("concert_cool_time"));
        Assert.True(Scene.Find("concertbtnbtn")!.CanTap);
        Assert.Equal(0, Store.Int("time_int"));
    }

    [Fact]
    public void An_album_takes_its_minute()
    {
        Store.Set("ProducingNow", 1);
        Store.Set("Producing_Sec", 900);
        Enter(); // more than a minute cannot be left
        Assert.Equal("00:59", TextOf("ProducingTime_t"));
        Wait(49);
        Assert.Equal("00:10", TextOf("ProducingTime_t"));
        Wait(1);
        Assert.Equal("00:09", TextOf("ProducingTime_t"));
        Assert.False(Scene.Find("ProducingBtn")!.CanTap);
        Wait(9);
        Assert.Equal(
            ("Ready!", 2, 0),
            (TextOf("ProducingTime_t"), Store.Int("ProducingNow"), Store.Int("Producing_Sec"))
        );
        Assert.True(Scene.Find("ProducingBtn")!.CanTap);
    }

    [Fact]
    public void Offers_products_and_the_pet_are_counted_behind_the_screen()
    {
        Store.Set("time_first_check_Cash_1", 1);
        Store.Set("event_time_Cash_1", 5);
        Store.Set("time_first_check_Cash_2", 2);
        Store.Set("event_time_Cash_2", 7);
        foreach (var slot in new[] { "1_M", "2_M", "1_W", "2_W" })
        {
            Store.Set("time_first_check_product_" + slot, 1);
            Store.Set("event_time_product_" + slot, 1800);
            Store.Set("RanProduct_" + slot, 8);
        }
        Store.Set("event_time_product_1_W", 4);
        Store.Set("PetPoint_9", 359_999);
        Enter();
        Assert.Equal(360_000, Store.Int("PetPoint_9"));
        Wait(5);
        Assert.Equal(360_000, Main_controll.PetPoint_9);
        Assert.Equal(
            (2, 0, 7, 180),
            (
                Store.Int("time_first_check_Cash_1"),
                Store.Int("event_time_Cash_1"),
                cashshop_controll.event_time_Cash_2,
                cashshop_controll.event_time_Cash_3
            )
        );
        Assert.Equal((0, 8), (Store.Int("RanProduct_1_W"), Store.Int("RanProduct_1_M")));
        Assert.InRange(FancyShop.event_time_product_1_W, 1796, 1799);
    }

    [Fact]
    public void An_hour_of_play_completes_the_daily_quest_and_a_new_day_begins_at_zero()
    {
        Store.Set("SavedTime", "3/5/2026 9:00:00 AM");
        Store.Set("DQ_4_playtime_pt", 3597f);
        Enter();
        Wait(2.5);
        Assert.Equal(0, Store.Int("Quest_Dq"));
        Wait(1);
        Assert.Equal((1, 3600f), (Store.Int("Quest_Dq"), Store.Float("DQ_4_playtime_pt")));
        Assert.NotNull(Scene.Find("QuestNotice"));
        Main_controll.ResetDqQuest();
        Hub.SetQuestNotice();
        Wait(12);
        Assert.InRange(Store.Float("DQ_4_playtime_pt"), 3, 12);
        Assert.Null(Scene.Find("QuestNotice"));
    }

    [Fact]
    public void The_city_builds_at_one_pace_however_often_the_canvas_starts()
    {
        Store.Set("dev_time1", 600);
        Store.Set("check_dev_time1", 1);
        Store.Set("dev_time2", 0);
        Store.Set("check_dev_time2", 1);
        Store.Set("dev_time3", 600);
        Store.Set("ab_time", 120);
        Enter();
        var canvas = canvas_controll.canvas_Controll_!;
        canvas.Start();
        canvas.Start();
        Wait(10);
        Assert.InRange(Store.Int("dev_time1"), 588, 590);
        Assert.Equal(600, Store.Int("dev_time1") + Store.Int("dev_fill_int1"));
        Assert.Equal((-1, 600, 120), (Store.Int("dev_time2"), Store.Int("dev_time3"), Store.Int("ab_time")));
        Store.Set("ab_int", 1);
        canvas.Start();
        Wait(5);
        Assert.InRange(Store.Int("ab_time"), 113, 116);
    }

    [Fact]
    public void A_disk_that_takes_nothing_is_told_once()
    {
        Enter();
        var kept = new Dictionary<string, object>(Store.All);
        var blocked = Path.GetTempFileName(); // a file where the folder should be
        Store.InMemory = false;
        Store.Open(blocked);
        foreach (var (key, value) in kept)
            if (value is int n)
                Store.Set(key, n);
            else if (value is string text)
                Store.Set(key, text);
        Store.Flush();
        Wait(1.1);
        Assert.Equal("Your game could not be saved.", TextOf("notifi_T"));
        Scene.Run(Scene.Get<notification_controll>()!.notifi_exit);
        Wait(3);
        Assert.Null(Scene.Find("NOTIFICATION(Clone)"));
        Store.Close();
        Store.InMemory = true;
        File.Delete(blocked);
    }
}
