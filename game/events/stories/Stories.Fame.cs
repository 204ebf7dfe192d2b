/*
 * Builds stories 58 to 95, which tell of presents, birthdays, trained abilities, shows and chart
 * places, two chart failures among them. Presents, Milestones, Shows and Albums hand their stories
 * to All, which joins them with the other tables and sorts them by number. All is read by index,
 * so a missing or doubled number here would shift the stories after it. No story here sets Price
 * or IsIllness, so Answers gives TakeGems and a Yes outcome is enough. The builders at the end
 * turn a few text rows into whole stories, and a with clause replaces what differs.
 */
using static Lumora.Change;
using static Lumora.StoryLayout;

namespace Lumora;

/// <summary>What success brings: presents, records, jubilees and the charts.</summary>
public static partial class Stories
{
    // The rows that name the subjects of the lessons.
    const int VocalRow = 125;
    /// <summary>
    /// Each of these numbers works twice: Progress writes it into the text as [126], and EmblemOf
    /// chooses the picture from it. Changing one changes the wording and the lookup together.
    /// </summary>
    const int DanceRow = 126;
    const int VarietyRow = 127;
    const int ActingRow = 128;
    const int LyricsRow = 129;
    /// <summary>
    /// EmblemOf has no arm of its own for this row and reaches "composing" through its default. A
    /// new subject without an arm would therefore get the composing picture without any error.
    /// </summary>
    const int ComposingRow = 130;

    /// <summary>How the pictures of their records begin.</summary>
    static string EmblemOf(int subject) =>
        subject switch
        {
            VocalRow => "vocal",
            DanceRow => "dance",
            VarietyRow => "variety",
            ActingRow => "acting",
            LyricsRow => "lyrics",
            _ => "composing",
        };

    /// <summary>
    /// Stories 64 and 65 have a Variant, which builds the same number anew with another text row:
    /// 1063 instead of 1062 for story 64, which also moves from the tower to the big screen. It
    /// passes story.Says!.Words on, so the thanks are written only once. The ! relies on Birthday
    /// filling in Says; a story without a line would throw here.
    /// </summary>
    static IEnumerable<Story> Presents() =>
        [
            Present(58, joy: 1043, what: 1050, "schedule/ball_1_2_1"),
            Present(59, joy: 1044, what: 1051, "schedule/ball_1_2_2"),
            Present(60, joy: 1045, what: 1052, "schedule/ball_1_2_3"),
            Birthday(61, $"{FanClub}!!! [318]", what: 1058, Place.BusStop, PortraitFrame.BusStop),
            Birthday(62, $"{FanClub}!!! [319]", what: 1060, Place.Bus, PortraitFrame.Bus),
            Birthday(63, $"[319]!! {FanClub}!!\n[1054]", what: 1061, Place.Subway, PortraitFrame.Subway),
            Birthday(64, $"[1055] {FanClub}!", what: 1062, Place.Tower, PortraitFrame.Tower) with
            {
                Variant = story => Birthday(64, story.Says!.Words, what: 1063, Place.BigScreen, PortraitFrame.Screen),
            },
            Birthday(65, $"{FanClub}..[1056]", what: 1064, Place.BigScreen, PortraitFrame.Screen) with
            {
                Variant = story => Birthday(65, story.Says!.Words, what: 1065, Place.BigScreen, PortraitFrame.Screen),
            },
            Birthday(66, $"{FanClub}!! [1057]", what: 1066, Place.Moon, PortraitFrame.Moon),
        ];

