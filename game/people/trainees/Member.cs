namespace Lumora;

/// <summary>A trainee who may join a group. Its object is named "Trainees" and the place in the roster.</summary>
public partial class Member : Component, ISpeaks
{
    const string LimitReachedRow = "789";

    /// <summary>How many are ticked.</summary>
    public static int Select_limit;

    Node BackImg;
    Node Check;
    Node RedLine;

    /// <summary>The list shows somebody in every cell that it makes.</summary>
    public Character Trainee { get; private set; } = null!;

    int _place;
    bool _ticked;

    public void Show(int place, Character trainee)
    {
        _place = place;
        Trainee = trainee;
        Node.Name = "Trainees" + place;
        PersonCard.Show(BackImg, trainee, trainee.RealName);
        Tick(false);
    }

    public void change_lang() => Node.Text = Trainee.RealName;

    void Tick(bool ticked)
    {
        _ticked = ticked;
        RedLine.Active = ticked;
        Check.Sprite = TickBox.Picture(ticked);
    }

    public void Btn_Selected()
    {
        audio_controll.btn_1();
        MemberNumber = Trainee;
        name_N_i = _place;

        var list = Node.Above<Trainee_select>()!;
        if (_ticked)
        {
            Tick(false);
            Select_limit--;
            list.Selected_Cancel(Trainee);
        }
        else if (Select_limit < Trainee_select.Most)
        {
            Tick(true);
            Select_limit++;
            list.Selected_remember(Trainee);
        }
        else if (Trainee_select.Most > 0)
        {
            list.Alert(LimitReachedRow);
        }
    }
}
