namespace Lumora;

/// <summary>The furniture of one part of the current group's dorm. It grows with a level, or is a chosen set.</summary>
/// <param name="RoomNumber">The <see cref="DormRoom"/> in which it stands.</param>
/// <param name="SetKey">Holds the chosen set.</param>
/// <param name="Pictures">The name of its picture, with {0} for the set.</param>
public sealed record Furnishing(int RoomNumber, Estate Estate, GroupKey<int> SetKey, string Pictures)
{
    /// <summary>The sets before it come with the levels.</summary>
    public const int FirstSetForSale = 20;

    /// <summary>The last one: its TV corner moves, and its kitchen has a robot.</summary>
    public const int SpaceSet = 23;

    public static readonly Furnishing TvCorner = new(0, Estate.Named("living"), GroupKeys.TvFurniture, "liv_{0}");
    public static readonly Furnishing Kitchen = new(0, Estate.Named("kitchen"), GroupKeys.KitchenFurniture, "ki_{0}_1");
    public static readonly Furnishing Bathroom = new(
        1,
        Estate.Named("bathroom"),
        GroupKeys.BathroomFurniture,
        "bath_{0}"
    );

    public static readonly IReadOnlyList<Furnishing> Bedrooms =
    [
        .. GroupKeys.BedroomFurniture.Select(
            (key, room) => new Furnishing(2 + room, Estate.Named($"room{room + 1}"), key, "room_{0}")
        ),
    ];

    public DormRoom Room => new(RoomNumber);

    /// <summary>The number that places its seats. At the top level it is one more than <see cref="Seen"/>.</summary>
    public int Number
    {
        get => Room.HasChosenSet ? Chosen : Estate.Level / Estate.LevelsPerFurniture;
        set
        {
            Group.Current[SetKey] = value;
            Room.HasChosenSet = true;
        }
    }

    /// <summary>The set whose picture is shown.</summary>
    public int Seen => Room.HasChosenSet ? Chosen : Estate.Band;

    int Chosen => Math.Clamp(Group.Current[SetKey], 0, SpaceSet);

    public string Picture(int set) => "Home/furniture/" + string.Format(Pictures, set);
}
