namespace Lumora.Tests;

/// <summary>The line at the top of the main screen.</summary>
public class AdviceTest : HubTest
{
    /// <summary>So many seconds pass at most until the same advice comes again.</summary>
    const int LongestRound = 160;

    readonly Play _play;

    public AdviceTest()
    {
        _play = Play.Start();
        Store.Set("CompanyName", "Luna");
        _play.Enter().Wait(1);
        Money_controll.living = 300_000;
        foreach (var open in Panels.All.ToArray())
            open.Node.Remove();
    }

    static string? Says(string row) => Advice.All.Single(advice => advice.Row == row).Say();

    static string Line => PlugIn_controller._PlugIn_controller!.Node.Find("tip_text")!.Text;

    [Fact]
    public void Each_piece_of_advice_has_a_cause()
    {
        Store.Set("NumofTrainees", 1);
        Store.Set("Trainee_Numbers_0", "7");
        new Character(7).Fans = 90_000;
        Group.First.MemberLimit = 4;
        Group.First.Gender = MakeGroup.Mixed;
        foreach (var member in Group.First.Members)
            (member.HP, member.MaxHP) = (100, 100);

        (string Row, Action Cause, Action Cure)[] causes =
        [
            ("tired", () => new Character(31).HP = 0, () => new Character(31).HP = 100),
            ("album_ready", () => Album.State = AlbumState.Ready, () => Album.State = AlbumState.OnSale),
            ("bill", () => AlbumSale.Phase = SalePhase.Over, () => AlbumSale.Phase = SalePhase.Selling),
            (
                "number_one",
                () =>
                {
                    AlbumSale.Phase = SalePhase.Selling;
                    AlbumSale.SetRank(album_sell_controll.Week, 1);
                },
                () => AlbumSale.SetRank(album_sell_controll.Week, 2)
            ),
            ("new_job", () => new Character(20).Fans = 60_000, () => Group.First[GroupKeys.ShownAverageFans] = "30000"),
            ("debt_and_no_gems", () => Money_controll.living = -5_000_000, () => Money_controll.alone = 50),
            ("debt", () => Money_controll.living = -5_000_000, () => Money_controll.living = 0),
            ("gift", () => Company.Level = 3, () => Storefront.Now.Took(BoostPack.Speed.Name)),
            ("free_place", () => Album.State = AlbumState.None, () => Album.State = AlbumState.OnSale),
            (
                "better_home",
                () => (Places.Now, Money_controll.living) = (Place.Home, 50_000_000_000),
                () => Places.Now = Place.Office
            ),
            ("studios", () => Money_controll.living = 100_000_000, () => Money_controll.living = 9_000_000),
            // The album's staff will have to be paid.
            ("studios", () => Money_controll.living = 100_000_000, () => Album.Budget = 95_000_000),
            ("casting", () => Rest.Casting.SecondsLeft = 0, () => Rest.Casting.Begin()),
            ("nameless_fans", () => Group.First.FanClub = "", () => Group.First.FanClub = "Echoes"),
            ("home_soon", () => Company.Level = 8, () => Company.Level = Company.DecoratingLevel),
        ];
        foreach (var (row, cause, cure) in causes)
        {
            cause();
            Assert.True(Says(row) != null, row);
            cure();
            Assert.True(Says(row) == null, row);
        }
    }

    /// <summary>Whoever follows it must not be sent away.</summary>
    [Fact]
    public void Advice_waits_until_it_can_be_followed()
    {
        var planner = Scene.Find("schedulebtnbtn");
        foreach (var member in Group.First.Members)
            (member.HP, member.MaxHP) = (100, 100);

        Company.Level = 8;
        Money_controll.living = 4_000_000;
        Album.State = AlbumState.None;
        (Group.First.Gender, Group.First.MemberLimit) = (MakeGroup.Mixed, Group.FirstLimit);
        Roster.Add(new(40));
        new Character(40).Fans = 1_000_000;
        (string Row, Action Hindrance)[] hindrances =
        [
            ("home_soon", () => new Character(31).HP = 10), // rest comes first
            ("tired", () => new Character(31).HP = 100),
            ("home_soon", () => Main_controll.SetButton(planner, false)),
            ("free_place", () => (Album.State, new Character(31).HP) = (AlbumState.OnSale, 10)),
            ("tired", () => setIdolsinOffice.OnView!.FigureOf(new(31))!.Node.Active = false),
        ];
        foreach (var (row, hindrance) in hindrances)
        {
            Assert.True(Says(row) != null, row);
            hindrance();
            Assert.True(Says(row) == null, row);
        }
    }

