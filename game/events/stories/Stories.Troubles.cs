/*
 * Builds stories 0 to 21 and 44, in which the player pays gems or money or bears the consequences.
 * Each sets a Price, so Answers gives PayOrRefuse, and each has both a Yes and a No. Troubles
 * hands them to All, which sorts them by number among the other tables; that is how 44 finds its
 * place far from the rest. Small builders supply the usual outcomes: Stays and Leaves for an idol
 * who wants to go, Stopped, Hushed and Printed for a scandal bought off or published. With clauses
 * then adjust single stories.
 */
using static Lumora.Change;
using static Lumora.StoryLayout;

namespace Lumora;

/// <summary>The stories that ask for gems or money.</summary>
public static partial class Stories
{
    /// <summary>
    /// The yes button of the four stories built by WantsToLeave.
    /// </summary>
    const int PersuadeRow = 849;
    /// <summary>
    /// The usual yes button, and the default of ByRank; stories 4 and 44 name it themselves because
    /// they ask for gems.
    /// </summary>
    const int StopItRow = 850;
    /// <summary>
    /// The no button where refusing makes the idol leave, in WantsToLeave and story 4. The other
    /// prices leave NoRow null.
    /// </summary>
    const int LetGoRow = 1427;

    /// <summary>With so much acting an audition goes well.</summary>
    public const long TalentedActor = 200_000;

    /// <summary>What a newspaper wants for its silence, from rank F to P.</summary>
    public static IReadOnlyList<long> ArticlePrices =>
        [10_000_000, 20_000_000, 40_000_000, 80_000_000, 150_000_000, 300_000_000, 500_000_000, 1_000_000_000];

    /// <summary>
    /// Eight amounts in the same order of ranks as ArticlePrices, from F to P. StoryPrice takes
    /// either one amount for each rank or a single one for all, so an entry must not be dropped
    /// from the middle: the later ranks would pay the wrong price.
    /// </summary>
    static IReadOnlyList<long> LunchPrices =>
        [150_000, 750_000, 1_500_000, 3_000_000, 7_500_000, 15_000_000, 75_000_000, 150_000_000];

    /// <summary>
    /// Asks for money at the newspaper's prices and leaves NoRow null. Stories 13, 14 and 15 pass
    /// another yes row, because there the money does not go for stopping an article but the amounts
    /// are the same.
    /// </summary>
    static StoryPrice ByRank(int yesRow = StopItRow) => new(Currency.Money, ArticlePrices, yesRow);