    /// <summary>
    /// Each of the six subjects comes twice, first as Mastery and then as Progress, and the two
    /// differ in mark, drops and picture. The studio and the row are separate arguments that
    /// nothing checks against each other, so they must be kept in step by hand. Story 67 adds its
    /// own Portuguese, where the subject follows the number: "100k[126]!!".
    /// </summary>
    static IEnumerable<Story> Milestones() =>
        [
            Mastery(67, Studio.Dance, DanceRow, joy: 1020, new(In(Place.DanceRoom), Mood.Dancing)) with
            {
                Portuguese = $"[1033] {IdolName} [1034]\n100k[{DanceRow}]!!",
            },
            Mastery(68, Studio.Vocal, VocalRow, joy: 1021, AtMicrophone),
            Mastery(69, Studio.Variety, VarietyRow, joy: 1022, WithHammer(Place.TalkShow)),
            Mastery(70, Studio.Acting, ActingRow, joy: 1023, new(In(Place.FilmSet), Mood.Acting)),
            Mastery(71, Studio.Lyrics, LyricsRow, joy: 1024, AtDesk),
            Mastery(72, Studio.Composing, ComposingRow, joy: 1025, AtDesk),
            Progress(73, Studio.Dance, DanceRow, joy: 1026, new(Before(Place.DanceRoom), Mood.Dancing)),
            Progress(74, Studio.Vocal, VocalRow, joy: 1027, new(In(Place.DanceRoom), Mood.Singing)),
            Progress(75, Studio.Variety, VarietyRow, joy: 1028, AtMicrophone with { Mood = Mood.Holding("laugh") }),
            Progress(76, Studio.Acting, ActingRow, joy: 1029, new(In(Place.FilmSet), Mood.Proud)),
            Progress(77, Studio.Lyrics, LyricsRow, joy: 1030, WithHammer(Place.ScoreSheets, Prop.Desk)),
            Progress(78, Studio.Composing, ComposingRow, joy: 1031, AtDesk),
        ];

    /// <summary>
    /// A with clause after Mishap(...) has the last word, so the Says and Closing written here
    /// replace whatever Mishap may have put there. Some stories also leave a mark in Then: 81 on
    /// the popup's idol, 79, 80 and 87 on the current group.
    /// </summary>
    static IEnumerable<Story> Shows() =>
        [
            Jubilee(79, what: 1079, Place.Festival, told: GroupKeys.FestivalsTold),
            Jubilee(80, what: 1080, Place.TvStudio, told: GroupKeys.VarietyShowsTold),
            new(81, Figure, $"{IdolName}[1080]")
            {
                Setting = new(In(Place.TvStudio), Mood.Proud) { Subject = "jubilee" },
                Yes = ForIdol(Fans(+3)) with { Closing = "[896]", Then = popup => popup.Idol.SoloVarietyTold = true },
            },
            new(82, Figure, $"{IdolName}[1081]")
            {
                Says = Idol(897),
                Setting = new(In(Place.Ballpark), Mood.Holding("wink"), Prop.Ball) { Subject = "strike" },
                Yes = ForIdol(Fans(+3)) with { Says = [Idol(897)], Closing = "[898]" },
            },
            new(83, Figure, $"{IdolName}[1082]")
            {
                Says = Idol(899),
                Setting = new(In(Place.Radio), Mood.Surprised) { Subject = "hiccups", Stir = Tears },
                Yes = Mishap(ForIdol(Fans(+3))) with { Says = [Idol(899)], Closing = "[900]" },
            },
            new(84, Figure, $"{IdolName}[1083]")
            {
                Says = Idol(921),
                Setting = new(In(Place.Festival), Mood.Crying) { Subject = "first_win", Stir = Tears },
                Yes = Mishap(ForIdol(Fans(+3))) with { Says = [Idol(921)], Closing = "[901]", Mood = Mood.Crying },
            },
            new(85, Figure, $"{IdolName}[1086]")
            {
                Says = Idol(902),
                Setting = new(In(Place.TvStudio), Mood.Chewing) { Subject = "silly_face" },
                Yes = Mishap(ForIdol(Fans(+3))) with { Says = [Idol(1090)], Closing = "[903]" },
            },
            new(86, Figure, $"{IdolName}[1084]")
            {
                Says = Idol(904),
                Setting = new(In(Place.TvStudio), Mood.Surprised) { Subject = "broken_vase" },
                Yes = Mishap(ForIdol(Fans(+3))) with { Says = [Idol(904)], Closing = "[905]" },
            },
            new(87, News, $"{GroupName}[1085]")
            {
                Says = Manager(906),
                Setting = new(Before(Place.PressWall), Mood.Surprised) { Subject = "fan_site" },
                Yes = ForAll(Fans(+1), Passion(+1)) with
                {
                    Says = [Manager(906)],
                    Then = _ => Group.Current[GroupKeys.HomeMasterTold] = 1,
                },
            },
        ];

