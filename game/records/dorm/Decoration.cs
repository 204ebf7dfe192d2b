namespace Lumora;

/// <summary>A house skin, a set of furniture or a wallpaper that has to be bought. It serves all groups then.</summary>
public sealed record Decoration(string Key)
{
    /// <summary>Each kind is owned under the numbers from this one on.</summary>
    public const int FirstNumber = 20;

    /// <summary>In the dorm, the skins and the wallpapers for sale follow so many free ones.</summary>
    public const int FreeDesigns = 5;

    public bool IsOwned
    {
        get => Store.Int(Key) == 1;
        set => Store.Set(Key, value ? 1 : 0);
    }

    /// <summary>The skins 5 to 8.</summary>
    public static Decoration Skin(int skin) => new($"BoughtSkin_{NumberOf(skin)}");

    /// <summary>The sets 20 to 23.</summary>
    public static Decoration Furniture(DormRoom room, int set) => new($"Skin_{room.Kind}_{set}");

    /// <summary>The wallpapers 5 to 13.</summary>
    public static Decoration Wallpaper(DormRoom room, int wallpaper) =>
        new($"Skin_Wallpaper_{room.Kind.ToLowerInvariant()}_{NumberOf(wallpaper)}");

    static int NumberOf(int design) => design - FreeDesigns + FirstNumber;
}
