namespace Lumora;

/// <summary>A group's card on the group page: its fans' rank, its three most popular members, its title. A tap makes it the current group.</summary>
public partial class IdolGroup : Component
{
    /// <summary>The current group's slot, 0 to 4.</summary>
    public static int NowGroup_N
    {
        get => Group.Current.Slot;
        set => Group.Current = new(value);
    }

    /// <summary>The current group has changed; the rooms make their figures anew.</summary>
    public static bool ChangedNowGroup;

    /// <summary>Ids of a group's members in their order.</summary>
    public static List<string> Members(int group) =>
        [
            .. Enumerable
                .Range(0, Store.Int("NumofIdols_" + group))
                .Select(i => Store.Text($"Idol_Member_Numbers_{group}_{i}", "0")),
        ];

    /// <summary>The slot of this card.</summary>
    int Name_N_int;

    Node YellowLine,
        BackImg,
        IdolGroupName_t,
        IdolTitle_t,
        NumofTitle_t,
        Gender_t,
        NumofIdols_t,
        Years;
    GroupThumnailImg Thumnail_0,
        Thumnail_1,
        Thumnail_2;

    protected override void FirstFrame()
    {
        Name_N_int = int.Parse(Node.Name.Split('/')[1]);
        SetName_t();
        CompareDatas(Members(Name_N_int));
        SetTitleIcon();
        Gender_t.Text = Store.Text("Group_Gender_" + Name_N_int) switch
        {
            "f" => "W",
            "m" => "M",
            "x" => "WM",
            _ => Gender_t.Text,
        };
        Gender_t.Parent!.Sprite = Gender_t.Text switch
        {
            "W" => "ui/box_pink",
            "M" => "ui/box_sky",
            _ => "ui/box_lilac",
        };
    }

    void SetName_t()
    {
        IdolGroupName_t.Text = Store.Text("GroupName_" + Name_N_int);
        YellowLine.Active = Name_N_int == NowGroup_N;
    }

    public void SetNameFromChangeName() => IdolGroupName_t.Text = Store.Text("GroupName_" + NowGroup_N);

    // ---------------------------------------------------------------- members

    /// <summary>The frame tells how popular the members are, and the most popular ones are seen, the first of them in the middle.</summary>
    void CompareDatas(List<string> members)
    {
        var fans = members.ToDictionary(id => id, Stats.Fans);
        Int128 all = 0;
        foreach (var f in fans.Values)
            all += f;
        Grade.Back(BackImg, members.Count == 0 ? 0 : (long)(all / members.Count), "_76_");
        NumofIdols_t.Text = $"{members.Count}/{Store.Int("Memeber_N_limit_" + Name_N_int, 5)}";

        var best = members.OrderByDescending(id => fans[id]).Take(3).ToList();
        GroupThumnailImg[] places = [Thumnail_0, Thumnail_1, Thumnail_2];
        for (var i = 0; i < places.Length; i++)
        {
            places[i].Node.Active = i < best.Count;
            if (i < best.Count)
            {
                GroupThumnailImg.Member_Numbers = best[i];
                places[i].SetCharacterImages();
            }
        }
        if (best.Count == 2)
        {
            Thumnail_0.Node.At = new(-100, -66);
            Thumnail_1.Node.At = new(100, -66);
        }
        if (best.Count > 0 && Name_N_int < manage_company.Idol_Numbers_List.Length)
            manage_company.Idol_Numbers_List[Name_N_int] = members.Last(id => fans[id] == fans[best[0]]);
    }

    /// <summary>Every five years a group has earned a title.</summary>
    void SetTitleIcon()
    {
        var years = Store.Int("year_" + Name_N_int) / 5 * 5;
        var title =
            years >= 5 && int.TryParse(Store.Text("GroupTitleNumber" + Name_N_int), out var n) && n is >= 0 and <= 21
                ? 1287 + n
                : 0;
        Years.Active = title > 0;
        NumofTitle_t.Text = $"{years:n0}{text_controll.data[1366]}";
        IdolTitle_t.Text = title > 0 ? $"<{text_controll.data[title]}>" : "< - >";
    }

    // ---------------------------------------------------------------- the current group

    public void SelectGroup_Btn()
    {
        audio_controll.btn_1();
        if (Agency.Refuses(sale: true))
            return;
        Store.Set("NowGroup_N", NowGroup_N = Name_N_int);
        Follow();
        foreach (var card in Node.Parent!.Below<IdolGroup>())
            card.YellowLine.Active = card == this;
        SetName_t();
    }

    /// <summary>Everything that shows the current group, or is busy with it, follows a change.</summary>
    public static void Follow()
    {
        ChangedNowGroup = true;
        Scene.Find<Company_controll>("INFO")?.SetFirstGroupName();
        if (Scene.Find("MANAGE(Clone)") is { } manage)
        {
            if (manage.Get<manage_Group>() is { } members)
            {
                members.SetArrayLength();
                members.DeleteCharacterBoxes();
                members.SetCharacterBoxes();
                manage.Get<manage_Trainee>()?.ReInstantBoxes();
                members.SetDataAtFirst();
                members.GetIdolsTitle();
            }
            manage.Get<manage_company>()?.SetGroupText();
            manage.Get<manage_controll>()?.SetLightStickImg();
        }
        setIdolsinOffice.OnView?.Manage_GetArray();
        Scene.Find<Main_controll>("Main_panel")?.SetInvenNotice();
        date_controll.date_update();
        Scene.Find<date_controll>("Text_cont")?.weather_controll();
        training_controll.QuitLessons();
        foreach (var place in Main_controll.Main_Panel.Below<IFollowsGroup>().ToArray())
            place.GroupChanged();
    }
}