    /// <summary>A beginner of the second level may be the only one for hire, and able idols cost more.</summary>
    [Fact]
    public void An_album_is_proposed_once_the_cheapest_staff_can_surely_be_paid()
    {
        foreach (var craft in Craft.All)
            Group.First.Members[0][craft.Stat] = 10_000;

        Money_controll.living = 4 * StaffFee.Teachers[1].Cost - 1;
        Assert.Null(Says("quiet_studio"));

        Money_controll.living++;
        Assert.NotNull(Says("quiet_studio"));
    }

    [Fact]
    public void Nobody_is_proposed_who_would_set_the_group_back()
    {
        Store.Set("NumofTrainees", 1);
        Store.Set("Trainee_Numbers_0", "7");
        Group.First.MemberLimit = 4;
        Group.First.Gender = MakeGroup.Mixed;
        foreach (var member in Group.First.Members)
            member.Fans = 31_000;

        new Character(7).Fans = 30_000;
        Assert.Null(Says("free_place"));

        new Character(7).Fans = 31_000;
        Assert.NotNull(Says("free_place"));

        // The survival show keeps its trainee.
        (Season.Entrant, Season.Month) = (new(7), Season.CenterMonth);
        Assert.Null(Says("free_place"));
    }

    [Fact]
    public void A_second_group_is_proposed_between_two_albums()
    {
        foreach (var trainee in (int[])[7, 40, 41])
            Roster.Add(new(trainee));

        (Group.Limit, Album.State, Money_controll.alone) = (1, AlbumState.None, 300);
        Assert.Null(Says("second_group")); // the first has room for them

        Group.First.MemberLimit = Group.First.MemberCount;
        Assert.NotNull(Says("second_group"));

        Album.State = AlbumState.OnSale;
        Assert.Null(Says("second_group"));

        (Album.State, Money_controll.alone) = (AlbumState.None, 299);
        Assert.Null(Says("second_group"));
    }

    [Fact]
    public void The_line_leads_there_and_changes_as_soon_as_it_has_been_followed()
    {
        new Character(31).HP = 0;
        for (var second = 0; second < LongestRound && Line != Says("tired"); second++)
            _play.Wait(1);

        Assert.Equal(Says("tired"), Line);
        _play.Tap("banner");
        Assert.True(setIdolsinOffice.OnView!.FigureOf(new(31))!.Arrow.Active);

        new Character(31).HP = 100;
        _play.Wait(1.1f);
        Assert.DoesNotContain(new Character(31).Name, Line);
        NoErrors();
    }

    [Fact]
    public void A_line_stays_while_the_mouse_is_on_it()
    {
        _play.Wait(5);
        var line = Line;
        var place = PlugIn_controller._PlugIn_controller!.Node.Screen;
        Touch.MouseAt(place.X, place.Y);
        _play.Wait(LongestRound / 2);
        Assert.Equal(line, Line);

        Touch.MouseLeaves();
        _play.Wait(2);
        Assert.NotEqual(line, Line);
    }

    [Fact]
    public void News_goes_before_what_was_said_already()
    {
        foreach (var member in Group.First.Members)
            (member.HP, member.MaxHP) = (100, 100);

        _play.Wait(200);
        Album.State = AlbumState.Ready;
        _play.Wait(6);
        Assert.Equal(Says("album_ready"), Line);
    }

    [Fact]
    public void Something_new_lies_in_the_tab_that_opens()
    {
        Members("20", "46");
        foreach (var old in Catalogue.Clo.Items.Where(item => item is { Gender: "f", Concept.Key: "cute" }).Take(9))
            Catalogue.Clo.Own(old.Number);

        var forNobody = Catalogue.Hair.Items.First(item => item.Gender == "m");
        ItemGrant.Give(Catalogue.Hair, forNobody.Number, "m");
        Assert.Null(Says("new_clothes"));

        var dress = Catalogue.Clo.Items.Last(item => item is { Gender: "f", Concept.Key: "cute" });
        ItemGrant.Give(Catalogue.Clo, dress.Number, "f");
        Assert.NotNull(Says("new_clothes"));

        Scene.Run(() => Advice.All.Single(advice => advice.Row == "new_clothes").Follow(Hub));
        _play.Wait(.2f).Tap($"MyClo/9/{dress.Number}");
        Assert.Null(Says("new_clothes"));
    }

    [Fact]
    public void Every_line_fits_in_all_languages()
    {
        var label = PlugIn_controller._PlugIn_controller!.Node.Find("tip_text")!;
        var tooLong = new List<string>();
        foreach (var language in Enumerable.Range(1, 8))
        {
            setting_controll.Speak($"{language}");
            foreach (var advice in Advice.All)
            {
                label.Text = string.Format(Texts.Get("advice." + advice.Row), "Moonlight", "Star Candy");
                if (label.Overflows)
                    tooLong.Add($"{language} {label.Text}");
            }
        }

        Assert.Empty(tooLong);
    }
}
