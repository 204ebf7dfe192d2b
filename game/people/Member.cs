namespace Lumora;

/// <summary>A trainee who may join a group. Its object is named "Trainees" and the place in the roster.</summary>
public partial class Member : Component, ISpeaks
{
    static readonly string[] Check_sp = ["icon_44", "icon_45"];

    /// <summary>How many are ticked.</summary>
    public static int Select_limit;

    /// <summary>Id and place in the roster of the one that was tapped last.</summary>
    public static string MemberNumber = "";
    public static int name_N_i;

    Node BackImg,
        Check,
        RedLine;

    public string Id { get; private set; } = "";
    bool _ticked;

    public void Show(string id)
    {
        Id = id;
        PersonCard.Show(BackImg, id, StageName.Real(id));
        Tick(false);
    }

    public void change_lang() => Node.Text = StageName.Real(Id);

    void Tick(bool ticked)
    {
        _ticked = RedLine.Active = ticked;
        Check.Sprite = Check_sp[ticked ? 1 : 0];
    }

    public void Btn_Selected()
    {
        audio_controll.btn_1();
        MemberNumber = Id;
        name_N_i = int.Parse(Node.Name[8..]);
        var list = Node.Above<Trainee_select>()!;
        var most = Trainee_select.Most;
        if (_ticked)
        {
            Tick(false);
            Select_limit--;
            list.Selected_Cancel();
        }
        else if (Select_limit < most)
        {
            Tick(true);
            Select_limit++;
            list.Selected_remember();
        }
        else if (most > 0)
            list.Alert(789);
    }
}
