namespace Lumora.Career;

/// <summary>Gives a concert every other month, in the hall that will pay best.</summary>
sealed class Headlining(Player player) : Touring(player)
{
    /// <summary>What earlier concerts have taught: who comes, for each fan and for each point of style.</summary>
    const double ComersPerFan = .1;
    const double ComersPerPoint = 90;

    /// <summary>The idols get the other half.</summary>
    const double Share = .5;

    /// <summary>What a ticket brings, by the group's fans.</summary>
    static readonly (long Fans, long Price)[] s_tickets =
    [
        (0, 10_000),
        (500, 15_000),
        (10_000, 20_000),
        (100_000, 30_000),
        (1_000_000, 40_000),
        (10_000_000, 50_000),
        (100_000_000, 60_000),
    ];

    public static Venue? BestHall => OpenHalls.Where(hall => Profit(hall) > 0).MaxBy(Profit);

    protected override int MonthsBetweenConcerts => 2;

    protected override Venue? Hall => OpenHalls.Where(hall => hall.Rent <= Money && Profit(hall) > 0).MaxBy(Profit);

    static double Profit(Venue hall)
    {
        var fans = Group.Current.TotalFans;
        var style = Stat.Concepts.Average(concept => Members.Average(member => member[concept]));
        var comers = Math.Min(hall.Seats, ComersPerFan * fans + ComersPerPoint * style);
        return Share * comers * s_tickets.Last(ticket => fans >= ticket.Fans).Price - hall.Rent;
    }
}
