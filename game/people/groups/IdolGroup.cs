using System.Numerics;

namespace Lumora;

/// <summary>
/// A group's card on the group page, named "IdolGroup/2" by its slot: its fans' rank, its three most popular members,
/// its title. A tap makes it the current group.
/// </summary>
public partial class IdolGroup : Component
{
    const int YearsRow = 1366;

    /// <summary>Where the two members of a duo stand, for nobody is in the middle.</summary>
    static readonly Vector2 s_duoLeft = new(-100, -66);
    static readonly Vector2 s_duoRight = new(100, -66);

    /// <summary>The current group has changed; the rooms make their figures anew.</summary>
    public static bool ChangedNowGroup;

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

    Group OwnGroup => new(Name_N_int);

    protected override void FirstFrame()
    {
        Name_N_int = Node.NamedNumber;
        SetName_t();
        SetRankImg();
        GetIdolsNumbers();
        SetTitleIcon();
        SetGender();
    }

    void SetName_t()
    {
        IdolGroupName_t.Text = OwnGroup.Name;
        YellowLine.Active = OwnGroup == Group.Current;
    }

    public void SetNameFromChangeName() => IdolGroupName_t.Text = Group.Current.Name;

    void SetRankImg() => Grade.Back(BackImg, OwnGroup.AverageFans, Grade.GroupCard);

    void SetGender()
    {
        var letters = OwnGroup.Gender switch
        {
            "f" => "W",
            "m" => "M",
            "x" => "WM",
            _ => Gender_t.Text,
        };
        Gender_t.Text = letters;
        Gender_t.Parent!.Sprite = letters switch
        {
            "W" => "ui/box_pink",
            "M" => "ui/box_sky",
            _ => "ui/box_lilac",
        };
    }

    /// <summary>Every contract that a group has seen through earns it a title.</summary>
    void SetTitleIcon()
    {
        var years = OwnGroup.Year / Contract.Years * Contract.Years;
        var title = years > 0 ? Contract.TitleName(OwnGroup[GroupKeys.Title]) : null;
        Years.Active = title != null;
        NumofTitle_t.Text = $"{years:n0}{text_controll.data[YearsRow]}";
        IdolTitle_t.Text = title != null ? $"<{title}>" : "< - >";
    }

    // ---------------------------------------------------------------- members

    void GetIdolsNumbers()
    {
        NumofIdols_t.Text = $"{OwnGroup.Members.Count}/{OwnGroup.MemberLimit}";
        CompareDatas();
    }

    /// <summary>The most popular members are seen, the first of them in the middle.</summary>
    void CompareDatas()
    {
        var byFans = OwnGroup.MembersByFans;
        Number_0 = Fill(Thumnail_0, byFans.ElementAtOrDefault(0));
        Number_1 = Fill(Thumnail_1, byFans.ElementAtOrDefault(1));
        Number_2 = Fill(Thumnail_2, byFans.ElementAtOrDefault(2));
        if (byFans.Count == 2)
        {
            Thumnail_0.Node.At = s_duoLeft;
            Thumnail_1.Node.At = s_duoRight;
        }

        if (byFans.Count > 0 && Name_N_int < manage_company.Idol_Numbers_List.Length)
        {
            var lastOfTheBest = byFans.Last(member => member.RoundedFans == byFans[0].RoundedFans);
            manage_company.Idol_Numbers_List[Name_N_int] = lastOfTheBest.ToString();
        }
    }

    /// <summary>Shows somebody in a thumbnail, or hides it. Gives the id that it shows.</summary>
    static string Fill(GroupThumnailImg thumbnail, Character? who)
    {
        thumbnail.Node.Active = who != null;
        if (who == null)
            return "";

        GroupThumnailImg.Member_Numbers = who.ToString();
        thumbnail.SetCharacterImages();
        return who.ToString();
    }

    // ---------------------------------------------------------------- the current group

    public void SelectGroup_Btn()
    {
        audio_controll.btn_1();
        if (Agency.Refuses(sale: true))
            return;

        Group.Current = OwnGroup;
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
        Scene.Find<manage_company>("MANAGE(Clone)")?.SelectGroup_Btn();
        setIdolsinOffice.OnView?.Manage_GetArray();
        Main_controll._Main_controll2?.SetInvenNotice();
        date_controll.date_update();
        Scene.Find<date_controll>("Text_cont")?.weather_controll();
        training_controll.QuitLessons();
        IFollowsGroup.TellAll();
    }
}
