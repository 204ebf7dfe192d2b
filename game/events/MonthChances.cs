namespace Lumora;

/// <summary>Which stories the end of a month may bring, and how likely they are.</summary>
static class MonthChances
{
    /// <summary>The values of Event.Event_N, Event.YesOrNot and Event.EventType.</summary>
    public sealed record Story(int Number, int Answers, int Look);

    /// <summary>The lots up to this one, and after those of the row before, bring the story.</summary>
    /// <param name="IsAboutAnybody">Its idol is drawn; otherwise it is the first member.</param>
    /// <param name="Fits">What must be true, asked with that idol.</param>
    public sealed record Chance(
        int LastLot,
        Story Story,
        bool IsAboutAnybody = false,
        Func<Character, bool>? Fits = null
    );

    // How a story is answered.
    const int Choice = 0;
    const int Gift = 1;
    const int Nod = 2;

    // How it looks.
    const int Figure = 0;
    const int Portrait = 1;
    const int News = 2;
    const int Everybody = 3;

    const int AdultAge = 20;

    /// <summary>Up to the one a style is nothing yet; from the other on it is noticed.</summary>
    const int NoStyle = 10;
    const int SomeStyle = 20;

    public static readonly Story FestivalJubilee = new(79, Gift, News);
    public static readonly Story VarietyJubilee = new(80, Gift, News);
    public static readonly Story SoloJubilee = new(81, Gift, Figure);
    public static readonly Story FirstPitch = new(82, Gift, Figure);
    public static readonly Story OnAir = new(83, Gift, Figure);
    public static readonly Story Countdown = new(84, Gift, Figure);
    public static readonly Story FunnyFace = new(85, Gift, Figure);
    public static readonly Story OnSet = new(86, Gift, Figure);
    public static readonly Story FanSite = new(87, Gift, News);

    // Of a hundred lots.
    public static readonly IReadOnlyList<Chance> NoPassion =
    [
        new(5, new(0, Choice, Figure)),
        new(15, new(1, Choice, Figure)),
        new(25, new(2, Choice, Figure)),
        new(34, new(3, Choice, Figure), Fits: idol => idol.Age >= AdultAge),
        new(44, new(4, Choice, Figure)),
    ];
    public static readonly IReadOnlyList<Chance> LowPassion = [new(29, new(5, Choice, Figure))];
    public static readonly IReadOnlyList<Chance> NoStrength = [new(29, new(53, Nod, Figure))];
    public static readonly IReadOnlyList<Chance> Weak = [new(9, new(56, Nod, Figure)), new(29, new(57, Nod, Figure))];

    /// <summary>Of three hundred lots.</summary>
    public static readonly IReadOnlyList<Chance> AfterReport =
    [
        new(4, new(6, Choice, Portrait), IsAboutAnybody: true),
        new(9, new(7, Choice, Everybody), Fits: _ => Group.Current.Members.All(idol => BestStyle(idol) <= NoStyle)),
        new(10, new(20, Choice, Everybody)),
        new(11, new(21, Choice, Portrait), IsAboutAnybody: true),
        new(12, new(22, Gift, News)),
        new(13, new(23, Gift, News), IsAboutAnybody: true),
        new(14, new(24, Gift, News), IsAboutAnybody: true),
        new(15, new(25, Gift, News), IsAboutAnybody: true),
        new(16, new(26, Gift, News), Fits: _ => Store.Int("event_26") == 0),
        new(17, new(27, Gift, Everybody)),
        new(18, new(28, Gift, News), IsAboutAnybody: true),
        new(19, new(29, Gift, News)),
        new(20, new(30, Gift, Everybody)),
        new(21, new(31, Gift, News), IsAboutAnybody: true, idol => BestStyle(idol) >= SomeStyle),
        new(22, new(32, Gift, News), IsAboutAnybody: true, idol => idol[Stat.Pretty] >= SomeStyle),
        new(23, new(33, Gift, News), IsAboutAnybody: true, idol => idol[Stat.Variety] >= 10_000),
        new(24, new(34, Gift, News), IsAboutAnybody: true, idol => idol[Stat.Variety] >= 50_000),
    ];

    static long BestStyle(Character idol) => Stat.Concepts.Max(concept => idol[concept]);
}
