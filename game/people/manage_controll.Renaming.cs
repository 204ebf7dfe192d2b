namespace Lumora;

/// <summary>Renames idols, groups, the agency and fan clubs.</summary>
public partial class manage_controll
{
    /// <summary>Something that can be renamed, and the window's words for it.</summary>
    sealed record Renaming(int Number, int TitleRow, int PurposeRow, int HintRow);

    static readonly Renaming s_idol = new(1, TitleRow: 421, PurposeRow: 422, HintRow: 423);
    static readonly Renaming s_group = new(2, TitleRow: 424, PurposeRow: 425, HintRow: 426);
    static readonly Renaming s_agency = new(3, TitleRow: 427, PurposeRow: 428, HintRow: 429);
    static readonly Renaming s_fanClub = new(4, TitleRow: 703, PurposeRow: 704, HintRow: 1208);

    /// <summary>What the window renames: 1 an idol, 2 the group, 3 the agency, 4 the fan club.</summary>
    public static int Manage_Change_N;

    /// <summary>A new group still needs its fan club's name and its light stick.</summary>
    public static bool NewGroup;

    Node NameChangeWin,
        NewText,
        Title_t,
        LittleTitle_t,
        Back_t,
        ChangeNameExit_Btn,
        Peek;

    static Character? ShownIdol => Character.Parse(Idol_Member.Idol_Numbers);

    static bool Renames(Renaming what) => Manage_Change_N == what.Number;

    // ---------------------------------------------------------------- asking for a name

    public void ChangeStageName_Panel_1()
    {
        audio_controll.btn_1();
        if (ShownIdol != null)
            AskForName(s_idol);
    }

    public void ChangeGroupName_Panel_3()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            ChangeNameExit_Btn.Active = true;
        else
            AskForName(s_group);
    }

    public void ChangeCompanyName_Panel_3()
    {
        audio_controll.btn_1();
        AskForName(s_agency);
    }

    public void ChangeFanClubName_Panel_3()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Allows(GuideStep.FanClub))
            return;

        AskForName(s_fanClub);
        if (Tutorial_controll.Runs)
            GuideInto(NameChangeWin, arrowX: 572, arrowY: 165);
    }

    void AskForName(Renaming what)
    {
        NewText.Text = "";
        Manage_Change_N = what.Number;
        Title_t.Row = $"{what.TitleRow}";
        LittleTitle_t.Row = $"{what.PurposeRow}";
        Back_t.Row = $"{what.HintRow}";

        if (what == s_idol && ShownIdol is { } idol)
            Wardrobe.Dress(Peek, idol);
        else
            Peek.Person.Who = "manager/" + manager_N;

        OpenWindow(NameChangeWin, ChangeNameExit_Btn, ExitNameWin);
    }

    /// <summary>A new group cannot do without what a window asks for, so then there is no way out of it.</summary>
    static void OpenWindow(Node window, Node exitButton, Action exit)
    {
        exitButton.Active = !NewGroup;
        window.Active = true;
        if (NewGroup)
            Panels.Enter(window, null, true, nameof(NewGroup));
        else
            Panels.Enter(window, exit, holds: true);
    }

    static void CloseWindow(Node window)
    {
        window.Active = false;
        Panels.Leave(window);
    }

    // ---------------------------------------------------------------- the answer

    public void OK_ChangeName()
    {
        audio_controll.btn_1();
        var name = NewText.Text;
        if (name == "")
        {
            NewText.Get<Entry>()!.Focus();
            return;
        }

        if (Names.Refuses(name))
            return;

        Rename(name);
        WriteXml();
        ExitNameWin();
        if (Renames(s_fanClub))
            GoOnAfterFanClub();
    }

    static void Rename(string name)
    {
        if (Renames(s_idol))
            ShownIdol?.ChosenName = name;
        else if (Renames(s_group))
            Group.Current.Name = name;
        else if (Renames(s_agency))
            Company.Name = name;
        else if (Renames(s_fanClub))
            Group.Current.FanClub = name;
    }

    /// <summary>Shows the new name wherever the old one stood. No file is written.</summary>
    void WriteXml()
    {
        if (Renames(s_idol))
            MembersPage.SetStageName();
        else if (Renames(s_group))
            ShowGroupName();
        else if (Renames(s_agency))
            CompanyPages.SetCompanyText();
        else if (Renames(s_fanClub))
            CompanyPages.SetGroupText();
    }

    void ShowGroupName()
    {
        Scene.Find<Company_controll>("INFO")?.SetText();
        CompanyPages.SetGroupNameT();
        MembersPage.SetGroupNameT();
        Scene.Find<IdolGroup>("IdolGroup/" + Group.Current)?.SetNameFromChangeName();
    }

    void GoOnAfterFanClub()
    {
        Tutorial_controll.Advance();
        Tutorial_controll.DimBehind(Node);
        if (NewGroup)
            LightStickBtn();
    }

    public void ExitNameWin()
    {
        audio_controll.btn_1();
        NewText.Text = "";
        CloseWindow(NameChangeWin);
    }
}
