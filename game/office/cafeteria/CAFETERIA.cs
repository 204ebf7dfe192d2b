using System.Numerics;

namespace Lumora;

/// <summary>
/// The cafeteria: a meal from the buffet makes an idol stronger, and the other groups come by to eat.
/// </summary>
public partial class CAFETERIA : Component, IFollowsGroup
{
    const int CameraPercent = 30;
    const int CameraRow = 1668;
    const int CameraLines = 2;
    const int LongestCameraPause = 10;

    const int SoonestGuests = 5;
    const int LatestGuests = 20;
    const int MostTries = 24;

    const float BuffetPause = 3;

    /// <summary>Between the folded bars of sales and the way back is the round button that rides on them.</summary>
    const float RoomOverBars = 255;

    /// <summary>What is in the middle of the screen at first, so that the buffet and all tables are seen.</summary>
    static readonly Vector2 s_focus = new(-150, 200);

    /// <summary>How busy it is, drawn for each round of guests: the chance of a try in a hundred.</summary>
    static readonly int[] s_rushes = [50, 70, 100];
    static readonly int[] s_guestTables = [0, 2, 3, 4, 5];

    /// <summary>Where those who wait stand along the buffet, seen from its middle.</summary>
    static readonly float[] s_queuePlaces = [0, 180, -180, 360, -360];

    /// <summary>The idol who was picked here last.</summary>
    public static Node? NowBufetIdol;

    /// <summary>The buffet has just been used.</summary>
    public bool Buffet_TimeTerm;

    /// <summary>Ids of all members of the other groups.</summary>
    public List<int> AllGroupMemberN = [];

    /// <summary>Ids of those of them who are here.</summary>
    public List<int> NowEatingMemberN = [];

    public Node Scroll;

    readonly Dictionary<CafeSeat, Component> _seated = [];
    readonly Component?[] _queue = new Component?[s_queuePlaces.Length];

    Node Ven,
        EAT_member,
        CAMERAteam,
        CAMERAteamText,
        GotoOffice_btn,
        buffet_hint;

    /// <summary>The height of the way back as long as no bar needs its place.</summary>
    float _wayBackRestsAt;

    static IEnumerable<int> OtherMembers =>
        Group.All.Where(group => group != Group.Current).SelectMany(group => group.Members).Select(member => member.Id);

    /// <summary>The picked idol, unless it has its meal already.</summary>
    static Select_IdolInOffice? Hungry =>
        NowBufetIdol is { Removed: false } picked && picked.Get<Select_IdolInOffice>() is { IsAtMeal: false } idol
            ? idol
            : null;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess_2();
        SetVen();
        office_scroll_check();
        _wayBackRestsAt = GotoOffice_btn.Y;

