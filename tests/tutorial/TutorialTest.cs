using SkiaSharp;

namespace Lumora.Tests;

/// <summary>A newcomer starts with an empty store, reads every line, and taps what the tutorial points at.</summary>
public class TutorialTest : GameTest
{
    /// <summary>Seconds to read a line and to find the button.</summary>
    const float Look = 2.5f;

    /// <summary>The four weeks of a month go by without a tap.</summary>
    const int LooksInAMonth = 120;

    /// <summary>Where only the pre-orders, the ticket sale or the concert are to be watched, none takes longer.</summary>
    const int LooksAtAShow = 40;
    const int LooksForAButton = 8;

    /// <summary>The whole way takes no more, so that it ends before it tires anybody.</summary>
    const int MostTaps = 110;

    /// <summary>More than this means going round in circles.</summary>
    const int TapsInCircles = 2 * MostTaps;

    const float MinutesToTheFirstShow = 7;
    const float MinutesToTheEnd = 13;

    /// <summary>A newcomer takes two seconds for a short line, and more for a long one.</summary>
    const float ShortLineSeconds = 2;
    const int ShortLine = 20;
    const float SecondsPerLetter = .05f;

    /// <summary>From the end of a line to the tap.</summary>
    const float AimSeconds = 1.2f;

    /// <summary>Numbers that no button and no panel waits for.</summary>
    // csharpier-ignore
    static readonly int[] s_free =
    [
        0, 2, 3, 12, 13, 18, 35, 42, 44, 46, 47, 52, 55, 59, 60, 71, 74, 78, 81, 82, 83, 84, 85, 88, 91, 96, 97,
        100, 101, 102, 103, 104, 106, 108, 111, 112,
    ];

    readonly Play _play;
    readonly double _began;

    public TutorialTest()
    {
        _play = Play.Start().Enter();
        _began = Scene.Time;
    }

    static bool IsMonthRunning => schedule_controll.Planner is { IsRunning: true };

    static int Now => TUTORIAL.Tuto_Step_N;

    static int Patience =>
        IsMonthRunning ? LooksInAMonth
        : Step.From(Now).Things.Length == 0 ? LooksAtAShow
        : LooksForAButton;

    /// <summary>Does what is asked for until this step comes, and counts what was done.</summary>
    int Follow(int step, Action? beforeEachTap = null, float look = Look)
    {
        var taps = 0;
        for (var idle = 0; Tutorial_controll.Tutorial_N == 0 && Now < step; idle++)
        {
            var before = Now;
            _play.Wait(look);
            if (Now != before)
                idle = 0;

            Assert.True(idle * look < Patience * Look, $"nothing to tap at step {Now}");
            if (Now >= step || Tutorial_controll.TutorialObj?.Meant is not { } meant)
                continue;
            beforeEachTap?.Invoke();
            idle = 0;
            taps++;
            Assert.True(taps < TapsInCircles, $"no way on from step {Now}");
            Do(meant);
        }
        _play.Wait(.1f);
        return taps;
    }

    void Do(Node meant)
    {
        if (meant.Get<Entry>() != null)
            _play.Type(meant.Name, "Luna");
        Play.Press(meant);
    }

    /// <summary>Reads every line once, then does what it says.</summary>
    int Read(int step)
    {
        var read = "";
        return Follow(
            step,
            look: AimSeconds,
            beforeEachTap: () =>
            {
                var line = Tutorial_controll.TutorialObj!.Node.Find("Line")!.Text;
                if (line != read)
                    _play.Wait(ShortLineSeconds + Math.Max(0, line.Length - ShortLine) * SecondsPerLetter);

                read = line;
            }
        );
    }

    double Minutes => (Scene.Time - _began) / 60;

    [Fact]
    public void A_newcomer_is_at_the_first_show_in_seven_minutes_and_earns_with_the_first_album()
    {
        var taps = Read(GuideStep.FirstWeek);
        Assert.InRange(Minutes, 0, MinutesToTheFirstShow);
        Assert.Equal(
            ("Luna", "Luna", 3),
            (Store.Text("CompanyName"), Store.Text("GroupName_0"), Store.Int("NumofIdols_0"))
        );

        taps += Read(GuideStep.Last);
        Assert.InRange(Minutes, 0, MinutesToTheEnd);
        Assert.InRange(taps, 0, MostTaps);

        _play.Tap("LuckyResultCard(Clone)/ExitBtn");
        Assert.Equal(1000, Money_controll.alone);
        SellTheAlbum();
        NoErrors();
    }

