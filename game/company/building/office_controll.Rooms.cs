using System.Numerics;

namespace Lumora;

/// <summary>The house and its rooms.</summary>
public partial class office_controll
{
    /// <summary>The teachers come so long after their rooms.</summary>
    const float TeacherDelay = .5f;

    const string Furnishing = "furnishing";

    /// <summary>Where the soles of teacher and pupil are, from the middle of their room.</summary>
    static readonly Vector2 s_teacherPlace = new(-150, -270);
    static readonly Vector2 s_pupilPlace = new(140, -300);

    static readonly Vector2 s_managerPlace = new(-248, 589);

    /// <summary>Lies on the house and beneath its rooms, so that no snow falls indoors.</summary>
    Node outdoors;
    Node sky;
    Node CafeteriaBtn_Obj;

    readonly Dictionary<Studio, Node> _rooms = [];

    /// <summary>The room with its anchors "prac_parent" and "me_prac_parent"; null while there is none.</summary>
    public static Node? RoomOf(Studio studio) => Building?._rooms.GetValueOrDefault(studio);

    /// <summary>Takes away the rooms, and everybody in them.</summary>
    public void DestroyOffice()
    {
        DestoryTrophyBtn();
        _rooms.Clear();
        foreach (var child in backgroundImg.Children.Except([outdoors]).ToArray())
            child.Remove();
    }

    /// <summary>Draws the building with the rooms of its stage.</summary>
    public void SetBackground()
    {
        _drawnStage = Office_N;
        SetOfficeImage();
        foreach (var studio in Studio.Open)
            Place(studio);

        var isHeadOffice = Office_N == Studio.LastStage;
        CafeteriaBtn_Obj.Active = isHeadOffice;
        if (isHeadOffice)
            PlaceManager();

        Node.Find("Idols_grp")!.At = new(0, -BuildingPlan.Now.FloorDrop);
        Node.Find("LuckyBox_parent")!.At = new(BuildingPlan.Now.VisitorShift, 0);
        date_controll.ShowWeather();
        After(TeacherDelay, SetTeacher);
    }

    public void SetOfficeImage()
    {
        backgroundImg.Sprite = "Office/Images/office_bg_" + Office_N;
        sky.Tint = Styles.Colour(BuildingPlan.Now.Sky);
        GPGS_controll.GPGS_Achieve_8 = Office_N;
        GPGS_controll.Achieve_Office();
    }

    void PlaceManager()
    {
        var manager = Templates.Place("Prefab/Manager_lobby", backgroundImg);
        manager.Name = "Manager_lobby";
        manager.At = s_managerPlace;
    }

    public void SetTeacher() => Node.Get<set_teacher>()!.Find_Parent();

    // ---------------------------------------------------------------- single rooms

    /// <summary>The rooms that the shop has made better get their new look, and glitter for a moment.</summary>
    public void SetNewOfficeRooms()
    {
        foreach (var studio in Studio.Open.Where(studio => _isUnseen || shop_controll.Upgraded.Contains(studio)))
        {
            Place(studio);
            Effects.Burst("stars", _rooms[studio]).At = RoomLook.Of(studio).Middle;
        }

        if (_isUnseen)
            Effects.Burst("confetti", Node);

        _isUnseen = false;
    }

    /// <summary>A room that is there already is only furnished anew, around its teacher and a running lesson.</summary>
    void Place(Studio studio)
    {
        var look = RoomLook.Of(studio);
        if (!_rooms.TryGetValue(studio, out var room))
        {
            room = backgroundImg.Add(BareRoom(look));
            _rooms[studio] = room;
        }

        room.Name = look.Name + "(Clone)";
        look.Paint(room.Find(Furnishing)!);
        set_teacher.Of(studio)?.SetImage(); // who stands in one look of a room may sit in the next
        shop_controll.Upgraded.Remove(studio);

        if (studio == Studio.Lobby)
            FitOutLobby();
    }

    static Node BareRoom(RoomLook look)
    {
        var room = new Node();
        room.Add(new Node(Furnishing));
        if (look.Studio == Studio.Lobby)
        {
            room.Add(new Node("trophy") { At = BuildingPlan.Now.Shelf });
            return room;
        }

        var anchor = look.Studio.Name.ToLowerInvariant() + "_parent";
        room.Add(new Node(anchor) { At = look.Middle + s_teacherPlace });
        room.Add(new Node("me_" + anchor) { At = look.Middle + s_pupilPlace });
        return room;
    }
}
