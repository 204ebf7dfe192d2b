/*
 * Gives flat, numbered names to state that is kept elsewhere, so a caller can read or change one
 * room without knowing the model behind it. Skins, furniture choices and gifts go through the keys
 * of Group.Current, wallpapers through DormRoom, and furniture numbers and levels through
 * Furnishing and Estate. The seat names read _usage and _actions, which the rest of the class
 * fills, so they need an instance while the design and level names are static. These properties
 * hold no value of their own and look it up again at each read, so a change of group shows at once
 * in those that go through Group.Current.
 */
namespace Lumora;

/// <summary>The dorm's records and seats under their established names.</summary>
public partial class IDOLHOME
{
    public Node scroll_list;

    /// <summary>The figure that got up last.</summary>
    public Node? SetBackIdol_Obj;

    /// <summary>The scene that was opened last.</summary>
    public Node? Play_gift;

    /// <summary>
    /// SetIDOLHOME overwrites this key with House.Skin, so a number written here lasts past that
    /// call only if House.Skin yields the same one. Interior.SetSkin writes the same key, for
    /// example 20 - 20 + 5 = 5 for the first skin that is sold.
    /// </summary>
    public static int HOME_N
    {
        get => Group.Current[GroupKeys.HomeSkin];
        set => Group.Current[GroupKeys.HomeSkin] = value;
    }

    // ---------------------------------------------------------------- wallpapers

    public static int Living_Wall_N
    {
        get => DormRoom.Living.Wallpaper;
        set => DormRoom.Living.Wallpaper = value;
    }

    public static int Toilet_Wall_N
    {
        get => DormRoom.Bathroom.Wallpaper;
        set => DormRoom.Bathroom.Wallpaper = value;
    }

    /// <summary>
    /// In the wallpaper, furniture and support names the digit is the index into the bedroom list,
    /// from 0 to 4. It is not SelectedRoomN, which runs from 2 to 6.
    /// </summary>
    public static int Room0_Wall_N
    {
        get => DormRoom.Bedrooms[0].Wallpaper;
        set => DormRoom.Bedrooms[0].Wallpaper = value;
    }

    public static int Room1_Wall_N
    {
        get => DormRoom.Bedrooms[1].Wallpaper;
        set => DormRoom.Bedrooms[1].Wallpaper = value;
    }

    public static int Room2_Wall_N
    {
        get => DormRoom.Bedrooms[2].Wallpaper;
        set => DormRoom.Bedrooms[2].Wallpaper = value;
    }

    public static int Room3_Wall_N
    {
        get => DormRoom.Bedrooms[3].Wallpaper;
        set => DormRoom.Bedrooms[3].Wallpaper = value;
    }

    public static int Room4_Wall_N
    {
        get => DormRoom.Bedrooms[4].Wallpaper;
        set => DormRoom.Bedrooms[4].Wallpaper = value;
    }

    // ---------------------------------------------------------------- furniture

    public static int Kitchen_Fur_N
    {
        get => Furnishing.Kitchen.Number;
        set => Furnishing.Kitchen.Number = value;
    }

    /// <summary>
    /// ScreenOf turns this number into pictures by taking the last screen whose FromSet is not
    /// above it. Set 5 falls to the entry from set 4, so its programmes are the pictures 6 to 8; a
    /// negative number counts as 0.
    /// </summary>
    public static int TV_Fur_N
    {
        get => Furnishing.TvCorner.Number;
        set => Furnishing.TvCorner.Number = value;
    }

    /// <summary>
    /// From 4 on, this number alone makes HasBath true, whatever the bathroom's level is.
    /// </summary>
    public static int Toilet_Fur_N
    {
        get => Furnishing.Bathroom.Number;
        set => Furnishing.Bathroom.Number = value;
    }

    public static int Room0_Fur_N
    {
        get => Furnishing.Bedrooms[0].Number;
        set => Furnishing.Bedrooms[0].Number = value;
    }

    public static int Room1_Fur_N
    {
        get => Furnishing.Bedrooms[1].Number;
        set => Furnishing.Bedrooms[1].Number = value;
    }

    public static int Room2_Fur_N
    {
        get => Furnishing.Bedrooms[2].Number;
        set => Furnishing.Bedrooms[2].Number = value;
    }

    public static int Room3_Fur_N
    {
        get => Furnishing.Bedrooms[3].Number;
        set => Furnishing.Bedrooms[3].Number = value;
    }

    public static int Room4_Fur_N
    {
        get => Furnishing.Bedrooms[4].Number;
        set => Furnishing.Bedrooms[4].Number = value;
    }