    void SellTheAlbum()
    {
        _play.Back();
        var money = Money_controll.living;
        Scene.Get<album_sell_controll>()!.Hurry();
        _play.Wait(Look).Tap("btn_sale_end").Wait(Look).Tap("PRODU_RESULT(Clone)/btn_ok");
        Assert.True(Money_controll.living > money, "the first album has cost more than it has brought");
    }

    [Fact]
    public void Each_step_leads_to_the_next_one_that_something_waits_for()
    {
        var left = Enumerable.Range(0, GuideStep.Last).Except(Step.All.Select(step => step.Number));
        Assert.Empty(left.Except(s_free));
    }

    /// <summary>Also the dialogs that would close by themselves are closed by a tap.</summary>
    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    [InlineData(4)]
    public void Who_taps_without_reading_gets_to_the_end_whatever_chance_brings(int chance)
    {
        Dice.Seed(chance);
        Follow(GuideStep.Last, look: .4f);
        _play.Wait(Look);
        Do(Tutorial_controll.TutorialObj!.Meant!);
        IsPlayable();
        NoErrors();
    }

    [Fact]
    public void The_screen_never_flashes_when_the_dark_around_the_light_comes_and_goes()
    {
        const int flashFrames = 12;
        const float seenAtOnce = 50;
        const float back = 8;
        List<(double Light, string Where)> frames = [];
        Film(
            () => Follow(GuideStep.FirstWeek, look: .8f),
            dots => frames.Add((dots.Average(dot => dot.Green), $"step {Now}, {Panels.TopName}"))
        );

        var flashes = Enumerable
            .Range(1, frames.Count - flashFrames - 1)
            .Where(i => Math.Abs(frames[i].Light - frames[i - 1].Light) > seenAtOnce)
            .Where(i => frames[i..(i + flashFrames)].Exists(next => Math.Abs(next.Light - frames[i - 1].Light) < back))
            .Select(i => frames[i].Where);
        Assert.Empty(flashes);
    }

    static void Film(Action play, Action<SKColor[]> see)
    {
        using var map = new SKBitmap(18, 39);
        using var canvas = new SKCanvas(map);
        Play.Seen = () =>
        {
            App.Draw(canvas, map.Width, map.Height);
            see(map.Pixels);
        };
        play();
        Play.Seen = null;
    }

    [Theory]
    [InlineData(GuideStep.InternetCasting)]
    [InlineData(GuideStep.FoldSale)] // the open bar of the first sale has been bright
    public void What_is_dimmed_or_bright_changes_by_a_fade(int step)
    {
        const int seenAtOnce = 60;
        Follow(step, look: .8f);
        _play.Wait(Look);
        List<SKColor[]> frames = [];
        Film(
            () =>
            {
                _play.Wait(.1f);
                Do(Tutorial_controll.TutorialObj!.Meant!);
                _play.Wait(.4f);
            },
            frames.Add
        );

        var changes = frames.Zip(frames.Skip(1), (before, after) => before.Zip(after).Count(Jumps));
        Assert.InRange(changes.Max(), 0, frames[0].Length / 3);

        static bool Jumps((SKColor Before, SKColor After) dot) =>
            Math.Abs(dot.Before.Green - dot.After.Green) > seenAtOnce;
    }

    [Theory]
    [InlineData("2")]
    [InlineData("3")]
    [InlineData("7")]
    public void Pointer_ring_and_guide_keep_off_the_words(string language)
    {
        setting_controll.Speak(language);
        var hidden = new List<string>();
        Follow(GuideStep.Last, () => hidden.AddRange(HiddenWords().Select(what => $"step {Now}: {what}")));
        Assert.True(hidden.Count == 0, string.Join('\n', hidden));
    }

