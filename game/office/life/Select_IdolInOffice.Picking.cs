using System.Numerics;

namespace Lumora;

/// <summary>A tap picks the idol: for a drink, a lesson, a piece of furniture or the buffet.</summary>
public partial class Select_IdolInOffice
{
    const float GuestArrowY = 269;
    static readonly Vector2 s_lessonArrow = new(539, 400);

    /// <summary>Somebody is picked; in the office the buttons of the lessons stand then.</summary>
    public static bool Me_Selected;

    /// <summary>A member lacks strength, and there is money for a round of drinks.</summary>
    public static bool AllHP_b;

    /// <summary>Id of the idol that was picked last.</summary>
    public static int Seleced_Idol_name_N;

    /// <summary>Over the picked idol, with its name.</summary>
    public Node Arrow;

    /// <summary>A lesson runs in every room.</summary>
    public bool TraineeFull;

    Node Name_t;

    /// <summary>So many members lack strength.</summary>
    public static int NumofLackHPIdol => Group.Current.Members.Count(member => member.MissingHP > 0);

    public void SelectBtn()
    {
        audio_controll.btn_1();
        switch (Node.Parent?.Name)
        {
            case setIdolsinOffice.OfficeFolder:
                TellTutorial();
                RealSelectBtn();
                break;
            case setIdolsinOffice.HomeFolder:
                RealSelectBtn_IdolHome();
                break;
            case setIdolsinOffice.CafeteriaFolder:
                RealSelectBtn_Cafeteria();
                break;
        }
    }

    public void RealSelectBtn()
    {
        if (Pick())
            SetOfficeBtns();
    }

    public void RealSelectBtn_IdolHome()
    {
        Pick();
        IDOLHOME.SelectedIdol_Obj = Node;
        Node.Above<IDOLHOME>()?.SetTrueIDOLHOMEBtns();
    }

    public void RealSelectBtn_Cafeteria()
    {
        Pick();
        CAFETERIA.NowBufetIdol = Node;
    }

    /// <summary>True when a selection begins with it: nobody was picked, and a room is free.</summary>
    bool Pick()
    {
        Main_controll._Main_controll2?.SetFalseHPBtn();
        CheckAll_IdolHP();
        SetSelectedIdolData();
        CheckTraineeFull();
        TrySetHPButtons();
        Mark();
        RestartClocks();

        var begins = !Me_Selected && !TraineeFull;
        Me_Selected |= begins;
        return begins;
    }

    void Mark()
    {
        Name_t.Text = Who.Name;
        foreach (var figure in setIdolsinOffice.AllFigures)
            figure.Arrow.Active = figure == this;
    }

    void RestartClocks()
    {
        SettingHPrefs();
        AutoPlusInvokeAgain();
    }

    public void TrySetHPButtons() => Main_controll._Main_controll2?.SetHPBtn();

    /// <summary>Whether a round is offered goes by the members alone.</summary>
    public void CheckAll_IdolHP()
    {
        Main_controll.PriceRound(Group.Current.Members);
        AllHP_b = NumofLackHPIdol > 0 && Money_controll.living >= Main_controll.AllHP_Price;
    }

    public void SetSelectedIdolData()
    {
        Seleced_Idol_name_N = Who.Id;
        Me_Idol_controll.Me_Idol_Name_N_i = Slot;
        Main_controll.SelectHPIdol_N = MyNumber;
    }

    public void CheckTraineeFull() => TraineeFull = Train_Btn.AllBusy;

    public void SetOfficeBtns()
    {
        Templates.Place("Office/Prefab/Train_Btns/Train_Btn_" + office_controll.Office_N, "Train_Btns").Name =
            "Train_Btn";
        foreach (var teacher in set_teacher.Teachers)
            teacher.Icon_obj.Active = true;
    }

    // ---------------------------------------------------------------- the tutorial

    static void TellTutorial()
    {
        if (Tutorial_controll.AtStep(GuideStep.Lesson))
            Tutorial_controll.PointAt(s_lessonArrow);
        else if (Tutorial_controll.AtStep(GuideStep.ThirstyIdol))
            Tutorial_controll.Advance();
    }

    public void Tutorial_SpecialArrow()
    {
        Tutorial_controll.ShowArrow(false);
        Templates.Place("Prefab/TUTORIAL/Tuto_arrow", Node).Y = GuestArrowY;
    }
}
