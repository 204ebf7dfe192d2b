namespace Lumora.Tests;

public class DayTest : HubTest
{
    [Theory]
    [InlineData("3/5/2026 9:00:00 AM", 1, false, false)]
    [InlineData("3/4/2026 11:59:00 PM", 1, true, false)]
    [InlineData("3/2/2026 9:59:00 AM", 1, true, true)]
    [InlineData("3/2/2026 10:01:00 AM", 1, true, false)] // three dates, but not three days
    [InlineData("3/2/2026 9:59:00 AM", 0, true, false)] // the tutorial still runs
    [InlineData("3/9/2026 9:00:00 AM", 1, true, false)] // the clock was set back
    [InlineData("05.03.2026 09:00 Uhr", 1, false, false)] // written on another device
    public void A_new_date_is_a_new_day(string last, int tutorial, bool resets, bool welcome)
    {
        Tutorial_controll.Tutorial_N = tutorial;
        Store.Set("SavedTime", last);
        Store.Set("Quest_Dq", 1);
        Store.Set("TodayReview", 1);
        QUEST.DQ_4_playtime_pt = 3599;
        CallTime.GetNetworkTime();
        Wait(.1);
        Assert.Equal(
            (resets ? 0 : 1, resets ? 0 : 1, resets ? 0 : 3599f, welcome),
            (Store.Int("Quest_Dq"), Store.Int("TodayReview"), QUEST.DQ_4_playtime_pt, CallTime.TimeSpandMore3Days)
        );
        Assert.StartsWith("3/5/2026 10:0", Store.Text("SavedTime"));
    }

    [Fact]
    public void The_time_server_corrects_a_wrong_clock()
    {
        Store.Set("SavedTime", "3/6/2026 9:00:00 AM");
        Store.Set("DQ_3_acess_pt", 1f);
        Device.ServerTime = () => new(2026, 3, 7, 8, 0, 0);
        Enter();
        Wait(.1);
        Assert.StartsWith("3/7/2026 8:00", Store.Text("SavedTime"));
        Assert.Equal(1, Store.Float("DQ_3_acess_pt"));
        CallTime.GetNetworkTime();
        Assert.Equal(new DateTime(2026, 3, 7), CallTime.local.Date); // from now on it is known at once
    }

    [Fact]
    public void A_clock_that_is_days_ahead_begins_no_new_day()
    {
        Device.ServerTime = () => new(2026, 3, 1, 10, 0, 0);
        Store.Set("SavedTime", "3/1/2026 9:00:00 AM");
        Store.Set("DQ_3_acess_pt", 1f);
        Store.Set("DQ_5_Share_i", 1);
        Enter();
        Wait(.1);
        Assert.Equal((2f, 1), (Store.Float("DQ_3_acess_pt"), Store.Int("DQ_5_Share_i")));
        Assert.False(CallTime.TimeSpandMore3Days);

        // What the server said still counts when it is silent the next time.
        Device.ServerTime = null;
        CallTime.GetNetworkTime();
        Wait(.1);
        Assert.Equal(1, Store.Int("DQ_5_Share_i"));
        Assert.StartsWith("3/1/2026 10:00", Store.Text("SavedTime"));
    }

    [Fact]
    public void A_check_in_counts_for_its_day_though_the_clock_was_put_right_and_the_server_answers_next_morning()
    {
        Device.ServerTime = () => new(2026, 3, 5, 20, 0, 0);
        Enter();
        Wait(.1);
        Device.Time = Device.Time.AddHours(10);
        Device.ServerTime = () =>
        {
            Device.Time = Device.Time.AddHours(12);
            return Device.Clock;
        };
        CheckIn();
        Assert.StartsWith("3/5/2026 8:00", Store.Text("LastTime"));
        Assert.False(ATTENDANCE.IsClaimedToday);
    }

    [Fact]
    public void A_clock_that_was_put_right_refuses_the_next_check_in_once_at_most()
    {
        Device.ServerTime = () => new(2026, 3, 4, 10, 0, 0); // the clock is a day ahead
        Enter();
        Wait(.1);
        CheckIn();
        Device.ServerTime = () => Device.Clock; // a day later
        Main_controll.Attendance_open();
        Wait(.1);
        CheckIn();
        Assert.StartsWith("3/5/2026 10:00", Store.Text("LastTime"));
    }

    static void CheckIn()
    {
        Main_controll.Attendance_open();
        Wait(.1);
        var board = Scene.Find<ATTENDANCE>("ATTENDANCE(Clone)")!;
        Scene.Run(board.GetBtn);
        Wait(.1);
        board.Node.Remove();
    }

    [Fact]
    public void Without_a_network_the_message_waits_for_the_main_screen()
    {
        Device.IsOnline = false;
        Game.Boot();
        Wait(3.5);
        Assert.Null(Scene.Find("NOTIFICATION(Clone)"));
        Scene.Run(Scene.Find<logo_controll>("MAIN")!.btn_tap_to_the_start);
        Assert.NotNull(Scene.Find("NOTIFICATION(Clone)"));
        Assert.False(Store.Has("SavedTime"));
    }
}
