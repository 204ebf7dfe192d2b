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
    const int MostTaps = 66;

    const float MinutesToTheFirstShow = 4;

    /// <summary>Ten for those who read slowly, look around and tap beside it.</summary>
    const float MinutesToTheEnd = 7.5f;

    /// <summary>A newcomer takes two seconds for a short line, and more for a long one.</summary>
    const float ShortLineSeconds = 2;
    const int ShortLine = 20;
    const float SecondsPerLetter = .05f;

    /// <summary>From the end of a line to the tap.</summary>
    const float AimSeconds = 1.2f;

    /// <summary>The step at which the first month begins.</summary>
    const int FirstShow = 65;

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
        : Step.All[Step.PlaceOf(Now)].Things.Length == 0 ? LooksAtAShow
        : LooksForAButton;

    /// <summary>Does what is asked for until this step comes, and counts what was done.</summary>
    int Follow(int step, Action? beforeEachTap = null, float look = Look)
    {
        var taps = 0;
        for (var idle = 0; Tutorial_controll.Tutorial_N == 0 && IsBefore(step); idle++)
        {
            var before = Now;
            _play.Wait(look);
            if (Now != before)
                idle = 0;

            Assert.True(idle * look < Patience * Look, $"nothing to tap at step {Now}");
            if (!IsBefore(step) || Tutorial_controll.TutorialObj?.Meant is not { } meant)
                continue;
            beforeEachTap?.Invoke();
            idle = 0;
            taps++;
            Assert.True(taps < MostTaps, $"no way on from step {Now}");
            Do(meant);
        }
        _play.Wait(.1f);
        return taps;
    }

    static bool IsBefore(int step) => Step.PlaceOf(Now) < Step.PlaceOf(step);

    static void Do(Node meant) => Play.Press(meant);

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
    public void The_first_show_begins_soon_and_who_does_as_told_succeeds()
    {
        var taps = Read(FirstShow);
        Assert.InRange(Minutes, 0, MinutesToTheFirstShow);
        Assert.Equal(3, Store.Int("NumofIdols_0"));
        Assert.Equal(Jobs.SmallFestival, Week.Running?.Job);

        taps += Read(73);
        Assert.True(Album.Budget <= Money_controll.living, "the album's staff is too dear");

        taps += Read(107);
        Assert.NotEqual("F", SalesGrade.Of(AlbumSale.JournalScore).Letter);
        taps += Read(Step.Last);
        Assert.InRange(Minutes, 0, MinutesToTheEnd);
        Assert.InRange(taps, 0, MostTaps);

        _play.Tap("LuckyResultCard(Clone)/ExitBtn");
        Assert.True(Money_controll.alone >= 1000);
        IsPlayable();
        NoErrors();
    }

    /// <summary>A star among the first six asks for more than the agency has, so others coach.</summary>
    [Theory]
    [InlineData("89")] // of grade C
    [InlineData("99.8")] // of grade S
    public void The_album_can_be_paid_whoever_is_cast(string roll)
    {
        Assert.Empty(Play.Follow($"draws gacha_controll {roll} 0 0 0 0 0 0"));
        Follow(57);
        Assert.Equal(57, Now);
        Assert.InRange(Producing_controll.budget_total, 1, Money_controll.living);
    }

    /// <summary>Also the dialogs that would close by themselves are closed by a tap.</summary>
    [Fact]
    public void Who_taps_without_reading_gets_to_the_end_too()
    {
        Follow(Step.Last, look: .4f);
        _play.Wait(Look);
        Do(Tutorial_controll.TutorialObj!.Meant!);
        IsPlayable();
        NoErrors();
    }

    [Theory]
    [InlineData("2")]
    [InlineData("3")]
    [InlineData("7")]
    public void Pointer_ring_and_guide_keep_off_the_words(string language)
    {
        setting_controll.Speak(language);
        var hidden = new List<string>();
        Follow(Step.Last, () => hidden.AddRange(HiddenWords().Select(what => $"step {Now}: {what}")));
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
        Follow(Step.Following(step));
        NoErrors();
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

    /// <summary>The guide leads to what is missing, and not to what is done already.</summary>
    [Fact]
    public void Who_takes_a_choice_back_is_led_to_it_again()
    {
        Follow(51);
        var all = Scene.Find("AllSelectBtn")!;
        while (Tutorial_controll.TutorialObj!.Meant is var meant && meant != all)
        {
            if (meant != null)
                Do(meant);

            _play.Wait(Look);
        }

        Do(all);
        Do(all);
        _play.Wait(Look);
        Assert.Same(all, Tutorial_controll.TutorialObj!.Meant);
    }

    /// <summary>A second tap on "all" has sent everybody off the stage again.</summary>
    [Fact]
    public void Who_has_nobody_on_stage_is_led_back_before_the_concert()
    {
        Follow(94);
        var all = Scene.Find("AllSelectBtn")!.Parent!;
        Do(all);
        _play.Wait(Look);
        Assert.Same(all, Tutorial_controll.TutorialObj!.Meant);

        Do(all);
        _play.Wait(Look);
        Assert.Equal("btn_next_go", Tutorial_controll.TutorialObj!.Meant!.Proto!["tap"]);
    }

    /// <summary>The dearest coach whom a rich agency can pay stands further along the list than the screen is wide.</summary>
    [Fact]
    public void The_best_coach_is_brought_into_sight()
    {
        Follow(53);
        Money_controll.living = 1_000_000_000;
        _play.Wait(Look);
        var coach = Tutorial_controll.TutorialObj!.Meant!.Above<StaffCard>()!;
        var others = Scene.Get<Producing_controll>()!.Node.Below<StaffCard>().Where(card => card.Node.Shown);
        Assert.Equal(others.Where(card => card.Craft == coach.Craft).Max(card => card.Fee.Points), coach.Fee.Points);
    }

    [Fact]
    public void Who_hires_two_singing_coaches_is_led_to_a_dancing_one()
    {
        Follow(53);
        var singers = Scene
            .Get<Producing_controll>()!
            .Node.Below<StaffCard>()
            .Where(card => card.Node.Shown && card.Craft == Craft.Vocal && card.Fee.Cost < 2_000_000)
            .Take(2)
            .ToList();
        foreach (var singer in singers)
            Do(singer.Node.Family().First(node => node.Tapped != null));

        _play.Wait(3 * Look);
        Assert.Equal(2, Crew.Of(Craft.Vocal).Count);
        Assert.Equal(Craft.Dance, Tutorial_controll.TutorialObj!.Meant!.Above<StaffCard>()!.Craft);
    }

    [Fact]
    public void The_guide_points_at_the_best_for_the_debut_and_at_the_thirsty_for_a_drink()
    {
        Follow(28);
        var best = Group.First.Members.Concat(Roster.Trainees).OrderByDescending(person => person.Fans).Take(3);
        Assert.Equal(best.ToHashSet(), Group.First.Members.ToHashSet());

        Follow(109);
        foreach (var member in Group.First.Members.Skip(1))
            member.HP = member.MaxHP;

        Group.First.Members[0].HP = 0;
        _play.Wait(10); // until the lesson is over, which may be hers
        Assert.Equal(Group.First.Members[0], Tutorial_controll.TutorialObj!.Meant!.Above<Select_IdolInOffice>()!.Who);
    }

    [Fact]
    public void Whoever_is_told_to_tap_what_floats_by_finds_something()
    {
        Follow(FirstShow);
        for (var waited = 0f; waited < 6 && !Scene.ShowsAny("love(Clone)"); waited += Look)
            _play.Wait(Look);

        _play.Tap("love(Clone)");
        Assert.Equal(1, Collectable.emotion_int);
        Assert.Equal(FirstShow, Now);
    }

    [Fact]
    public void Idols_who_have_rested_are_offered_no_drink_and_the_guide_goes_on()
    {
        Follow(110);
        Assert.Equal(110, Now);
        foreach (var member in Group.Current.Members)
            member.HP = member.MaxHP;

        _play.Wait(Look);
        Assert.Equal(78, Now);
    }

    [Fact]
    public void Nobody_is_asked_for_who_is_still_at_a_lesson()
    {
        Character? pupil = null;
        Follow(109, () => pupil = Tutorial_controll.TutorialObj!.Meant!.Above<Select_IdolInOffice>()?.Who ?? pupil);
        foreach (var member in Group.First.Members)
            member.HP = member == pupil ? member.MaxHP / 2 : member.MaxHP;

        var guide = Tutorial_controll.TutorialObj!.Node.Find("Guide")!;
        _play.Wait(.5f);
        Assert.False(guide.Shown);

        _play.Wait(10);
        Assert.True(guide.Shown);
        Assert.Equal(pupil, Tutorial_controll.TutorialObj!.Meant!.Above<Select_IdolInOffice>()!.Who);
    }

    [Fact]
    public void The_guide_waits_for_who_is_still_dressing_an_idol()
    {
        Follow(57);
        var tutorial = Tutorial_controll.TutorialObj!;
        var hair = Scene.Get<Inventory>()!.Node.Family().First(node => node.Shown && node.Get<ItemCard>() != null);
        Play.Press(hair);
        _play.Wait(2 * Look);
        Assert.Equal((57, "pro_Inven_SelectIdol_panel"), (Now, Panels.TopName));
        Assert.False(tutorial.Node.Find("Guide")!.Shown);
        Assert.True(tutorial.Meant!.IsIn(Panels.Top!.Node));
        Follow(Step.Following(57));
        NoErrors();
    }

    static IEnumerable<Step> StepsWithALine => Step.All.Where(step => step.Number < Step.Last);

    /// <summary>Every step as it begins, and again after each of its taps but the last.</summary>
    public static IEnumerable<object[]> Moments =>
        from step in StepsWithALine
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
        _play.Tap("Skip_btn").Tap("btn_yes");
        if (isUnderWay)
            SeeItThrough();

        IsPlayable();
        NoErrors();
    }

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
        _play.Tap("btn_text_2");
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
        _play.Wait(Look);
        if (Panels.TopName == "NOTICE(Clone)")
            _play.Back();

        const string ofSportsDay = "RewardPanel/btn_ok";
        string[] lastButtons = ["btn_exitscheresult", "CONCERT_RESULT(Clone)/exit_btn", ofSportsDay];

        Store.Set("Review_i", 1);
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
