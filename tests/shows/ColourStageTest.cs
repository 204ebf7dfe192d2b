namespace Lumora.Tests;

/// <summary>The colour-team stage, with Juliet as the leader of orange.</summary>
public class ColourStageTest : GameTest
{
    const int Orange = 1;
    const int ShowPoints = 150_000;
    const int PointsFromDressRoom = 7;

    /// <summary>Everybody else is an F, who brings 39 points at most.</summary>
    static Play OpenStage()
    {
        Play.Start(0).Quit();
        Store.Set("Tutorial_N", 1);
        Store.Set("MadeFirstGroup", 2);
        var play = Play.Start().Enter();

        Season.Entrant = Character.Parse("19");
        Season.Month = Season.TeamMonth;
        Season.KeptPoints = ShowPoints;
        pdu_get_team.MyTeamN = Orange;
        foreach (var (team, members) in pdu_get_team.Teams.Index())
        {
            var seats = Enumerable.Range(team * Season.ColourTeamSize, Season.ColourTeamSize);
            members.AddRange(seats.Select(seat => new Contestant(ShowGrade.F, seat, "N" + seat, PointsFromDressRoom)));
        }

        pdu_get_team.MyTeam[0] = pdu_get_team.MyTeam[0] with { Name = "" };
        Episode.Open("pdu_stage3").Name = "pdu_stage3";
        return play.Wait(.1f);
    }

    [Theory]
    [InlineData("1 7 6 5 4 3 2", "Orange", 100_000, 250_000, 350_000)]
    [InlineData("7 3 6 5 4 2 1", "Red", 20_000, 170_000, 190_000)]
    [InlineData("7 2 6 5 4 3 1", "Red", 0, 150_000, 150_000)]
    [InlineData("7 1 6 5 4 3 1", "Red", 0, 150_000, 300_000)]
    [InlineData("1 7 7 5 4 3 2", "Yellow", 180_000, 330_000, 760_000)]
    [InlineData("1 1 1 1 1 1 1", "White", 300_000, 450_000, 3_050_000)]
    public void Teams_collect_the_bonus_of_every_place_that_they_hold(
        string totals,
        string winner,
        int teammate,
        int showPoints,
        int entrant
    )
    {
        var play = OpenStage();
        var stage = Scene.Get<pdu_stage3>()!;
        var total = totals.Split(' ').Select(long.Parse).ToArray();
        (stage.red_p, stage.orange_p, stage.yelllow_p, stage.green_p) = (total[0], total[1], total[2], total[3]);
        (stage.blue_p, stage.black_p, stage.white_p) = (total[4], total[5], total[6]);

        play.Call("pdu_stage3.talk_111");

        Assert.Equal(winner, stage.final_rank);
        Assert.Equal(showPoints, Season.Points);
        Assert.Equal(PointsFromDressRoom + entrant, pdu_get_team.MyTeam[0].Points);
        Assert.Equal(PointsFromDressRoom + teammate, pdu_get_team.MyTeam[1].Points);
        Assert.Equal(21, pdu_stage3.ResultPduData.DistinctBy(contestant => contestant.Seat).Count());
        Assert.Equal(ShowPoints, Season.KeptPoints);
    }

    [Fact]
    public void The_stage_runs_by_its_clock_to_the_ceremony()
    {
        OpenStage();
        Assert.Empty(
            Play.Follow(
                """
                put pdu_dressroom.MyAllPoint 900
                wait 20
                draws pdu_stage3 4 11 12 13
                wait 1
                expect text "limit_time" "00:10"
                expect picture "clo[2]" "Character/Idols/Idol_Clo/fc_s_13_a"

                # Orange has thirty seconds, and no votes but those of hearts.
                wait 25
                expect text "limit_time" "00:26"
                draws pdu_love_talk 2
                call pdu_love_talk.btn_love
                wait 138.3
                expect text "talk_box_text" "Teddy Tempo : That was our last performance!"
                expect text "oran_sc" "2"

                # For each member an ability is drawn, then the concept points.
                put pdu_stage3.red_sc_int 2000
                put pdu_get_team.Team0[0] "3/0/N0"
                put pdu_get_team.Team0[1] "4/1/N1"
                draws pdu_stage3 1 512 0 250 2 3
                wait 37.5
                expect text "limit_time" "Red Votes + Stage score = 3,065"
                expect field pdu_get_team.Team0[0] "3/0/N0/672"
                wait 11
                expect text "limit_time" "Orange Votes + Stage score = 902"

                # The winners come back with their own faces and costumes.
                wait 62
                expect text "limit_time" "1st Red"
                expect picture "head[2]" "broadcasting/pdu_hair/w_2"
                expect picture "clo[2]" "Character/Idols/Idol_Clo/fc_s_13_a"
                wait 15
                expect hidden "pdu_stage3"
                expect shown "pdu_ranking"
                expect field pdu_event_end.ResultRank 1
                expect hidden "ChairPosition[13]"
                wait 15
                expect text "Talk_text" "Teddy Tempo : I'll start with the last safe place."
                """
            )
        );
    }

    [Theory]
    [InlineData(Season.StyleMonth)]
    [InlineData(Season.TeamMonth)]
    [InlineData(Season.FinalMonth)]
    public void Every_layout_of_the_ceremony_has_a_spot_for_each(int month)
    {
        var plan = CeremonyPlan.Of(month);
        for (var layout = 0; layout < plan.Layouts.Count; layout++)
            Assert.Equal(Season.Survivors(month - 1), plan.Spots(layout).Distinct().Count());
    }
}
