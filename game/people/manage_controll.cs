namespace Lumora;

/// <summary>The manage panel: its five pages, and the windows over them.</summary>
public partial class manage_controll : Component
{
    /// <summary>The cards of the group page are built and up to date.</summary>
    public static bool GroupOn_b;

    Node btn_idol,
        btn_trainee,
        btn_company,
        btn_group,
        btn_manager,
        idol_P,
        trainee_P,
        company_P,
        group_P,
        manager_P,
        tabs;

    static void NextStep() => Tutorial_controll.TutorialObj?.NextBtn();

    manage_Group Group => Node.Get<manage_Group>()!;
    manage_company Company => Node.Get<manage_company>()!;

    protected override void FirstFrame()
    {
        text_controll.CustomProcess();
        Panels.Enter(Node, btn_exit, true);
        SetLightStickImg();
        foreach (var button in manager_select_btn.Skip(1))
            button.CanTap = false;
        Trainee_select.MadeFirstGroup = Store.Int("MadeFirstGroup");
        var first = Trainee_select.MadeFirstGroup == 0 && Tutorial_controll.Runs;
        btn_company.CanTap = !first;
        Turn(btn_idol, first ? trainee_P : idol_P);
        if (first)
            Instant_FirstMakeBtn();
        GroupOn_b = false;
    }

    // ---------------------------------------------------------------- pages

    /// <summary>Chooses a tab and shows its page. That of the trainees lies beneath the others and is always there; covered, it needs no drawing.</summary>
    void Turn(Node tab, Node page)
    {
        foreach (var t in new[] { btn_idol, btn_trainee, btn_company, btn_group, btn_manager })
            t.On = t == tab;
        tabs.Find("line")!.On = tab == btn_idol;
        if (page != manager_P)
            _before = (tab, page);
        foreach (var p in new[] { idol_P, company_P, group_P, manager_P })
            p.Active = p == page;
        foreach (var inner in trainee_P.Children)
            inner.Covered = page != trainee_P;
    }

    /// <summary>A tab was tapped. While the tutorial runs it answers at its own step only, and leads on to the next.</summary>
    bool Opens(int step = -1)
    {
        cancle_invoke();
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs || Tutorial_controll.AtStep(step))
            return true;
        if (manager_P.Active)
            Turn(_before.Tab, _before.Page); // who looks at the managers meanwhile finds the way back
        return false;
    }

    /// <summary>What was open before the managers' page.</summary>
    (Node Tab, Node Page) _before;

    public void btn_idol_P()
    {
        if (!Opens())
            return;
        GroupOn_b = false;
        Turn(btn_idol, idol_P);
        if (Trainee_window.PlusIdolAbility)
        {
            Trainee_window.PlusIdolAbility = false;
            Group.DeleteCharacterBoxes();
            Group.SetCharacterBoxes();
        }
        Group.SetData();
        Group.GetIdolsTitle();
    }

    public void btn_trainee_P()
    {
        if (!Opens(19))
            return;
        GroupOn_b = false;
        Turn(btn_trainee, trainee_P);
        if (Tutorial_controll.Runs)
            NextStep();
    }

    public void btn_company_P()
    {
        if (!Opens())
            return;
        GroupOn_b = false;
        Turn(btn_company, company_P);
        Company.CompanyBtn();
    }

    public void btn_group_P()
    {
        if (!Opens(15))
            return;
        Turn(btn_group, group_P);
        Company.GroupBtn();
        if (Tutorial_controll.Runs)
            NextStep();
    }

    // ---------------------------------------------------------------- the tutorial, and the way out

    /// <summary>The first group has been formed: here it is, and the company's page opens from now on.</summary>
    public void FirstGroupMade()
    {
        btn_company.CanTap = true;
        Turn(btn_idol, idol_P);
    }

    /// <summary>The tutorial's button for the first group.</summary>
    public void Instant_FirstMakeBtn()
    {
        audio_controll.btn_1();
        if (Scene.Find("TUTORIAL(Clone)") is not { } tutorial || Scene.Find("btn_Quillfen") is not { } place)
            return;
        Templates.Place("Prefab/MANAGE/FirstMake_btn", tutorial).Screen = place.Screen;
    }

    /// <summary>The tutorial's veil covers everything of this panel or window but what comes after it.</summary>
    static void Dim(Node? under)
    {
        if (Tutorial_controll.TutorialObj?.Gray_panel is { } veil && under != null)
            veil.MoveTo(under, index: 0);
    }

    static void Point(float x, float y)
    {
        if (TUTORIAL.TutorialArrow is { } arrow)
            arrow.At = new(x, y);
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs && !Tutorial_controll.AtStep(28) || Node.Removed)
            return;
        if (Trainee_select.MadeFirstGroup == 1)
        {
            setIdolsinOffice.OnView?.GetArray();
            Store.Set("MadeFirstGroup", Trainee_select.MadeFirstGroup = 2);
        }
        if (Tutorial_controll.Runs)
            NextStep();
        Node.Remove();
        GroupOn_b = false;
    }
}
