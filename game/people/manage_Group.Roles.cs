namespace Lumora;

/// <summary>Who is the oldest, the youngest, the leader and the center, and who has which position and traits.</summary>
public partial class manage_Group
{
    string Oldest_N = "",
        Youngest_N = "";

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

    static string Leader_N
    {
        get => Store.Text("Leader_N" + Group);
        set => Store.Set("Leader_N" + Group, value);
    }

    // ---------------------------------------------------------------- oldest and youngest

    public void GetIdolsTitle()
    {
        if (Idol_Numbers.Count > 1)
            CompareDatas();
    }

    /// <summary>Of the same age, who has the earlier birthday in the year is the older one; of twins, the last of them is both.</summary>
    public void CompareDatas()
    {
        var members = Idol_Numbers.ToList();
        members.Reverse();
        Oldest_N = members.OrderByDescending(Age).ThenBy(Birthday).First();
        Youngest_N = members.OrderBy(Age).ThenByDescending(Birthday).First();
        SetTitles();
    }

    static int Age(string id) => Store.Int("Me_Idol_age_" + id);

    /// <summary>305 is the fifth of March.</summary>
    static int Birthday(string id) =>
        Store.Text("Me_Idol_birthday_" + id).Split('/') is [var month, var day]
        && int.TryParse(month, out var m)
        && int.TryParse(day, out var d)
            ? m * 100 + d
            : 0;

    /// <summary>What the selected member is to the others.</summary>
    public void SetTitles()
    {
        if (Selected is not { } id)
            return;
        if (Idol_Numbers.Count == 1)
        {
            Alone(id);
            Position_t.Text = "-";
            return;
        }
        Store.Set("Youngest_N" + Group, Youngest_N);
        Store.Set("Oldest_N" + Group, Oldest_N);
        Role_t.Text =
            id == Youngest_N ? text_controll.data[473]
            : id == Oldest_N ? text_controll.data[2278]
            : "-";
        SetLeader(id);
        PositionBtn.CanTap = leaderBtn.CanTap = true;
    }

    /// <summary>A single idol has no roles to share.</summary>
    void Alone(string id)
    {
        Role_t.Row = "2279";
        Leader_N = "";
        LeaderCheckBox.Sprite = "icon_44";
        DeleteTitles();
        Store.Set("MyPostionN_" + id, 0);
        PositionIcon.Active = PositionIconcenter.Active = PositionBtn.CanTap = false;
        NoPosition.Active = true;
    }

    // ---------------------------------------------------------------- leader

    /// <summary>The oldest leads until the player chooses somebody.</summary>
    void SetLeader(string id)
    {
        if (Leader_N == "" && id == Oldest_N)
            Leader_N = id;
        var leads = Leader_N == id;
        LeaderCheckBox.Sprite = leads ? "icon_45" : "icon_44";
        if (leads)
            SetIdolTitle();
    }

    public void Leader_Btn()
    {
        audio_controll.btn_1();
        if (Selected is not { } id)
            return;
        Leader_N = id;
        SetLeader(id);
    }

    /// <summary>The badge on the portrait.</summary>
    void SetIdolTitle()
    {
        if (Head.Children.Count > 0)
            return;
        var badge = Templates.Make("Prefab/MANAGE/Idol_Title");
        badge.Name = "Idol_Title/0";
        badge.At = new(0, 143);
        Head.Add(badge);
    }

    public void DeleteTitles() => Head.Clear();

    // ---------------------------------------------------------------- position and traits

    static bool IsCenter(string id) => Store.Text("CenterN_" + Group) == id;

    /// <summary>"Center & Main Dancer".</summary>
    public static string PositionOf(string id) =>
        Both(IsCenter(id) ? 115 : 0, Store.Int("MyPostionN_" + id) is > 0 and var position ? 115 + position : 0);

    public void SetPositionInfo()
    {
        if (Selected is not { } id)
            return;
        if (Idol_Numbers.Count == 1)
        {
            Alone(id);
            Position_t.Row = "2279";
            leaderBtn.CanTap = false;
            return;
        }
        var position = Store.Int("MyPostionN_" + id);
        Position_t.Text = PositionOf(id);
        PositionIconcenter.Active = IsCenter(id);
        PositionIcon.Active = position > 0;
        if (position > 0)
            PositionIcon.Sprite = position_controll.Icon(position);
        NoPosition.Active = !PositionIcon.Active && !PositionIconcenter.Active;
        foreach (var card in Idol_Mem_parent.Below<Idol_Member>())
            card.SetCenterImage();
    }

    public void SetCharacterInfo()
    {
        if (Selected is not { } id)
            return;
        int first = Store.Int("MyCharacerN0_" + id),
            second = Store.Int("MyCharacerN1_" + id);
        Character_t.Text = first < 1 ? "-" : Both(124 + first, second > 0 ? 124 + second : 0);
    }

    /// <summary>Two rows, one of them, or none.</summary>
    static string Both(int a, int b) =>
        string.Join(" & ", new[] { a, b }.Where(row => row > 0).Select(row => text_controll.data_downtown[row]))
            is { Length: > 0 } text
            ? text
            : "-";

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
