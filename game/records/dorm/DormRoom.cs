namespace Lumora;

/// <summary>A room of the current group's dorm.</summary>
/// <param name="Number">0 is the living room with its kitchen, 1 the bathroom, 2 to 6 are the bedrooms.</param>
public sealed record DormRoom(int Number)
{
    /// <summary>The wallpaper that moves, and the last one.</summary>
    public const int MovingWallpaper = 13;

    const int FirstBedroom = 2;

    public static readonly DormRoom Living = new(0);
    public static readonly DormRoom Bathroom = new(1);

    public static readonly IReadOnlyList<DormRoom> Bedrooms =
    [
        .. Enumerable.Range(FirstBedroom, GroupKeys.Bedrooms).Select(number => new DormRoom(number)),
    ];

    public static readonly IReadOnlyList<DormRoom> All = [Living, Bathroom, .. Bedrooms];

    public bool IsBedroom => Number >= FirstBedroom;

    /// <summary>Which of the bedrooms it is, from 0.</summary>
    public int Bedroom => Number - FirstBedroom;

    /// <summary>The house is large enough for it.</summary>
    public bool IsOpen => Estate.House.Level >= Furniture.Estate.FromHouseLevel;

    public int Wallpaper
    {
        get => Group.Current[WallKey];
        set => Group.Current[WallKey] = value;
    }

    public string WallPicture(int wallpaper) =>
        ByKind($"Home/living_{wallpaper}_1", $"Home/toilet_{wallpaper}", $"Home/room_{wallpaper}");

    public string WallAnimation => ByKind("Home/living_13_1_anim", "Home/toilet_13_wall", "Home/room_13_wall");

    // ---------------------------------------------------------------- furniture

    /// <summary>In the living room that is the TV corner.</summary>
    public Furnishing Furniture => Furnishings[0];

    public IReadOnlyList<Furnishing> Furnishings =>
        IsBedroom ? [Furnishing.Bedrooms[Bedroom]]
        : this == Living ? [Furnishing.TvCorner, Furnishing.Kitchen]
        : [Furnishing.Bathroom];

    /// <summary>It shows a set that the player chose, and not what goes with its level.</summary>
    public bool HasChosenSet
    {
        get => Group.Current[ChoiceKey] == 1;
        set => Group.Current[ChoiceKey] = value ? 1 : 0;
    }

    // ---------------------------------------------------------------- a bedroom

    /// <summary>The gift of the fans that stands in it.</summary>
    public SupportItem? Support
    {
        get => SupportItem.Find(Group.Current[GroupKeys.BedroomSupport[Bedroom]]);
        set => Group.Current[GroupKeys.BedroomSupport[Bedroom]] = value?.Id ?? "";
    }

    /// <summary>Who has each of its beds. The bed of somebody who has left the group is free.</summary>
    public IReadOnlyList<Character?> Beds
    {
        get => [.. BedKeys.Select(bed => Group.Current.Members.FirstOrDefault(who => who.Id == Group.Current[bed]))];
        set
        {
            foreach (var (place, bed) in BedKeys.Index())
                Group.Current[bed] = value.ElementAtOrDefault(place)?.Id ?? GroupKeys.Nobody;
        }
    }

    public IReadOnlyList<Character> Roommates => [.. Beds.OfType<Character>()];

    /// <summary>These get the beds, in their order, and give up the ones they had in other rooms.</summary>
    public void MoveIn(IReadOnlyList<Character> roommates)
    {
        foreach (var room in Bedrooms)
            room.Beds = [.. room.Beds.Select(who => who != null && roommates.Contains(who) ? null : who)];

        Beds = roommates;
    }

    // ---------------------------------------------------------------- keys

    /// <summary>Things are bought for a kind of room: one purchase serves all bedrooms.</summary>
    internal string Kind => ByKind("Living", "Toilet", "Room");

    GroupKey<int> WallKey =>
        IsBedroom ? GroupKeys.BedroomWalls[Bedroom]
        : this == Living ? GroupKeys.LivingWall
        : GroupKeys.BathroomWall;

    GroupKey<int> ChoiceKey =>
        IsBedroom ? GroupKeys.BedroomChoices[Bedroom]
        : this == Living ? GroupKeys.LivingChoice
        : GroupKeys.BathroomChoice;

    IEnumerable<GroupKey<int>> BedKeys =>
        GroupKeys.Beds.Skip(Bedroom * GroupKeys.BedsInARoom).Take(GroupKeys.BedsInARoom);

    string ByKind(string living, string bathroom, string bedroom) =>
        IsBedroom ? bedroom
        : this == Living ? living
        : bathroom;
}
