/*
 * Checks that each topic can be reached, and that the deeds which bring topics really do so. Each
 * entry of s_ways starts a game just short of the deed and then does it by taps and time.
 * TakeTopic, from the base class, waits for the card, compares its title and closes it. A last
 * test adds up the topics known after a start, those in EveryStoryTest.Inspirations and the keys
 * of s_ways, and fails if any topic is left over.
 */
namespace Lumora.Tests;

/// <summary>Every topic for albums is known from the start, left behind by a story, or found by something done.</summary>
public class EveryTopicTest : ReachTest
{
    /// <summary>
    /// The count must match the number of entries below it. The text has no line break at its end,
    /// so callers put one before the lines they add.
    /// </summary>
    const string TwoTrainees = """
        set NumofTrainees 2
        set Trainee_Numbers_0 "7"
        set Trainee_Numbers_1 "18"
        """;

    /// <summary>
    /// The key is the topic that must come, not the one that is used: an album about MissingYou
    /// brings Reunion. A key written twice would silently replace the first way. CuriousCat is also
    /// in the table of stories, which does no harm, as each way is tested by itself.
    /// </summary>
    static readonly Dictionary<Topic, Action<EveryTopicTest>> s_ways = new()
    {
        [Topic.MissingYou] = game => game.ComeBackAfterDays(),
        [Topic.Reunion] = game => game.FinishAlbum(Topic.MissingYou),
        [Topic.GoldenWings] = game => game.OpenHundredthBox(),
        [Topic.YoungHearts] = game => game.CastSomebodyYoung(),
        [Topic.StubbornHeart] = game => game.TakeFiftiethAdvice(),
        [Topic.FirstSnow] = game => game.EndMonthAfter("set Operate_month 11"),
        [Topic.FriendlyRivals] = game => game.FoundSecondGroup(),
        [Topic.WorldTrip] = game => game.ChangeLanguage(),
        [Topic.CottonCandy] = game => game.WalkDowntown(),
        [Topic.Destiny] = game => game.ChooseHundredthSpecialIdol(),
        [Topic.Confession] = game => game.FinishAlbum(Topic.Flowers),
        [Topic.StageLights] = game => game.FillAHall(),
        [Topic.Twins] = game => game.CastTheSameAgainAndAgain(),
        [Topic.Legacy] = game => game.MergeHundredthTrainee(),
        [Topic.LoveLetter] = game => game.SignHundredthTime(),
        [Topic.Moonlight] = game => game.SingMasked(),
        [Topic.SweetRevenge] = game => game.FinishAlbum(Topic.HotTemper),
        [Topic.TurningTwenty] = game => game.TurnTwenty(),
        [Topic.CuriousCat] = game => game.VisitCatHundredthTime(),
    };

    public static TheoryData<Topic> Deeds => [.. s_ways.Keys];

    [Theory]
    [MemberData(nameof(Deeds))]
    public void A_deed_brings_its_topic(Topic topic)
    {
        s_ways[topic](this);

        // Also checks that the topic is among the found ones exactly once.
        TakeTopic(topic);
        NoErrors();
    }

    [Fact]
    public void No_topic_is_without_a_way_to_it()
    {
        // Topics.Found is read after a real start, because only that gives the first topics.
        Begin();
        var byStories = EveryStoryTest.Inspirations.Select(inspiration => inspiration.Topic);

        // A topic added to the enum fails here until it is given at the start, by a story or by a
        // deed.
        Assert.Empty(Enum.GetValues<Topic>().Except(Topics.Found).Except(byStories).Except(s_ways.Keys));
    }

    // ---------------------------------------------------------------- the calendar

    void ComeBackAfterDays()
    {
        Begin("set SavedTime \"3/1/2026 9:00:00 AM\"");
        Tap("attendance_btn");
        Tap("ATTENDANCE(Clone)/OkBtn");
    }

    void EndMonthAfter(string before)
    {
        // The text is put between the lines of Begin's play, so it must be whole play lines, and
        // it takes effect before the start.
        Begin(before);
        EndMonth();
    }

    void TurnTwenty()
    {
        Begin();
        Store.Set("Me_Idol_birthday_" + Milo, $"{March + 1}/1");
        // Ending March brings the birthday on the first of the next month, and 19 becomes 20. The
        // fans are kept at 0, far below the 30,000 of the first birthday story.
        Milo.Age = 19;
        Milo.Fans = 0;
        EndMonth();
    }

    // ---------------------------------------------------------------- visitors

    void OpenHundredthBox()
    {
        // The draws are laid before the start here, since the main screen itself takes them. 100
        // and then 300 bring the box; VisitCatHundredthTime has them the other way round and gets
        // the cat.
        Begin("set GoldenBirdPoint 99\ndraws Main_controll 100.0 300.0");
        Greet("LuckyBox(Clone)");
        Tap("btn_week[4]");
        // It must be seen to appear first, or the next wait would be over before the panel had
        // opened.
        WaitFor("HOUSE_AD(Clone)");
        WaitUntil(() => !IsShown("HOUSE_AD(Clone)"));
    }

    void VisitCatHundredthTime()
    {
        Begin("set cat_love 99\ndraws Main_controll 300.0 100.0");
        Greet("GotoLiving(Clone)");
        Tap("btn_week[4]");
    }

