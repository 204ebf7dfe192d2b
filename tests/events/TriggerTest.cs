namespace Lumora.Tests;

public class TriggerTest : EventsTest
{
    /// <summary>As a draw of a hundred it lets a quiet minute pass.</summary>
    const int Miss = 99;

    [Theory]
    [InlineData("20 31", 0, 30, 0, null)]
    [InlineData("20 31", 0, 29, 4, 8)]
    [InlineData("20 31", 29_999, 29, 10, null)]
    [InlineData("20 31", 30_000, 29, 10, 14)]
    [InlineData("20 31", 3_000_000, 29, 23, 60)]
    [InlineData("20 31", 3_000_000, 29, 24, null)]
    [InlineData("21 31", 3_000_000, 29, 23, 51)]
    [InlineData("", 0, 29, 4, null)]
    public void A_quiet_minute_goes_by_its_lot_and_by_who_is_there(
        string members,
        long fans,
        int roll,
        int lot,
        int? story
    )
    {
        EnterRich();
        Members(members.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        Milo.Fans = fans;
        Draws(roll, lot, 1);
        Scene.Run(Triggers.RandomTimeEvent);
        Assert.Equal((story, story != null), (Told, Event_controller.NowEvent));
    }

    [Theory]
    [InlineData("20 2", 9, 0, 46, 2)]
    [InlineData("20 2", 10, 0, null, 2)]
    [InlineData("17 20 15", 299, 29, 52, 15)]
    [InlineData("17 20 15", 299, 30, null, 15)]
    [InlineData("17 20 15", 40, 0, 50, 17)]
    public void A_story_of_ones_own_is_told_once(string members, int lot, int roll, int? story, int idol)
    {
        EnterRich();
        Members(members.Split(' '));
        Draws(lot, roll);
        Scene.Run(Triggers.EventFromIdol);
        Assert.Equal((story, idol), (Told, Event.EventIdol_Number));

        Popup?.Node.Remove();
        Dice.Forget();
        Draws(lot, Miss);
        Scene.Run(Triggers.EventFromIdol);
        Assert.Null(Told);
    }

    [Fact]
    public void An_open_story_is_not_written_over_and_uses_nothing_up()
    {
        EnterRich();
        Members("0", "31");
        var popup = Tell(41);
        Scene.Run(popup.Ok_Btn);
        Scene.Run(Scene.Get<NewTopic>()!.ExitBtn);
        Event_controller.NoEventFalse();

        Draws(0, 0);
        Scene.Run(Triggers.EventFromIdol);
        Scene.Run(Triggers.EventFromHomeMaster);
        Assert.Equal((41, 0, 0), (Told, Store.Int("eventFromIdol_45"), Store.Int("HomeMaster")));
    }

    [Fact]
    public void The_clock_counts_only_minutes_without_a_panel()
    {
        EnterRich();
        Triggers.CacleInvokeEventFromIdol();
        Draws(0, 0, 0);
        Wait(50);
        var panel = Scene.Root.Add(new Node("panel"));
        Panels.Enter(panel, back: null, holds: true);
        Wait(5);
        panel.Remove();

        Wait(59);
        Assert.Null(Told);
        Wait(2);
        Assert.Equal(8, Told);

        // After a story two clocks run: the second one finds this.
        Scene.Run(Popup!.ExitBtn);
        Scene.Find("NewTopic(Clone)")!.Remove();
        Scene.Run(Tell(12).ExitBtn);
        Draws(Miss, 0, 9, 0);
        Wait(61);
        Assert.Equal(13, Told);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void News_after_the_report_keeps_its_idol_unless_a_panel_comes_between(bool opensPanel)
    {
        EnterRich();
        Draws(11, 2);
        Scene.Run(Triggers.InvokeRandomTimeFromSche);
        Event.EventIdol_Number = 20;
        if (opensPanel)
        {
            Event_controller.NoEventTrue();
            Event_controller.NoEventFalse();
        }

        Wait(3.1);
        Assert.Equal(opensPanel ? null : 46, Popup?.Idol.Id);
        Assert.Equal(!opensPanel, Event_controller.NowEvent);
    }

    [Fact]
    public void Passion_of_exactly_twenty_leaves_nobody_to_draw()
    {
        EnterRich();
        foreach (var member in Group.Current.Members)
            member.Passion = 20;

        Draws(0);
        Assert.True(Triggers.TryWornOut(Milo, hp: 100));
        Assert.False(Event_controller.NowEvent);
    }

    [Fact]
    public void Who_escapes_a_breakdown_may_still_fall_ill()
    {
        EnterRich();
        Milo.Passion = Milo.MaxHP = 100;
        Draws(30, 9);
        Triggers.TryWornOut(Milo, hp: 1);
        Assert.Equal((56, 2, 31), (Told, Event.YesOrNot, Event.EventIdol_Number));
    }
}
