namespace Lumora;

/// <summary>Whom a story that comes after the month's report is about.</summary>
enum Whom
{
    Nobody,
    FirstMember,
    Anybody,
}

/// <summary>The lots up to this one, and after those of the row before, bring the story.</summary>
/// <param name="When">What must be true besides, asked with the story's idol.</param>
sealed record Chance(int LastLot, int Story, Whom About = Whom.Nobody, Func<Character, bool>? When = null)
{
    public bool Fits(Character idol) => When?.Invoke(idol) != false;
}

/// <summary>Which stories each occasion may bring, and how likely they are.</summary>
static class Chances
{
    /// <summary>Most draws are one of so many lots.</summary>
    public const int Lots = 300;
    public const int Hundred = 100;

    public const int FanSiteLots = 30;

    /// <summary>In so many of a hundred quiet minutes a lot is drawn at all.</summary>
    public const int LeisurePercent = 30;

    public const int TwinsStory = 52;
    public const int TwinsPercent = 30;

    const int AdultAge = 20;

    /// <summary>Up to the one a style is nothing yet; from the other on it is noticed.</summary>
    const int NoStyle = 10;
    const int SomeStyle = 20;

    const long KnownFans = 30_000;
    const long StarFans = 3_000_000;

    /// <summary>From so many fans on, a birthday brings this story with this chance in a hundred.</summary>
    public sealed record Birthday(long Fans, int Percent, int Story);

    /// <summary>A story that only one character has.</summary>
    public sealed record OwnStory(Character Who, int FirstLot, int LastLot, int Story)
    {
        public bool Holds(int lot) => lot >= FirstLot && lot <= LastLot;
    }

    public static bool Hits(int percent) => Dice.Int(0, Hundred) < percent;

    public static Chance? For(this IReadOnlyList<Chance> chances, int lot) =>
        chances.FirstOrDefault(chance => lot <= chance.LastLot);

    public static readonly IReadOnlyList<Chance> Leisure =
    [
        new(LastLot: 4, Story: 8),
        new(LastLot: 5, Story: 9, When: IsAdult),
        new(LastLot: 6, Story: 10),
        new(LastLot: 7, Story: 11),
        new(LastLot: 8, Story: 12),
        new(LastLot: 9, Story: 13),
        new(LastLot: 10, Story: 14, When: idol => idol.RoundedFans >= KnownFans),
        new(LastLot: 11, Story: 15, When: _ => Group.Current.Year >= 1),
        new(LastLot: 12, Story: 35),
        new(LastLot: 13, Story: 36),
        new(LastLot: 14, Story: 37),
        new(LastLot: 15, Story: 38),
        new(LastLot: 16, Story: 39),
        new(LastLot: 17, Story: 40),
        new(LastLot: 18, Story: 41),
        new(LastLot: 19, Story: 42),
        new(LastLot: 20, Story: 43),
        new(LastLot: 21, Story: 58, When: IsStar),
        new(LastLot: 22, Story: 59, When: IsStar),
        new(LastLot: 23, Story: 60, When: IsStar),
    ];

    /// <summary>Goes before the others of a quiet minute, and may come again and again.</summary>
    public static readonly OwnStory StrayCats = new(Who: new(21), FirstLot: 23, LastLot: 28, Story: 51);

    public static readonly IReadOnlyList<OwnStory> OwnStories =
    [
        new(Who: new(0), FirstLot: 0, LastLot: 9, Story: 45),
        new(Who: new(2), FirstLot: 0, LastLot: 9, Story: 46),
        new(Who: new(5), FirstLot: 10, LastLot: 19, Story: 47),
        new(Who: new(11), FirstLot: 20, LastLot: 29, Story: 48),
        new(Who: new(16), FirstLot: 30, LastLot: 39, Story: 49),
        new(Who: new(17), FirstLot: 40, LastLot: 49, Story: 50),
        new(Who: new(21), FirstLot: 50, LastLot: 59, Story: 51),
    ];

    public static readonly IReadOnlyList<Chance> AfterReport =
    [
        new(LastLot: 4, Story: 6, Whom.Anybody),
        new(LastLot: 9, Story: 7, Whom.FirstMember, _ => Group.Current.Members.All(idol => BestStyle(idol) <= NoStyle)),
        new(LastLot: 10, Story: 20, Whom.FirstMember),
        new(LastLot: 11, Story: 21, Whom.Anybody),
        new(LastLot: 12, Story: 22),
        new(LastLot: 13, Story: 23, Whom.Anybody),
        new(LastLot: 14, Story: 24, Whom.Anybody),
        new(LastLot: 15, Story: 25, Whom.Anybody),
        new(LastLot: 16, Story: 26, When: _ => !Stories.AgencyWasPraised),
        new(LastLot: 17, Story: 27),
        new(LastLot: 18, Story: 28, Whom.Anybody),
        new(LastLot: 19, Story: 29),
        new(LastLot: 20, Story: 30),
        new(LastLot: 21, Story: 31, Whom.Anybody, idol => BestStyle(idol) >= SomeStyle),
        new(LastLot: 22, Story: 32, Whom.Anybody, idol => idol[Stat.Pretty] >= SomeStyle),
        new(LastLot: 23, Story: 33, Whom.Anybody, idol => idol[Stat.Variety] >= 10_000),
        new(LastLot: 24, Story: 34, Whom.Anybody, idol => idol[Stat.Variety] >= 50_000),
    ];

    /// <summary>Most of them happen on one kind of account only.</summary>
    public static readonly IReadOnlyList<Chance> Posts =
    [
        new(LastLot: 4, Story: 16),
        new(LastLot: 5, Story: 17, When: _ => Event.SNS_i == 0),
        new(LastLot: 10, Story: 18, When: _ => Event.SNS_i == 0),
        new(LastLot: 15, Story: 19, When: _ => Event.SNS_i == 2),
    ];

    /// <summary>The most famous first.</summary>
    public static readonly IReadOnlyList<Birthday> Birthdays =
    [
        new(Fans: 2_000_000_000, Percent: 76, Story: 66),
        new(Fans: 200_000_000, Percent: 71, Story: 65),
        new(Fans: 20_000_000, Percent: 66, Story: 64),
        new(Fans: 3_000_000, Percent: 61, Story: 63),
        new(Fans: 200_000, Percent: 56, Story: 62),
        new(Fans: 30_000, Percent: 51, Story: 61),
    ];

    // ---------------------------------------------------------------- of a hundred lots

    public static readonly IReadOnlyList<Chance> NoPassion =
    [
        new(LastLot: 5, Story: 0),
        new(LastLot: 15, Story: 1),
        new(LastLot: 25, Story: 2),
        new(LastLot: 34, Story: 3, When: IsAdult),
        new(LastLot: 44, Story: 4),
    ];
    public static readonly IReadOnlyList<Chance> LowPassion = [new(LastLot: 29, Story: 5)];
    public static readonly IReadOnlyList<Chance> NoStrength = [new(LastLot: 29, Story: 53)];
    public static readonly IReadOnlyList<Chance> Weak = [new(LastLot: 9, Story: 56), new(LastLot: 29, Story: 57)];

    static bool IsAdult(Character idol) => idol.Age >= AdultAge;

    static bool IsStar(Character idol) => idol.RoundedFans >= StarFans;

    static long BestStyle(Character idol) => Stat.Concepts.Max(concept => idol[concept]);
}
