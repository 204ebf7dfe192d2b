namespace Lumora;

/// <summary>Renames idols, groups, the agency and fan clubs.</summary>
public partial class manage_controll
{
    /// <summary>What the window renames: 1 an idol, 2 the group, 3 the agency, 4 the fan club.</summary>
    public static int Manage_Change_N;
    /// <summary>A new group still needs its fan club's name and its light stick.</summary>
    public static bool NewGroup;

    /// <summary>Signs that separate names where the store keeps several in one text.</summary>
    public static bool Forbidden(string name) => name.IndexOfAny(['/', '_', '=', ':', ',']) >= 0;

    Node NameChangeWin, NewText, Title_t, LittleTitle_t, Back_t, ChangeNameExit_Btn;

    public void ChangeStageName_Panel_1() { audio_controll.btn_1(); NewText.Text = ""; Rename(1, 421, 422, 423); }
    public void ChangeGroupName_Panel_3() { audio_controll.btn_1(); if (Guided) ChangeNameExit_Btn.Active = true; else Rename(2, 424, 425, 426); }
    public void ChangeCompanyName_Panel_3() { audio_controll.btn_1(); Rename(3, 427, 428, 429); }

    public void ChangeFanClubName_Panel_3()
    {
        audio_controll.btn_1(); if (Guided && !AtStep(16)) return;
        Rename(4, 703, 704, 1208);
    }

    void Rename(int mode, int title, int caption, int hint)
    {
        Manage_Change_N = mode; Title_t.Row = $"{title}"; LittleTitle_t.Row = $"{caption}"; Back_t.Row = $"{hint}";
        ChangeNameExit_Btn.Active = !NewGroup; NameChangeWin.Active = true;
        Panels.Enter(NameChangeWin, NewGroup ? null : ExitNameWin, true);
    }

    public void ExitNameWin() { audio_controll.btn_1(); NewText.Text = ""; NameChangeWin.Active = false; }
}
