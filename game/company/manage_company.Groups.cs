namespace Lumora;

/// <summary>
/// The group page: a card for every group, for every free slot and for the next slot; and all about the current group.
/// </summary>
public partial class manage_company
{
    const int FirstCardX = 325;
    const int CardDistance = 618;
    const int MonthsInAYear = 12;

    /// <summary>A total below this has overflowed, and is shown as the most that there can be.</summary>
    const int LeastSoundTotal = -100;

    /// <summary>The id of each group's most popular member, told by its card.</summary>
    public static string[] Idol_Numbers_List = [];

    /// <summary>Fans of the current group as last shown, together and for each member.</summary>
    public static long AllFan,
        AllFanAverage;

    /// <summary>Its profit and album sales as last shown.</summary>
    public static long Group_TotalProfit,
        Group_TotalAlbum;

    Node GroupParent,
        contract_bar,
        remain_t,
        group_name_t,
        group_fan_t,
        group_rank,
        group_rank_plus,
        group_profit_t,
        group_album_t,
        fan_club_t,
        new_RS_t,
        new_MS_t,
        new_YV_t,
        NewGroupBtn;

    /// <summary>What is left of the contract, as last shown.</summary>
    int remainYear,
        remainMonth;

    public static string FanClubName
    {
        get => Group.Current.FanClub;
        set => Group.Current.FanClub = value;
    }

    /// <summary>The group tab was opened.</summary>
    public void GroupBtn()
    {
        if (Trainee_select.MadeFirstGroup == Trainee_select.FirstGroupMissing && !Tutorial_controll.Runs)
            return;

        if (!manage_controll.GroupOn_b)
        {
            RenewCards();
            manage_controll.GroupOn_b = true;
        }

        SetGroupText();
    }

    // ---------------------------------------------------------------- cards

    /// <summary>The groups have changed: their next cards tell who is most popular in each.</summary>
    public static void ForgetMostPopular() => Idol_Numbers_List = [.. Group.All.Select(_ => "")];

    public void RenewCards()
    {
        DeleteGroupPrefabs();
        SetGroupsThumnails();
    }

    public void DeleteGroupPrefabs() => GroupParent.Clear();

    public void SetGroupsThumnails()
    {
        if (NumOfGroups < 1)
            return;

        if (Idol_Numbers_List.Length < NumOfGroups)
            ForgetMostPopular();

        foreach (var group in Group.All)
            AddCard("IdolGroup", "IdolGroup/" + group, group.Slot);

        for (var slot = NumOfGroups; slot < Group_N_limit; slot++)
            AddCard("IdolGroup_empty", "IdolGroupEmpty" + slot, slot);

        if (Group_N_limit < Group.MostGroups)
            AddCard("IdolGroup_Plus", "IdolGroupPlus", Group_N_limit);

        NewGroupBtn.Active = NumOfGroups < Group.MostGroups;
    }

    void AddCard(string template, string name, int slot)
    {
        var card = Templates.Make("Prefab/MANAGE/" + template);
        card.Name = name;
        card.At = new(FirstCardX + CardDistance * slot, 0);
        GroupParent.Add(card);
    }

    /// <summary>The button below does what a tap on the first free slot does, or else on the one for sale.</summary>
    public void NewGroupBtn_Click()
    {
        if (GroupParent.Below<IdolGroupEmpty>().FirstOrDefault() is { } free)
            free.MakeGroup_Btn();
        else
            GroupParent.Below<IdolGroupPlus>().FirstOrDefault()?.BuyOrNowGroupPlus();
    }

    // ---------------------------------------------------------------- the current group

    /// <summary>Another group is the current one: all pages of the panel follow.</summary>
    public void SelectGroup_Btn()
    {
        Node.Get<manage_Group>()?.Renew();
        Node.Get<manage_Trainee>()?.ReInstantBoxes();
        SetGroupText();
        Node.Get<manage_controll>()?.SetLightStickImg();
    }

    public void SetGroupText()
    {
        var group = Group.Current;
        SetGroupNameT();
        fan_club_t.Text = FanClubName;
        SetContract(group);
        SetFans(group);
        SetAchievements(group);
    }

