namespace Lumora;

/// <summary>Furniture, wallpapers and house skins: what there is, and what choosing or buying it does.</summary>
public partial class Interior
{
    // ---------------------------------------------------------------- furniture

    /// <summary>What follows the level, what is for sale, and then the sets that are free.</summary>
    IEnumerable<Decor> FurnitureChoices()
    {
        var room = Selected;
        var estate = room.Furniture.Estate;
        yield return new("Fur_level", room.Furniture.Picture(estate.Band), btn_Fur_level)
        {
            InUse = !room.HasChosenSet,
            Caption = "home.by_level",
        };

        foreach (var (set, offer) in DecorOffer.Furniture)
            yield return FurnitureChoice(set) with
            {
                Offer = Decoration.Furniture(room, set).IsOwned ? null : offer,
            };

        for (var set = 0; set < Furnishing.FirstSetForSale; set++)
            yield return FurnitureChoice(set);
    }

    Decor FurnitureChoice(int set) =>
        new($"Fur_{set}", Selected.Furniture.Picture(set), () => btn_Fur(set))
        {
            InUse = Selected.HasChosenSet && Selected.Furniture.Seen == set,
            TryOn = () => preview.TryFurniture(Selected, set),
        };

    /// <summary>The room's furniture goes with its level again.</summary>
    public void btn_Fur_level()
    {
        Selected.HasChosenSet = false;
        btn_ApplyInterior();
    }

    /// <summary>Puts a set of furniture into the selected room; the bought ones only when they are owned.</summary>
    public void btn_Fur(int set)
    {
        if (set >= Furnishing.FirstSetForSale && !Decoration.Furniture(Selected, set).IsOwned)
            return;

        foreach (var part in Selected.Furnishings)
            part.Number = set;

        btn_ApplyInterior();
    }

    public void BuyFurniture(int set)
    {
        Decoration.Furniture(Selected, set).IsOwned = true;
        btn_Fur(set);
    }

    // ---------------------------------------------------------------- wallpapers

    IEnumerable<Decor> WallpaperChoices() => Enumerable.Range(0, DormRoom.MovingWallpaper + 1).Select(WallpaperChoice);

    Decor WallpaperChoice(int wallpaper) =>
        new($"Wallpaper_{wallpaper}", DormRoom.Bedrooms[0].WallPicture(wallpaper), () => btn_Wallpaper(wallpaper))
        {
            InUse = Selected.Wallpaper == wallpaper,
            Offer = MayUseWallpaper(wallpaper) ? null : DecorOffer.Wallpapers[wallpaper],
            TryOn = () => preview.House.ShowWallpaper(Selected, wallpaper),
            Framing = Framing.Wall,
        };

    static bool MayUseWallpaper(int wallpaper) =>
        wallpaper < Decoration.FreeDesigns || Decoration.Wallpaper(Selected, wallpaper).IsOwned;

    public void btn_Wallpaper(int wallpaper)
    {
        if (!MayUseWallpaper(wallpaper))
            return;

        Selected.Wallpaper = wallpaper;
        btn_ApplyInterior();
    }

    public void BuyWallpaper(int wallpaper)
    {
        Decoration.Wallpaper(Selected, wallpaper).IsOwned = true;
        btn_Wallpaper(wallpaper);
    }

    // ---------------------------------------------------------------- house skins

    IEnumerable<Decor> SkinChoices()
    {
        yield return new("Skin_basic", House.PictureOf(Estate.House.Band), btn_Skin_basic)
        {
            InUse = House.Skin == Estate.House.Band,
            Caption = "home.by_level",
            Framing = Framing.Roof,
        };

        foreach (var (skin, offer) in DecorOffer.Skins)
        {
            yield return new($"Skin_{skin}", House.PictureOf(skin), () => MoveInto(skin))
            {
                InUse = House.Skin == skin,
                Offer = Decoration.Skin(skin).IsOwned ? null : offer,
                TryOn = () => preview.House.ShowSkin(skin),
                Framing = Framing.Roof,
            };
        }
    }

    public void btn_Skin_basic() => MoveInto(Estate.House.Band);

    /// <summary>Buys a house skin by its number in the shop, 20 to 23, and moves in.</summary>
    public void SetSkin(int number)
    {
        var skin = SkinOf(number);
        Decoration.Skin(skin).IsOwned = true;
        MoveInto(skin);
    }

    /// <summary>The design that the shop sells under a number.</summary>
    public static int SkinOf(int number) => number - Decoration.FirstNumber + Decoration.FreeDesigns;

    void MoveInto(int skin)
    {
        Group.Current[GroupKeys.HomeSkin] = skin;
        btn_ApplyInterior();
    }
}
