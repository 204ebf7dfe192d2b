namespace Lumora;

/// <summary>A member who may make the album, named "IdolMember/", its place and its id.</summary>
public class produce_member : MemberCard
{
    /// <summary>In a list of this name a card is only to be looked at.</summary>
    const string ListToLookAt = "proIdollist";

    Node Check;

    bool CanBePicked => Node.Parent?.Name != ListToLookAt;

    protected override void FirstFrame()
    {
        base.FirstFrame();
        Check = Node.Find("check")!;
        Check.Active = CanBePicked;
    }

    /// <summary>The tutorial lets the members wait until there is an idea for the album.</summary>
    public void CheckIdol()
    {
        audio_controll.btn_1();
        if (!Tutorial_controll.Runs || Producing_controll.HasIdea)
            RealCheckIdol();
    }

    public void RealCheckIdol()
    {
        if (CanBePicked)
            Node.Above<ProducingIdol_controll>()?.Toggle(this);
    }
}
