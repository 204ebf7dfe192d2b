namespace Lumora;

/// <summary>
/// What every agency begins with. Who leaves the tutorial early finds it done, since there is no later way to the
/// first group.
/// </summary>
static class Founding
{
    const long StartMoney = 10_000_000;

    const string AgencyNameRow = "1113";
    const string GroupNameRow = "1130";

    /// <summary>Places of the first members in the roster.</summary>
    static readonly int[] s_firstMembers = [0, 3, 4];

    /// <summary>The agency has a name, its first line of history, and money to begin with.</summary>
    public static void Found(string name)
    {
        Company.Name = name;

        CallTime.GetNetworkTime();
        var today = CallTime.local.Date;
        manage_company.CompanyStartTime = today;
        if (Company.History == Company.NoHistory)
            Company.History = new HistoryLine(
                $"{today.Year}",
                $"{today.Month}",
                name,
                HistoryEvent.AgencyFounded
            ).ToString();

        Money_controll.living = StartMoney;
        Money_controll.G_controll();
    }

    /// <summary>
    /// Founds the agency, casts the first trainees and forms the first group, as far as that has not been done. It is
    /// spread over frames, so that none is long.
    /// </summary>
    public static void Complete(Action then)
    {
        if (Trainee_select.MadeFirstGroup != Trainee_select.FirstGroupMissing)
        {
            Finish(then);
            return;
        }

        if (Company.Name == "")
            Found(Texts.Get(AgencyNameRow));

        if (Roster.Count == 0)
            gacha_controll.Gacha_InternetCasting();

        var unseen = Main_controll.Main_Panel.Add(new Node("Founding") { Alpha = 0 });
        Scene.After(0, () => OpenManagePanel(unseen, then));
    }

    static void OpenManagePanel(Node unseen, Action then)
    {
        Main_controll.Open("Prefab/MANAGE", unseen.Name);
        Scene.After(0, () => FormGroup(unseen, then));
    }

    /// <summary>With the panel that forms every group.</summary>
    static void FormGroup(Node unseen, Action then)
    {
        MakeGroup.NewGroup_N = 0;
        MakeGroup.SelectedGender = MakeGroup.Mixed;
        MakeGroup.NewGroupName = Texts.Get(GroupNameRow);

        var select = Main_controll.Open("Prefab/TRAINEE_SELECT", unseen.Name).Get<Trainee_select>()!;
        Scene.Settle();
        select.Selected_Number.AddRange(s_firstMembers.Select(place => Roster.Trainees[place]));
        select.AtCompanyOK_Btn();

        unseen.Remove();
        Finish(then);
    }

    static void Finish(Action then)
    {
        Trainee_select.MadeFirstGroup = Trainee_select.FirstGroupSeen;
        then();
    }
}
