/*
 * Brings about each story from 0 to 94 and gives each answer it offers. Answers makes a row for
 * every pair of story and button, and s_ways holds what must be done to bring that story. A way
 * starts the game, sets what the story depends on, and lays the lots before the act that draws
 * them. The test then waits for the event, checks its number, answers and closes it. Inspirations
 * says which topic must follow, and EveryTopicTest reads the same table.
 */
namespace Lumora.Tests;

/// <summary>Every story comes on its own occasion, takes each of its answers, and leaves its topic behind.</summary>
public class EveryStoryTest : ReachTest
{
    /// <summary>No album is released with a grade that would tell of it.</summary>
    const int StoryWithoutOccasion = 95;

    /// <summary>As a draw it brings no story on any occasion.</summary>
    const int Miss = 99;

    /// <summary>
    /// Stored as the count of a job before its month is worked, so one more makes 100.
    /// </summary>
    const int OneShortOfJubilee = 99;
    const long StarFans = 3_000_000;

    /// <summary>
    /// Go is handed the running test, because the table is static while each test case has an
    /// object of its own.
    /// </summary>
    sealed record Way(int Story, Action<EveryStoryTest> Go);

    /// <param name="IfRefused">Null: whatever the answer is.</param>
    public sealed record Inspiration(int Story, Topic Topic, bool? IfRefused = null);

    /// <summary>
    /// A story may have one entry for a given answer at most, or the lookup in the test throws.
    /// IfRefused matters only for stories that have a NO_Btn; those with one button always count as
    /// not refused.
    /// </summary>
    public static readonly Inspiration[] Inspirations =
    [
        new(0, Topic.MissingYou),
        new(2, Topic.Freedom, IfRefused: true),
        new(3, Topic.WeddingDay, IfRefused: true),
        new(4, Topic.HotTemper, IfRefused: true),
        new(6, Topic.BestFriends, IfRefused: false),
        new(8, Topic.RebelDays),
        new(10, Topic.MovieDate),
        new(11, Topic.Rumors),
        new(15, Topic.Tears, IfRefused: true),
        new(18, Topic.Selfie),
        new(20, Topic.Fan, IfRefused: false),
        new(30, Topic.PajamaParty),
        new(39, Topic.CuriousCat),
        new(41, Topic.RainyNight),
        new(42, Topic.FoodFight),
        new(51, Topic.Kittens),
        .. Enumerable.Range(61, 6).Select(story => new Inspiration(story, Topic.Birthday)),
        .. Enumerable.Range(67, 6).Select(story => new Inspiration(story, Topic.HardWork)),
        new(90, Topic.Comeback),
    ];

