using System.Numerics;

namespace Lumora;

/// <summary>
/// The picture of the current group's dorm: the house, its rooms and what stands in them. The dorm shows one, and the
/// decoration panel has one to try things on.
/// </summary>
public class House : Component
{
    const int WinterLodge = 8;
    const string Nothing = "Character/Transperant";
    const string KitchenRobot = "Home/Kitchen_23_ect";
    const string SpaceLights = "Home/furniture/liv_23_anim_cont";

    sealed record Parking(Vector2 At, bool Turned);

    /// <summary>
    /// Where the van stands at each house that comes with the levels. The bought ones have no room for it.
    /// </summary>
    static readonly Parking[] s_parkings =
    [
        new(new(-592, -1359), Turned: true),
        new(new(1278, -1068), Turned: true),
        new(new(-951, -1284), Turned: false),
        new(new(1116, -1333), Turned: true),
        new(new(-976, -1400), Turned: false),
    ];

    static readonly string[] s_winterThings = ["Home/home_8_tree_prefs", "Home/home_8_lessle"];

    /// <summary>One for each bedroom.</summary>
    public Node[] supports;

    Node BackGround_img,
        weather_img,
        ven_obj,
        ven_Img,
        Fur_kitchen,
        Fur_kitchen_Img;

    /// <summary>One for each skin: the sky goes on above the picture.</summary>
    Node[] skies;

    /// <summary>One for each room.</summary>
    Node[] walls,
        furniture;

    /// <summary>One for each bed, bedroom after bedroom.</summary>
    Node[] heads,
        special_hairs;

    /// <summary>The bought skin of the current group, or else the house that goes with the level.</summary>
    public static int Skin
    {
        get
        {
            var chosen = Group.Current[GroupKeys.HomeSkin];
            return chosen is >= Decoration.FreeDesigns and <= WinterLodge ? chosen : Estate.House.Band;
        }
    }

    public static string PictureOf(int skin) => "Home/home_" + skin;

    /// <summary>The middle of a room, seen from the middle of the house.</summary>
    public Vector2 PlaceOf(DormRoom room) => walls[room.Number].At;

    public void ShowSkin(int skin)
    {
        BackGround_img.Sprite = PictureOf(skin);
        weather_img.Sprite = skin == WinterLodge ? null : PictureOf(skin) + "_snow";
        date_controll.ShowWeatherIn(Node);
        foreach (var (number, sky) in skies.Index())
            sky.Active = number == skin;

        foreach (var thing in s_winterThings)
            Keep(thing, Node, isThere: skin == WinterLodge);

        foreach (var room in DormRoom.Bedrooms)
            walls[room.Number].Active = room.IsOpen;

        ParkVan(s_parkings.ElementAtOrDefault(skin));
    }

    void ParkVan(Parking? parking)
    {
        ven_Img.Sprite = "Ven/vancar_" + office_controll.Ven_N;
        ven_Img.NativeSize();
        ven_obj.Active = parking != null;
        if (parking == null)
            return;

        ven_Img.At = parking.At;
        ven_Img.Mirrored = parking.Turned;
    }

    public void ShowRooms()
    {
        foreach (var room in DormRoom.All)
        {
            ShowWallpaper(room, Math.Clamp(room.Wallpaper, 0, DormRoom.MovingWallpaper));
            foreach (var part in room.Furnishings)
                ShowFurniture(part, part.Seen);
        }

        foreach (var room in DormRoom.Bedrooms)
            supports[room.Bedroom].Sprite = room.Support?.Picture ?? Nothing;
    }

    public void ShowWallpaper(DormRoom room, int wallpaper)
    {
        var animation = wallpaper == DormRoom.MovingWallpaper ? room.WallAnimation : null;
        Show(walls[room.Number], room.WallPicture(wallpaper), animation);
    }

    public void ShowFurniture(Furnishing part, int set)
    {
        var isSpace = part == Furnishing.TvCorner && set == Furnishing.SpaceSet;
        var picture = part == Furnishing.Kitchen ? Fur_kitchen_Img : furniture[part.RoomNumber];
        Show(picture, part.Picture(set), isSpace ? SpaceLights : null);
        if (part == Furnishing.TvCorner)
            Keep(KitchenRobot, Fur_kitchen, isThere: isSpace);
    }

    public void ShowRoommates()
    {
        foreach (var (bed, who) in DormRoom.Bedrooms.SelectMany(room => room.Beds).Index())
            Wardrobe.DressHead(heads[bed], special_hairs[bed], who);
    }

    static void Show(Node picture, string sprite, string? animation)
    {
        picture.Sprite = sprite;
        if (animation != picture.Animation)
            picture.Animation = animation;
    }

    /// <summary>The parent has exactly one object of this template, or none.</summary>
    static void Keep(string template, Node parent, bool isThere)
    {
        var made = parent.Find(Path.GetFileName(template) + "(Clone)");
        if (!isThere)
            made?.Remove();
        else if (made == null)
            Templates.Place(template, parent);
    }
}
