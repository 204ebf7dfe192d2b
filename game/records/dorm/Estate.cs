namespace Lumora;

/// <summary>The idols' house or one of its rooms, whose levels the shop sells. All groups share them.</summary>
/// <param name="Name">The beginning of its level's key.</param>
/// <param name="Kind">As in the names of its pictures.</param>
/// <param name="FromHouseLevel">The level of the house that opens it.</param>
public sealed record Estate(string Name, string Kind, int FromHouseLevel = 0)
{
    public const int TopLevel = 100;

    /// <summary>After so many levels there is a new house, or new furniture in a room.</summary>
    const int LevelsPerHouse = 25;
    public const int LevelsPerFurniture = 5;
    const int LastFurniture = 19;

    const long Billion = 1_000_000_000;
    const long RoomPricePerLevel = 50 * Billion;

    /// <summary>For each of the five houses.</summary>
    static readonly long[] s_housePricePerLevel =
    [
        100 * Billion,
        500 * Billion,
        1_000 * Billion,
        5_000 * Billion,
        10_000 * Billion,
    ];

    public static readonly Estate House = new("home", "home");

    /// <summary>The eight rooms, and then the house.</summary>
    public static readonly IReadOnlyList<Estate> All =
    [
        new("living", "liv"),
        new("kitchen", "ki"),
        new("bathroom", "bath"),
        new("room1", "bed"),
        new("room2", "bed", FromHouseLevel: 25),
        new("room3", "bed", FromHouseLevel: 50),
        new("room4", "bed", FromHouseLevel: 75),
        new("room5", "bed", FromHouseLevel: 100),
        House,
    ];

    public static Estate Named(string name) => All.First(estate => estate.Name == name);

    /// <summary>How often the house was made better.</summary>
    public static int HousePurchases
    {
        get => Store.Int("PetPoint_8");
        set => Store.Set("PetPoint_8", value);
    }

    public int Level
    {
        get => Store.Int(Name + "_lv", 1);
        set => Store.Set(Name + "_lv", value);
    }

    /// <summary>Which house it is, 0 to 4, or which furniture a room has, 0 to 19.</summary>
    public int Band =>
        this == House
            ? Math.Clamp(Level / LevelsPerHouse, 0, s_housePricePerLevel.Length - 1)
            : Math.Clamp(Level / LevelsPerFurniture, 0, LastFurniture);

    public string Icon => $"Home/furniture/icon_{Kind}_{Band}";

    /// <summary>Of the next level.</summary>
    public long Price => Level * (this == House ? s_housePricePerLevel[Band] : RoomPricePerLevel);

    /// <summary>The next level brings a new house.</summary>
    public static bool HouseGrowsNext => House.Level < TopLevel && (House.Level + 1) % LevelsPerHouse == 0;
}