    /// <summary>
    /// Each story must stand here exactly once, since the test looks it up with Single. Rows that
    /// share a way differ in the lot or in the state: with passion 0 the lots 5 and 15 bring
    /// stories 0 and 1, while passion 19 with lot 29 brings 5. InARow raises story and lot
    /// together, so 8..15 from lot 4 ends with story 15 on lot 11. Where Miss stands before another
    /// lot, the first draw brings nothing and a later one decides, as in story 52.
    /// </summary>
    static readonly Way[] s_ways =
    [
        new(0, game => game.LosePassion(passion: 0, lot: 5)),
        new(1, game => game.LosePassion(passion: 0, lot: 15)),
        new(2, game => game.LosePassion(passion: 0, lot: 25)),
        new(3, game => game.LosePassion(passion: 0, lot: 34)),
        new(4, game => game.LosePassion(passion: 0, lot: 44)),
        new(5, game => game.LosePassion(passion: 19, lot: 29)),
        new(6, game => game.CloseReport(lot: 4)),
        new(7, game => game.CloseReport(lot: 9, style: 10)),
        .. InARow(stories: 8..15, firstLot: 4, (game, lot) => game.Idle(lot)),
        new(16, game => game.Post(network: 3, lot: 4)),
        new(17, game => game.Post(network: 0, lot: 5)),
        new(18, game => game.Post(network: 0, lot: 10)),
        new(19, game => game.Post(network: 2, lot: 15)),
        .. InARow(stories: 20..34, firstLot: 10, (game, lot) => game.CloseReport(lot)),
        .. InARow(stories: 35..43, firstLot: 12, (game, lot) => game.Idle(lot)),
        new(44, game => game.FinishAlbum(Topic.BigDreams, lots: 0)),
        new(45, game => game.IdleWith(["20", "0"], lots: 9)),
        new(46, game => game.IdleWith(["20", "2"], lots: 9)),
        new(47, game => game.IdleWith(["20", "5"], lots: 19)),
        new(48, game => game.IdleWith(["20", "11"], lots: 29)),
        new(49, game => game.IdleWith(["20", "16"], lots: 39)),
        new(50, game => game.IdleWith(["20", "17"], lots: 49)),
        new(51, game => game.IdleWith(["20", "21"], lots: 59)),
        new(52, game => game.IdleWith(["15", "17"], lots: [Miss, 29])),
        new(53, game => game.TrainTired(Studio.Dance, lots: 29)),
        new(54, game => game.TrainTired(Studio.Dance, lots: [Miss, Miss, 0])),
        new(55, game => game.TrainTired(Studio.Vocal, lots: [Miss, Miss, 0])),
        new(56, game => game.TrainTired(Studio.Vocal, lots: [Miss, 9])),
        new(57, game => game.TrainTired(Studio.Vocal, lots: [Miss, 29])),
        .. InARow(stories: 58..60, firstLot: 21, (game, lot) => game.Idle(lot)),
        new(61, game => game.HaveBirthday(fans: 30_000, lot: 50)),
        new(62, game => game.HaveBirthday(fans: 200_000, lot: 55)),
        new(63, game => game.HaveBirthday(fans: 3_000_000, lot: 60)),
        new(64, game => game.HaveBirthday(fans: 20_000_000, lot: 65)),
        new(65, game => game.HaveBirthday(fans: 200_000_000, lot: 70)),
        new(66, game => game.HaveBirthday(fans: 2_000_000_000, lot: 75)),
        .. InEachRoom(firstStory: 67, ability: 1_000_000),
        .. InEachRoom(firstStory: 73, ability: 10_000),
        new(79, game => game.Work(Jobs.SmallFestival, "Eventfestival0", lots: 0)),
        new(80, game => game.Work(Jobs.TalkShow, "EventVera0", lots: Miss)),
        new(81, game => game.Work(Jobs.SoloTalkShow, "EventVera_s31", lots: Miss)),
        new(82, game => game.Work(Jobs.SoloFirstPitch)),
        new(83, game => game.Work(Jobs.RadioShow)),
        new(84, game => game.Work(Jobs.Countdown)),
        new(85, game => game.Work(Jobs.TalkShow)),
        new(86, game => game.Work(Jobs.Film)),
        new(87, game => game.EndTenthMonth(lot: 29)),
        new(88, game => game.EndSale(firstWeek: 1, laterWeeks: 1)),
        new(89, game => game.EndSale(firstWeek: 1, laterWeeks: 2)),
        new(90, game => game.EndSale(firstWeek: 101, laterWeeks: 101)),
        new(91, game => game.Release(score: 1_000)),
        new(92, game => game.Release(score: 10_000)),
        new(93, game => game.Release(score: 50_000)),
        new(94, game => game.Release(score: 500_000)),
    ];

    /// <summary>Both ends of the range belong to it.</summary>
    static IEnumerable<Way> InARow(Range stories, int firstLot, Action<EveryStoryTest, int> go) =>
        Enumerable
            .Range(0, stories.End.Value - stories.Start.Value + 1)
            .Select(step => new Way(stories.Start.Value + step, game => go(game, firstLot + step)));

