namespace Lumora;

/// <summary>The window in which the selected member gets a position on the stage, or becomes the center of the group.</summary>
public partial class position_controll : Component
{
    public Node Title_t;
    Node Member,
        Name_t,
        Now_t;

    /// <summary>The center, then main, lead and sub of vocals, dancers and rappers.</summary>
    public Node[] Position_t,
        CheckImg;

    manage_Group Page => Node.Above<manage_Group>()!;
    string Id => Page.Selected!;

    public static string Icon(int position) =>
        position switch
        {
            <= 3 => "icon_59",
            <= 6 => "icon_60",
            _ => "icon_60_1",
        };

    public void SetData()
    {
        Panels.Enter(Node, ExitBtn, true);
        PersonCard.Show(Member, Id, StageName.Real(Id));
        Name_t.Text = StageName.Of(Id);
        Check(0, Store.Text("CenterN_" + IdolGroup.NowGroup_N) == Id);
        Mark(Store.Int("MyPostionN_" + Id));
    }

    void Check(int choice, bool on) => CheckImg[choice].Parent!.On = on;

    void Mark(int position)
    {
        for (var i = 1; i < CheckImg.Length; i++)
            Check(i, i == position);
        Tell();
    }

    void Tell() => Now_t.Text = manage_Group.PositionOf(Id);

    public void Center_btn()
    {
        audio_controll.btn_1();
        Store.Set("CenterN_" + IdolGroup.NowGroup_N, Id);
        Check(0, true);
        Tell();
    }

    public void MainVocal_Btn() => SetPosition(1);

    public void LeadVocal_Btn() => SetPosition(2);

    public void SubVocal_Btn() => SetPosition(3);

    public void MainDancer_Btn() => SetPosition(4);

    public void LeadDancer_Btn() => SetPosition(5);

    public void SubDancer_Btn() => SetPosition(6);

    public void MainRapper_Btn() => SetPosition(7);

    public void LeadRapper_Btn() => SetPosition(8);

    public void SubRapper_Btn() => SetPosition(9);

    void SetPosition(int position)
    {
        audio_controll.btn_1();
        Store.Set("MyPostionN_" + Id, position);
        Mark(position);
    }

    public void ExitBtn()
    {
        audio_controll.btn_1();
        Page.SetPositionInfo();
        Node.Active = false;
    }
}
