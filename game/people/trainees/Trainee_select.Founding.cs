namespace Lumora;

/// <summary>The ticked trainees become idols: of a new group, of the tutorial's first, or of the current one.</summary>
public partial class Trainee_select
{
    public const int FirstGroupMissing = 0;
    public const int FirstGroupFormed = 1;
    public const int FirstGroupSeen = 2;

    const string PickSomebodyRow = "431";

    /// <summary>Whether the first group is missing, has just been formed, or has been seen by the player.</summary>
    public static int MadeFirstGroup
    {
        get => Store.Int("MadeFirstGroup");
        set => Store.Set("MadeFirstGroup", value);
    }

    public void AtCompanyOK_Btn()
    {
        if (Node.Removed)
            return;

        var isNewGroup = Founds || Tutorial_controll.Runs;
        if (isNewGroup && Selected_Number.Count == 0)
        {
            audio_controll.btn_1();
            Alert(PickSomebodyRow);
            return;
        }

        if (Founds)
            FoundAnother();
        else if (Tutorial_controll.Runs)
            FoundFirst();
        else
            AddMembers();
    }

    void FoundAnother()
    {
        Found(new Group(MakeGroup.NewGroup_N));
        Group.Count++;
        if (Store.Int("SecondGroup") < 1)
        {
            Store.Set("SecondGroup", 1);
            NewTopic.Find(Topic.FriendlyRivals);
        }

        OK_Btn();
        IdolGroup.Follow();
        manage_controll.NewGroup = true;
        Manage?.Get<manage_controll>()?.ChangeFanClubName_Panel_3();
    }

    void FoundFirst()
    {
        if (Manage is { } manage)
            Tutorial_controll.TutorialObj?.Gray_panel?.MoveTo(manage);

        Found(Group.First);
        Group.Count = 1;
        Tutorial_controll.Advance();
        OK_Btn();
        IdolGroup.Follow();
        Tutorial_controll.Reconsider();
    }

    /// <summary>The new group is the current one from now on, with a calendar of its own.</summary>
    void Found(Group group)
    {
        group.Found();
        Group.Current = group;
        group.Name = MakeGroup.NewGroupName;
        group.Gender = MakeGroup.SelectedGender;
        group[GroupKeys.FirstStickIsFree] = 1;
        SetMembersToIdol(behind: []);
        manage_company.Remember(group.Name, HistoryEvent.GroupFormed);
    }

    /// <summary>The new members stand behind the others, and the month is planned anew.</summary>
    void AddMembers()
    {
        var group = Group.Current;
        SetMembersToIdol(behind: group.Members);
        group.ForgetOffer();
        OK_Btn();
        RenewFigures();
    }

    /// <summary>The group is the same, so nothing that it is busy with has to stop.</summary>
    static void RenewFigures()
    {
        Manage?.Get<manage_company>()?.SelectGroup_Btn();
        IdolGroup.ChangedNowGroup = true;
        setIdolsinOffice.OnView?.Manage_GetArray();
    }

    void SetMembersToIdol(IReadOnlyList<Character> behind)
    {
        Group.Current.Members = [.. behind, .. Selected_Number];
        foreach (var idol in Selected_Number)
            idol.KeepGainedStyle();
    }

    // ---------------------------------------------------------------- what all three end with

    void OK_Btn()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            ShowFirstGroup();

        SaveData();
        DeleteSelectedAtTrainee();
        Close();
    }

    static void ShowFirstGroup()
    {
        Scene.Find("FirstMake_btn(Clone)")?.Remove();
        MadeFirstGroup = FirstGroupFormed;
        Manage?.Get<manage_controll>()?.FirstGroupMade();
        Scene.Find<Company_controll>("INFO")?.SetFirstGroupName();
        Talkbox_controll.Bubble.InvokeAgain();
    }

    /// <summary>The page of the groups follows, once it has been built.</summary>
    static void SaveData()
    {
        if (!manage_controll.GroupOn_b)
            return;

        manage_company.ForgetMostPopular();
        Scene.Find<Company_controll>("INFO")?.SetText();
        if (!Tutorial_controll.Runs)
            Manage?.Get<manage_company>()?.RenewCards();
    }

    /// <summary>Who has become an idol leaves the roster.</summary>
    void DeleteSelectedAtTrainee()
    {
        foreach (var trainee in Selected_Number)
        {
            TraineeBox.ThisTrainee = trainee;
            Page?.Expulsion();
        }
    }
}
