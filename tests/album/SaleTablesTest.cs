namespace Lumora.Tests;

/// <summary>The edges of the tables by which an album is graded and sold.</summary>
public class SaleTablesTest : GameTest
{
    [Theory]
    [InlineData(0, "F-", 0, "F")]
    [InlineData(801, "F", 1, "F")]
    [InlineData(1_600, "F+", 1, "F")]
    [InlineData(1_601, "D-", 1, "D")]
    [InlineData(6_400, "D+", 2, "D")]
    [InlineData(9_068, "C", 3, "C")]
    [InlineData(614_400, "SS+", 8, "SS")]
    [InlineData(864_001, "P+", 9, "P")]
    [InlineData(2_150_401, "PP+", 9, "P")]
    public void The_journal_score_decides_mark_review_and_sales(long score, string mark, int level, string sales)
    {
        Assert.Equal(mark, Grade.Of(Grade.Least(AlbumGrades.JournalStep(score))));
        Assert.Equal(level, Reviewer.Journal.Level(score));
        Assert.Equal(sales, SalesGrade.Of(score).Letter);
    }

    [Theory]
    [InlineData(0, 100, 199)]
    [InlineData(12_499, 100, 199)]
    [InlineData(12_500, 85, 99)]
    [InlineData(17_500, 60, 64)]
    [InlineData(47_500, 2, 4)]
    [InlineData(50_000, 1, 1)]
    public void Last_weeks_records_decide_the_place_in_the_chart(long records, int best, int worst)
    {
        var places = Enumerable.Range(0, 2_000).Select(_ => Chart.DrawPlace(records)).ToList();
        Assert.Equal((best, worst), (places.Min(), places.Max()));
    }

    [Theory]
    [InlineData(0, 0)]
    [InlineData(.2f, 499)]
    [InlineData(.5f, 199)]
    [InlineData(-.5f, -199)]
    [InlineData(.7f, 0)]
    public void The_outcome_of_the_production_changes_every_draw(float outcome, long bonus)
    {
        Album.FitBonus = outcome;
        album_sell_controll.LoadFigures();
        Assert.Equal(bonus, album_sell_controll.Bonus(999));
    }
}