    static void Greet(string visitor)
    {
        const float SecondsToFlyIn = 15;

        // Stops the clock of random events, so that none comes up during the long wait for the
        // visitor.
        Triggers.CacleInvokeRandomTimeEvent();
        WaitFor(visitor);
        // The visitor is shown before it has finished flying in, so the tap waits for that.
        Pass(SecondsToFlyIn);
        Tap(visitor);
    }

    // ---------------------------------------------------------------- people

    void CastSomebodyYoung()
    {
        Begin();
        Tap("casting_btn");
        var cast = Enumerable.Range(0, CastingGrade.F.Count).Select(id => new Character(id));
        // First throws if nobody of the youngest age is without a group, so a change in the cast
        // shows up here.
        Cast(cast.First(who => who.BaseAge == Character.YoungestAge && who.Group == null));
    }

    void CastTheSameAgainAndAgain()
    {
        const int Castings = 4;

        Begin("set Topic_7 1");
        Tap("casting_btn");
        Cast(new(9));
        // One casting is done before the loop and three in it, four in all. Each needs a step back
        // from the card of the last one.
        for (var casting = 1; casting < Castings; casting++)
        {
            Follow("back");
            Cast(new(9));
        }
    }

    static void Cast(Character who)
    {
        // The second draw is the id of the person, so the casting gives just this one. Both must
        // be laid before the button is tapped.
        Follow($"draws gacha_controll 100 {who.Id}");
        TapFor(nameof(casting_controll.InternetCasting));
        // The card alone is not enough: the casting panel must be gone too, or the next step would
        // meet it.
        WaitUntil(() => IsShown("ResultCard_trainee(Clone)") && Scene.Get<casting_ing_controll>() == null);
    }

    void FoundSecondGroup()
    {
        // The limit is raised to 2 because one group exists already, and the trainees are there to
        // fill the new one.
        Begin(TwoTrainees + "\nset Group_N_limit 2");
        Follow(
            """
            tap "manage_btn"
            tap "btn_group"
            tap "IdolGroupEmpty1"
            tap "BoyBtn"
            type "GroupName_t" "Comet"
            """
        );
        TapFor(nameof(MakeGroup.OK_Btn));
        Tap("Trainees0");
        TapFor(nameof(Trainee_select.AtCompanyOK_Btn));
    }

    void ChooseHundredthSpecialIdol()
    {
        // The count stands at 99, and the tap on SpecialBtn makes the hundredth choice. The 7 in
        // the path is the first of the two trainees.
        Begin(TwoTrainees + "\nset HowManyTimesSpIdol 99");
        Follow(
            """
            tap "manage_btn"
            tap "btn_Trainee"
            tap "TraineeBox/0/7"
            tap "SpecialBtn"
            """
        );
    }

    void MergeHundredthTrainee()
    {
        // Trainee 7 is given up for a member's ability, and NormalOK_btn completes merge number
        // 100.
        Begin(TwoTrainees + "\nset PlusAbility_i 99");
        Follow(
            """
            tap "manage_btn"
            tap "btn_Trainee"
            tap "SelectAbilityTransBtn"
            tap "TraineeBox/0/7"
            tap "Select_OK_Btn"
            tap "AbilityIdol/1/31"
            tap "SelectIdol_panel/Select_btn"
            tap "NormalOK_btn"
            """
        );
    }

    // ---------------------------------------------------------------- work

    void TakeFiftiethAdvice()
    {
        // The count of advice starts at 49, so the one tap on Button_again makes it 50.
        Begin("set Before_topic 18\nset Before_sub \"CUTE\"\nset ManagersButak 49");
        Use("album/00-plan");
        Tap("btn_step1_next");
        Tap("Button_again");
    }

    void FillAHall()
    {
        Begin();
        // These plays build on each other and must stay in this order. The tickets then sell for
        // 19.5 seconds before the concert is begun.
        Use("concert/00-concert");
        Use("concert/00-plan");
        Use("concert/00-sale");
        Pass(seconds: 19.5);
        TapFor(nameof(concert_sell.concert_go));
        WaitFor("CONCERT_RESULT(Clone)");
        // The draw is laid before the result is closed, because closing it uses the draw.
        Follow("draws concert_result_cont 50\nback");
    }

    void SignHundredthTime()
    {
        // No lots are given to WorkAMonth, since the count alone, going from 99 to 100, brings the
        // topic.
        Begin("set HowManyPlayAutograph 99");
        WorkAMonth(Jobs.Autographs);
    }

    // ---------------------------------------------------------------- elsewhere

    void ChangeLanguage()
    {
        Begin();
        Tap("setting_btn");
        // TakeTopic reads the expected title only after this tap, so card and title are compared
        // in the new language.
        TapFor(nameof(setting_controll.btn_lang_korean));
    }

    void WalkDowntown()
    {
        Begin("set apple_int 5");
        Use("city/00-city");
        Use("city/00-five-talks");
        // The talks end with this window, and it must be closed before the card is looked for.
        WaitFor("end_window");
        Tap("end_window/btn_ok");
    }

    void SingMasked()
    {
        // The apples are set before the start, and the show is played from the main screen. The
        // topic comes after the reward is taken.
        Begin("set apple_int 50");
        Use("shows/00-masked");
        WaitFor("reward_window");
        Tap("reward_window/btn_get");
    }
}
