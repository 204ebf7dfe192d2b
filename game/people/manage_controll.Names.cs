namespace Lumora;

/// <summary>Renames idols, groups, the agency and fan clubs.</summary>
public partial class manage_controll
{
    /// <summary>A new group still needs its fan club's name and its light stick.</summary>
    public static bool NewGroup;

    Node NameChangeWin, ChangeNameExit_Btn;

    public void ChangeStageName_Panel_1() { }
    public void ChangeGroupName_Panel_3() { }
    public void ChangeCompanyName_Panel_3() { }
    public void ChangeFanClubName_Panel_3() { }
    public void ExitNameWin() { }
}
