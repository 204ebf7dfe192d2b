namespace Lumora;

/// <summary>How many will come to a concert. Besides the fans, the singers' style draws people.</summary>
static class Crowd
{
    /// <summary>The fans wish for one concept, and half as much for another; which ones is not known before the sale.</summary>
    const double WishedConcepts = 1.5;

    /// <summary>A hall is worth its rent when so much of it fills.</summary>
    const double GoodHouse = 2 / 3.0;

    /// <summary>What is likely.</summary>
    public static long Of(IReadOnlyList<Character> singers) => Count(singers, styles => styles.Average());

    /// <summary>Also when the fans wish for what the singers have least of.</summary>
    public static long AtLeast(IReadOnlyList<Character> singers) => Count(singers, styles => styles.Min());

    static long Count(IReadOnlyList<Character> singers, Func<IEnumerable<double>, double> styleOf)
    {
        if (singers.Count == 0)
            return 0;

        var fans = Stored.Total(singers.Select(singer => singer.RoundedFans));
        var style = styleOf(Stat.Concepts.Select(concept => singers.Average(singer => (double)singer[concept])));
        return fans / Concert.FansPerSpectator + (long)(concert_controll.ShowTicks * WishedConcepts * style);
    }

    /// <summary>What the agency keeps for sure at the usual price, when it shares with the singers.</summary>
    public static long ProfitIn(Venue hall, IReadOnlyList<Character> singers)
    {
        const int Sharers = 2;
        var price = UsualPrice.For(Stored.Total(singers.Select(singer => singer.RoundedFans))) ?? 0;
        return Math.Min(AtLeast(singers), hall.Seats) * price / Sharers - hall.Rent;
    }

    public static bool IsGoodHouse(long crowd, long seats) => crowd >= seats * GoodHouse;
}
