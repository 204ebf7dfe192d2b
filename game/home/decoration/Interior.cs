namespace Lumora;

/// <summary>
/// Decorates the current group's dorm, from wherever the player is. Each choice is stored at once, and seen in the
/// house above the cards.
/// </summary>
public partial class Interior : Component, IEndsWithGroup
{
    /// <summary>In the order of their tabs.</summary>
    public enum Page
    {
        Furniture,
        Wallpaper,
        Gifts,
        Roommates,
        Skins,
        Pets,
    }

    /// <summary>The room that is being decorated: 0 living room, 1 bathroom, 2 to 6 bedrooms.</summary>
    public static int NowSelectRoom;

    HousePreview preview;

    /// <summary>One for each <see cref="Page"/>, and one for each room.</summary>
    Node[] tabs,
        rooms;

    Node room_row,
        list,
        cards,
        no_gifts,
        roommate_page,
        roommates,
        pet_page;

    public Page Open { get; private set; }

    public static DormRoom Selected => DormRoom.All.ElementAtOrDefault(NowSelectRoom) ?? DormRoom.Living;

    bool IsAboutARoom => Open is not (Page.Skins or Page.Pets);

    bool IsAboutABedroom => Open is Page.Gifts or Page.Roommates;

    protected override void Created()
    {
        Panels.Enter(Node, btn_exit, holds: true);
        foreach (var (page, tab) in tabs.Index())
            tab.Tapped = () => TapTab((Page)page);

        foreach (var room in DormRoom.All)
            rooms[room.Number].Tapped = () => TapRoom(room);

        Turn(Page.Furniture);
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        Node.Remove();
    }

    // ---------------------------------------------------------------- pages and rooms

    void TapTab(Page page)
    {
        audio_controll.btn_1();
        Turn(page);
    }

    void TapRoom(DormRoom room)
    {
        audio_controll.btn_1();
        NowSelectRoom = room.Number;
        Turn(Open);
    }

    void Turn(Page page)
    {
        Open = page;
        if (!Selected.IsOpen || IsAboutABedroom && !Selected.IsBedroom)
            NowSelectRoom = DormRoom.Bedrooms[0].Number;

        foreach (var (number, tab) in tabs.Index())
            tab.On = number == (int)page;

        ShowRoomButtons();
        list.Active = page is not (Page.Roommates or Page.Pets);
        roommate_page.Active = page == Page.Roommates;
        pet_page.Active = page == Page.Pets;
        list.Get<Scroll>()!.Position = default;
        DealRoommates();
        Refresh();

        if (IsAboutARoom)
            preview.LookAt(Selected);
        else if (page == Page.Pets)
            preview.LookAtThePet();
        else
            preview.LookAtTheHouse();
    }

    void ShowRoomButtons()
    {
        room_row.Active = IsAboutARoom;
        foreach (var room in DormRoom.All)
        {
            var button = rooms[room.Number];
            button.Active = room.IsBedroom || !IsAboutABedroom;
            button.CanTap = room.IsOpen;
            button.On = room == Selected;
        }
    }

    /// <summary>Shows what is stored; whatever was only tried on is gone.</summary>
    void Refresh()
    {
        preview.ShowStored();
        var choices = Choices().ToList();
        no_gifts.Active = Open == Page.Gifts && !SupportItem.Owned.Any();
        DecorCard.Fill(cards, no_gifts.Active ? [] : choices);
        TickRoommates();
    }

    IEnumerable<Decor> Choices() =>
        Open switch
        {
            Page.Furniture => FurnitureChoices(),
            Page.Wallpaper => WallpaperChoices(),
            Page.Gifts => Node.Get<Interior_Support>()!.Choices(),
            Page.Skins => SkinChoices(),
            _ => [],
        };

    /// <summary>Something has been chosen: the panel and the dorm show it.</summary>
    public void btn_ApplyInterior()
    {
        Refresh();
        if (Places.Home is not { } home)
            return;

        home.SetIDOLHOME();
        home.SetInterior();
        home.TV_imageSetting();
        home.SetRoomMateThumnails_1();
    }
}