    public void SetGroupNameT() => group_name_t.Text = Group.Current.Name;

    void SetContract(Group group)
    {
        // The bar stays full through the first year and empties over the other four.
        const int lastYear = Contract.Years - 1;
        var monthsAfterFirstYear = MonthsInAYear * (group.ContractYear - 1) + group.Month;
        contract_bar.Fill = 1 - (float)monthsAfterFirstYear / (MonthsInAYear * lastYear);
        remainYear = lastYear - group.ContractYear;
        remainMonth = MonthsInAYear + 1 - group.Month;
        remain_t.Text = Joins.Say("time_left", remainYear, remainMonth);
    }

    void SetFans(Group group)
    {
        AllFan = group.TotalFans;
        AllFanAverage = group.AverageFans;

        var fans = AllFan is > MostShown or < LeastSoundTotal ? $"{MostShown:n0}+" : $"{AllFan:n0}";
        group_fan_t.Text = Joins.Tidy($"{fans} {text_controll.data[FansRow]}");
        SetRankImg();

        var average = int.CreateSaturating((float)AllFanAverage);
        group[GroupKeys.ShownAverageFans] = Stored.Write(average);
    }

    public void SetRankImg() => Grade.Badge(group_rank, group_rank_plus, AllFanAverage);

    void SetAchievements(Group group)
    {
        GroupMoneySetting();
        Group_TotalAlbum = Stored.ParseRounded(group[GroupKeys.TotalAlbumSales]);
        group_album_t.Text = Copies(Group_TotalAlbum);

        new_RS_t.Text = BestOfAnAlbum(group[GroupKeys.BestRecordSales], Joins.CopiesRow);
        new_MS_t.Text = BestOfAnAlbum(group[GroupKeys.BestStreams], Joins.TimesRow);
        new_YV_t.Text = BestOfAnAlbum(group[GroupKeys.BestVideoViews], Joins.TimesRow);
    }

    public void GroupMoneySetting()
    {
        Group_TotalProfit = Math.Min(Stored.ParseRounded(Group.Current[GroupKeys.TotalProfit]), MostShown);
        group_profit_t.Text = MoneyWords.CompanyProfit(Group_TotalProfit);
        CheerFor(Group_TotalProfit, from: GroupProfitCheered);
    }

    /// <summary>The record of a single album with its unit; a dash until there is one.</summary>
    static string BestOfAnAlbum(float best, int unitRow)
    {
        var unit = text_controll.data[unitRow];
        return best switch
        {
            > MostShown or < LeastSoundTotal => Joins.Tidy($"{MostShown}{unit}"),
            > 0 => Joins.Tidy($"{best:n0}{unit}"),
            _ => "-",
        };
    }

    // ---------------------------------------------------------------- the end of a group

    /// <summary>Its members must find room among the trainees, nothing may be under way, one group must stay.</summary>
    public void Expulsion_Notice()
    {
        var group = Group.Current;
        if (!Roster.HasRoomFor(group.MemberCount))
        {
            notification_controll.Show(Notice.NoRoomForMembers);
            return;
        }

        audio_controll.btn_1();
        if (Agency.Refuses())
            return;

        if (NumOfGroups <= 1)
        {
            notification_controll.Show(Notice.OnlyGroup);
            return;
        }

        var mostPopular = Character.Parse(Idol_Numbers_List.ElementAtOrDefault(group.Slot));
        var speaker = mostPopular ?? group.Leader ?? group.Members.FirstOrDefault();
        ReallyExpulsion.Ask(ReallyExpulsion.About.Disband, speaker);
    }

    /// <summary>It has been paid for.</summary>
    public void Expulsion()
    {
        Main_controll.Expulsion();
        ShowNews();
    }

    /// <summary>A group has gone, or signed again: history, cards and the current group are shown as they are now.</summary>
    public void ShowNews()
    {
        CompanyHistory_Setting();
        RenewCards();
        SetGroupText();
    }
}
