namespace Lumora;

/// <summary>Several trainees at once: to be released, or to hand their abilities on to a member.</summary>
public partial class manage_Trainee
{
    const int NotPicking = 0;
    const int ForRelease = 1;
    const int ForTransfer = 2;

    /// <summary>The page and its lilac tab take on the colour of what will happen.</summary>
    sealed record Tints(string Page, string Tab);

    static readonly Tints s_plain = new(Page: "white", Tab: "white");
    static readonly Tints s_red = new(Page: "release-page", Tab: "release-tab");
    static readonly Tints s_blue = new(Page: "transfer-page", Tab: "transfer-tab");

    /// <summary>What trainees are picked for: nothing, release or transfer.</summary>
    public static int SelectExpultsion_b;

    /// <summary>Those picked for release, in the order of picking.</summary>
    public static readonly List<Character> SelectExpultsion_list = [];

    /// <summary>Those picked to hand on their abilities, in the order of picking.</summary>
    public static readonly List<Character> SelectAbilityTransfer_list = [];

    /// <summary>The member who gets the abilities.</summary>
    public Character? Selected_IdolNumber;

    Node SelectExpulsionBtn;
    Node SelectAbilityTransBtn;
    Node Select_OK_Btn;
    Node SeleceIdolPanel;

    /// <summary>The list that is being filled; null: a tap on a trainee opens the profile.</summary>
    public static List<Character>? Picked =>
        SelectExpultsion_b switch
        {
            ForRelease => SelectExpultsion_list,
            ForTransfer => SelectAbilityTransfer_list,
            _ => null,
        };

    MemberPick Receivers => SeleceIdolPanel.Get<MemberPick>()!;

    // ---------------------------------------------------------------- picking

    public void SelectExpulsion() => TogglePicking(ForRelease, SelectExpultsion_list);

    public void SelectAbilityTransfer() => TogglePicking(ForTransfer, SelectAbilityTransfer_list);

    void TogglePicking(int purpose, List<Character> picked)
    {
        if (Tutorial_controll.Runs)
            return;

        audio_controll.btn_1();
        picked.Clear();
        SelectExpultsion_b = SelectExpultsion_b == purpose ? NotPicking : purpose;
        ShowMode();
        MarkBoxes();
    }

    void ShowMode()
    {
        SelectExpulsionBtn.On = SelectExpultsion_b == ForRelease;
        SelectAbilityTransBtn.On = SelectExpultsion_b == ForTransfer;
        Select_OK_Btn.CanTap = Picked != null;

        var tints = SelectExpultsion_b switch
        {
            ForRelease => s_red,
            ForTransfer => s_blue,
            _ => s_plain,
        };
        if (Node.Find("MAIN_PANEL_2") is { } ground)
        {
            ground.Tint = Styles.Colour(tints.Page);
            ground.Active = Picked != null;
        }

        if (Node.Find("btn_Trainee") is { } tab)
            tab.Tint = Styles.Colour(tints.Tab);
    }

    public void Select_Ok_Btn()
    {
        audio_controll.btn_1();
        if (Picked is not { Count: > 0 })
            return;

        if (SelectExpultsion_b == ForRelease)
            SetReally(ReallyExpulsion.About.Picked);
        else
            InstantIdols();
    }

    static void SetReally(ReallyExpulsion.About what, Character? receiver = null)
    {
        ReallyExpulsion.Ask(what, receiver: receiver);
        Trainee_window.PlusIdolAbility = true;
    }

    /// <summary>The player has agreed: the picked trainees leave.</summary>
    public void SelectExpulsionGO()
    {
        foreach (var trainee in SelectExpultsion_list)
            Leave(trainee);

        SelectExpultsion_list.Clear();
        Refresh();
    }

    // ---------------------------------------------------------------- who gets the abilities

    void InstantIdols() => Receivers.Open(ExitIdolPanel);

    public void SelectBtn()
    {
        audio_controll.btn_1();
        if (Receivers.Picked is not { } member)
            return;

        Selected_IdolNumber = member;
        SetReally(ReallyExpulsion.About.TransferPicked, member);
    }

    public void ExitIdolPanel()
    {
        audio_controll.btn_1();
        SeleceIdolPanel.Active = false;
    }

    /// <summary>The player has agreed: the picked trainees hand on half of what they can do, and leave.</summary>
    public void SelectExpulsion_go()
    {
        SeleceIdolPanel.Active = false;
        if (Selected_IdolNumber is not { } member)
            return;

        foreach (var trainee in SelectAbilityTransfer_list.Where(Roster.Contains))
            PlusAbility(trainee, member);

        SelectAbilityTransfer_list.Clear();
        Refresh();
    }

    static void PlusAbility(Character trainee, Character member)
    {
        Merging.Merge(trainee, member, mostCounted: Merging.MergesForTopic);
        Leave(trainee);
    }
}
