namespace Lumora.Tests;

public class TabsTest : EventsTest
{
    static readonly string[] s_countdownKeys = ["event_time", "event_time_pickhair", "event_time_chain"];

    static IEnumerable<int> SecondsLeft => s_countdownKeys.Select(key => Store.Int(key));

    [Fact]
    public void A_restore_stops_every_countdown()
    {
        Enter();
        Wait(2.5);
        var before = SecondsLeft.ToList();
        Assert.Equal([597, 7197, 3597], before);

        FirebaseXmlLoadRestorer.StopEventTimersForLoad();
        Scene.Run(Scene.Get<event_get_gem>()!.start_2);
        Wait(3);
        Assert.Equal(before, SecondsLeft);
    }

    [Fact]
    public void A_step_of_the_chain_that_came_without_its_seconds_is_a_whole_wait()
    {
        Store.Set("_how_num", 8);
        Store.Set("time_first_check", 1);
        Enter();
        Wait(.5);
        Assert.Equal("8:59:59", TextOf("time_text_real"));
    }

    [Fact]
    public void The_tabs_come_into_sight_when_the_tutorial_is_over()
    {
        Store.Set("Tutorial_N", 0);
        Play.Start().Enter().Wait(11);
        Assert.DoesNotContain(Scene.Root.Below<SlidingTab>(), IsInSight);
        Assert.Empty(Scene.Find("event_panel")!.Children);

        Tutorial_controll.Tutorial_N = 1;
        Wait(1);
        Assert.Equal(4, Scene.Root.Below<SlidingTab>().Count(IsInSight));

        static bool IsInSight(SlidingTab tab) => MathF.Abs(tab.Node[0].Screen.Y) < Scene.Height / 2;
    }

    [Theory]
    [InlineData]
    [InlineData(typeof(event_get_gem))]
    [InlineData(typeof(Event_get_hair), typeof(event_time_quest))]
    [InlineData(typeof(event_get_gem), typeof(Event_get_hair), typeof(event_get_gem_3), typeof(event_time_quest))]
    public void No_tab_covers_another_or_a_button(params Type[] open)
    {
        Enter();
        foreach (var tab in Scene.Root.Below<SlidingTab>().Where(tab => open.Contains(tab.GetType())).ToList())
            tab.open();

        Wait(1);
        var office = Scene.Find("Office_Parent")!;
        var buttons = Main_controll
            .Main_Panel.Family()
            .Where(node => node.Shown && node.Tapped != null && !node.IsIn(office))
            .Where(node => MathF.Abs(node.Screen.X) < Scene.Width / 2)
            .ToList();

        Assert.Contains(buttons, button => button.Name == "cash_sell(Clone)");
        Assert.Empty(buttons.Where(button => !Lumora.Stage.Play.Reaches(button, out _)).Select(button => button.Name));
    }
}
