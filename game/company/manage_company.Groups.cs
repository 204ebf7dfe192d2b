namespace Lumora;

/// <summary>The group page: a card for every group, for every free place, and for the next place; and all about the current group.</summary>
public partial class manage_company
{
    /// <summary>Each group's most popular member, told by its card.</summary>
    public static string[] Idol_Numbers_List = [];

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

    static int Current => IdolGroup.NowGroup_N;

    static string[] Empty(int groups)
    {
        var list = new string[Math.Max(0, groups)];
        Array.Fill(list, "");
        return list;
    }

    /// <summary>The group tab was opened.</summary>
    public void GroupBtn()
    {
        if (Trainee_select.MadeFirstGroup == 0 && !Tutorial_controll.Runs)
            return;
        if (!manage_controll.GroupOn_b)
        {
            DeleteGroupPrefabs();
            SetGroupsThumnails();
            manage_controll.GroupOn_b = true;
        }
        SetGroupText();
    }

    // ---------------------------------------------------------------- cards

    public void DeleteGroupPrefabs() => GroupParent.Clear();

    public void SetGroupsThumnails()
    {
        if (NumOfGroups < 1)
            return;
        if (Idol_Numbers_List.Length < NumOfGroups)
            Idol_Numbers_List = Empty(NumOfGroups);
        for (var i = 0; i < NumOfGroups; i++)
            Card("IdolGroup", "IdolGroup/" + i, i);
        for (var i = NumOfGroups; i < Group_N_limit; i++)
            Card("IdolGroup_empty", "IdolGroupEmpty" + i, i);
        if (Group_N_limit <= 4)
            Card("IdolGroup_Plus", "IdolGroupPlus", Group_N_limit);
        NewGroupBtn.Active = NumOfGroups < 5;
    }

    void Card(string template, string name, int place)
    {
        var card = Templates.Make("Prefab/MANAGE/" + template);
        card.Name = name;
        card.At = new(325 + 618 * place, 0);
        GroupParent.Add(card);
    }

    /// <summary>The button below does what a tap on the first free place does, or else on the one for sale.</summary>
    public void NewGroupBtn_Click()
    {
        var free = GroupParent.Below<IdolGroupEmpty>().FirstOrDefault();
        if (free != null)
            free.MakeGroup_Btn();
        else
            GroupParent.Below<IdolGroupPlus>().FirstOrDefault()?.BuyOrNowGroupPlus();
    }

    // ---------------------------------------------------------------- the current group

    public void SetGroupText()
    {
        date_controll.month = Store.Int("month_" + Current, 1);
        date_controll.ContractYear = Store.Int("ContractYear" + Current);
        contract_bar.Fill = 1 - (12 * date_controll.ContractYear + date_controll.month - 12) / 48f;
        remain_t.Text = Joins.Say("time_left", 4 - date_controll.ContractYear, 13 - date_controll.month);
        SetGroupNameT();
        SetFans();
        group_profit_t.Text = Money(Group_TotalProfit = Whole("Group_TotalProfit_" + Current));
        Group_TotalAlbum = Whole("all_RS_" + Current);
        group_album_t.Text = Joins.Tidy($"{Group_TotalAlbum:n0}{text_controll.data[461]}");
        fan_club_t.Text = FanClubName = Store.Text("FanClubName_" + Current);
        Best(new_RS_t, "new_all_RS_", 461);
        Best(new_MS_t, "new_all_MS_", 463);
        Best(new_YV_t, "new_all_YV_", 463);
    }

    public void SetGroupNameT() => group_name_t.Text = Store.Text("GroupName_" + Current);

    void SetFans()
    {
        var ids = IdolGroup.Members(Current);
        Int128 all = 0;
        foreach (var id in ids)
            all += Stats.Fans(id);
        AllFan = (long)Int128.Clamp(all, long.MinValue, long.MaxValue);
        AllFanAverage = ids.Count == 0 ? 0 : AllFan / ids.Count;
        group_fan_t.Text = AllFan is >= 1_000_000_000_000_000_000 or < -100
            ? Joins.Tidy("999,999,999,999,999,999+ " + text_controll.data[156])
            : Joins.Tidy($"{AllFan:n0} {text_controll.data[156]}");
        Store.Set(
            "AllFanAverage_" + Current,
            Math.Clamp(MathF.Round(AllFanAverage), int.MinValue, int.MaxValue)
                .ToString("0", System.Globalization.CultureInfo.InvariantCulture)
        );
        Grade.Badge(group_rank, group_rank_plus, AllFanAverage);
    }

    /// <summary>The record of a single album, once there is one.</summary>
    static void Best(Node label, string key, int unit)
    {
        var best = Store.Float(key + Current);
        label.Text =
            best is > 1e18f or < -100 ? Joins.Tidy("999999999999999999" + text_controll.data[unit])
            : best > 0 ? Joins.Tidy($"{best:n0}{text_controll.data[unit]}")
            : "-";
    }

    // ---------------------------------------------------------------- the end of a group

    /// <summary>Its members must find room among the trainees, nothing may be under way, and one group has to stay.</summary>
    public void Expulsion_Notice()
    {
        audio_controll.btn_1();
        if (Store.Int("TraineeMaxint", 30) < Store.Int("NumofTrainees") + Store.Int("NumofIdols_" + Current))
        {
            notification_controll.Show(Notice.NoRoomForMembers);
            return;
        }
        if (Agency.Refuses())
            return;
        if (Store.Int("NumOfGroups") < 2)
            notification_controll.Show(Notice.OnlyGroup);
        else
            ReallyExpulsion.Ask(3, Current < Idol_Numbers_List.Length ? Idol_Numbers_List[Current] : "");
    }

    /// <summary>It has been paid for.</summary>
    public void Expulsion()
    {
        Disbanding.Run(Trainees);
        CompanyHistory_Setting();
        DeleteGroupPrefabs();
        SetGroupsThumnails();
        SetGroupText();
    }
}
