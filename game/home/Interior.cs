namespace Lumora;

/// <summary>Decorates the dorm.</summary>
public partial class Interior : Component
{
    const int LivingRoom = 0;
    const int Bathroom = 1;
    const int FirstBedroom = 2;

    /// <summary>Skins, furniture and wallpapers that cost something are owned under numbers from this one on.</summary>
    const int FirstForSale = 20;

    /// <summary>In the dorm, skins and wallpapers for sale follow the five free ones.</summary>
    const int FreeDesigns = 5;

    /// <summary>The room that is being decorated: 0 living room, 1 bathroom, 2 to 6 bedrooms.</summary>
    public static int NowSelectRoom;

    /// <summary>The keys of a room, and the kind of room for which things are bought.</summary>
    sealed record Room(string Kind, GroupKey<int> Wall, GroupKey<int> Choice, GroupKey<int>[] Furniture);

    static Room Selected =>
        NowSelectRoom switch
        {
            LivingRoom => new(
                "Living",
                GroupKeys.LivingWall,
                GroupKeys.LivingChoice,
                [GroupKeys.KitchenFurniture, GroupKeys.TvFurniture]
            ),
            Bathroom => new("Toilet", GroupKeys.BathroomWall, GroupKeys.BathroomChoice, [GroupKeys.BathroomFurniture]),
            _ => Bedroom(NowSelectRoom - FirstBedroom),
        };

    static Room Bedroom(int room) =>
        new("Room", GroupKeys.BedroomWalls[room], GroupKeys.BedroomChoices[room], [GroupKeys.BedroomFurniture[room]]);

    /// <summary>Says whether the furniture 20 to 23 belongs to the player.</summary>
    static string FurnitureKey(int number) => $"Skin_{Selected.Kind}_{number}";

    /// <summary>The wallpapers 5 to 13 are owned under the numbers 20 to 28.</summary>
    static string WallpaperKey(int number) =>
        $"Skin_Wallpaper_{Selected.Kind.ToLowerInvariant()}_{number - FreeDesigns + FirstForSale}";

    /// <summary>Buys a house skin, 20 to 23, and moves in.</summary>
    public void SetSkin(int number)
    {
        Store.Set("BoughtSkin_" + number, 1);
        Group.Current[GroupKeys.HomeSkin] = number - FirstForSale + FreeDesigns;
    }

    public void BuyFurniture(int number)
    {
        Store.Set(FurnitureKey(number), 1);
        btn_Fur(number);
    }

    public void BuyWallpaper(int number)
    {
        Store.Set(WallpaperKey(number), 1);
        btn_Wallpaper(number);
    }

    /// <summary>Puts a set of furniture into the selected room; the bought ones only when they are owned.</summary>
    public void btn_Fur(int number)
    {
        if (number >= FirstForSale && Store.Int(FurnitureKey(number)) != 1)
            return;

        Group.Current[Selected.Choice] = 1;
        foreach (var furniture in Selected.Furniture)
            Group.Current[furniture] = number;
    }

    public void btn_Wallpaper(int number)
    {
        if (number >= FreeDesigns && Store.Int(WallpaperKey(number)) != 1)
            return;

        Group.Current[Selected.Wall] = number;
    }
}