    /// <summary>
    /// The living room has a single choice for kitchen and TV corner together, because
    /// Interior.btn_Fur sets one key to 1 while it writes both furniture numbers.
    /// </summary>
    public int Fur_living_Select => Group.Current[GroupKeys.LivingChoice];
    public int Fur_Toilet_Select => Group.Current[GroupKeys.BathroomChoice];
    public int Fur_Room0_Select => Group.Current[GroupKeys.BedroomChoices[0]];
    public int Fur_Room1_Select => Group.Current[GroupKeys.BedroomChoices[1]];
    public int Fur_Room2_Select => Group.Current[GroupKeys.BedroomChoices[2]];
    public int Fur_Room3_Select => Group.Current[GroupKeys.BedroomChoices[3]];
    public int Fur_Room4_Select => Group.Current[GroupKeys.BedroomChoices[4]];

    public string Room0_Sup
    {
        get => Group.Current[GroupKeys.BedroomSupport[0]];
        set => Group.Current[GroupKeys.BedroomSupport[0]] = value;
    }

    public string Room1_Sup
    {
        get => Group.Current[GroupKeys.BedroomSupport[1]];
        set => Group.Current[GroupKeys.BedroomSupport[1]] = value;
    }

    public string Room2_Sup
    {
        get => Group.Current[GroupKeys.BedroomSupport[2]];
        set => Group.Current[GroupKeys.BedroomSupport[2]] = value;
    }

    public string Room3_Sup
    {
        get => Group.Current[GroupKeys.BedroomSupport[3]];
        set => Group.Current[GroupKeys.BedroomSupport[3]] = value;
    }

    public string Room4_Sup
    {
        get => Group.Current[GroupKeys.BedroomSupport[4]];
        set => Group.Current[GroupKeys.BedroomSupport[4]] = value;
    }

    // ---------------------------------------------------------------- levels

    public static int home_lv
    {
        get => Estate.House.Level;
        set => Estate.House.Level = value;
    }

    /// <summary>
    /// The living room has no single level: this name stands for the TV corner, and the kitchen has
    /// its own below.
    /// </summary>
    public static int living_lv
    {
        get => Furnishing.TvCorner.Estate.Level;
        set => Furnishing.TvCorner.Estate.Level = value;
    }

    public static int kitchen_lv
    {
        get => Furnishing.Kitchen.Estate.Level;
        set => Furnishing.Kitchen.Estate.Level = value;
    }

    /// <summary>
    /// At level 20 the button of the bath appears, even with a furniture number below 4.
    /// </summary>
    public static int bathroom_lv
    {
        get => Furnishing.Bathroom.Estate.Level;
        set => Furnishing.Bathroom.Estate.Level = value;
    }

    /// <summary>
    /// The level names count from 1 while the other bedroom names count from 0: room1_lv belongs to
    /// the room that Room0_Fur_N furnishes, and room5_lv to that of Room4_Fur_N.
    /// </summary>
    public static int room1_lv
    {
        get => Furnishing.Bedrooms[0].Estate.Level;
        set => Furnishing.Bedrooms[0].Estate.Level = value;
    }

    public static int room2_lv
    {
        get => Furnishing.Bedrooms[1].Estate.Level;
        set => Furnishing.Bedrooms[1].Estate.Level = value;
    }

    public static int room3_lv
    {
        get => Furnishing.Bedrooms[2].Estate.Level;
        set => Furnishing.Bedrooms[2].Estate.Level = value;
    }

    public static int room4_lv
    {
        get => Furnishing.Bedrooms[3].Estate.Level;
        set => Furnishing.Bedrooms[3].Estate.Level = value;
    }

    public static int room5_lv
    {
        get => Furnishing.Bedrooms[4].Estate.Level;
        set => Furnishing.Bedrooms[4].Estate.Level = value;
    }

    // ---------------------------------------------------------------- seats

    public bool[] Kitchen_Use => _usage[Fixture.Kitchen].Busy;
    /// <summary>
    /// The index is the seat, and true means taken; btn_Tv draws seats from the TV's array until it
    /// meets a false one.
    /// </summary>
    public bool[] Table_Use => _usage[Fixture.Table].Busy;
    public bool[] TV_Use => _usage[Fixture.Tv].Busy;
    public bool[] Wash_Use => _usage[Fixture.Wash].Busy;
    public bool[] Toilet_Use => _usage[Fixture.Toilet].Busy;
    public bool[] Bath_Use => _usage[Fixture.Bath].Busy;
    public bool[] Room0_Use => _usage[Fixture.Bedrooms[0]].Busy;
    public bool[] Room1_Use => _usage[Fixture.Bedrooms[1]].Busy;
    public bool[] Room2_Use => _usage[Fixture.Bedrooms[2]].Busy;
    public bool[] Room3_Use => _usage[Fixture.Bedrooms[3]].Busy;
    public bool[] Room4_Use => _usage[Fixture.Bedrooms[4]].Busy;

