using static Lumora.Change;
using static Lumora.StoryLayout;

namespace Lumora;

/// <summary>What happens on ordinary days, to anybody or to one character.</summary>
public static partial class Stories
{
    static IEnumerable<Story> Days() =>
        [
            new(22, News, "[997]")
            {
                Says = Manager(978),
                Setting = new(In(Place.MeetingRoom), Mood.Telling) { Subject = "viral" },
                Yes = ForAll(Fans(+3)) with { Says = [Manager(878)] },
            },
            GoodDeed(23, deed: 998, "blood", Fans(+3)),
            GoodDeed(24, deed: 999, "shelter", Fans(+3), Passion(+1)),
            GoodDeed(25, deed: 1000, "way_home", Fans(+3), Passion(+1)),
            new(26, News, "[1001]")
            {
                Says = Manager(979),
                Setting = new(In(Place.MeetingRoom), Mood.Telling) { Subject = "praise" },
                Yes = ForAll(Fans(+1)) with { Says = [Manager(888)], Then = _ => AgencyWasPraised = true },
            },
            new(27, Everybody, $"{GroupName}[1002]")
            {
                Says = Members(980),
                Setting = new(In(Place.MeetingRoom), Mood.Surprised) { Subject = "friendship" },
                Yes = ForAll(Fans(+3), Passion(+1)) with { Says = [Members(880)] },
            },
            new(28, News, $"{IdolName}[1003]")
            {
                Says = Idol(447),
                Setting = new(In(Place.Radio), Mood.Telling) { Subject = "on_air" },
                Yes = ForIdol(Fans(+1), Passion(+1)) with { Says = [Idol(880)] },
            },
            new(29, News, "[1004]\n[1005]")
            {
                Says = Manager(881),
                Setting = new(Before(Place.Street), Mood.Tired, Prop.ManagersCrutches)
                {
                    Subject = "boxes",
                    Stir = popup => popup.HurtManager(),
                },
                Yes = ForAll(Passion(-5), StrengthShare(-3)) with { Says = [Manager(881)], IsSetback = true },
            },
            new(30, Everybody, "[1006]")
            {
                Says = Members(981),
                Setting = new(Before(Place.NightStreet), Mood.Surprised) { Subject = "locked_out" },
                Yes = Mishap(ForAll(Fans(+1))) with { Says = [Members(882)], Closing = "[905]" },
                Topic = Topic.PajamaParty,
            },
            new(31, News, $"{IdolName}[1007]")
            {
                Says = Idol(447),
                Setting = new(Before(Place.PressWall), Mood.Tough) { Subject = "best_dressed" },
                Yes = ForIdol(Fans(+3), Passion(+1)) with { Says = [Idol(880)] },
            },
            new(32, News, $"{IdolName}[1008]")
            {
                Says = Idol(979),
                Setting = new(In(Place.MeetingRoom), Mood.Loving) { Subject = "smile" },
                Yes = ForIdol(Fans(+3)) with { Says = [Idol(880)], Closing = "[870]" },
            },
            new(33, News, $"{IdolName}[1009]")
            {
                Says = Idol(980),
                Setting = new(In(Place.TvStudio), Mood.Surprised) { Subject = "quiz" },
                Yes = ForAll(Fans(+3)) with { Says = [Idol(880)] },
            },
            new(34, News, $"{IdolName}[1010]")
            {
                Says = Idol(979),
                Setting = new(In(Place.TvStudio), Mood.Proud) { Subject = "award" },
                Yes = ForAll(Fans(+3)) with { Says = [Idol(880)] },
            },
            new(35, Figure, $"{IdolName}[1011]")
            {
                Says = Idol(982),
                Setting = new(In(Place.Street), Mood.Surprised) { Subject = "wallet" },
                Yes = ForAll(Fans(+3)) with { Says = [Idol(883)] },
            },
            new(36, Figure, $"{IdolName}[1012]")
            {
                Says = Idol(983),
                Setting = new(In(Place.TvStudio), Mood.Holding("wink"), Prop.Phone) { Subject = "hotline" },
                Yes = ForAll(Fans(+3)) with { Says = [Idol(880)] },
            },
            new(37, Figure, $"{IdolName}[1013]")
            {
                Says = Idol(979),
                Setting = new(In(Place.TvStudio), Mood.Proud) { Subject = "arm_wrestling" },
                Yes = ForIdol(Fans(+3)) with { Says = [Idol(880)] },
            },
            new(38, Everybody, $"{FanClub}[1014]")
            {
                Says = Members(984),
                Setting = new(Before(Place.FilmSet), Mood.Surprised) { Subject = "coffee" },
                Yes = ForAll(Fans(+1), Passion(+1)) with { Says = [Members(884)], Mood = Mood.Loving },
            },
            new(39, Figure, $"{IdolName}[1015]")
            {
                Says = Idol(985),
                Setting = new(Before(Place.MeetingRoom), Mood.Glad, Prop.Gift("schedule/ball_1_2")),
                Yes = ForIdol(Fans(+3), Passion(+1)) with { Says = [Idol(885)], Mood = Mood.Loving },
                Topic = Topic.CuriousCat,
            },
            new(40, Figure, $"{IdolName}[1016]")
            {
                Says = Idol(986),
                Setting = new(Before(Place.MeetingRoom), Mood.Holding("surprised"), Prop.Letter),
                Yes = ForAll(Passion(-1)) with { Says = [Idol(886)], IsSetback = true },
            },
            new(41, Figure, $"{IdolName}[1017]")
            {
                Says = Idol(987),
                Setting = new(In(Place.Rain), Mood.Sorry) { Stir = popup => popup.StartRain() },
                Yes = Mishap(ForAll(Fans(+3))) with { Says = [Idol(887)], Then = _ => NewTopic.Find(Topic.RainyNight) },
            },
            new(42, Everybody, $"{GroupName}[1019]")
            {
                Says = Members(988),
                Setting = new(Before(Place.MeetingRoom), Mood.Angry) { Subject = "last_slice" },
                Yes = Mishap(ForAll(Fans(+3))) with { Says = [Members(886)] },
                Topic = Topic.FoodFight,
            },
            new(43, Figure, "[1018]")
            {
                Says = Idol(989),
                Setting = new(Before(Place.DanceRoom), Mood.Holding("laugh"), Prop.SignedAlbum),
                Yes = ForAll(Fans(+1), Passion(+1)) with { Says = [Idol(917)] },
            },
        ];

