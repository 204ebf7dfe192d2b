namespace Lumora;

/// <summary>What a fan says for a moment, in the street or at the awards.</summary>
public class sell_talk_controll : Component
{
    const float Seconds = 2;

    static readonly string[] s_inTheStreet = Chorus.Rows(568, 12);
    static readonly string[] s_atTheAwards = Chorus.Rows(835, 4);

    Node talk_text;

    protected override void FirstFrame()
    {
        After(Seconds, Node.Remove);
        var lines = Scene.Find("pre_award(Clone)") != null ? s_atTheAwards : s_inTheStreet;
        Chorus.Say(talk_text, lines, Dice.Int(0, lines.Length));
    }
}
