namespace Lumora;

/// <summary>What the store keeps of a concert, by which each of its stages hands over to the next.</summary>
public static class StoredConcert
{
    public static int Venue
    {
        get => Store.Int("avenu_check", concert_controll.avenu_check);
        set => Store.Set("avenu_check", value);
    }

    public static int MemberCount
    {
        get => Store.Int("member_N");
        set => Store.Set("member_N", value);
    }

    /// <summary>Who sings, in the order in which they were picked. An entry that names nobody is left out.</summary>
    public static IReadOnlyList<Character> Members
    {
        get
        {
            var places = Enumerable.Range(0, Math.Clamp(MemberCount, 0, Group.MostMembers));
            return [.. places.Select(place => Character.Parse(Store.Text(MemberKey(place)))).OfType<Character>()];
        }
        set
        {
            MemberCount = value.Count;
            foreach (var (place, member) in value.Index())
                Store.Set(MemberKey(place), member.ToString());
        }
    }

    public static int TicketPrice
    {
        get => Store.Int("ticket_price_int");
        set => Store.Set("ticket_price_int", value);
    }

    /// <summary>A <see cref="PriceClass.Code"/>.</summary>
    public static float PriceCode
    {
        get => Store.Float("concert_buff_check");
        set => Store.Set("concert_buff_check", value);
    }

    public static long Seats
    {
        get => Stored.Number("spec_real_string");
        set => Stored.SetNumber("spec_real_string", value);
    }

    public static long Rent
    {
        get => Stored.Number("spec_long_string");
        set => Stored.SetNumber("spec_long_string", value);
    }

    /// <summary>What the result takes off.</summary>
    public static long Budget
    {
        get => Stored.Number("total_buget_string");
        set => Stored.SetNumber("total_buget_string", value);
    }

    /// <summary>"COOL", "CUTE", "PRETTY" or "SEXY".</summary>
    public static string MainConcept
    {
        get => Store.Text("main_string");
        set => Store.Set("main_string", value);
    }

    public static string SubConcept
    {
        get => Store.Text("sub_string");
        set => Store.Set("sub_string", value);
    }

    public static int Exp
    {
        get => Store.Int("concert_exp");
        set => Store.Set("concert_exp", value);
    }

    public static int LoveGems
    {
        get => Store.Int("concert_love_gem");
        set => Store.Set("concert_love_gem", value);
    }

    /// <summary>The most that any concert has ever made.</summary>
    public static long BestProfit
    {
        get => Stored.Number("new_total_profit_string");
        set => Stored.SetNumber("new_total_profit_string", value);
    }

    /// <summary>What all who sing have of a style concept together.</summary>
    public static int Total(Stat concept) => Store.Int("Total" + concept);

    public static void SetTotal(Stat concept, int total) => Store.Set("Total" + concept, total);

    public static void ClearTotals()
    {
        foreach (var concept in Stat.Concepts)
            SetTotal(concept, 0);
    }

    static string MemberKey(int place) => "ConcertMemberNumber" + place;
}
