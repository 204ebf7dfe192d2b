using static Lumora.Stat;

namespace Lumora;

/// <summary>The concept that suits a topic, and the one that is a gamble with it.</summary>
public sealed record TopicFit(Stat Fits, Stat? Risky)
{
    /// <summary>What a suiting concept adds to the sales, and a gamble that is won or lost.</summary>
    public const float Match = .2f,
        Hit = .5f,
        Flop = -.5f;

    /// <summary>One gamble of so many is won.</summary>
    const int Lots = 10;

    static readonly Dictionary<Topic, TopicFit> s_table = new()
    {
        [Topic.BigDreams] = new(Cool, Cute),
        [Topic.MissingYou] = new(Cool, Sexy),
        [Topic.Reunion] = new(Cool, Pretty),
        [Topic.Tears] = new(Cool, Sexy),
        [Topic.HardWork] = new(Cool, Sexy),
        [Topic.GoldenWings] = new(Cool, Sexy),
        [Topic.Comeback] = new(Cool, Cute),
        [Topic.YoungHearts] = new(Cool, Pretty),
        [Topic.RebelDays] = new(Cool, Cute),
        [Topic.StubbornHeart] = new(Cool, Cute),
        [Topic.FirstSnow] = new(Pretty, Cool),
        [Topic.FriendlyRivals] = new(Cute, Sexy),
        [Topic.Fan] = new(Cute, Cool),
        [Topic.Birthday] = new(Cute, Pretty),
        [Topic.WorldTrip] = new(Cute, Sexy),
        [Topic.Kittens] = new(Cute, Sexy),
        [Topic.BestFriends] = new(Cute, Sexy),
        [Topic.CottonCandy] = new(Cute, null),
        [Topic.FirstLove] = new(Cute, Sexy),
        [Topic.Selfie] = new(Cute, Sexy),
        [Topic.Destiny] = new(Pretty, Cool),
        [Topic.MovieDate] = new(Pretty, Sexy),
        [Topic.Confession] = new(Pretty, Sexy),
        [Topic.WeddingDay] = new(Pretty, Cute),
        [Topic.StageLights] = new(Pretty, Cool),
        [Topic.Twins] = new(Pretty, Cool),
        [Topic.Legacy] = new(Pretty, Cool),
        [Topic.LoveLetter] = new(Pretty, Sexy),
        [Topic.Moonlight] = new(Pretty, Cool),
        [Topic.Flowers] = new(Pretty, Cool),
        [Topic.Midnight] = new(Sexy, Pretty),
        [Topic.FoodFight] = new(Sexy, Cute),
        [Topic.HotTemper] = new(Sexy, Cool),
        [Topic.Rumors] = new(Sexy, Cute),
        [Topic.SweetRevenge] = new(Sexy, Pretty),
        [Topic.RainyNight] = new(Sexy, Cute),
        [Topic.TurningTwenty] = new(Sexy, Cool),
        [Topic.PajamaParty] = new(Sexy, Pretty),
        [Topic.Freedom] = new(Sexy, Cool),
        [Topic.CuriousCat] = new(Sexy, Cool),
    };

    public static TopicFit Of(Topic topic) => s_table[topic];

    /// <summary>What this main concept adds to the album's sales. A gamble is drawn anew each time.</summary>
    public float DrawBonus(string concept)
    {
        if (concept == Album.NameOf(Fits))
            return Match;

        if (Risky is { } risky && concept == Album.NameOf(risky))
            return Dice.Int(0, Lots) == 0 ? Hit : Flop;

        return 0;
    }
}
