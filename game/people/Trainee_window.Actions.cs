namespace Lumora;

/// <summary>What can become of a trainee: the special idol who stays with the group, half of a member's abilities, or nothing any more.</summary>
public partial class Trainee_window
{
    /// <summary>Not chosen, chosen.</summary>
    static readonly string[] SpecialIdol_Btn_Img = ["ui/special_off", "ui/special_on"];

    /// <summary>A trainee's abilities went to a member: the members' page has to be drawn anew.</summary>
    public static bool PlusIdolAbility;

    /// <summary>1 while there is a special idol, and its id, as the store says.</summary>
    public static int SpecialIdol_Int;
    public static string SpecialIdol_Numbers = "";

    Node Heart_Img,
        SpecialIdol_Btn,
        SpecialIdol_Btn_t,
        SeleceIdolPanel;

    static void Point(float x, float y)
    {
        if (TUTORIAL.TutorialArrow is { } arrow)
            arrow.At = new(x, y);
    }

    /// <summary>The tutorial darkens what lies behind a panel.</summary>
    static void Darken(Node? panel)
    {
        if (panel != null)
            Tutorial_controll.TutorialObj?.Gray_panel?.MoveTo(panel, index: 0);
    }

    public static void LoadSpecialIdol() =>
        (SpecialIdol_Int, SpecialIdol_Numbers) = (Store.Int("SpecialIdol_Int"), Store.Text("SpecialIdol_Numbers"));

    public static bool IsSpecialIdol(string id)
    {
        LoadSpecialIdol();
        return SpecialIdol_Int == 1 && SpecialIdol_Numbers == id;
    }

    // ---------------------------------------------------------------- the special idol

    public void SetSpecialIdol_Btn()
    {
        audio_controll.btn_1();
        ShowSpecialIdol();
    }

    void ShowSpecialIdol()
    {
        var chosen = IsSpecialIdol(Id);
        Heart_Img.Active = chosen;
        SpecialIdol_Btn.Sprite = SpecialIdol_Btn_Img[chosen ? 1 : 0];
        SpecialIdol_Btn_t.Text = Joins.Say(chosen ? "special_on" : "special_off");
    }

    /// <summary>Makes the trainee the special idol in place of another one, or lets it be a trainee like all others.</summary>
    public void Btn_SpecialIdol()
    {
        audio_controll.btn_1();
        var step = Tutorial_controll.AtStep(27);
        if (!Tutorial_controll.Runs || step)
            LoadSpecialIdol();
        if (SpecialIdol_Int == 0 ? Tutorial_controll.Runs && !step : SpecialIdol_Int != 1)
            return;
        var first = SpecialIdol_Int == 0;
        Choose(SpecialIdol_Int == 1 && SpecialIdol_Numbers == Id ? "" : Id);
        if (first && !Tutorial_controll.Runs)
            CountChoice();
        if (!first || !Tutorial_controll.Runs)
            training_controll.QuitLessons();
        setIdolsinOffice.OnView?.GetArray();
        if (first && Tutorial_controll.Runs)
        {
            Tutorial_controll.TutorialObj?.NextBtn();
            Node.Remove();
        }
    }

    void Choose(string id)
    {
        Store.Set("SpecialIdol_Int", id == "" ? 0 : 1);
        Store.Set("SpecialIdol_Numbers", id);
        Log.Write(nameof(Trainee_window), $"special idol: {(id == "" ? "none" : id)}");
        ShowSpecialIdol();
        Roster?.MarkBoxes();
    }

    static void CountChoice()
    {
        var times = Store.Int("HowManyTimesSpIdol");
        if (times < 100)
            Store.Set("HowManyTimesSpIdol", times + 1);
        if (times >= 99)
            date_controll.NewTopicOnce(20);
    }

    // ---------------------------------------------------------------- abilities for a member

    public void PlusAbilityBtn()
    {
        LoadSpecialIdol();
        audio_controll.btn_1();
        if (Tutorial_controll.Runs && !Tutorial_controll.AtStep(23))
            return;
        if (!Tutorial_controll.Runs && IsSpecialIdol(Id))
        {
            notification_controll.Show(Notice.SpecialIdolStays, Node.Name);
            return;
        }
        if (Tutorial_controll.Runs)
        {
            Point(-584, 357);
            Tutorial_controll.TutorialObj?.NextBtn();
            Scene.Find("TUTO_PlusData_btn(Clone)")?.Remove();
        }
        SeleceIdolPanel.Get<MemberPick>()!.Open(ExitSelectIdol, "PlusData_btn");
        if (Tutorial_controll.Runs)
            Darken(SeleceIdolPanel);
    }

    public void ExitSelectIdol()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            SeleceIdolPanel.Active = false;
    }

    public void SelectBtn()
    {
        audio_controll.btn_1();
        if (SeleceIdolPanel.Get<MemberPick>()!.Picked is not { } member)
            return;
        var question = ReallyExpulsion.Ask(4, Id, (Selected_IdolNumber = member)[2]);
        PlusIdolAbility = true;
        if (Tutorial_controll.Runs)
        {
            Point(543, -252);
            Darken(question);
        }
    }

    /// <summary>The member who gets the abilities: "AbilityIdol", the place, the id.</summary>
    public string[] Selected_IdolNumber = [];

    /// <summary>The player has agreed.</summary>
    public void PlusAbility()
    {
        Merging.Merge(Id, Selected_IdolNumber[2]);
        Expulsion();
    }

    // ---------------------------------------------------------------- release

    public void Expulsion_Notice()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs && !Tutorial_controll.AtStep(21))
            return;
        var question = ReallyExpulsion.Ask(2, Id);
        if (Tutorial_controll.Runs)
        {
            Point(530, -266);
            Scene.Find("TUTO_Expulsion_btn(Clone)")?.Remove();
            Darken(question);
        }
    }

    /// <summary>The player has agreed: the trainee leaves, and what the city knew about them is forgotten.</summary>
    public void Expulsion()
    {
        Store.Set("TR_heart_" + Id, 0);
        for (var k = 0; k < 6; k++)
            Store.Set($"GetTR_Info_Type_{k}_{Id}", 0);
        if (Store.Text("SpecialIdol_Numbers") == Id)
        {
            Choose("");
            setIdolsinOffice.OnView?.GetArray();
        }
        Roster?.Expulsion();
        Node.Remove();
    }
}
