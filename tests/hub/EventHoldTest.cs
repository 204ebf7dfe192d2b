namespace Lumora.Tests;

public class EventHoldTest : HubTest
{
    const string EventPanel = "Prefab/EVENT";

    /// <summary>Whether a star's birthday brings an event now, tried so often that chance plays no part.</summary>
    static bool BirthdayBringsEvent()
    {
        var star = new Character(31) { Fans = 3_000_000_000 };
        Event.EventIdol_Number = star.Id;
        Main_controll._child2 = "";
        for (var i = 0; i < 20 && Main_controll._child2 != EventPanel; i++)
            Scene.Find<Event_controller>("Main_panel")!.EventFromBirthday();

        return Main_controll._child2 == EventPanel;
    }

    [Fact]
    public void A_hold_by_hand_and_that_of_a_panel_do_not_end_each_other()
    {
        Enter();
        Event_controller.NoEventTrue();
        date_controll.InstantSangin();
        Scene.Find("RandomShop(Clone)")?.Remove();
        Wait(1);
        Assert.False(BirthdayBringsEvent());

        var panel = Scene.Root.Add(new Node("panel"));
        Panels.Enter(panel, back: null, holds: true);
        Event_controller.NoEventFalse();
        Assert.False(BirthdayBringsEvent());

        panel.Remove();
        Assert.True(BirthdayBringsEvent());
    }

    [Theory]
    [InlineData(3, 5, "ENDING", .45)]
    [InlineData(6, 0, "RandomShop", 0)]
    [InlineData(9, 0, "AhYukDae_Select", 0)]
    public void The_calendar_holds_events_back_at_once_and_until_its_panel_is_gone(
        int month,
        int contractYear,
        string panel,
        double secondsBeforeOpening
    )
    {
        Enter();
        Group.Current.Month = month;
        Group.Current.ContractYear = contractYear;
        date_controll.date_update();
        Assert.False(BirthdayBringsEvent());

        Wait(secondsBeforeOpening);
        Assert.False(BirthdayBringsEvent());

        Wait(1);
        Assert.True(Event_controller.NowEvent);

        Scene.Find(panel + "(Clone)")?.Remove();
        Assert.True(BirthdayBringsEvent());
    }
}
