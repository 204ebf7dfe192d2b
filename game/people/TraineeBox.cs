namespace Lumora;

/// <summary>A trainee in the roster. Its object is named "TraineeBox/", its place and its id.</summary>
public partial class TraineeBox : Component, ISpeaks
{
    static readonly string[] s_marks = ["icon_44", "icon_45"];

    /// <summary>Id of the trainee that the profile and its questions are about.</summary>
    public static string ThisTraineeNumbers = "";

    /// <summary>Name of the box that was tapped last, whole and in its three parts.</summary>
    public static string ThisBoxname = "";
    public static string[] Name_N = [];

    /// <summary>What the trainee wears.</summary>
    public Node Head,
        Clo,
        Leg1,
        Leg2;
    Node Special_Img,
        RedLine,
        RedCheck,
        DeleteLine;
    string _drawn = "";

    public string Id => Node.Name[(Node.Name.LastIndexOf('/') + 1)..];

    /// <summary>Picked for what trainees are being picked for.</summary>
    public bool Selected => manage_Trainee.Picked?.Contains(Id) == true;

    /// <summary>The special idol stays, and so does whoever the survival show needs.</summary>
    bool Stays => Trainee_window.IsSpecialIdol(Id) || Broadcast_selectTrainee.IsBound(Id);

    // ---------------------------------------------------------------- how it looks

    public void Show()
    {
        if (_drawn != Id)
        {
            _drawn = Id;
            PersonCard.Figure(Node, Id);
        }
        change_lang();
        InvenSetRankImg();
        SetSpecailImg();
    }

    public void change_lang() => Node.Text = StageName.Real(Id);

    /// <summary>Those of the show have its colours, all others those of their fans.</summary>
    void InvenSetRankImg()
    {
        if (!Broadcast_selectTrainee.IsBound(Id))
        {
            Grade.Back(Node, Math.Max(0, Stats.Fans(Id)));
            return;
        }
        var show = "Animation/Manage_member_backImg_Pdu_" + manage_Trainee.SexOf(Id);
        Node.Animated = true;
        if (Node.Animation != show)
            Node.Animation = show;
    }

    /// <summary>The special idol's star and frame, and the marks of picking.</summary>
    public void SetSpecailImg()
    {
        Special_Img.Active = RedLine.Active = Trainee_window.IsSpecialIdol(Id);
        RedCheck.Active = manage_Trainee.SelectExpultsion_b != 0 && !Stays;
        RedCheck.Sprite = s_marks[Selected ? 1 : 0];
        DeleteLine.Active = Selected;
    }

    // ---------------------------------------------------------------- a tap

    public void SelectBtn()
    {
        audio_controll.btn_1();
        if (Tutorial_controll.Runs)
        {
            if (Trainee_select.MadeFirstGroup == 1 && TUTORIAL.Tuto_Step_N <= 26)
            {
                Open();
                Tutorial_controll.TutorialObj?.NextBtn();
            }
            return;
        }
        if (manage_Trainee.Picked is not { } picked)
        {
            Open();
            return;
        }
        if (Stays)
        {
            Movement.Refuse(Node);
            return;
        }
        if (!picked.Remove(Id))
            picked.Add(Id);
        SetSpecailImg();
    }

    void Open()
    {
        ThisBoxname = Node.Name;
        Name_N = Node.Name.Split('/');
        ThisTraineeNumbers = Id;
        Main_controll.Open("Prefab/MANAGE/Trainee_window");
    }
}