    /// <summary>
    /// In a with clause the last value wins. Stories 7 and 8 go through Stopped and then set their
    /// own Mood, so they lose its embarrassment but keep IsSetback and the closing. Story 14 pays
    /// without Stopped and without any change, so paying there only avoids the loss of fans in
    /// Printed. Story 15 alone has YesIfTalented, worth Fans(+10) against the +3 of its plain Yes.
    /// Topic is left behind after either answer, TopicIfRefused only after no, and
    /// TopicUnlessRefused only if the answer was not no.
    /// </summary>
    static IEnumerable<Story> Troubles() =>
        [
            WantsToLeave(0, reason: 932, Mood.Tired, "suitcase") with
            {
                Topic = Topic.MissingYou,
            },
            WantsToLeave(1, reason: 934, Mood.Sorry, "studies"),
            WantsToLeave(2, reason: 935, Mood.Sorry, "far_away") with
            {
                TopicIfRefused = Topic.Freedom,
            },
            WantsToLeave(3, reason: 936, Mood.Loving, "wedding", gems: 2_000) with
            {
                Yes = Stays(thanks: 857),
                No = Leaves(farewell: 937) with { Mood = Mood.Glad },
                TopicIfRefused = Topic.WeddingDay,
            },
            new(4, Figure, $"{IdolName}[925]\n[946]")
            {
                Says = Idol(938),
                Setting = new(In(Place.NightStreet), Mood.Angry) { Subject = "dumpling" },
                Price = new(Currency.Gems, [2_000], StopItRow, LetGoRow),
                Yes = Stopped(ForIdol(Fans(+5)), "\n[861]") with { Says = [Idol(858)], Then = Tears },
                No = Leaves(farewell: 939) with { Mood = Mood.Angry, Then = LeaveInRage },
                TopicIfRefused = Topic.HotTemper,
            },
            new(5, Figure, $"{IdolName}[926]\n[946]")
            {
                Says = Idol(940),
                Setting = new(In(Place.PressWall), Mood.Tired)
                {
                    Subject = "press",
                    Stir = popup => popup.StartFlashes(),
                },
                Price = ByRank(),
                Yes = Stopped(ForIdol(Fans(+5)), "\n[862]") with { Says = [Idol(859)], Then = Tears },
                No = Printed("\n[947] ") with { Says = [Idol(921)], Then = Tears },
            },
            new(6, Portrait, $"{IdolName}[927][946]")
            {
                Setting = new(Before(Place.DanceRoom), Mood.Angry) { Subject = "quarrel" },
                Price = ByRank(),
                Yes = Stopped(ForAll(Fans(+3), Passion(-1)), "\n[862]") with { Then = Tears },
                No = Printed("\n[942] ") with { Then = Tears },
                TopicUnlessRefused = Topic.BestFriends,
            },
            new(7, Everybody, "[928][946]")
            {
                Says = Members(1087),
                Setting = new(Before(Place.PressWall), Mood.Sorry) { Subject = "bad_press" },
                Price = ByRank(),
                Yes = Stopped(ForAll(Fans(+1)), "[862]") with { Says = [Members(1088)], Mood = Mood.Glad },
                No = ForAll(Fans(-3)) with { Says = [Members(1088)], Closing = "\n[943] ", Mood = Mood.Angry },
            },
            new(8, Figure, $"{IdolName}[929]\n[946]")
            {
                Says = Idol(1089),
                Setting = Rebel with { Stir = popup => popup.DressAsRebel(keepsSpecials: false) },
                Price = ByRank(),
                Yes = Stopped(ForIdol(Fans(+3)), "[864]") with { Mood = Mood.Tough },
                No = Printed("\n[864] ") with { Mood = Mood.Tough },
                Topic = Topic.RebelDays,
            },
            new(9, Portrait, $"{IdolName}[930]\n[946]")
            {
                Says = Idol(859),
                Setting = new(In(Place.NightStreet), Mood.Singing)
                {
                    Frame = PortraitFrame.Open,
                    Subject = "serenade",
                    Stir = popup => popup.Blush(),
                },
                Price = ByRank(),
                Yes = Stopped(ForIdol(Fans(+2)), "[865]"),
                No = Printed("\n[944] ") with { Says = [Idol(1089)] },
            },
            new(10, Portrait, $"{IdolName}[931]\n[946]")
            {
                Setting = new(Before(Place.FilmSet), Mood.Surprised) { Subject = "cinema" },
                Price = ByRank(),
                Yes = Stopped(ForIdol(Fans(+3), Passion(-1)), "[866]"),
                No = Printed("\n[945] "),
                Topic = Topic.MovieDate,
            },
            new(11, Portrait, $"{IdolName}[948]\n[946]")
            {
                Setting = new(Before(Place.PressWall), Mood.Surprised) { Subject = "wig" },
                Price = ByRank(),
                Yes = Hushed,
                No = Printed("\n[891] "),
                Topic = Topic.Rumors,
            },
            new(12, Portrait, $"{IdolName}[949]\n[946]")
            {
                Setting = new(Before(Place.Street), Mood.Embarrassed) { Subject = "red_light" },
                Price = ByRank(),
                Yes = Hushed,
                No = Printed("\n[950] "),
            },
            new(13, Figure, $"{IdolName}[951]\n[952]")
            {
                Says = Idol(986),
                Setting = new(Before(Place.MeetingRoom), Mood.Surprised) { Subject = "offer" },
                Price = ByRank(yesRow: 851),
                Yes = Stopped(ForAll(PassionShare(-3)), "[867]"),
                No = ForAll(PassionShare(-20)) with { Closing = "\n[953] ", Mood = Mood.Angry },
            },
            new(14, News, $"{IdolName}[955]\n[956]")
            {
                Says = Manager(954),
                Setting = new(Before(Place.NightStreet), new("angry", "still/wave"), Prop.Bat) { Subject = "lurker" },
                Price = ByRank(yesRow: 852),
                Yes = ForIdol() with { Says = [Manager(869)], Closing = "[868]" },
                No = Printed("[945] ") with { Says = [Manager(957)] },
            },
            new(15, Figure, $"{IdolName}[959]\n[960]")
            {
                Says = Idol(958),
                Setting = new(In(Place.MeetingRoom), Mood.Sorry)
                {
                    Subject = "audition",
                    IsWish = true,
                    Stir = Tears,
                },
                Price = ByRank(yesRow: 853),
                YesIfTalented = ForIdol(Fans(+10) with { Row = 873 }) with { Says = [Idol(870)] },
                Yes = Stopped(ForIdol(Fans(+3) with { Row = 874 }), "[875]") with { Says = [Idol(871)], Then = Tears },
                No = ForIdol(Passion(-10)) with { Says = [Idol(961)], Closing = "[962] ", Then = Tears },
                TopicIfRefused = Topic.Tears,
            },
            CarelessPost(16, what: 963, effect: 964, echo: 970, Mood.Tough, "boos"),
            CarelessPost(17, what: 965, effect: 966, echo: 970, Mood.Surprised, "gasps", portugueseOn: "na"),
            CarelessPost(18, what: 967, effect: 968, echo: 971, Mood.Proud, "debate") with
            {
                Topic = Topic.Selfie,
            },
            CarelessPost(19, what: 969, effect: 968, echo: 971, Mood.Angry, "debate"),
            new(20, Everybody, "[975]")
            {
                Says = Members(972),
                Setting = new(Before(Place.Street), Mood.Glad, Prop.LunchBoxes),
                Price = new(Currency.Money, LunchPrices, YesRow: 854),
                Yes = ForAll(Fans(+3)) with { Says = [Members(872), Manager(872)], Closing = "[876]" },
                No = ForAll(Fans(-3)) with
                {
                    Says = [Members(973)],
                    Closing = "[974]",
                    Then = popup => popup.PutAway(Prop.LunchBoxes),
                },
                TopicUnlessRefused = Topic.Fan,
            },
            new(21, Portrait, $"{IdolName}[976]\n[946]")
            {
                Setting = new(Before(Place.Booth), Mood.Asleep) { Subject = "overslept" },
                Price = ByRank(),
                Yes = Stopped(ForAll(FansExactly(+3)), "[862]") with { Then = Tears },
                No = Printed("[977]") with { Then = Tears },
            },
            new(44, Portrait, "[990]\n[946]")
            {
                Setting = new(Before(Place.ScoreSheets), Mood.Surprised) { Subject = "copied" },
                Price = new(Currency.Gems, [1_000], StopItRow),
                Yes = Stopped(ForAll(Fans(+3), Passion(-5)), "[865]"),
                No = ForAll(Fans(-20), Passion(-10)) with { Closing = "[910]" },
            },
        ];

