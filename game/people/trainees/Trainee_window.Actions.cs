using System.Numerics;

namespace Lumora;

/// <summary>
/// What can become of a trainee: the special idol who stays with the group, half of a member's abilities, or nothing
/// any more.
/// </summary>
public partial class Trainee_window
{
    /// <summary>Choosing a special idol so many times inspires a topic.</summary>
    const int ChoicesForTopic = 100;

    static readonly Vector2 s_arrowAtMember = new(-584, 357);
    static readonly Vector2 s_arrowAtTransferYes = new(543, -252);
    static readonly Vector2 s_arrowAtReleaseYes = new(530, -266);

    /// <summary>A trainee's abilities went to a member: the members' page has to be drawn anew.</summary>
    public static bool PlusIdolAbility;

    /// <summary>The member who gets the abilities.</summary>
    public Character? Selected_IdolNumber;

    Node Heart_Img;
    Node SpecialIdol_Btn;
    Node SpecialIdol_Btn_t;
    Node SeleceIdolPanel;

    static bool IsSpecialIdol => Trainee == Roster.SpecialIdol;

    MemberPick Receivers => SeleceIdolPanel.Get<MemberPick>()!;

    // ---------------------------------------------------------------- the special idol

    public void SetSpecialIdol_Btn()
    {
        audio_controll.btn_1();
        ShowSpecialIdol();
    }

    void ShowSpecialIdol()
    {
        Heart_Img.Active = IsSpecialIdol;
        SpecialIdol_Btn.Sprite = IsSpecialIdol ? "ui/special_on" : "ui/special_off";
        SpecialIdol_Btn_t.Text = Joins.Say(IsSpecialIdol ? "special_on" : "special_off");
    }

    /// <summary>Makes the trainee the special idol in place of another one, or a trainee like all others.</summary>
    public void Btn_SpecialIdol()
    {
        audio_controll.btn_1();
        if (Roster.SpecialIdol != null)
        {
            Choose(IsSpecialIdol ? null : Trainee);
            RefillRooms();
        }
        else if (!Tutorial_controll.Runs)
        {
            Choose(Trainee);
            CountChoice();
            RefillRooms();
        }
        else if (Tutorial_controll.AtStep(GuideStep.SpecialIdol))
        {
            ChooseForTutorial();
        }
    }

    void Choose(Character? specialIdol)
    {
        Roster.SpecialIdol = specialIdol;
        Log.Write(nameof(Trainee_window), $"special idol: {specialIdol?.ToString() ?? "none"}");
        ShowSpecialIdol();
        Page?.MarkBoxes();
    }

    void ChooseForTutorial()
    {
        Choose(Trainee);
        setIdolsinOffice.OnView?.Refill();
        Tutorial_controll.Advance();
        Node.Remove();
    }

    static void RefillRooms()
    {
        training_controll.QuitLessons();
        setIdolsinOffice.OnView?.Refill();
    }

    static void CountChoice()
    {
        if (Stored.Count("HowManyTimesSpIdol", most: ChoicesForTopic) == ChoicesForTopic)
            NewTopic.Find(Topic.Destiny);
    }

    // ---------------------------------------------------------------- abilities for a member

    public void PlusAbilityBtn()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Allows(GuideStep.Transfer))
            return;

        if (Tutorial_controll.Runs)
        {
            Tutorial_controll.PointAt(s_arrowAtMember);
            Tutorial_controll.Advance();
            Scene.Find("TUTO_PlusData_btn(Clone)")?.Remove();
        }
        else if (IsSpecialIdol)
        {
            notification_controll.Show(Notice.SpecialIdolStays, Node.Name);
            return;
        }

        InstantIdols();
        Tutorial_controll.DimBehind(SeleceIdolPanel);
    }

    void InstantIdols() => Receivers.Open(ExitSelectIdol, "PlusData_btn");

    public void ExitSelectIdol()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs)
            SeleceIdolPanel.Active = false;
    }

    public void SelectBtn()
    {
        audio_controll.btn_1();
        if (Receivers.Picked is not { } member)
            return;

        Selected_IdolNumber = member;
        SetReally();
    }

    void SetReally()
    {
        PlusIdolAbility = true;
        var question = ReallyExpulsion.Ask(ReallyExpulsion.About.Transfer, Trainee, Selected_IdolNumber);
        Tutorial_controll.PointAt(s_arrowAtTransferYes);
        Tutorial_controll.DimBehind(question);
    }

    /// <summary>The player has agreed.</summary>
    public void PlusAbility()
    {
        if (Selected_IdolNumber is not { } member)
            return;

        Merging.Merge(Trainee, member);
        Expulsion();
    }

    // ---------------------------------------------------------------- release

    public void Expulsion_Notice()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Allows(GuideStep.Goodbye))
            return;

        var question = ReallyExpulsion.Ask(ReallyExpulsion.About.Trainee, Trainee);
        if (!Tutorial_controll.Runs)
            return;

        Scene.Find("TUTO_Expulsion_btn(Clone)")?.Remove();
        Tutorial_controll.PointAt(s_arrowAtReleaseYes);
        Tutorial_controll.DimBehind(question);
    }

    /// <summary>The player has agreed: the trainee leaves, and what the city knew about them is forgotten.</summary>
    public void Expulsion()
    {
        Trainee.ForgetCity();
        if (IsSpecialIdol)
        {
            Choose(null);
            setIdolsinOffice.OnView?.Refill();
        }

        Page?.Expulsion();
        Node.Remove();
    }
}
