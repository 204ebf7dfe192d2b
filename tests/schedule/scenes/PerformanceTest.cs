using System.Numerics;

namespace Lumora.Tests;

public class PerformanceTest : StageTest
{
    [Theory]
    [InlineData(2, 499, 10)]
    [InlineData(2, 100_000_000, 70)]
    [InlineData(3, 500, 15)]
    [InlineData(4, 9_999, 15)]
    [InlineData(7, 50_000, 30)]
    [InlineData(8, 100_000_000, 50)]
    [InlineData(11, 1_000_000, 36)]
    [InlineData(12, 0, 8)]
    [InlineData(13, 100_000, 29)]
    [InlineData(14, 50_000_000, 43)]
    [InlineData(15, 100_000_000, 70)]
    public void A_show_has_as_many_spawns_as_the_fame_brings_and_ends_with_the_notice(int card, long fans, int spawns)
    {
        Found(members: 10, fans);
        Perform(card);
        var show = Scene.Get<PerformanceScene>()!;
        Assert.All(Group.Current.Members, member => Assert.NotNull(Seating.FigureOf(member)));

        WaitFor(() => schedule_controll.paper_destory_int == 1);
        Assert.Equal(spawns, show.fan_N);
        Assert.InRange(WaitFor(() => Scene.Find("SCHE_NOTIFI(Clone)") != null), 6.9, 7.1);
        NoErrors();
    }

    [Theory]
    [InlineData(2, 7, "Idol_folder_2", 175, 290, -11, 128)]
    [InlineData(12, 9, "Idol_folder_3", -597, 91, -163, -65)]
    [InlineData(14, 7, "Idol_folder", -365, 139, 162, -221)]
    [InlineData(4, 8, "Idol_folder_2", 608, 504, -11, 129)]
    public void The_centre_changes_places_with_the_first(int card, int seat, string row, int x, int y, int x0, int y0)
    {
        Found(members: 10);
        var members = Group.Current.Members;
        Group.Current.Center = members[seat];
        Perform(card);

        var centre = Seating.FigureOf(members[seat])!;
        var first = Seating.FigureOf(members[0])!;
        Assert.Equal(("Idol_folder", new Vector2(x0, y0)), (centre.Parent!.Name, centre.At));
        Assert.Equal((row, new Vector2(x, y)), (first.Parent!.Name, first.At));
    }

    [Fact]
    public void Passion_chooses_the_band_and_a_certain_outcome_takes_no_draw()
    {
        static WeekOutcome Roll(Odds odds, float passion, int lot)
        {
            Dice.Forget();
            Dice.Script(null, [lot]);
            return odds.Roll(passion);
        }

        Assert.Equal(WeekOutcome.Great, Roll(Odds.Strict, 80, lot: 2));
        Assert.Equal(WeekOutcome.Success, Roll(Odds.Strict, 80, lot: 3));
        Assert.Equal(WeekOutcome.Success, Roll(Odds.Strict, 79.9f, lot: 2));
        Assert.Equal(WeekOutcome.Failure, Roll(Odds.Strict, 20, lot: 3));
        Assert.Equal(WeekOutcome.Success, Roll(Odds.Forgiving, 19.9f, lot: 3));
        Assert.Equal(WeekOutcome.Failure, Roll(Odds.Easy, 20, lot: 1));
        Assert.Equal(WeekOutcome.Success, Roll(Odds.Easy, 20, lot: 2));
        Assert.Equal(WeekOutcome.Failure, Roll(Odds.Strict, 19.9f, lot: 7));
        Assert.Equal(7, Dice.Int(0, 1));
    }

    [Fact]
    public void A_fast_group_show_does_not_fail_before_the_first_drain()
    {
        Found(passion: 90);
        Store.Set("BUFF_SPEED", 1);
        Store.Set("ven_speed", 20f);
        Perform(20);
        Follow("put schedule_controll.choice_N[1] 3");
        WaitFor(() => Scene.Find("SCHE_NOTIFI(Clone)") != null);
        Follow("call sche_notifi_controll.btn_go_1");

        WaitFor(() => schedule_controll.paper_destory_int == 1);
        Assert.NotEqual(WeekOutcome.Failure.Number, sche_notifi_controll.suc_fail_N);
    }

    [Theory]
    [InlineData(8, "Down_fan", Gestures.Cheer)]
    [InlineData(3, "Down_fan", Gestures.Droop)]
    [InlineData(14, "main_team", Gestures.Droop)]
    [InlineData(14, "extra", null)]
    public void Strength_that_runs_out_after_the_last_wave_still_fails_the_week(int card, string who, string? reaction)
    {
        Found(passion: 100);
        Perform(card);
        Wait(6);
        Array.Fill(schedule_controll.Idol_HP, 0);

        WaitFor(() => Scene.Find("FAIL(Clone)") != null);
        Assert.NotEmpty(Scene.Find(who)!.Children);
        Assert.All(Scene.Find(who)!.Children, figure => Assert.Equal(reaction, figure.Animation));
    }

    [Fact]
    public void Wreaths_catch_up_with_any_number_of_gifts_and_stop_at_twenty()
    {
        Found();
        Perform(4);
        pre_Autograph_session.gift_sco = 3;
        Wait(1);
        Assert.Equal([-99, -39], Scene.Find("rice_1")!.Children.Select(wreath => wreath.Y));

        pre_Autograph_session.gift_sco = 25;
        Wait(.2);
        Assert.Equal(20, Scene.FindAll("rice(Clone)").Count());
        Assert.Equal(441, Scene.Find("rice_2")!.Children[^1].Y);
    }

    [Theory]
    [InlineData("2_7", 0, "stick_img", "Light_Stick/lightstick_2_7")]
    [InlineData("../../logo/title", 0, "stick_img", "blank")]
    [InlineData("", 1, "art_light_img", "Light_Stick/light_4_7")]
    [InlineData("", 0, "stick_img", null)]
    public void The_fan_club_holds_the_groups_stick(string readyMade, int ownDesign, string piece, string? picture)
    {
        Found();
        Group.Current[GroupKeys.LightStick] = readyMade;
        Group.Current[GroupKeys.OwnStickOn] = ownDesign;
        Group.Current[GroupKeys.OwnStickLight] = "light_4_7/4/7";
        Perform(3);
        Wait(4);
        Assert.Equal(picture, Scene.Find(piece)?.Sprite);
    }

    [Fact]
    public void A_fan_throws_a_pickup_for_each_member_until_the_week_is_decided()
    {
        Found();
        Perform(3);
        Dice.Script(nameof(pre_fanmeeting), [300, 1, 0]);
        WaitFor(() => Scene.Get<fan_controll>() != null);
        var fan = Scene.Get<fan_controll>()!;
        Dice.Script(nameof(fan_controll), [49, 125, 126]);
        fan.love_get();
        Assert.Equal(new Vector2(300, 100), Scene.Find("sche_mask_panel/love(Clone)")?.At);
        Assert.NotNull(Scene.Find("gem_stone(Clone)"));

        schedule_controll.paper_destory_int = 1;
        Dice.Script(nameof(fan_controll), [50]);
        fan.love_get();
        Assert.Null(Scene.Find("music(Clone)"));
    }
}
