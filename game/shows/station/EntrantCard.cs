namespace Lumora;

/// <summary>Somebody who could go to a programme. Its object is named with the character's id.</summary>
public abstract partial class EntrantCard : Component
{
    protected Node Check;

    public Character Candidate => Character.Parse(Node.Name) ?? new(0);

    protected abstract string Caption { get; }

    protected override void FirstFrame()
    {
        ShowMark(false);
        SetIdolImg();
        InvenSetRankImg();
    }

    public void SetIdolImg()
    {
        PersonCard.Figure(Node, Candidate);
        Node.Text = Caption;
    }

    public void InvenSetRankImg() => PersonCard.Fans(Node, Candidate);

    public void ShowMark(bool isMarked)
    {
        Node.On = isMarked;
        Check.Sprite = TickBox.Picture(isMarked);
    }

    public void Btn_select()
    {
        audio_controll.btn_1();
        Node.Above<Broadcast_selectTrainee>()?.Toggle(this);
    }
}

/// <summary>A trainee for the survival show.</summary>
public class Broad_TraineeBox : EntrantCard
{
    Node Special_Img;

    protected override string Caption => Candidate.RealName;

    protected override void FirstFrame()
    {
        base.FirstFrame();
        Special_Img.Active = Candidate == Roster.SpecialIdol;
        Check.Active = !Special_Img.Active;
    }
}

/// <summary>An idol for the masked singer or the runway.</summary>
public class BroadIdolBox : EntrantCard
{
    protected override string Caption => Candidate.Name;
}