    /// <summary>On a page full of words the guide has to stand over some, but never over those that are meant.</summary>
    static IEnumerable<string> HiddenWords()
    {
        var tutorial = Tutorial_controll.TutorialObj!;
        var guide = tutorial.Node.Find("Guide")!;
        var speaker = tutorial.Node.Find("Speaker")!;
        var skip = tutorial.Node.Find("Skip_btn")!;
        var inRing = tutorial.Light.Grown(-FreeRoom.RingLine, -FreeRoom.RingLine);
        if (guide.Shown && FreeRoom.GuideAt(guide.Screen.Y).Overlaps(WordsInSight.BoxOf(skip)))
            yield return "the guide and the button that ends it lie over each other";

        foreach (var (label, words) in tutorial.WordsAround())
        {
            var isLit = !tutorial.Light.IsEmpty && tutorial.Light.Overlaps(words);
            var mustBeRead = isLit || (tutorial.Window && label.IsIn(Panels.Top!.Node));
            if (tutorial.Points && tutorial.Pointer.Box.Overlaps(words))
                yield return "the pointer hides " + label.Text;
            if (!label.IsIn(skip) && WordsInSight.BoxOf(skip).Overlaps(words))
                yield return "the button that ends it hides " + label.Text;
            if (isLit && !inRing.Contains(words))
                yield return "the ring strikes " + label.Text;
            if (speaker.Shown && FreeRoom.SpeakerAt(guide.Screen.Y).Overlaps(words))
                yield return "the manager hides " + label.Text;
            if (guide.Shown && mustBeRead && FreeRoom.GuideAt(guide.Screen.Y).Overlaps(words))
                yield return "the guide hides " + label.Text;
        }
    }

    [Theory]
    [InlineData(8)] // a button of the main screen is meant
    [InlineData(10)] // one in a dialog
    [InlineData(111)] // the guide's own, after a concert that may have been sold out
    public void The_pointer_leads_past_cards_that_cover_the_guide(int step)
    {
        Follow(step);
        var tutorial = Tutorial_controll.TutorialObj!;
        NewTopic.Find(Topic.StageLights);
        notification_controll.Show(Notice.CompanyLevelUp);
        _play.Wait(Look);
        while (Panels.Top is { Name: "NewTopic(Clone)" or "NOTIFICATION(Clone)" } card)
        {
            Assert.True(tutorial.Points && tutorial.Meant!.IsIn(card.Node), "no pointer on " + card.Name);
            Assert.True(TUTORIAL.TutorialArrow!.Find("point")!.Shown);
            Assert.True(TUTORIAL.TutorialArrow.IsOver(card.Node));
            Do(tutorial.Meant!);
            _play.Wait(Look);
            Assert.True(card.Node.Removed);
        }

        Assert.Equal(step, Now);
        Follow(step + 1);
        NoErrors();
    }

    [Fact]
    public void A_no_that_does_nothing_is_pale()
    {
        Follow(GuideStep.FirstAccount);
        _play.Wait(Look);
        Do(Tutorial_controll.TutorialObj!.Meant!);
        _play.Wait(Look);
        var refusal = Play.Object("BUYORNOT(Clone)/no_text")!;
        Assert.True(refusal.Alpha < .5f);

        _play.Tap("Skip_btn").Wait(Look);
        Assert.Equal(1, Play.Object("btn_stay")!.Alpha);
        _play.Tap("btn_stay").Tap("Skip_btn").Tap("GoScheBtn").Wait(Look);
        Assert.Null(Scene.Find("TUTORIAL(Clone)"));
    }

    [Fact]
    public void Who_has_moved_in_is_seen_wherever_the_way_leads()
    {
        Follow(GuideStep.SpecialIdolMovesIn, look: .4f);
        _play.Wait(1);
        var tutorial = Tutorial_controll.TutorialObj!;
        var height = tutorial.Node.Find("Guide")!.Screen.Y;
        var withSpeaker = tutorial.Node.Find("Speaker")!.Shown;
        Rect[] guide = [FreeRoom.GuideAt(height), .. withSpeaker ? [FreeRoom.SpeakerAt(height)] : Array.Empty<Rect>()];
        var guest = setIdolsinOffice.OnView!.FigureOf(Roster.SpecialIdol!)!.Node;
        foreach (var area in Floor.Office.Walkable)
        {
            guest.At = new(area.Left, area.Bottom);
            Assert.DoesNotContain(guide, box => box.Contains(guest.Screen.X, -guest.Screen.Y));
        }
    }

    [Fact]
    public void Who_types_a_name_without_tapping_its_field_is_led_on()
    {
        Follow(1);
        _play.Wait(Look);
        Scene.Find("company_name")!.Text = "Luna";
        _play.Wait(Look);
        Assert.Equal("name_btn", Tutorial_controll.TutorialObj!.Meant!.Name);
    }