    /// <summary>
    /// Story 8 takes this setting but gives it a Stir with keepsSpecials false. The new Stir
    /// replaces this one and is not run after it, so the popup is dressed only once.
    /// </summary>
    static Setting Rebel =>
        new(In(Place.OldPhoto), Mood.Tough, Prop.Cigarette) { Stir = popup => popup.DressAsRebel(keepsSpecials: true) };

    /// <summary>
    /// The price is a list with one amount, so a group pays the same gems at any rank: 1,000, or
    /// 2,000 for the wedding in story 3. That story also replaces both outcomes, so changes to the
    /// Yes and No here do not reach it.
    /// </summary>
    static Story WantsToLeave(int number, int reason, Mood mood, string subject, long gems = 1_000) =>
        new(number, Figure, $"{IdolName}[922]\n[923]")
        {
            Says = Idol(reason),
            Setting = new(In(Place.MeetingRoom), mood) { Subject = subject },
            Price = new(Currency.Gems, [gems], PersuadeRow, LetGoRow),
            Yes = Stays(thanks: 856),
            No = Leaves(farewell: 933),
        };

    /// <summary>
    /// Passion goes through PassionBackTo(10) here, not through a plus or minus as in the other
    /// outcomes. The closing is the idol's name followed by row 855, and only the line of thanks
    /// differs: 857 for the wedding, otherwise 856.
    /// </summary>
    static Outcome Stays(int thanks) =>
        ForIdol(PassionBackTo(10)) with
        {
            Says = [Idol(thanks)],
            Closing = $"{IdolName}[855]",
        };

