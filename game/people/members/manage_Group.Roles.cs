using System.Numerics;

namespace Lumora;

/// <summary>Who is the oldest, the youngest, the leader and the center; who has which position and traits.</summary>
public partial class manage_Group
{
    const int YoungestRow = 473;
    const int OldestRow = 2278;
    const string SoloRow = "2279";

    const string TickedBox = "icon_45";
    const string EmptyBox = "icon_44";

    static readonly Vector2 s_leaderBadgeAt = new(0, 143);

    Character? Oldest_N,
        Youngest_N;

    Node Head,
        Role_t,
        LeaderCheckBox,
        leaderBtn,
        Position_t,
        PositionIcon,
        PositionIconcenter,
        NoPosition,
        PositionBtn,
        Character_t,
        PositionWindow,
        CharacterWindow;

    static Character? Leader_N
    {
        get => Group.Current.Leader;
        set => Group.Current.Leader = value;
    }

    // ---------------------------------------------------------------- oldest and youngest

    public void GetIdolsTitle()
    {
        if (_members.Count > 1)
            CompareDatas();
    }

    public void CompareDatas()
    {
        Oldest_N = Oldest_CompareBirthday(MembersAged(_members.Max(member => member.Age)));
        Youngest_N = Youngest_CompareBirthday(MembersAged(_members.Min(member => member.Age)));
        SetTitles();
    }

    /// <summary>The last one first, so that of twins the last is both the older and the younger one.</summary>
    IEnumerable<Character> MembersAged(int age) => _members.Where(member => member.Age == age).Reverse();

    /// <summary>Of the same age, who has the earlier birthday in the year is the older one.</summary>
    static Character? Oldest_CompareBirthday(IEnumerable<Character> peers) => peers.MinBy(member => member.Birthday);

    static Character? Youngest_CompareBirthday(IEnumerable<Character> peers) => peers.MaxBy(member => member.Birthday);

    /// <summary>What the selected member is to the others.</summary>
    public void SetTitles()
    {
        if (Selected is not { } member)
            return;

        if (_members.Count == 1)
        {
            SetAlone(member);
            Position_t.Text = "-";
            return;
        }

        SetRole();
        SetLeader();
        PositionBtn.CanTap = true;
        leaderBtn.CanTap = true;
    }

    void SetRole()
    {
        var group = Group.Current;
        group[GroupKeys.Youngest] = Youngest_N?.ToString() ?? "";
        group[GroupKeys.Oldest] = Oldest_N?.ToString() ?? "";
        Role_t.Text = RoleByAge(Selected);
    }

    string RoleByAge(Character? member)
    {
        if (member == Youngest_N)
            return text_controll.data[YoungestRow];

        return member == Oldest_N ? text_controll.data[OldestRow] : "-";
    }

    /// <summary>A single idol has no roles to share.</summary>
    void SetAlone(Character member)
    {
        Leader_N = null;
        member.Position = 0;

        Role_t.Row = SoloRow;
        LeaderCheckBox.Sprite = EmptyBox;
        DeleteTitles();
        PositionIcon.Active = false;
        PositionIconcenter.Active = false;
        NoPosition.Active = true;
        PositionBtn.CanTap = false;
    }

    // ---------------------------------------------------------------- leader

    /// <summary>The oldest leads until the player chooses somebody. Nobody follows by itself on one who has left.</summary>
    void SetLeader()
    {
        var wasChosen = Group.Current[GroupKeys.Leader] != "";
        if (!wasChosen && Selected == Oldest_N)
            Leader_N = Selected;

        var leads = Leader_N == Selected;
        LeaderCheckBox.Sprite = leads ? TickedBox : EmptyBox;
        if (leads)
            SetIdolTitle();
    }

    public void Leader_Btn()
    {
        audio_controll.btn_1();
        if (Selected is not { } member)
            return;

        Leader_N = member;
        SetLeader();
    }

    /// <summary>The badge on the portrait.</summary>
    void SetIdolTitle()
    {
        if (Head.Children.Count > 0)
            return;

        var badge = Templates.Make("Prefab/MANAGE/Idol_Title");
        badge.Name = "Idol_Title/0";
        badge.At = s_leaderBadgeAt;
        Head.Add(badge);
    }

    public void DeleteTitles() => Head.Clear();

    // ---------------------------------------------------------------- position and traits

    public void SetPositionInfo()
    {
        if (Selected is not { } member)
            return;

        if (_members.Count == 1)
        {
            SetAlone(member);
            Position_t.Row = SoloRow;
            leaderBtn.CanTap = false;
            return;
        }

        Position_t.Text = Roles.PositionsOf(member);
        PositionIconcenter.Active = Group.Current.Center == member;
        PositionIcon.Active = member.Position > 0;
        if (PositionIcon.Active)
            PositionIcon.Sprite = Roles.Icon((StagePosition)member.Position);

        NoPosition.Active = !PositionIcon.Active && !PositionIconcenter.Active;
        foreach (var card in Idol_Mem_parent.Below<Idol_Member>())
            card.SetCenterImage();
    }

    public void SetCharacterInfo()
    {
        if (Selected is { } member)
            Character_t.Text = Roles.TraitsOf(member);
    }

    public void OpenPositionWindow_Btn()
    {
        audio_controll.btn_1();
        if (Selected == null)
            return;

        PositionWindow.Active = true;
        PositionWindow.Get<position_controll>()!.SetData();
    }

    public void OpenCharacterWindow_Btn()
    {
        audio_controll.btn_1();
        if (Selected == null)
            return;

        CharacterWindow.Active = true;
        CharacterWindow.Get<Character_controll>()!.SetData();
    }
}