    /// <summary>A second tap lets an idol go again, or sends everybody off the stage.</summary>
    [Fact]
    public void Who_has_taken_something_back_is_led_to_it_again()
    {
        Follow(53);
        _play.Wait(Look);
        var coach = Tutorial_controll.TutorialObj!.Meant!;
        Do(coach);
        Do(coach);
        Follow(54);

        Follow(94);
        var all = Scene.Find("AllSelectBtn")!.Parent!;
        Do(all);
        _play.Wait(Look);
        Assert.Same(all, Tutorial_controll.TutorialObj!.Meant);

        Do(all);
        _play.Wait(Look);
        Assert.Equal("btn_next_go", Tutorial_controll.TutorialObj!.Meant!.Proto!["tap"]);
    }

    [Theory]
    [InlineData(GuideStep.FanClub)]
    [InlineData(GuideStep.LightStick)]
    public void Who_looks_at_the_managers_is_led_back(int step)
    {
        Follow(step);
        _play.Tap("btn_manager").Wait(Look);
        Assert.Equal("btn_group", Tutorial_controll.TutorialObj!.Meant?.Name);
        Follow(step + 1);
        NoErrors();
    }

    [Fact]
    public void Who_gives_up_a_name_half_way_is_led_to_it_again()
    {
        Follow(GuideStep.FanClub);
        _play.Wait(Look);
        var tutorial = Tutorial_controll.TutorialObj!;
        var rename = tutorial.Meant!;
        Do(rename);
        _play.Wait(Look).Tap("ChangeNameExit_Btn").Wait(Look);
        Assert.Same(rename, tutorial.Meant);
    }

    [Theory]
    [InlineData(GuideStep.FirstTrainee)]
    [InlineData(GuideStep.AlbumCoaches)]
    [InlineData(GuideStep.Venue)]
    [InlineData(GuideStep.Lesson)]
    public void Who_scrolls_away_what_is_meant_is_led_on(int step)
    {
        Follow(step);
        _play.Wait(Look);
        var meant = Tutorial_controll.TutorialObj!.Meant!;
        Touch.Wheel(meant.Screen.X, meant.Screen.Y, 0, -3000);
        Follow(step + 1);
        NoErrors();
    }

    /// <summary>A coach or a room can be improved again and again; then there is too little for the step's other ones.</summary>
    [Fact]
    public void Who_has_spent_everything_is_led_past_the_messages()
    {
        Follow(GuideStep.Studios);
        Money_controll.living = 0;
        Follow(GuideStep.NewAlbum);
        NoErrors();
    }

    [Fact]
    public void The_guide_waits_for_who_is_still_dressing_an_idol()
    {
        Follow(56, look: .4f);
        var tutorial = Tutorial_controll.TutorialObj!;
        _play.Tap($"TypeBtn[{Catalogue.Hair.Owned.Last().Concept! - Stat.Cool}]");
        var hair = Scene.Get<Inventory>()!.Node.Family().First(node => node.Shown && node.Get<ItemCard>() != null);
        Play.Press(hair);
        _play.Wait(2 * Look);
        Assert.Equal((57, "pro_Inven_SelectIdol_panel"), (Now, Panels.TopName));
        Assert.False(tutorial.Node.Find("Guide")!.Shown);
        Assert.True(tutorial.Meant!.IsIn(Panels.Top!.Node));
        Follow(58);
        NoErrors();
    }

    static IEnumerable<Step> StepsWithALine => Step.All.Where(step => step.Number < GuideStep.Last);

    /// <summary>They end in the moment in which they begin.</summary>
    static readonly int[] s_passing = [79, 87];

    /// <summary>
    /// Every step that waits for something, as it begins, and again after each of its taps but the last.
    /// </summary>
    public static IEnumerable<object[]> Moments =>
        from step in StepsWithALine
        where step.Seconds == 0 && !s_passing.Contains(step.Number)
        from taps in Enumerable.Range(0, Math.Max(1, step.Things.Length))
        select new object[] { step.Number, taps };

    [Theory]
    [MemberData(nameof(Moments))]
    public void Every_step_can_be_left(int step, int taps)
    {
        Follow(step);
        Assert.Equal(step, Now);
        for (var tap = 0; tap < taps; tap++)
        {
            _play.Wait(Look);
            Do(Tutorial_controll.TutorialObj!.Meant!);
            _play.Wait(.5f);
        }

        CloseNews();
        var isUnderWay = Panels.All.Any(panel => panel.Node.Above<IOutlastsTutorial>() is { IsUnderWay: true });
        _play.Tap("Skip_btn").Tap("GoScheBtn").Wait(.5f);
        Assert.All(CloseButtons, button => Assert.Equal(1, button.Alpha));
        if (isUnderWay)
            SeeItThrough();

        IsPlayable();
        NoErrors();
    }