    /// <summary>
    /// Fixtures named in the singular give just the figure on seat 0, the others the whole array by
    /// seat. An entry can be null, so check it before use.
    /// </summary>
    public Node? Kitchen_Idol => _usage[Fixture.Kitchen].Figures[0];
    public Node?[] Table_Idol => _usage[Fixture.Table].Figures;
    public Node?[] Tv_Idol => _usage[Fixture.Tv].Figures;
    public Node? Wash_Idol => _usage[Fixture.Wash].Figures[0];
    public Node? Toilet_Idol => _usage[Fixture.Toilet].Figures[0];
    public Node? Bath_Idol => _usage[Fixture.Bath].Figures[0];
    public Node?[] Room0_Idol => _usage[Fixture.Bedrooms[0]].Figures;
    public Node?[] Room1_Idol => _usage[Fixture.Bedrooms[1]].Figures;
    public Node?[] Room2_Idol => _usage[Fixture.Bedrooms[2]].Figures;
    public Node?[] Room3_Idol => _usage[Fixture.Bedrooms[3]].Figures;
    public Node?[] Room4_Idol => _usage[Fixture.Bedrooms[4]].Figures;

    /// <summary>
    /// The text belongs to the fixture and not to a seat, so a table with several eaters still has
    /// one string.
    /// </summary>
    public string PlusPoint_Kitchen_st => _usage[Fixture.Kitchen].Promise;
    public string PlusPoint_Table_st => _usage[Fixture.Table].Promise;
    public string PlusPoint_TV_st => _usage[Fixture.Tv].Promise;
    public string PlusPoint_Wash_st => _usage[Fixture.Wash].Promise;
    public string PlusPoint_Toilet_st => _usage[Fixture.Toilet].Promise;
    public string PlusPoint_Bath_st => _usage[Fixture.Bath].Promise;
    public string PlusPoint_Room0_st => _usage[Fixture.Bedrooms[0]].Promise;
    public string PlusPoint_Room1_st => _usage[Fixture.Bedrooms[1]].Promise;
    public string PlusPoint_Room2_st => _usage[Fixture.Bedrooms[2]].Promise;
    public string PlusPoint_Room3_st => _usage[Fixture.Bedrooms[3]].Promise;
    public string PlusPoint_Room4_st => _usage[Fixture.Bedrooms[4]].Promise;

    /// <summary>
    /// Cuts the node's name at its slashes, so "a/b" gives "a" and "b", and a name without a slash
    /// gives one part. The result is null while seat 0 has no figure.
    /// </summary>
    public string[]? WashUseIdol => Wash_Idol?.Name.Split('/');
    public string[]? ToiletUseIdol => Toilet_Idol?.Name.Split('/');
    public string[]? BathUseIdol => Bath_Idol?.Name.Split('/');

    /// <summary>
    /// This list and the two below are built from _actions in the same order, so one index means
    /// the same action in all three. Each read makes a new list; adding to it or removing from it
    /// does not touch _actions.
    /// </summary>
    public List<string> ActingNumber => [.. _actions.Select(action => action.Figure.Node.Name)];
    public List<float> PositionBeforeAct_x => [.. _actions.Select(action => action.Before.X)];
    public List<float> PositionBeforeAct_y => [.. _actions.Select(action => action.Before.Y)];

    /// <summary>1 while the TV is on.</summary>
    public int firstTV => Tv_Img.Active ? 1 : 0;

    /// <summary>Whoever sat down first gets up.</summary>
    public void SetBackNormal()
    {
        // The pattern matches from one action on and takes the first; with an empty list nothing
        // happens.
        if (_actions is [var oldest, ..])
            Complete(oldest);
    }

    /// <summary>
    /// Takes the same way as a tap on the gift in the house, which Created ties to GiveSupportOf as
    /// well.
    /// </summary>
    public void btn_Room0_sup() => GiveSupportOf(DormRoom.Bedrooms[0]);

    public void btn_Room1_sup() => GiveSupportOf(DormRoom.Bedrooms[1]);

    public void btn_Room2_sup() => GiveSupportOf(DormRoom.Bedrooms[2]);

    public void btn_Room3_sup() => GiveSupportOf(DormRoom.Bedrooms[3]);

    public void btn_Room4_sup() => GiveSupportOf(DormRoom.Bedrooms[4]);
}
