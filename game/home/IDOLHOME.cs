using System.Numerics;

namespace Lumora;

/// <summary>
/// The group's dorm: a doll's house in which the player picks an idol, and then something for it to do.
/// </summary>
public partial class IDOLHOME : Component, IFollowsGroup, IShowsOutfits
{
    const int BathFromLevel = 20;
    const int BathFromSet = 4;

    /// <summary>
    /// What is in the middle at first: all of the living room lies between the bars of the main screen.
    /// </summary>
    static readonly Vector2 s_focus = new(60, 305);

    /// <summary>Seconds that something done at home takes.</summary>
    public static float ActTime = 10;

    /// <summary>The figure that is picked for the next piece of furniture.</summary>
    public static Node? SelectedIdol_Obj;

    public Node Scroll;

    House Home_List;

    /// <summary>One for each <see cref="Fixture"/>: what is tapped, and the sign that says what it brings.</summary>
    Node[] buttons,
        hints;

    /// <summary>Whose dorm is shown.</summary>
    Group? _group;

    static bool HasBath =>
        Furnishing.Bathroom.Estate.Level >= BathFromLevel || Furnishing.Bathroom.Number >= BathFromSet;

    protected override void Created()
    {
        foreach (var room in DormRoom.Bedrooms)
            Home_List.supports[room.Bedroom].Tapped = () => GiveSupportOf(room);

        Start();
    }

    /// <summary>Whoever takes the dorm away, nobody stays picked.</summary>
    protected override void Removed() => SetFalseIDOLHOMEBtns();

    /// <summary>Sets the dorm up for the current group.</summary>
    public void Start()
    {
        text_controll.CustomProcess_2();
        if (_group != Group.Current)
            SetPlayStop();

        _group = Group.Current;
        idol_home_check();
        SetIDOLHOME();
        SetInterior();
        SetRoomMateThumnails_1();
        SetFalseIDOLHOMEBtns();
    }

    public void GroupChanged() => Start();

    public void OutfitsChanged() => SetRoomMateThumnails_1();

    // ---------------------------------------------------------------- what is seen

    /// <summary>The view goes back to the living room.</summary>
    public void idol_home_check()
    {
        Home_List.Node.At = default;
        Scroll.Get<Scroll>()!.Centre(s_focus);
    }

    /// <summary>The house and its bedrooms follow the levels.</summary>
    public void SetIDOLHOME()
    {
        var skin = House.Skin;
        Group.Current[GroupKeys.HomeSkin] = skin;
        Home_List.ShowSkin(skin);
        ShowButtons();
    }

    /// <summary>Wallpapers, furniture and the fans' gifts are drawn anew.</summary>
    public void SetInterior()
    {
        Home_List.ShowSkin(House.Skin);
        Home_List.ShowRooms();
        ShowButtons();
        PlaceDish();
        _actions.ForEach(Seat);
        if (Tv_Img.Active)
            ShowProgramme();
    }

    public void SetRoomMateThumnails_1() => Home_List.ShowRoommates();

    void ShowButtons()
    {
        foreach (var (place, fixture) in Fixture.All.Index())
        {
            var button = buttons[place];
            button.Active = fixture == Fixture.Bath ? HasBath : fixture.Part.Room.IsOpen;
            hints[place].Active = button.Active && button.CanTap && IsReady(fixture);
            hints[place].Text = "+" + fixture.Level;
        }
    }

    // ---------------------------------------------------------------- picking somebody

    public void SetTrueIDOLHOMEBtns() => Unlock(true);

    public void SetFalseIDOLHOMEBtns()
    {
        SelectedIdol_Obj = null;
        Unlock(false);
        MemberResetBtn();
    }

    void Unlock(bool isOpen)
    {
        foreach (var button in buttons)
            button.CanTap = isOpen;

        ShowButtons();
    }

    public void MemberResetBtn()
    {
        if (!Tutorial_controll.Runs)
            Main_controll.SetFalse_Train_Btn();
    }
}