    static IEnumerable<Node> CloseButtons => Scene.Root.Family().Where(node => node.Sprite == "ui/close");

    /// <summary>A full house brings a topic, whose card lies over the guide until it is closed.</summary>
    void CloseNews()
    {
        if (Panels.Top?.Name != "NewTopic(Clone)")
            return;

        _play.Wait(Look);
        Do(Tutorial_controll.TutorialObj!.Meant!);
        _play.Wait(.5f);
    }

    [Fact]
    public void Closing_the_window_asks_as_soon_as_there_is_an_agency_to_lose()
    {
        Follow(4);
        Assert.False(App.Quit());
        _play.Wait(.3f);
        Assert.Equal("Keep playing", Scene.Find("btn_text_2")!.Text);
        Assert.Null(Scene.Find("Guide")); // its box would stick out behind the question
        _play.Tap("btn_text_2").Wait(.3f);
        Assert.NotNull(Scene.Find("Guide"));
        Assert.False(App.Quit());
        Assert.True(App.Quit()); // who closes it twice means it
    }

    [Fact]
    public void Every_line_fits_its_bubble_in_all_languages()
    {
        var long_ones = new List<string>();
        for (var language = 1; language <= 8; language++)
            foreach (var step in StepsWithALine.Select(step => step.Number))
            {
                setting_controll.Speak($"{language}");
                TUTORIAL.Tuto_Step_N = step;
                Tutorial_controll.TutorialObj!.SetPrafab();
                foreach (var n in Tutorial_controll.TutorialObj.Node.Family())
                    if (n.IsLabel && n.Shown && n.Overflows)
                        long_ones.Add($"{language} {step} {n.Text}");
            }
        Assert.Empty(long_ones);
    }

    /// <summary>Leaving the tutorial costs nothing that it began: no month, no sports day and no concert.</summary>
    void SeeItThrough()
    {
        const string ofSportsDay = "RewardPanel/btn_ok";
        string[] lastButtons = ["btn_exitscheresult", "CONCERT_RESULT(Clone)/exit_btn", ofSportsDay];

        Store.Set("Review_i", 1);
        _play.Back(); // the news
        var money = Money_controll.living;
        string? last;
        for (var looks = 0; (last = lastButtons.FirstOrDefault(IsShown)) == null; looks++)
        {
            Assert.True(looks < LooksInAMonth, "it does not end");
            _play.Wait(Look);
        }

        _play.Wait(Look).Tap(last).Wait(.5f);
        Assert.True(last == ofSportsDay ? Company.Exp > 0 : Money_controll.living > money, "it has brought nothing");

        // What the new month brings is not the tutorial's.
        foreach (var open in Panels.All.ToArray())
            open.Node.Remove();
    }

    static bool IsShown(string name) => Play.Object(name) is { Shown: true };

    /// <summary>The main screen is free, there is a group, and all of it is still there after the next start.</summary>
    void IsPlayable()
    {
        Assert.Equal((1, 2, 1), (Store.Int("Tutorial_N"), Store.Int("MadeFirstGroup"), Store.Int("NumOfGroups")));
        Assert.InRange(Store.Int("NumofIdols_0"), 1, 3);
        Assert.NotEqual("", Store.Text("CompanyName"));
        Assert.NotEqual("", Store.Text("GroupName_0"));
        Assert.True(Money_controll.living > 0);
        Assert.Null(Scene.Find("TUTORIAL(Clone)"));
        Assert.Null(Scene.Find("Tuto_arrow(Clone)"));
        Assert.DoesNotContain(Panels.All, o => o.Node.Name != "NOTICE(Clone)");
        if (Panels.Top != null)
            _play.Back();
        var members = Group.First.Members.Select(member => member.ToString()).ToList();
        Assert.Equal(members, setIdolsinOffice.Idol_Numbers);
        _play.Tap("manage_btn").Wait(.5f).Back();
        _play.Quit();
        Play.Start().Enter();
        Assert.Equal((1, members.Count), (Tutorial_controll.Tutorial_N, Group.First.Members.Count));
        Assert.Null(Scene.Find("TUTORIAL(Clone)"));
    }
}
