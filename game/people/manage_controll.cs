namespace Lumora;

/// <summary>The manage panel: its five pages, and the windows over them.</summary>
public partial class manage_controll : Component, IEndsWithGroup
{
    /// <summary>For a tab that the tutorial never asks for.</summary>
    const int NoStep = -1;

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
        manager_P;

    /// <summary>What was open before the managers' page.</summary>
    (Node Tab, Node Page) _before;

    manage_Group MembersPage => Node.Get<manage_Group>()!;
    manage_company CompanyPages => Node.Get<manage_company>()!;

    Node[] TabButtons => [btn_idol, btn_trainee, btn_company, btn_group, btn_manager];

    /// <summary>The trainees' page lies beneath these and is always there.</summary>
    Node[] UpperPages => [idol_P, company_P, group_P, manager_P];

    protected override void FirstFrame()
    {
        text_controll.CustomProcess();
        Panels.Enter(Node, btn_exit, holds: true);
        SetLightStickImg();
        foreach (var button in manager_select_btn.Skip(1))
            button.CanTap = false;

        var needsFirstGroup =
            Trainee_select.MadeFirstGroup == Trainee_select.FirstGroupMissing && Tutorial_controll.Runs;
        btn_company.CanTap = !needsFirstGroup;
        Turn(btn_idol, needsFirstGroup ? trainee_P : idol_P);
        if (needsFirstGroup)
            Instant_FirstMakeBtn();

        GroupOn_b = false;
    }

    // ---------------------------------------------------------------- pages

    /// <summary>Chooses a tab and shows its page.</summary>
    void Turn(Node tab, Node page)
    {
        foreach (var button in TabButtons)
            button.On = button == tab;

        if (page != manager_P)
            _before = (tab, page);

        foreach (var upper in UpperPages)
            upper.Active = upper == page;

        // What is covered needs no drawing.
        foreach (var inner in trainee_P.Children)
            inner.Covered = page != trainee_P;
    }

    /// <summary>A tab was tapped. While the tutorial runs it answers at its own step only.</summary>
    bool Opens(int step = NoStep)
    {
        cancle_invoke();
        audio_controll.btn_1();
        if (Tutorial_controll.Allows(step))
            return true;

        // Who looks at the managers meanwhile finds the way back.
        if (manager_P.Active)
            Turn(_before.Tab, _before.Page);

        return false;
    }

    public void btn_idol_P()
    {
        if (!Opens())
            return;

        GroupOn_b = false;
        Turn(btn_idol, idol_P);
        if (Trainee_window.PlusIdolAbility)
        {
            Trainee_window.PlusIdolAbility = false;
            MembersPage.DeleteCharacterBoxes();
            MembersPage.SetCharacterBoxes();
        }

        MembersPage.SetData();
        MembersPage.GetIdolsTitle();
    }

    public void btn_trainee_P()
    {
        if (!Opens(GuideStep.TraineeTab))
            return;

        GroupOn_b = false;
        Turn(btn_trainee, trainee_P);
        Tutorial_controll.Advance();
    }

    public void btn_company_P()
    {
        if (!Opens())
            return;

        GroupOn_b = false;
        Turn(btn_company, company_P);
        CompanyPages.CompanyBtn();
    }

    public void btn_group_P()
    {
        if (!Opens(GuideStep.GroupTab))
            return;

        Turn(btn_group, group_P);
        CompanyPages.GroupBtn();
        Tutorial_controll.Advance();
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
        if (Scene.Find("TUTORIAL(Clone)") is { } tutorial && Scene.Find("btn_Quillfen") is { } place)
            Templates.Place("Prefab/MANAGE/FirstMake_btn", tutorial).Screen = place.Screen;
    }

    /// <summary>The tutorial follows the player into a window that has just opened.</summary>
    static void GuideInto(Node window, float arrowX, float arrowY)
    {
        Tutorial_controll.PointAt(new(arrowX, arrowY));
        Scene.Find("TUTO_editBtn(Clone)")?.Remove();
        Tutorial_controll.DimBehind(window);
    }

    public void btn_exit()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Allows(GuideStep.CloseManage) || Node.Removed)
            return;

        if (Trainee_select.MadeFirstGroup == Trainee_select.FirstGroupFormed)
        {
            setIdolsinOffice.OnView?.Refill();
            Trainee_select.MadeFirstGroup = Trainee_select.FirstGroupSeen;
        }

        Tutorial_controll.Advance();
        Node.Remove();
        GroupOn_b = false;
    }

    void IEndsWithGroup.GroupEnds() => btn_exit();
}
