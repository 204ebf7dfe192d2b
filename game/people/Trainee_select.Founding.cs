/*
 * Turns the ids in Selected_Number into members of a group once the player confirms.
 * AtCompanyOK_Btn takes one of three ways: Found, FoundFirst or AddMembers. Each works out
 * New_NumofIdols and then calls OK_Btn, which stores the count, moves the ids, redraws the manage
 * page and removes the dialog. The group's own keys end in its slot, read through Group, so Begin
 * has to switch IdolGroup.NowGroup_N before anything is written for a new group.
 */
namespace Lumora;

/// <summary>The ticked trainees become idols: of a new group, of the tutorial's first one, or of the current group.</summary>
public partial class Trainee_select
{
    /// <summary>What a new group begins with, by the names of the keys before its slot: its calendar, and in the end all else.</summary>
    static readonly (string Key, object Value)[] s_calendar =
    [
        ("ContractYear", 0),
        ("ContractCheck", 1),
        ("year_", 0),
        ("month_", 1),
    ];
    /// <summary>
    /// The C# type of a value decides how it is stored: 0 as int, 0f as float, "0" as text. The 5
    /// for Memeber_N_limit_ is the default that Plus_member and Most fall back on; writing it takes
    /// back places bought earlier in this slot.
    /// </summary>
    static readonly (string Key, object Value)[] s_else =
    [
        ("Eventfestival", 0),
        ("Eventfestival_b", 0),
        ("EventVera", 0),
        ("EventVera_b", 0),
        ("EventHomeMaster", 0),
        ("EventHomMaster_b", 0),
        ("NumofTitle", 0),
        ("GroupTitleNumber", ""),
        ("all_RS_", "0"),
        ("Group_TotalProfit_", "0"),
        ("new_all_RS_", 0f),
        ("new_all_MS_", 0f),
        ("new_all_YV_", 0f),
        ("SanginApear_", 0),
        ("AkYukDaeApear_", 0),
        ("Sche_Made_", 0),
        ("ConcertTimes_", 0),
        ("album_N", 0),
        ("Memeber_N_limit_", 5),
    ];

    /// <summary>How many members the group has afterwards.</summary>
    int New_NumofIdols;

    /// <summary>
    /// Puts the current slot behind each key, so "year_" in slot 2 becomes "year_2". A value that
    /// is neither int nor float must be a string, or the cast throws.
    /// </summary>
    static void Write((string Key, object Value)[] keys)
    {
        foreach (var (key, value) in keys)
            if (value is int i)
                Store.Set(key + Group, i);
            else if (value is float f)
                Store.Set(key + Group, f);
            else
                Store.Set(key + Group, (string)value);
    }

    public void AtCompanyOK_Btn()
    {
        // Another tap after the dialog is removed would count the ticked ones again: 3 members and
        // 2 ticked make 5, then 7.
        if (Node.Removed)
            return;
        var founds = Founds;
        // Joining with nobody ticked is let through and leaves the count as it was.
        if ((founds || Tutorial_controll.Runs) && Selected_Number.Count == 0)
        {
            audio_controll.btn_1();
            Alert(431);
            return;
        }
        // An open group page goes before the tutorial, so FoundFirst runs only when that page is
        // not shown.
        if (founds)
            Found();
        else if (Tutorial_controll.Runs)
            FoundFirst();
        else
            AddMembers();
    }

    void Found()
    {
        Begin();
        Write(s_else);
        // Raised before OK_Btn, because SaveData sizes the list of groups by it.
        Store.Set("NumOfGroups", ++manage_company.NumOfGroups);
        New_NumofIdols = Selected_Number.Count;
        Baptise();
        // The stored flag lets topic 11 come with the first group founded this way and not with
        // later ones.
        if (Store.Int("SecondGroup") < 1)
        {
            Store.Set("SecondGroup", 1);
            date_controll.NewTopicOnce(11);
        }
        OK_Btn();
        manage_controll.NewGroup = true;
        Manage?.Get<manage_controll>()?.ChangeFanClubName_Panel_3();
    }

    void FoundFirst()
    {
        if (Manage is { } manage)
            Tutorial_controll.TutorialObj?.Gray_panel?.MoveTo(manage);
        // The keys of s_else are not written on this path; a member limit that was never stored
        // reads as 5.
        Begin();
        New_NumofIdols = Selected_Number.Count;
        Store.Set("NumOfGroups", manage_company.NumOfGroups = 1);
        Baptise();
        Tutorial_controll.TutorialObj?.NextBtn();
        OK_Btn();
    }