    /// <summary>
    /// Losing the charts, in 90 and 95, costs ten passion and is marked IsSetback; the better
    /// places add fans. Story 91 replaces the whole Setting of InCharts, not just its place, so the
    /// confetti of Party is gone and the subject "chart_100" has to be repeated by hand.
    /// </summary>
    static IEnumerable<Story> Albums() =>
        [
            NumberOne(88, news: 920, what: 1068, joy: 908),
            NumberOne(89, news: 907, what: 1069, joy: 907),
            new(90, News, $"{GroupName}[1067]\n{AlbumTitle}[1070]")
            {
                Says = Manager(910),
                Setting = new(Before(Place.Rain), Mood.Sorry) { Subject = "chart_out" },
                Yes = ForAll(Passion(-10)) with { Says = [Manager(910)], Closing = "[911]", IsSetback = true },
                Topic = Topic.Comeback,
            },
            InCharts(91, news: 912, what: 1075, place: 100, percent: 1, joy: 910, closing: 912) with
            {
                Setting = new(Before(Place.MeetingRoom), Mood.Telling) { Subject = "chart_100" },
            },
            InCharts(92, news: 913, what: 1072, place: 50, percent: 2, joy: 912, closing: 913),
            InCharts(93, news: 914, what: 1073, place: 10, percent: 3, joy: 909, closing: 914),
            InCharts(94, news: 986, what: 1074, place: 3, percent: 3, joy: 907, closing: 915),
            new(95, News, "[1071]")
            {
                Says = Manager(911),
                Setting = Party(Place.MeetingRoom, "chart_out") with { Mood = Mood.Sorry },
                Yes = ForAll(Passion(-10)) with { Says = [Manager(916)], IsSetback = true },
            },
        ];

    /// <summary>
    /// Subject is left out because Progress writes it into a copy. Story 75 changes only the mood
    /// with a with clause and keeps booth and microphone.
    /// </summary>
    static Setting AtMicrophone => new(In(Place.Booth), Mood.Holding("singing"), Prop.Microphone);

    /// <summary>
    /// Serves 71, 72 and 78 alike; their pictures still differ, since Progress gives each its own
    /// Subject.
    /// </summary>
    static Setting AtDesk => new(In(Place.ScoreSheets), Mood.Proud, Prop.Desk);

    /// <summary>
    /// The hammer comes first and further props follow it: story 69 passes none, story 77 adds the
    /// desk.
    /// </summary>
    static Setting WithHammer(string place, params Prop[] more) =>
        new(In(place), new("laugh", "still/cheer"), [Prop.ToyHammer, .. more]);

    /// <summary>
    /// Stir takes the popup as an argument, because the table is built before any popup tells the
    /// story. Anyone who sets another Stir on the result loses the confetti.
    /// </summary>
    static Setting Party(string place, string subject) =>
        new(Before(place), Mood.Overjoyed) { Subject = subject, Stir = popup => popup.AwaitConfetti() };

    /// <summary>
    /// The idol speaks twice, first the given joy row and, after OK, row 893 for every present.
    /// Present(58, ...) reads "{0}[1050]\n[1053]", and the picture path only decides what the gift
    /// prop shows.
    /// </summary>
    static Story Present(int number, int joy, int what, string picture) =>
        new(number, Figure, $"{IdolName}[{what}]\n[1053]")
        {
            Says = Idol(joy),
            Setting = new(Before(Place.Bedroom), Mood.Surprised, Prop.Gift(picture)),
            Yes = ForIdol(Fans(+3)) with { Says = [Idol(893)], Mood = Mood.Loving },
        };

