namespace Lumora;

/// <summary>A trainee in the roster. Its object is named "TraineeBox/", its place and its id.</summary>
public partial class TraineeBox : Component, ISpeaks
{
    /// <summary>The id of <see cref="ThisTrainee"/>.</summary>
    public static string ThisTraineeNumbers = "";

    Node Special_Img;
    Node RedLine;
    Node RedCheck;
    Node DeleteLine;

    /// <summary>Whom the profile and its questions are about.</summary>
    public static Character? ThisTrainee
    {
        get => Character.Parse(ThisTraineeNumbers);
        set => ThisTraineeNumbers = value?.ToString() ?? "";
    }

    /// <summary>The page shows somebody in every box that it makes.</summary>
    public Character Trainee { get; private set; } = null!;

    /// <summary>Picked for what trainees are being picked for.</summary>
    public bool Selected => manage_Trainee.Picked?.Contains(Trainee) == true;

    bool IsSpecialIdol => Trainee == Roster.SpecialIdol;
    bool IsInShow => Broadcast_selectTrainee.IsBound(Trainee);

    /// <summary>The special idol stays, and so does whoever the survival show needs.</summary>
    bool Stays => IsSpecialIdol || IsInShow;

    // ---------------------------------------------------------------- how it looks

    public void Show(int place, Character trainee)
    {
        Node.Name = $"TraineeBox/{place}/{trainee}";
        if (Trainee != trainee)
            PersonCard.Figure(Node, trainee);

        Trainee = trainee;
        change_lang();
        InvenSetRankImg();
        SetSpecailImg();
    }

    public void change_lang() => Node.Text = Trainee.RealName;

    /// <summary>Those of the show have its colours, all others those of their fans.</summary>
    void InvenSetRankImg()
    {
        PersonCard.Rank(Node, Trainee);
        if (!IsInShow)
        {
            Grade.Back(Node, Math.Max(0, Trainee.RoundedFans));
            return;
        }

        var colours = "Animation/Manage_member_backImg_Pdu_" + Trainee.Sex;
        Node.Animated = true;
        if (Node.Animation != colours)
            Node.Animation = colours;
    }

    /// <summary>The special idol's star and frame, and the marks of picking.</summary>
    public void SetSpecailImg()
    {
        Special_Img.Active = IsSpecialIdol;
        RedLine.Active = IsSpecialIdol;
        RedCheck.Active = manage_Trainee.Picked != null && !Stays;
        RedCheck.Sprite = TickBox.Picture(Selected);
        DeleteLine.Active = Selected;
    }

    // ---------------------------------------------------------------- a tap

    public void SelectBtn()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
            OpenForTutorial();
        else if (manage_Trainee.Picked is { } picked)
            ToggleIn(picked);
        else
            OpenProfile();
    }

    void OpenForTutorial()
    {
        if (
            Trainee_select.MadeFirstGroup != Trainee_select.FirstGroupFormed
            || TUTORIAL.Tuto_Step_N > GuideStep.ThirdTrainee
        )
            return;

        OpenProfile();
        Tutorial_controll.Advance();
    }

    void ToggleIn(List<Character> picked)
    {
        if (Stays)
        {
            Movement.Refuse(Node);
            return;
        }

        if (!picked.Remove(Trainee))
            picked.Add(Trainee);

        SetSpecailImg();
    }

    void OpenProfile()
    {
        ThisBoxname = Node.Name;
        ThisTrainee = Trainee;
        Main_controll.Open("Prefab/MANAGE/Trainee_window");
    }
}
