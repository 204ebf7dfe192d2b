namespace Lumora;

/// <summary>Puts the idols and the pet into a room: office, dorm or cafeteria.</summary>
public partial class setIdolsinOffice : Component
{
    /// <summary>The name of its folder of figures tells which room it is.</summary>
    public const string OfficeFolder = "Idols_grp",
        HomeFolder = "HOMEIdols_grp",
        CafeteriaFolder = "CAFETERIAIdols_grp";

    const float SortSeconds = .5f;

    /// <summary>
    /// All rooms there are, the oldest first. The office is only hidden while the player is elsewhere.
    /// </summary>
    static readonly List<setIdolsinOffice> s_rooms = [];

    /// <summary>The slot after the members of the last fill, where the next pet begins.</summary>
    int _petSlot;

    /// <summary>The room that is seen: cafeteria, dorm or office; null in the city.</summary>
    public static setIdolsinOffice? OnView => s_rooms.FindLast(room => room.Node.Shown);

    /// <summary>The idols of all rooms, seen or not.</summary>
    public static IEnumerable<Select_IdolInOffice> AllFigures => s_rooms.SelectMany(room => room.Figures);

    public Node Idol_obj_Parent =>
        field ??= Node.Find(OfficeFolder) ?? Node.Find(HomeFolder) ?? Node.Find(CafeteriaFolder)!;

    /// <summary>The idols who are here, those in a lesson included.</summary>
    public IReadOnlyList<Select_IdolInOffice> Figures =>
        [.. Idol_obj_Parent.Children.Select(child => child.Get<Select_IdolInOffice>()).OfType<Select_IdolInOffice>()];

    /// <summary>Idols and pet. In the dorm the dish on the table stands between them.</summary>
    IReadOnlyList<Node> Walkers => [.. Idol_obj_Parent.Children.Where(child => child.Get<Walker>() != null)];

    public PET? Pet => Idol_obj_Parent.Below<PET>().FirstOrDefault();

    public Floor Floor =>
        Idol_obj_Parent.Name switch
        {
            HomeFolder => Floor.Home,
            CafeteriaFolder => Floor.Cafeteria,
            _ => Floor.Office,
        };

    /// <summary>The special idol does not sleep in the dorm.</summary>
    Character? Guest => Idol_obj_Parent.Name == HomeFolder ? null : Roster.SpecialIdol;

    bool HasPet => PET.IsOwned && Idol_obj_Parent.Name != CafeteriaFolder;

    /// <summary>Who should be here; the special idol has the place after the members.</summary>
    IEnumerable<Character> Dwellers => Guest is { } guest ? Group.Current.Members.Append(guest) : Group.Current.Members;

    public Select_IdolInOffice? FigureOf(Character who) => Figures.FirstOrDefault(figure => figure.Who == who);

    protected override void Created()
    {
        s_rooms.Add(this);
        if (!Tutorial_controll.Runs)
        {
            Refill();
            date_controll.HappyBirthday();
        }

        SetPositionY_Invoke();
    }

    /// <summary>The player is back, maybe with another group or another pet.</summary>
    protected override void Shown()
    {
        if (Tutorial_controll.Runs)
            return;

        var present = Figures.OrderBy(figure => figure.Slot).Select(figure => figure.Who);
        if (present.SequenceEqual(Dwellers) && HasPet == (Pet != null))
            Main_controll.SetFalse_Train_Btn();
        else
            Refill();
    }

    protected override void Removed() => s_rooms.Remove(this);

    /// <summary>
    /// Somebody may be in a hidden room and in the one on view, but lives only once: in the room on view, and in the
    /// oldest one while none of them is seen.
    /// </summary>
    internal bool IsHomeOf(Func<setIdolsinOffice, bool> dwellsIn)
    {
        var rooms = s_rooms.Where(dwellsIn).ToList();
        return this == (rooms.FindLast(room => room.Node.Shown) ?? rooms.FirstOrDefault());
    }

    // ---------------------------------------------------------------- filling the room

    /// <summary>Everybody leaves the room, and the current group comes in with the special idol and the pet.</summary>
    public void Refill()
    {
        Main_controll.SetFalse_Train_Btn();
        DeleteCharacterBoxes();
        Idol_Numbers = [.. Group.Current.Members.Select(member => member.ToString())];
        SetIdols();
        Node.Get<IDOLHOME>()?.Refilled(this);
    }

    /// <summary>After a change of the group.</summary>
    public void Manage_GetArray()
    {
        var present = Walkers.Count;
        if (IdolGroup.ChangedNowGroup || present > 0 && present != Group.Current.MemberCount)
            Refill();
    }

    public void DeleteCharacterBoxes()
    {
        foreach (var walker in Walkers)
            walker.Remove();
    }

    public void SetIdols()
    {
        var members = Group.Current.Members;
        if (Roster.SpecialIdol is { } special && members.Contains(special))
            Roster.EndVisit();

        if (HasPet)
            InstantPet();

        foreach (var (slot, who) in members.Index())
            InstantIdols(who, slot);

        SetSpecialIdol();
        _petSlot = members.Count;
        Node.Get<training_controll>()?.HideLearners();
        SetPositionY();
    }

    /// <summary>The special idol takes the slot after the members.</summary>
    public void SetSpecialIdol()
    {
        SpecialIdol_Numbers = Guest?.ToString() ?? "";
        if (Guest is { } guest && FigureOf(guest) == null)
            InstantIdols(guest, Group.Current.Members.Count);
    }

    void InstantIdols(Character who, int slot) =>
        Put("Character/Idols/Me_Idol_AI", new FigureName(slot, who).ToString(), slot);

    void Put(string template, string name, int slot)
    {
        var figure = Templates.Make(template);
        figure.Name = name;
        Setposition(figure, slot);
        Idol_obj_Parent.Add(figure);
    }

    void Setposition(Node figure, int slot)
    {
        figure.At = Floor.Slots[slot];
        figure.Scale = new(Floor.FigureSize);
    }

    /// <summary>They walk, so they are sorted again and again.</summary>
    void SetPositionY_Invoke() => Every(SortSeconds, SetPositionY);

    /// <summary>Who stands further up is further away, and drawn behind the others.</summary>
    public void SetPositionY()
    {
        var backToFront = Idol_obj_Parent
            .Children.OrderByDescending(figure => figure.Y)
            .ThenByDescending(figure => figure.Number)
            .ToArray();
        if (backToFront.SequenceEqual(Idol_obj_Parent.Children))
            return;

        foreach (var figure in backToFront)
            figure.ToFront();
    }

    // ---------------------------------------------------------------- the pet

    void InstantPet()
    {
        Put("Prefab/PET", nameof(PET), _petSlot);
        if (Interior_pet.ChangePet)
            SideIncome.Clocks?.ForgetPetGift();

        Interior_pet.ChangePet = false;
        SideIncome.Clocks?.AwaitPetGift();
    }
}
