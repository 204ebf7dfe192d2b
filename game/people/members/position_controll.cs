namespace Lumora;

/// <summary>The window in which the selected member gets a position on the stage, or becomes the center.</summary>
public partial class position_controll : Component
{
    /// <summary>The first of the choices. The others have the numbers of their positions.</summary>
    const int CenterChoice = 0;

    Node Member,
        Name_t,
        Now_t;

    /// <summary>The center, then main, lead and sub of vocals, dancers and rappers.</summary>
    public Node[] CheckImg;

    manage_Group Page => Node.Above<manage_Group>()!;
    Character Selected => Page.Selected!;

    public void SetData()
    {
        Panels.Enter(Node, ExitBtn, holds: true);
        PersonCard.Show(Member, Selected, Selected.RealName);
        Name_t.Text = Selected.Name;
        ShowChoices();
    }

    void ShowChoices()
    {
        var isCenter = Group.Current.Center == Selected;
        foreach (var (choice, tick) in CheckImg.Index())
            tick.Parent!.On = choice == CenterChoice ? isCenter : choice == Selected.Position;

        Now_t.Text = Roles.PositionsOf(Selected);
    }

    public void Center_btn()
    {
        audio_controll.btn_1();
        Group.Current.Center = Selected;
        ShowChoices();
    }

    public void MainVocal_Btn() => SetPosition(StagePosition.MainVocal);

    public void LeadVocal_Btn() => SetPosition(StagePosition.LeadVocal);

    public void SubVocal_Btn() => SetPosition(StagePosition.SubVocal);

    public void MainDancer_Btn() => SetPosition(StagePosition.MainDancer);

    public void LeadDancer_Btn() => SetPosition(StagePosition.LeadDancer);

    public void SubDancer_Btn() => SetPosition(StagePosition.SubDancer);

    public void MainRapper_Btn() => SetPosition(StagePosition.MainRapper);

    public void LeadRapper_Btn() => SetPosition(StagePosition.LeadRapper);

    public void SubRapper_Btn() => SetPosition(StagePosition.SubRapper);

    void SetPosition(StagePosition position)
    {
        audio_controll.btn_1();
        Selected.Position = (int)position;
        ShowChoices();
    }

    public void ExitBtn()
    {
        audio_controll.btn_1();
        Page.SetPositionInfo();
        Node.Active = false;
    }
}
