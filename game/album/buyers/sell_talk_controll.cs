namespace Lumora;

/// <summary>What a fan says for a moment, in the street or at the awards.</summary>
public class sell_talk_controll : Component
{
    const float Seconds = 2;

    static readonly Lines s_inTheStreet = new(568, Count: 12);
    static readonly Lines s_atTheAwards = new(835, Count: 4);

    Node talk_text;

    protected override void FirstFrame()
    {
        After(Seconds, Node.Remove);
        var lines = Scene.Find("pre_award(Clone)") != null ? s_atTheAwards : s_inTheStreet;
        talk_text.Text = lines.Any();
    }
}
