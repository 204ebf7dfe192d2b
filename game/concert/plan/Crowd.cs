namespace Lumora;

/// <summary>
/// How many will come to a concert. Besides the fans, the singers' style draws people. The fans wish for one concept, and
/// half as much for another; which ones is not known before the sale.
/// </summary>
static class Crowd
{
    /// <summary>Nobody reads a range that is narrower than such a part of it.</summary>
    const int NarrowPart = 100;

    /// <summary>What is likely in a hall of so many seats.</summary>
    public static long In(long seats, IReadOnlyList<Character> singers) =>
        (long)Possible(singers).Average(crowd => (double)Math.Min(crowd, seats));

    /// <summary>Also when the fans wish for what the singers have least of.</summary>
    public static long AtLeast(IReadOnlyList<Character> singers) => Possible(singers).Min();

    static long AtMost(IReadOnlyList<Character> singers) => Possible(singers).Max();

    /// <summary>"1,230–2,760": between the least and the most that the fans' wishes may bring.</summary>
    /// <param name="seats">No more find a place.</param>
    /// <param name="share">So many of them pay the price.</param>
    public static string InWords(IReadOnlyList<Character> singers, long seats = long.MaxValue, float share = 1)
    {
        long Coming(long willing) => Math.Min((long)(willing * share), seats);

        var least = Coming(AtLeast(singers));
        var most = Coming(AtMost(singers));
        var isNarrow = most - least <= most / NarrowPart;
        return isNarrow ? ConcertWords.Count(least) : $"{ConcertWords.Count(least)}–{ConcertWords.Count(most)}";
    }

    /// <summary>The same number comes with every tick of the show.</summary>
    public static long During(long spectatorsOfFans, long style) =>
        long.CreateSaturating(
            ((Int128)spectatorsOfFans / concert_controll.ShowTicks + style) * concert_controll.ShowTicks
        );

    static List<long> Possible(IReadOnlyList<Character> singers)
    {
        if (singers.Count == 0)
            return [0];

        var fans = Stored.Total(singers.Select(singer => singer.RoundedFans)) / Concert.FansPerSpectator;
        var styles = Stat.Concepts.Select(concept => (long)singers.Average(singer => (double)singer[concept])).ToList();
        return
        [
            .. from wished in styles.Index()
            from second in styles.Index()
            where wished.Index != second.Index
            select During(fans, wished.Item + second.Item / 2),
        ];
    }

    /// <summary>What the agency keeps at the usual price, when it shares with the singers.</summary>
    /// <returns>What comes for sure, and what is likely.</returns>
    public static (long Sure, long Likely) ProfitIn(Venue hall, IReadOnlyList<Character> singers)
    {
        const int Sharers = 2;
        var price = UsualPrice.For(Stored.Total(singers.Select(singer => singer.RoundedFans))) ?? 0;
        var audiences = Possible(singers).ConvertAll(crowd => Math.Min(crowd, hall.Seats));
        return (ProfitOf(audiences.Min()), ProfitOf(audiences.Average(audience => (double)audience)));

        long ProfitOf(double audience) => (long)(audience * price) / Sharers - hall.Rent;
    }
}