    /// <summary>
    /// The place of a room in Studio.Lessons gives its story, so the order there matters. The two
    /// calls start at 67 and 73 and the next story is 79, which leaves six numbers for each.
    /// </summary>
    static IEnumerable<Way> InEachRoom(int firstStory, long ability) =>
        Studio.Lessons.Select((room, step) => new Way(firstStory + step, game => game.TrainGifted(room, ability)));

    /// <summary>
    /// Stories 0 to 21 and 44 have two buttons and the other 72 have one, which makes 46 + 72 = 118
    /// rows.
    /// </summary>
    public static TheoryData<int, string> Answers
    {
        get
        {
            var answers = new TheoryData<int, string>();
            foreach (var story in Enumerable.Range(0, StoryWithoutOccasion))
            {
                foreach (var button in ButtonsOf(story))
                    answers.Add(story, button);
            }

            return answers;
        }
    }

    /// <summary>
    /// Story 44 shares the two buttons of the first 22 stories. Stories 54 and 55 are about tired
    /// lessons too, but fall through to Ok_Btn, unlike 53, 56 and 57.
    /// </summary>
    static string[] ButtonsOf(int story) =>
        story switch
        {
            <= 21 or 44 => ["Yes_Btn", "NO_Btn"],
            53 or 56 or 57 => ["HP_OK_btn"],
            _ => ["Ok_Btn"],
        };

    [Theory]
    [MemberData(nameof(Answers))]
    public void A_story_comes_and_is_answered(int story, string button)
    {
        // Single throws when a story has no way or more than one, so a gap in the table fails here
        // and not as a long wait.
        s_ways.Single(way => way.Story == story).Go(this);
        WaitUntil(() => Event.IsOpen);
        Assert.Equal(story, Told);

        Tap("EVENT(Clone)/" + button);
        Assert.True(IsShown("EventResult"));

        // One story finds its topic with the answer, all others when they are closed.
        var refuses = button == "NO_Btn";
        // With null in IfRefused the comparison is always true. Story 2 has true there: NO_Btn
        // gives Freedom, while Yes_Btn finds no entry and topic stays null, so no card is
        // expected.
        var topic = Inspirations
            .SingleOrDefault(it => it.Story == story && (it.IfRefused ?? refuses) == refuses)
            ?.Topic;
        // This card comes up over the open event, so it must be taken before ExitBtn is tapped.
        if (topic == Topic.RainyNight)
            TakeTopic(topic.Value);

        Tap("EVENT(Clone)/ExitBtn");
        if (topic is not (null or Topic.RainyNight))
            TakeTopic(topic.Value);

        Assert.False(Event.IsOpen);
        // For a story or an answer without a topic, this is the check that no card came.
        Assert.False(IsShown("NewTopic(Clone)"));
        NoErrors();
    }

    // ---------------------------------------------------------------- a month's end

    void LosePassion(float passion, int lot)
    {
        // Begin comes first here and in the other ways, so that the start cannot use up the lots
        // or write over the passion.
        Begin();
        Milo.Passion = passion;
        Draws(lot);
        EndMonth();
    }

    void CloseReport(int lot, int style = 20)
    {
        Begin();
        // All members get the same values, so it makes no difference which of them the story is
        // about. Story 7 asks for a style of 10 in place of 20.
        foreach (var member in Group.Current.Members)
        {
            member[Stat.Variety] = 50_000;
            foreach (var concept in Stat.Concepts)
                member[concept] = style;
        }

        Draws(lot);
        EndMonth();
    }

    void HaveBirthday(long fans, int lot)
    {
        Begin();
        // The game stands in March, so the first day of the next month is reached by ending this
        // one. The fans and the lot then choose among stories 61 to 66.
        Store.Set("Me_Idol_birthday_" + Milo, $"{March + 1}/1");
        Milo.Age = 25;
        Milo.Fans = fans;
        Draws(lot);
        EndMonth();
    }

    void EndTenthMonth(int lot)
    {
        Begin("set EventHomeMaster0 9");
        Draws(lot);
        EndMonth();
    }

