namespace Lumora.Tests;

public class SeasonRulesTest : GameTest
{
    const int None = pdu_RankChart.NoArrow;
    const int Up = pdu_RankChart.Up;
    const int Down = pdu_RankChart.Down;

    static List<Contestant> Field(params int[] grades) =>
        [.. grades.Select((grade, seat) => new Contestant(grade, seat, "N" + seat))];

    [Theory]
    [InlineData(ShowGrade.F, 800, true, ShowGrade.F, None)]
    [InlineData(ShowGrade.F, 801, true, ShowGrade.D, Up)]
    [InlineData(ShowGrade.F, 0, false, ShowGrade.F, None)]
    [InlineData(ShowGrade.D, 5_999, false, ShowGrade.F, Down)]
    [InlineData(ShowGrade.D, 6_000, false, ShowGrade.D, None)]
    [InlineData(ShowGrade.A, 16_000_001, true, ShowGrade.S, Up)]
    [InlineData(ShowGrade.S, 170_000_000, true, ShowGrade.SS, None)]
    [InlineData(ShowGrade.S, 20_000_000, false, ShowGrade.A, Down)]
    [InlineData(ShowGrade.P, 2_000_000_000, false, ShowGrade.SS, None)]
    [InlineData(ShowGrade.P, 900, true, ShowGrade.P, None)] // the fans have changed since the opening
    [InlineData(ShowGrade.F, 1_000, false, ShowGrade.F, None)]
    public void The_camera_test_moves_the_entrant_by_the_fans(int from, long fans, bool strong, int to, int arrow) =>
        Assert.Equal((to, arrow), Regrading.OfEntrant(new(from, 0, ""), fans, strong));

    [Theory]
    [InlineData(ShowGrade.F, 25, ShowGrade.C, Up)]
    [InlineData(ShowGrade.F, 26, ShowGrade.F, None)] // seven have a D already
    [InlineData(ShowGrade.D, 45, ShowGrade.F, Down)]
    [InlineData(ShowGrade.D, 46, ShowGrade.D, None)]
    [InlineData(ShowGrade.B, 47, ShowGrade.F, Down)]
    [InlineData(ShowGrade.A, 1, ShowGrade.SS, Up)]
    [InlineData(ShowGrade.S, 6, ShowGrade.SS, None)]
    [InlineData(ShowGrade.P, 25, ShowGrade.F, Down)]
    [InlineData(ShowGrade.P, 26, ShowGrade.P, None)]
    public void The_camera_test_moves_the_others_by_a_draw(int from, int draw, int to, int arrow)
    {
        var roster = Field([.. Enumerable.Repeat(ShowGrade.D, 7)]);
        Dice.Script(null, [draw]);
        Assert.Equal((to, arrow), Regrading.OfOther(new(from, 0, "Alora"), Regrading.CountLetters(roster)));
    }

    [Fact]
    public void Equal_votes_go_by_the_grade_and_then_by_the_seat_as_a_text()
    {
        Contestant[] field = [new(4, 12, "A"), new(4, 7, "B"), new(3, 1, "C"), new(4, 2, "D"), new(8, 0, "")];
        var ballot = new pdu_center_vote();
        ballot.OpenBallot(field);
        Dice.Script(null, [2]);
        ballot.CastVote(showPoints: 0);

        Assert.Equal(["D", "C", "B", "A", ""], ballot.Result.Select(contestant => contestant.Name));
        Assert.True(ballot.IsOver);
    }

    [Theory]
    [InlineData(10_000, 4, true)]
    [InlineData(19_999, 5, false)]
    [InlineData(20_000, 19, true)]
    [InlineData(20_000, 20, false)]
    public void Show_points_win_votes(int points, int draw, bool winsIt)
    {
        var ballot = new pdu_center_vote();
        ballot.OpenBallot([new(3, 0, "A"), new(4, 1, ""), new(8, 2, "B")]);
        Dice.Script(null, [0, draw, 0]);
        Assert.Equal(winsIt, ballot.CastVote(points).IsEntrant);
    }

    [Fact]
    public void Every_language_has_names_for_both_seasons()
    {
        var table = Texts.Table("langua_Produ_name");
        foreach (var language in Language.All)
        {
            string[] names = [.. Enumerable.Range(0, 74).Select(row => table[$"{row}"][language.Code])];
            Assert.Equal(names.Length, names.Distinct().Count());
            Assert.All(names, name => Assert.Matches("^[^/]{2,}$", name));
            Assert.All(names[7..37], name => Assert.True(name.Length >= 3, name));
        }
    }
}
