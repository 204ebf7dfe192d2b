namespace Lumora.Tests;

/// <summary>
/// The stories that a month's end brings. The report and the planner hold events back while they are open, so a story
/// that is tried a moment too early never comes.
/// </summary>
public class MonthOccasionTest : MonthTest
{
    const int Jubilee = 100;

    /// <summary>Neither it nor the next month has a visitor.</summary>
    const int March = 3;

    static readonly Dictionary<int, Action> s_occasions = new()
    {
        [0] = () => Group.First.Members[0].Passion = 0,
        [5] = () => Group.First.Members[0].Passion = 10,
        [53] = () => Array.Clear(schedule_controll.Idol_HP),
        [79] = () => Group.First[GroupKeys.Festivals] = Jubilee,
        [80] = () => Group.First[GroupKeys.VarietyShows] = Jubilee,
        [82] = () => SceneStory.FirstPitch.Raise(Group.First.Members[0]),
        [83] = () => SceneStory.Radio.Raise(Group.First.Members[0]),
        [84] = () => SceneStory.Countdown.Raise(Group.First.Members[0]),
        [85] = () => SceneStory.Variety.Raise(Group.First.Members[0]),
        [86] = () => SceneStory.Shooting.Raise(Group.First.Members[0]),
        [87] = () => Group.First[GroupKeys.HomeMaster] = 9,
    };

    public static TheoryData<int> Occasions => [.. s_occasions.Keys];

    [Theory]
    [MemberData(nameof(Occasions))]
    public void Closing_the_report_tells_what_the_month_has_brought(int story)
    {
        Group.First.Month = March;
        StartMonth(2, 2, 2, 2);
        s_occasions[story]();
        Dice.Script(nameof(Event_controller), [0, 0]);
        Settle();
        Assert.True(Event.IsOpen);
        Assert.Equal(story, Event.Event_N);
    }

    [Fact]
    public void A_birthday_in_the_new_month_is_celebrated()
    {
        var idol = Group.First.Members[1];
        Store.Set("Me_Idol_birthday_" + idol, $"{March + 1}/1");
        idol.Fans = 30_000;
        Group.First.Month = March;
        StartMonth(2, 2, 2, 2);
        Dice.Script(nameof(Event_controller), [0]);
        Settle();
        Assert.True(Event.IsOpen);
        Assert.Equal((61, idol.Id), (Event.Event_N, Event.EventIdol_Number));
    }
}

/// <summary>The stories of an album, from the panels that lead to them.</summary>
public class AlbumOccasionTest : EventsTest
{
    static void Follow(string lines) => Assert.Empty(Play.Follow(lines));

    [Fact]
    public void A_finished_album_may_be_taken_for_a_copy()
    {
        Album.State = AlbumState.Ready;
        EnterRich();
        Follow("""tap "ProducingBtn" """);
        Draws(0, 0);
        Follow("back");
        Assert.Equal(44, Told);
    }

    [Theory]
    [InlineData(1_000, 91)]
    [InlineData(10_000, 92)]
    [InlineData(50_000, 93)]
    [InlineData(500_000, 94)]
    public void A_release_is_news_of_its_grade(long score, int story)
    {
        Album.State = AlbumState.OnSale;
        AlbumSale.Phase = SalePhase.PreOrder;
        AlbumSale.PreOrderHasBegun = true;
        AlbumSale.PreOrderTicksLeft = 20;
        Store.Set("journal_string", $"{score}");
        EnterRich();
        Follow(
            """
            wait 21
            call album_sell_controll.btn_2
            tap "btn_sale_GO"
            """
        );
        Assert.Equal(story, Told);
    }

    [Theory]
    [InlineData(1, 1, 88)]
    [InlineData(1, 2, 89)]
    [InlineData(101, 101, 90)]
    [InlineData(101, 100, null)]
    public void The_charts_are_told_of_when_the_bill_is_closed(int firstWeek, int laterWeeks, int? story)
    {
        Album.State = AlbumState.OnSale;
        Follow(
            $$"""
            set album_set 3
            set album_set_1_check 1
            set album_ranking_text_long {{firstWeek}}
            set album_ranking_text_long_{2..4} {{laterWeeks}}
            """
        );
        EnterRich();
        Follow(
            """
            call album_sell_controll.btn_2
            tap "btn_sale_end"
            back
            """
        );
        Assert.Equal(story, Told);
    }
}