    /// <summary>
    /// ForIdol() has no changes, since what happens to the idol is done by Expulsion in Then. A
    /// story that sets its own Then on this outcome must call Expulsion itself, or the idol would
    /// say farewell and not be expelled. Setting only Mood, as story 3 does, leaves that step in
    /// place.
    /// </summary>
    static Outcome Leaves(int farewell) =>
        ForIdol() with
        {
            Says = [Idol(farewell)],
            Closing = $"{IdolName}[924]",
            Mood = new("sad", "wave"),
            Then = popup => popup.Expulsion(),
        };

    /// <summary>
    /// Takes the place of the Then from Leaves in story 4, where the idol goes in anger.
    /// </summary>
    static void LeaveInRage(Event popup)
    {
        // Repeats the step that Leaves would have done, because the with clause in story 4
        // replaces Then and does not add to it.
        popup.Expulsion();
        popup.Blush();
    }

    /// <summary>
    /// Portuguese puts the idol's name after the first row and a small word before the network.
    /// Story 17 reads "{0}[965] {4}[966]\n[946]", and in Portuguese "[965]{0} na {4}[966]\n[946]";
    /// the other posts keep "no". The echo row closes the story only if the player refuses, while
    /// paying always ends in Hushed.
    /// </summary>
    static Story CarelessPost(
        int number,
        int what,
        int effect,
        int echo,
        Mood mood,
        string subject,
        string portugueseOn = "no"
    ) =>
        new(number, Portrait, $"{IdolName}[{what}] {Network}[{effect}]\n[946]")
        {
            Portuguese = $"[{what}]{IdolName} {portugueseOn} {Network}[{effect}]\n[946]",
            Setting = new(Before(Place.Post), mood)
            {
                Frame = PortraitFrame.Post,
                Subject = subject,
                Stir = popup => popup.ShowNetwork(),
            },
            Price = ByRank(),
            Yes = Hushed,
            No = Printed($"[{echo}]"),
        };

    /// <summary>Paying for silence is nothing to cheer about, even where it wins fans.</summary>
    static Outcome Stopped(Outcome outcome, string closing) =>
        outcome with
        {
            Closing = closing,
            IsSetback = true,
            Mood = Mood.Embarrassed,
        };

    /// <summary>
    /// The usual end of a paid silence, for stories 11 and 12 and for the careless posts. It adds
    /// fans and still counts as a setback, because Stopped marks it so.
    /// </summary>
    static Outcome Hushed => Stopped(ForIdol(Fans(+3)), "[862]");

    /// <summary>
    /// The counterpart of Hushed: Fans(-3) where paying would have brought Fans(+3), so the answer
    /// makes a difference of six. The closing is a pattern from the caller, line breaks and spaces
    /// included. Mood, Says and Then are left to the story, which adds them in a with clause.
    /// </summary>
    static Outcome Printed(string closing) => ForIdol(Fans(-3)) with { Closing = closing };
}