    /// <summary>
    /// The thanks arrive as a finished pattern, not as a row number, because they mix the fan
    /// club's name with rows and signs. That is why the line is made with new and not with
    /// Idol(row). Portuguese repeats the text with "em" before row 1059, so a change to one pattern
    /// usually belongs in both.
    /// </summary>
    static Story Birthday(int number, string thanks, int what, string place, PortraitFrame frame) =>
        new(number, Portrait, $"{FanClub}[{what}]\n{IdolName}[1059]")
        {
            Portuguese = $"{FanClub}[{what}]\n{IdolName} em [1059]",
            Says = new(Talker.Idol, thanks),
            Setting = new(In(place, Ground.Second), Mood.Proud)
            {
                Frame = frame,
                Subject = "birthday",
                Stir = popup => popup.AwaitConfetti(),
            },
            Yes = ForIdol(Fans(+3)) with { Says = [Idol(884)], Mood = Mood.Loving },
            Topic = Topic.Birthday,
        };

    /// <summary>
    /// Only the higher mark leaves the topic HardWork behind. The "100k" is plain text and is not
    /// worked out from AbilityMark.Million, so both must be changed together.
    /// </summary>
    static Story Mastery(int number, Studio room, int subject, int joy, Setting setting) =>
        Progress(number, room, subject, joy, setting, AbilityMark.Million, drops: "100k") with
        {
            Topic = Topic.HardWork,
        };

    /// <summary>
    /// Progress(73, Studio.Dance, DanceRow, ...) gives "{0}[1032] [126][1033]\n1k[1034]!!" and the
    /// picture "dance_step"; with the mark Million it would be "dance_mastery". Any Subject in the
    /// setting passed in is overwritten. Then hands room and mark to CheckMarkOnce on the popup's
    /// idol, so a wrong room would record the wrong ability.
    /// </summary>
    static Story Progress(
        int number,
        Studio room,
        int subject,
        int joy,
        Setting setting,
        AbilityMark mark = AbilityMark.TenThousand,
        string drops = "1k"
    ) =>
        new(number, Figure, $"{IdolName}[1032] [{subject}][1033]\n{drops}[1034]!!")
        {
            Says = Idol(joy),
            Setting = setting with
            {
                Subject = EmblemOf(subject) + (mark == AbilityMark.Million ? "_mastery" : "_step"),
            },
            Yes = ForIdol(Fans(+1)) with { Says = [Idol(920)], Then = popup => popup.Idol.CheckMarkOnce(room, mark) },
        };

    /// <summary>
    /// Group.Current is read inside the lambda, when Then runs. All is built once and kept, so a
    /// group fetched while building would stay in the table after the current one had changed.
    /// </summary>
    static Story Jubilee(int number, int what, string place, GroupKey<int> told) =>
        new(number, News, $"{GroupName}[{what}]")
        {
            Setting = new(In(place, Ground.Third), Mood.Glad) { Subject = "jubilee" },
            Yes = ForAll(Fans(+3)) with
            {
                Says = [Manager(894)],
                Closing = "[896]",
                Then = _ => Group.Current[told] = 1,
            },
        };

    /// <summary>
    /// Stories 88 and 89 share picture, gains and the closing [909] and differ only in their rows;
    /// 88 reads "{1}[1067]\n{3}[1068]".
    /// </summary>
    static Story NumberOne(int number, int news, int what, int joy) =>
        new(number, News, $"{GroupName}[1067]\n{AlbumTitle}[{what}]")
        {
            Says = Manager(news),
            Setting = Party(Place.Festival, "chart_1"),
            Yes = ForAll(LuckyFans(), Passion(+5)) with { Says = [Manager(joy)], Closing = "[909]" },
        };

    /// <summary>
    /// The place only chooses the picture, while the text comes from its own row: story 92 shows
    /// "[1072]" with "chart_50" and adds Fans(+2). A new place therefore needs a matching picture
    /// and a matching row.
    /// </summary>
    static Story InCharts(int number, int news, int what, int place, int percent, int joy, int closing) =>
        new(number, News, $"[{what}]")
        {
            Says = Manager(news),
            Setting = Party(Place.TvStudio, "chart_" + place),
            Yes = ForAll(Fans(+percent)) with { Says = [Manager(joy)], Closing = $"[{closing}]" },
        };
}
