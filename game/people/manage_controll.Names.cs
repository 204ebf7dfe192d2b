/*
 * One window serves four kinds of names. The button methods pass a mode and a title row to Rename,
 * which remembers the mode in Manage_Change_N; OK_ChangeName later uses it to pick the store key
 * and the displays to renew. While NewGroup is set the window offers no way out, and naming the
 * fan club leads straight on to the light stick, whose OK clears the flag.
 */
namespace Lumora;

/// <summary>Renames idols, groups, the agency and fan clubs.</summary>
public partial class manage_controll
{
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

    public void ChangeStageName_Panel_1()
    {
        audio_controll.btn_1();
        NewText.Text = "";
        // Without a current idol there is no id to store the name under, so the window stays shut.
        if (Idol_Member.Idol_Numbers != "")
            Rename(1, 421);
    }

    public void ChangeGroupName_Panel_3()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            ChangeNameExit_Btn.Active = true;
        else
            Rename(2, 424);
    }

    public void ChangeCompanyName_Panel_3()
    {
        audio_controll.btn_1();
        Rename(3, 427);
    }

    public void ChangeFanClubName_Panel_3()
    {
        audio_controll.btn_1();
        // While the tutorial runs, the fan club can be renamed only at step 16.
        if (Tutorial_controll.Runs && !Tutorial_controll.AtStep(16))
            return;
        Rename(4, 703);
        if (Tutorial_controll.Runs)
        {
            Point(572, 165);
            Scene.Find("TUTO_editBtn(Clone)")?.Remove();
            Dim(NameChangeWin);
        }
    }

    /// <summary>Opens the window with its title, what the name is for, and what to do.</summary>
    void Rename(int mode, int title)
    {
        Manage_Change_N = mode;
        Title_t.Row = $"{title}";
        LittleTitle_t.Row = $"{title + 1}";
        Back_t.Row = mode == 4 ? "1208" : $"{title + 2}";
        // Only an idol with a numeric id is shown in person; in the other cases the agency's
        // current manager stands there.
        if (mode == 1 && int.TryParse(Idol_Member.Idol_Numbers, out var idol))
            Wardrobe.Dress(Peek, idol);
        else
            Peek.Person.Who = "manager/" + Store.Int("manager_N");
        ChangeNameExit_Btn.Active = !NewGroup;
        NameChangeWin.Active = true;
        // For a new group the panel gets no exit action, matching the hidden exit button.
        Panels.Enter(NameChangeWin, NewGroup ? null : ExitNameWin, true, NewGroup ? nameof(NewGroup) : null);
    }

    public void OK_ChangeName()
    {
        audio_controll.btn_1();
        var name = NewText.Text;
        // An empty or refused name leaves the window open and stores nothing.
        if (name == "")
            return;
        if (Names.Refuses(name))
            return;
        var group = IdolGroup.NowGroup_N;
        switch (Manage_Change_N)
        {
            case 1:
                // Idol names are kept by idol id, group and fan club names by group number, and
                // the agency has a single key.
                Store.Set("Me_Idol_stagename" + Idol_Member.Idol_Numbers, name);
                Group.SetStageName();
                break;
            case 2:
                Store.Set("GroupName_" + group, name);
                Scene.Find<Company_controll>("INFO")?.SetText();
                Company.SetGroupNameT();
                Group.SetGroupNameT();
                Scene.Find<IdolGroup>("IdolGroup/" + group)?.SetNameFromChangeName();
                break;
            case 3:
                Store.Set("CompanyName", name);
                Company.SetCompanyText();
                break;
            case 4:
                Store.Set("FanClubName_" + group, name);
                Company.SetGroupText();
                break;
        }
        ExitNameWin();
        // Closing the window does not reset the mode, so it can still be read here. Only the fan
        // club's name has a sequel.
        if (Manage_Change_N != 4)
            return;
        if (Tutorial_controll.Runs)
        {
            // The guide moves on before LightStickBtn, which asks it whether the light stick step
            // is allowed.
            NextStep();
            Dim(Node);
        }
        if (NewGroup)
            LightStickBtn();
    }

    public void ExitNameWin()
    {
        audio_controll.btn_1();
        NewText.Text = "";
        NameChangeWin.Active = false;
        Panels.Leave(NameChangeWin);
    }
}