    /// <summary>The new group is the current one from now on, with a calendar of its own.</summary>
    static void Begin()
    {
        IdolGroup.NowGroup_N = MakeGroup.NewGroup_N;
        Write(s_calendar);
        date_controll.date_update();
        Scene.Find<date_controll>("Text_cont")?.weather_controll();
    }

    static void Baptise()
    {
        Store.Set("GroupName_" + Group, MakeGroup.NewGroupName);
        Store.Set("Group_Gender_" + Group, MakeGroup.SelectedGender);
        manage_company.Remember(MakeGroup.NewGroupName, 1);
    }

    /// <summary>With more members the month is planned anew.</summary>
    void AddMembers()
    {
        // The old count must be read here, before OK_Btn overwrites the same key with the sum.
        New_NumofIdols = Store.Int("NumofIdols_" + Group) + Selected_Number.Count;
        Store.Set("Sche_Made_" + Group, 0);
        OK_Btn();
    }

    // ---------------------------------------------------------------- what all three end with

    void OK_Btn()
    {
        audio_controll.btn_1();
        Store.Set("NumofIdols_" + Group, New_NumofIdols);
        if (Tutorial_controll.Runs)
            ShowFirstGroup();
        SaveData();
        SetMembersToIdol();
        // The page is redrawn only after SetMembersToIdol has stored the members, and the old
        // boxes go before new ones are set.
        if (Manage?.Get<manage_Group>() is { } page)
        {
            page.SetArrayLength();
            page.DeleteCharacterBoxes();
            page.SetCharacterBoxes();
            Roster?.ReInstantBoxes();
            page.SetDataAtFirst();
        }
        IdolGroup.ChangedNowGroup = true;
        setIdolsinOffice.OnView?.Manage_GetArray();
        Manage?.Get<manage_company>()?.SetGroupText();
        // A static, so it would otherwise keep the number of trainees shown after the dialog is
        // gone.
        instant_time = 0;
        Node.Remove();
    }

    static void ShowFirstGroup()
    {
        Scene.Find("FirstMake_btn(Clone)")?.Remove();
        // TraineeBox lets a trainee be opened during the tutorial only while this is 1.
        Store.Set("MadeFirstGroup", MadeFirstGroup = 1);
        Manage?.Get<manage_controll>()?.FirstGroupMade();
        Scene.Find<Company_controll>("INFO")?.SetFirstGroupName();
        setting_controll.Talkbox?.InvokeAgain();
    }

    static void SaveData()
    {
        // The tutorial's group takes slot 0, and SetMembersToIdol, which runs next, writes its
        // members there.
        if (Tutorial_controll.Runs)
            IdolGroup.NowGroup_N = 0;
        if (!manage_controll.GroupOn_b)
            return;
        Store.Set("NumOfGroups", manage_company.NumOfGroups);
        Store.Set("NowGroup_N", Group);
        // One empty text for each group: 3 groups give a list of three.
        manage_company.Idol_Numbers_List = [.. Enumerable.Repeat("", manage_company.NumOfGroups)];
        Scene.Find<Company_controll>("INFO")?.SetText();
        if (!Tutorial_controll.Runs && Manage?.Get<manage_company>() is { } company)
        {
            company.DeleteGroupPrefabs();
            company.SetGroupsThumnails();
        }
    }

    /// <summary>The ticked trainees leave the roster and stand behind those who are members already.</summary>
    void SetMembersToIdol()
    {
        // The new count less the ticked ones is the old count: 5 - 2 keeps three members, and the
        // ticked follow at places 3 and 4 in the order of ticking. A new group keeps none. ToList
        // fixes the result before the roster and the keys change.
        var members = IdolGroup
            .Members(Group)
            .Take(New_NumofIdols - Selected_Number.Count)
            .Concat(Selected_Number)
            .ToList();
        foreach (var id in Selected_Number)
        {
            // Expulsion takes no argument, so the id is handed over through this static before
            // each call.
            TraineeBox.ThisTraineeNumbers = id;
            DeleteSelectedAtTrainee();
        }
        for (var i = 0; i < members.Count; i++)
            Store.Set($"Idol_Member_Numbers_{Group}_{i}", members[i]);
    }

    static void DeleteSelectedAtTrainee() => Roster?.Expulsion();
}
