namespace Lumora;

/// <summary>
/// A hall for concerts. Filled at the usual price, each brings the agency at least twice its rent. From the tenth on they
/// are so large that the fans of hours find a seat: income grows with every fan, and there is always one to fill.
/// </summary>
public sealed record Venue(int Number, string TitleRow, long Rent, long Seats)
{
    /// <summary>This one is in Brazil for who plays in Portuguese.</summary>
    public const int Tropics = 8;
    public const string BrazilTitle = "Show na Brasil";

    /// <summary>The tour stops at one of the halls before it.</summary>
    public const int WorldTour = 12;
    public const int Moon = 13;
    public const int Galaxy = 15;

    /// <summary>All groups on one stage; it has no seats to count.</summary>
    public const int Joint = 16;

    public static readonly IReadOnlyList<Venue> All =
    [
        new(1, TitleRow: "377", Rent: 10_000_000, Seats: 2_000),
        new(2, TitleRow: "378", Rent: 50_000_000, Seats: 9_000),
        new(3, TitleRow: "379", Rent: 100_000_000, Seats: 15_000),
        new(4, TitleRow: "380", Rent: 500_000_000, Seats: 60_000),
        new(5, TitleRow: "381", Rent: 1_000_000_000, Seats: 100_000),
        new(6, TitleRow: "382", Rent: 5_000_000_000, Seats: 500_000),
        new(7, TitleRow: "383", Rent: 10_000_000_000, Seats: 1_000_000),
        new(8, TitleRow: "384", Rent: 50_000_000_000, Seats: 4_000_000),
        new(9, TitleRow: "385", Rent: 100_000_000_000, Seats: 8_000_000),
        new(10, TitleRow: "386", Rent: 500_000_000_000, Seats: 300_000_000),
        new(11, TitleRow: "387", Rent: 1_000_000_000_000, Seats: 2_000_000_000),
        new(12, TitleRow: "388", Rent: 10_000_000_000_000, Seats: 7_000_000_000),
        new(13, TitleRow: "1916", Rent: 300_000_000_000_000, Seats: 20_000_000_000),
        new(14, TitleRow: "2249", Rent: 1_000_000_000_000_000, Seats: 500_000_000_000),
        new(15, TitleRow: "2250", Rent: 70_000_000_000_000_000, Seats: 5_000_000_000_000),
        new(16, TitleRow: "2266", Rent: 1_000_000_000_000_000, Seats: 0),
    ];

    /// <summary>The halls of one group's concerts.</summary>
    public static IEnumerable<Venue> Halls => All.Take(Galaxy);

    public static Venue Of(int number) => All[number - 1];

    /// <summary>In space the fans come in costumes, and a full house earns outfits.</summary>
    public static bool IsInSpace(int number) => number is >= Moon and <= Galaxy;
}