    void Work(Job job)
    {
        Begin();
        // The lot 0 is laid when the report is up, just before it is closed. That is why TalkShow
        // brings story 85 here, but story 80 with a count of 99 and a Miss.
        WorkAMonth(job, lots: 0);
    }

    void Work(Job job, string countKey, params double[] lots)
    {
        Begin($"set {countKey} {OneShortOfJubilee}");
        WorkAMonth(job, lots);
    }

    // ---------------------------------------------------------------- on the main screen

    /// <summary>Two clocks draw in a quiet minute; the other one is stopped, or it would take the lots.</summary>
    void Idle(int lot)
    {
        // Only the clock of random events is left running. The lot that chooses the story is the
        // second of the three drawn.
        Begin("set year_0 1");
        Triggers.CacleInvokeEventFromIdol();
        Leader.Fans = StarFans;
        Leader.Age = 20;
        Draws(0, lot, 0);
    }

    void IdleWith(string[] members, params double[] lots)
    {
        // The members are set before the start. Here the random clock is stopped and the one for
        // events from idols runs, the reverse of Idle.
        Members(members);
        Begin();
        Triggers.CacleInvokeRandomTimeEvent();
        Draws(lots);
    }

    void Post(int network, int lot)
    {
        Begin();
        // Both clocks are stopped, so the lot is left for the post. With every other account of
        // the group closed, only Milo's on this network can make it.
        Triggers.CacleInvokeEventFromIdol();
        Triggers.CacleInvokeRandomTimeEvent();
        foreach (var account in Group.Current.Members.SelectMany(member => member.Accounts))
            account.IsOpen = account == Milo.Account(network);

        Draws(lot);
    }

    // ---------------------------------------------------------------- lessons

    void TrainTired(Studio room, params double[] lots)
    {
        Begin();
        // The Leader is the one SendToLesson taps, so the low HP must be hers. The lots are laid
        // before that tap.
        Leader.HP = 1;
        Draws(lots);
        SendToLesson(room);
    }

    void TrainGifted(Studio room, long ability)
    {
        // The stage is set before the start, and SendToLesson later builds the button's name from
        // it. No lots are laid: the ability decides, with 1,000,000 for stories 67 and up and
        // 10,000 for 73 and up.
        Studio.Stage = room.FromStage;
        room.Unlock();
        Begin();
        foreach (var stat in Stat.Abilities)
            Leader[stat] = ability;

        SendToLesson(room);
    }

    static void SendToLesson(Studio room)
    {
        // The 20 in this path is the Leader, whose values the callers have set.
        Tap("Me_Idol_AI_/0/20");
        Tap($"{room.Name}_Btn_{Studio.Stage}");
    }

    // ---------------------------------------------------------------- albums

    void Release(long score)
    {
        // The album is put into its pre-order before the start. The 21 seconds outlast the 20
        // ticks left, and then the sale can be opened. The score goes in as text and chooses among
        // stories 91 to 94.
        Album.State = AlbumState.OnSale;
        AlbumSale.Phase = SalePhase.PreOrder;
        AlbumSale.PreOrderHasBegun = true;
        AlbumSale.PreOrderTicksLeft = 20;
        Begin($"set journal_string \"{score}\"");
        Pass(seconds: 21);
        TapFor(nameof(album_sell_controll.btn_2));
        Tap("btn_sale_GO");
    }

    void EndSale(int firstWeek, int laterWeeks)
    {
        Album.State = AlbumState.OnSale;
        // With two dollar signs only double braces are filled in here, so {2..4} reaches the play
        // as written and covers the three later weeks. Ranks 1 and 1 bring story 88, 1 and 2 bring
        // 89, and 101 throughout brings 90.
        Begin(
            $$"""
            set album_set 3
            set album_set_1_check 1
            set album_ranking_text_long {{firstWeek}}
            set album_ranking_text_long_{2..4} {{laterWeeks}}
            """
        );
        TapFor(nameof(album_sell_controll.btn_2));
        Tap("btn_sale_end");
        Follow("back");
    }
}
