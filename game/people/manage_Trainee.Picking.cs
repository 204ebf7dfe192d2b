using SkiaSharp;

namespace Lumora;

/// <summary>Several trainees at once: to be released, or to hand their abilities on to a member.</summary>
public partial class manage_Trainee
{
    const int Release = 1,
        Transfer = 2;

    /// <summary>What trainees are picked for: 0 nothing, 1 to be released, 2 to hand on their abilities.</summary>
    public static int SelectExpultsion_b;

    /// <summary>Ids of the picked ones in the order of picking, one list for each purpose.</summary>
    public static readonly List<string> SelectExpultsion_list = [],
        SelectAbilityTransfer_list = [];

    /// <summary>The page takes on the colour of what will happen.</summary>
    static readonly SKColorF s_white = new(1, 1, 1),
        s_red = new(1, 95 / 255f, 97 / 255f),
        s_blue = new(51 / 255f, 251 / 255f, 1);

    /// <summary>The same on the lilac tab.</summary>
    static readonly SKColorF s_redTab = new(1.75f, .62f, .42f),
        s_blueTab = new(.54f, 1.4f, .96f);

    Node SelectExpulsionBtn,
        SelectAbilityTransBtn,
        Select_OK_Btn,
        SeleceIdolPanel,
        hint;

    /// <summary>The list that is being filled; null: a tap on a trainee opens the profile.</summary>
    public static List<string>? Picked =>
        SelectExpultsion_b switch
        {
            Release => SelectExpultsion_list,
            Transfer => SelectAbilityTransfer_list,
            _ => null,
        };

    // ---------------------------------------------------------------- picking

    public void SelectExpulsion() => Switch(Release, SelectExpultsion_list);

    public void SelectAbilityTransfer() => Switch(Transfer, SelectAbilityTransfer_list);

    /// <summary>Begins to pick for a purpose, or stops picking for it.</summary>
    void Switch(int mode, List<string> list)
    {
        if (Tutorial_controll.Runs)
            return;
        list.Clear();
        Trainee_window.LoadSpecialIdol();
        audio_controll.btn_1();
        SelectExpultsion_b = SelectExpultsion_b == mode ? 0 : mode;
        ShowMode();
        MarkBoxes();
    }

    void ShowMode()
    {
        SelectExpulsionBtn.On = SelectExpultsion_b == Release;
        SelectAbilityTransBtn.On = SelectExpultsion_b == Transfer;
        Select_OK_Btn.CanTap = SelectExpultsion_b != 0;
        Select_OK_Btn.Refused = ShowHint;
        var (page, tab) = SelectExpultsion_b switch
        {
            Release => (s_red, s_redTab),
            Transfer => (s_blue, s_blueTab),
            _ => (s_white, s_white),
        };
        if (Node.Find("MAIN_PANEL_2") is { } ground)
        {
            ground.Tint = page;
            ground.Active = SelectExpultsion_b != 0;
        }
        if (Node.Find("btn_Trainee") is { } button)
            button.Tint = tab;
    }

    /// <summary>OK to what? First the player says what trainees are picked for.</summary>
    void ShowHint()
    {
        hint.Active = true;
        Cancel(HideHint);
        After(2, HideHint);
    }

    void HideHint() => hint.Active = false;

    public void Select_Ok_Btn()
    {
        audio_controll.btn_1();
        if (Picked is not { Count: > 0 })
            return;
        if (SelectExpultsion_b == Release)
            SetReally(8);
        else
            SeleceIdolPanel.Get<MemberPick>()!.Open(ExitIdolPanel);
    }

    static void SetReally(int mode, string member = "")
    {
        ReallyExpulsion.Ask(mode, "", member);
        Trainee_window.PlusIdolAbility = true;
    }

    /// <summary>The player has agreed: the picked trainees leave.</summary>
    public void SelectExpulsionGO()
    {
        foreach (var id in SelectExpultsion_list)
            Leave(id);
        SelectExpultsion_list.Clear();
        Refresh();
    }

    // ---------------------------------------------------------------- who gets the abilities

    public void SelectBtn()
    {
        audio_controll.btn_1();
        if (SeleceIdolPanel.Get<MemberPick>()!.Picked is { } member)
            SetReally(6, (Selected_IdolNumber = member)[2]);
    }

    /// <summary>The member who gets the abilities: "AbilityIdol", the place, the id.</summary>
    public string[] Selected_IdolNumber = [];

    public void ExitIdolPanel()
    {
        audio_controll.btn_1();
        SeleceIdolPanel.Active = false;
    }

    /// <summary>The player has agreed: half of what the picked trainees can do goes to the member, and they leave.</summary>
    public void SelectExpulsion_go()
    {
        SeleceIdolPanel.Active = false;
        foreach (var id in SelectAbilityTransfer_list.Where(OwnTrainee_Numbers.Contains).ToArray())
        {
            Merging.Merge(id, Selected_IdolNumber[2], 100);
            Leave(id);
        }
        SelectAbilityTransfer_list.Clear();
        Refresh();
    }
}