        ClearAllList();
        if (Dice.Int(0, 100) < CameraPercent)
        {
            CAMERAteam.Active = true;
            CAMERAteamText_SetTrue();
        }
    }

    protected override void EveryFrame()
    {
        buffet_hint.Active = !Buffet_TimeTerm && Hungry != null;

        var lowest = SaleBar.FoldedTop + RoomOverBars + GotoOffice_btn.Size.Y / 2;
        GotoOffice_btn.Y = MathF.Max(_wayBackRestsAt, lowest);
    }

    public void SetVen() => office_controll.ShowVan(Ven);

    public void office_scroll_check() => Scroll.Get<Scroll>()!.Centre(s_focus);

    public void Btn_GotoOffice()
    {
        audio_controll.btn_1();
        Places.LeaveCafeteria();
        canvas_controll.canvas_Controll_?.Start();
        OfficeManager.Renew();
    }

    // ---------------------------------------------------------------- the camera team

    public void CAMERAteamText_SetTrue()
    {
        CAMERAteamText.Row = $"{CameraRow + Dice.Int(0, CameraLines)}";
        After(Dice.Int(0, LongestCameraPause), CAMERAteamText_SetFalse);
    }

    public void CAMERAteamText_SetFalse() => After(Dice.Int(0, LongestCameraPause), CAMERAteamText_SetTrue);

    // ---------------------------------------------------------------- the buffet

    public void BtnKitchen()
    {
        if (Buffet_TimeTerm || Hungry is not { } idol)
            return;

        audio_controll.btn_1();
        idol.Set_CAFE_position();
        Buffet_TimeTerm = true;
        After(BuffetPause, InvokeBuffet_Timeterm);
    }

    public void InvokeBuffet_Timeterm() => Buffet_TimeTerm = false;

    /// <summary>Gives the idol's place along the buffet.</summary>
    internal float JoinQueue(Component idol)
    {
        var place = Math.Max(0, Array.IndexOf(_queue, null));
        _queue[place] = idol;
        return s_queuePlaces[place];
    }

    /// <summary>The usual seat at an empty table, else any free one; null when all are taken.</summary>
    internal CafeSeat? TakeSeat(Component idol, int usual)
    {
        var free = CafeSeat.At(CafeSeat.OwnTable).Count(IsFree);
        if (free == 0)
            return null;

        var seat = new CafeSeat(CafeSeat.OwnTable, usual);
        if (free < CafeSeat.PerTable)
            seat = DrawFreeSeat();

        Release(idol);
        _seated[seat] = idol;
        return seat;
    }

    CafeSeat DrawFreeSeat()
    {
        while (true)
        {
            var seat = new CafeSeat(CafeSeat.OwnTable, Dice.Int(0, CafeSeat.PerTable));
            if (IsFree(seat))
                return seat;
        }
    }

    /// <summary>Somebody needs its place in the queue or its seat no more.</summary>
    internal void Release(Component diner)
    {
        _queue.AsSpan().Replace(diner, null, EqualityComparer<Component?>.Default);
        foreach (var seat in _seated.Keys.Where(seat => _seated[seat] == diner).ToArray())
            _seated.Remove(seat);
    }

    bool IsFree(CafeSeat seat) => !_seated.ContainsKey(seat);

    // ---------------------------------------------------------------- the other groups

    /// <summary>When only a member of the current group has left, the guests eat on.</summary>
    public void GroupChanged()
    {
        if (OtherMembers.SequenceEqual(AllGroupMemberN))
            return;

        DeleteOTHERGroup();
        ClearAllList();
    }

    public void DeleteOTHERGroup() => EAT_member.Clear();

    public void ClearAllList()
    {
        AllGroupMemberN = [.. OtherMembers];
        NowEatingMemberN.Clear();
        REPEAT_SetOtherGroupIdols();
    }

    public void REPEAT_SetOtherGroupIdols()
    {
        Cancel(SetOtherGroupIdols);
        Every(Dice.Int(SoonestGuests, LatestGuests), SetOtherGroupIdols, first: 0);
    }

    public void SetOtherGroupIdols()
    {
        if (AllGroupMemberN.Count == 0)
            return;

        var rush = s_rushes[Dice.Int(0, s_rushes.Length)];
        for (var i = 0; i < Math.Min(AllGroupMemberN.Count, MostTries); i++)
        {
            if (Dice.Int(0, 100) <= rush)
                AddEatingMember();
        }

        foreach (var guest in EAT_member.Children.OrderByDescending(guest => guest.Y).ToArray())
            guest.ToFront();
    }

    public void AddEatingMember()
    {
        var id = AllGroupMemberN[Dice.Int(0, AllGroupMemberN.Count)];
        if (!NowEatingMemberN.Contains(id))
            InstantCAFE_eat_idol(new(id));
    }

    /// <summary>Who finds the drawn table full goes away again.</summary>
    void InstantCAFE_eat_idol(Character who)
    {
        var table = s_guestTables[Dice.Int(0, s_guestTables.Length)];
        if (CafeSeat.At(table).FirstOrDefault(IsFree) is not { } seat)
            return;

        var guest = Templates.Place("Prefab/CAFE_eat_idol", EAT_member).Get<CAFE_eat_idol>()!;
        guest.SitDown(this, who, seat);
        _seated[seat] = guest;
        NowEatingMemberN.Add(who.Id);
    }
}
