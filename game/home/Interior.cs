namespace Lumora;

/// <summary>Decorates the dorm.</summary>
public partial class Interior : Component
{
    /// <summary>The room that is being decorated: 0 living room, 1 bathroom, 2 to 6 bedrooms.</summary>
    public static int NowSelectRoom;

    static int Group => IdolGroup.NowGroup_N;
    static string Kind =>
        NowSelectRoom switch
        {
            0 => "Living",
            1 => "Toilet",
            _ => "Room",
        };
    static string Room =>
        NowSelectRoom switch
        {
            0 => "Living",
            1 => "Toilet",
            _ => "Room" + (NowSelectRoom - 2),
        };

    /// <summary>Whether the furniture 20 to 23 or the wallpapers 20 to 28 belong to the player, for each kind of room.</summary>
    static string FurnitureKey(int number) => $"Skin_{Kind}_{number}";

    static string WallpaperKey(int number) => $"Skin_Wallpaper_{Kind.ToLowerInvariant()}_{number}";

    /// <summary>Buys a house skin, 20 to 23, and moves in.</summary>
    public void SetSkin(int number)
    {
        Store.Set("BoughtSkin_" + number, 1);
        Store.Set("HOME_N" + Group, number - 15);
    }

    public void BuyFurniture(int number)
    {
        Store.Set(FurnitureKey(number), 1);
        btn_Fur(number);
    }

    /// <summary>The wallpapers 5 to 13 are owned under the numbers 20 to 28.</summary>
    public void BuyWallpaper(int number)
    {
        Store.Set(WallpaperKey(number + 15), 1);
        btn_Wallpaper(number);
    }

    /// <summary>Puts a set of furniture into the selected room; the bought ones only when they are owned.</summary>
    public void btn_Fur(int number)
    {
        if (number >= 20 && Store.Int(FurnitureKey(number)) != 1)
            return;
        Store.Set($"Fur_{(NowSelectRoom == 0 ? "living" : Room)}_Select{Group}", 1);
        foreach (var place in NowSelectRoom == 0 ? ["Kitchen", "TV"] : new[] { Room })
            Store.Set($"{place}_Fur_N{Group}", number);
    }

    public void btn_Wallpaper(int number)
    {
        if (number >= 5 && Store.Int(WallpaperKey(number + 15)) != 1)
            return;
        Store.Set($"{Room}_Wall_N{Group}", number);
    }
}
