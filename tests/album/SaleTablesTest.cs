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

    /// <summary>The manager asks for a new album as soon as there is money for them.</summary>
    [Fact]
    public void Even_the_worst_album_pays_its_beginners()
    {
        var cost = Craft.All.Count * StaffFee.Teachers[0].Cost;
        Assert.True(AlbumForecast.Bill(0, album_sell_controll.FactorOf(0), cost).Profit > 0);
    }

    [Theory]
    [InlineData(0, "F", 0, "D")]
    [InlineData(1_600, "F", 1, "D")]
    [InlineData(4_000, "D", .5, "C")]
    [InlineData(700_000, "P", 1, null)]
    public void The_way_to_a_better_grade_is_told(long score, string letter, float way, string? next)
    {
        var grade = SalesGrade.Of(score);
        Assert.Equal((letter, next), (grade.Letter, grade.Next?.Letter));
        Assert.Equal(way, grade.WayToNext(score), .001f);
    }

    /// <summary>Who hires staff for an album is told what it may cost to reach better reviews.</summary>
    [Fact]
    public void A_better_grade_always_earns_more_and_nothing_else_does()
    {
        foreach (var grade in SalesGrade.All.SkipLast(1))
            Assert.True(AlbumForecast.GainOfNext(grade, album_sell_controll.NoBonus) > 10_000_000, grade.Letter);

        Assert.Equal(AlbumForecast.Bill(2_000, 5, cost: 0), AlbumForecast.Bill(6_000, 5, cost: 0));
    }

    /// <summary>Whoever plans an album goes by it, so a whole sale must come near.</summary>
    [Theory]
    [InlineData(3_000, 0f, false)]
    [InlineData(12_000, .2f, false)]
    [InlineData(90_000, .5f, false)]
    [InlineData(12_000, .2f, true)] // the boost halves the time, not the income
    public void The_forecast_is_about_what_a_sale_brings(long score, float outcome, bool isHurriedOnTheWay)
    {
        Assert.Empty(
            Play.Follow(
                $"use {Plays.File("00-ready.play")}\nuse {Plays.File("album/00-sold.play")}\nset album_set 1\nset album_set_1_check 0"
            )
        );
        (AlbumSale.JournalScore, Album.FitBonus) = (score, outcome);
        Assert.Empty(Play.Follow("start\nenter\nawait btn_sale_GO\ncall album_sell_controll.album_sell_go"));
        shop_controll.BUFF_SPEED = isHurriedOnTheWay ? 1 : 0;
        Wait(605);
        Assert.Equal(SalePhase.Over, AlbumSale.Phase);

        var forecast = AlbumForecast.Bill(score, album_sell_controll.FactorOf(outcome), cost: 0);
        Assert.InRange(AlbumBill.Now.Income / (double)forecast.Income, .8, 1.25);
        Assert.True(AlbumBill.Now.Income > AlbumForecast.WithoutLuck(forecast).Income);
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