    static IEnumerable<Story> Characters() =>
        [
            Quirk(45, what: 991, Rebel) with
            {
                Says = Idol(1089),
            },
            Quirk(46, what: 991, Rebel) with
            {
                Says = Idol(1089),
            },
            Quirk(47, what: 992, new(Before(Place.MeetingRoom), Mood.Embarrassed) { Subject = "slip" }) with
            {
                Says = Idol(1090),
            },
            Quirk(48, what: 993, new(In(Place.TvStudio), Mood.Laughing) { Subject = "giggles" }) with
            {
                Says = Idol(904),
            },
            Quirk(49, what: 994, new(Before(Place.DanceRoom), Mood.Chewing) { Subject = "snacks" }) with
            {
                Says = Idol(1091),
            },
            Quirk(50, what: 995, new(In(Place.Festival), Mood.Surprised) { Stir = popup => popup.fan_drop() }) with
            {
                Says = Idol(1089),
            },
            new(51, Portrait, $"{IdolName}[996]")
            {
                Setting = new(In(Place.CatAlley, Ground.Second), Mood.Loving) { Frame = PortraitFrame.Open },
                Yes = ForAll(Fans(+3)),
                Topic = Topic.Kittens,
            },
            new(52, Portrait, $"{FirstTwin}[1035] {SecondTwin}[1036]")
            {
                Setting = new(Before(Place.PressWall), Mood.Surprised)
                {
                    Frame = PortraitFrame.Open,
                    Stir = popup => popup.ShowTwin(),
                },
                Yes = Mishap(ForAll(Fans(+3))),
            },
        ];

    static IEnumerable<Story> Illnesses() =>
        [
            InBed(53, complaint: 892, what: 1037, "fever"),
            InBed(54, complaint: 1039, what: 1046, "first_aid") with
            {
                IsIllness = false,
                Setting = new(In(Place.DanceRoom), Mood.Tired, Prop.Crutch) { Subject = "first_aid" },
            },
            InBed(55, complaint: 1040, what: 1047, "hoarse") with
            {
                IsIllness = false,
            },
            InBed(56, complaint: 1041, what: 1048, "cold"),
            InBed(57, complaint: 1042, what: 1037, "dizzy"),
        ];

    static Story GoodDeed(int number, int deed, string subject, params Change[] changes) =>
        new(number, News, $"{IdolName}[{deed}]")
        {
            Says = Idol(447),
            Setting = new(In(Place.MeetingRoom), Mood.Embarrassed) { Subject = subject },
            Yes = ForAll(changes) with { Says = [Idol(879)], Mood = Mood.Glad },
        };

    static Story Quirk(int number, int what, Setting setting) =>
        new(number, Figure, $"{IdolName}[{what}]") { Setting = setting, Yes = Mishap(ForAll(Fans(+3))) };

    static Story InBed(int number, int complaint, int what, string subject) =>
        new(number, Figure, $"{IdolName}[{what}]\n{IdolName}[1038]")
        {
            Says = Idol(complaint),
            Setting = new(In(Place.Bedroom), Mood.Tired, Prop.Blanket) { Subject = subject, Stir = Tears },
            IsIllness = true,
            Yes = ForIdol(Rest(+10), Passion(-10)) with
            {
                Says = [Idol(892)],
                Closing = "[919]",
                IsSetback = true,
                Mood = Mood.Asleep,
            },
        };

    /// <summary>It went wrong, and everybody laughs about it.</summary>
    static Outcome Mishap(Outcome outcome) => outcome with { IsSetback = true, Mood = Mood.Laughing };
}
