namespace Lumora.Tests;

public class AwardTest : StageTest
{
    const int HostCard = 34;

    /// <summary>From the main screen onto the red carpet; with the host's card the last member co-hosts.</summary>
    static void Arrive(bool coHosts = false)
    {
        Perform(2);
        Follow(
            $"""
            set what_week_int 3
            put schedule_controll.what_week_int 3
            put schedule_controll.choice_N[3] {HostCard}
            open "Prefab/SCHE_NOTIFI"
            call sche_notifi_controll.btn_go_3
            put schedule_controll_2.solo_check {(coHosts ? 1 : 0)}
            call award_notifi_controll.btn_go
            wait 7.2
            """
        );
    }

    static void EnterHall() => Follow("call award_notifi_controll.btn_go2");

    static void WaitForStep(float number) => WaitFor(() => talk_box_talk_controll.award_int > number, longest: 200);

    [Theory]
    [InlineData(1, 0, 100, new[] { 0 }, 0)]
    [InlineData(1, 0, 1, new[] { 0 }, 0)]
    [InlineData(1, 0, 0, new int[0], 0)]
    [InlineData(0, 1, 201, new[] { 1 }, 1)]
    [InlineData(0, 1, 200, new int[0], 0)]
    [InlineData(9, 2, 20, new[] { 4 }, 3)]
    [InlineData(3, 3, 1, new[] { 3, 5 }, 6)]
    public void Year_and_chart_rank_decide_the_prizes(int year, int firstPrize, int rank, int[] won, int emeralds)
    {
        Found();
        Group.Current.Year = year;
        Album.AwardRank = rank;
        Arrive();
        EnterHall();
        WaitForStep(1);
        Dice.Script(nameof(talk_box_talk_controll), [0, firstPrize]);

        WaitForStep(31);
        Assert.Equal(won, sche_result_controll.PrizeInfo.Select(record => int.Parse(record.Split('/')[1])));
        Assert.Equal(emeralds, talk_box_talk_controll.x_mas_point_award);

        Wait(8);
        Assert.Equal("", Bubble);
        Assert.Single(Scene.FindAll("AWARD_NOTIFI(Clone)"));
        NoErrors();
    }

    [Fact]
    public void An_album_counts_only_for_its_own_group_wherever_that_moves()
    {
        Group.Count = 3;
        Group.Current = new(2);
        Album.AwardRank = 1;

        Group.Current = new(1);
        Assert.Equal(0, Album.AwardRank);
        Album.SpendAwardRank();
        Group.First.Remove();
        Assert.Equal(1, Album.AwardRank);

        Group.Current.Remove();
        Assert.Equal(0, Album.AwardRank);
    }

    [Theory]
    [InlineData(499, 6, 3)]
    [InlineData(1_000, 11, 0)]
    [InlineData(10_000, 16, 6)]
    [InlineData(100_000, 21, 14)]
    [InlineData(1_000_000, 41, 14)]
    [InlineData(100_000_000, 61, 14)]
    public void Fame_fills_the_carpet_but_never_the_hall_beyond_its_seats(long fans, int onCarpet, int cameraMen)
    {
        Found(fans: fans);
        Arrive();
        Assert.Equal(onCarpet, Scene.Get<pre_award>()!.fan_N);
        Assert.Equal(cameraMen, Scene.FindAll("camera_man").Count());

        EnterHall();
        Wait(3);
        Assert.Equal(21, Scene.Find("Down_fan")!.Children.Count);
    }

    [Fact]
    public void A_co_host_speaks_for_the_missing_host_joins_her_group_and_takes_its_trophy()
    {
        Found();
        var group = Group.Current;
        var coHost = group.Members[^1];
        group.Members = [new(0), new(1), coHost];
        group.Gender = "x";
        group.Year = Prize.RookieYear;
        Album.AwardRank = 50;
        Arrive(coHosts: true);
        EnterHall();

        Dice.Script(nameof(talk_box_talk_controll), [0]);
        WaitForStep(1);
        Assert.Equal($"{coHost.Name} : {text_controll.data[795]}", Bubble);

        WaitForStep(6);
        Assert.Null(Scene.Find("idol_folder_set"));
        Assert.All(group.Members, member => Assert.Single(Scene.FindAll("sche_idol_1/" + member)));

        WaitForStep(10);
        Assert.True(Scene.Find("TTTrophy")!.IsIn(Seating.FigureOf(coHost)!));

        WaitForStep(10.6f);
        Assert.EndsWith(" : " + text_controll.data[820], Bubble);
    }
}
