namespace Lumora;

/// <summary>What a fan says for a moment, in the street or at the awards.</summary>
public class sell_talk_controll : Component
{
    const float Seconds = 2;

    static readonly string[] s_inTheStreet = Rows(568, count: 12);
    static readonly string[] s_atTheAwards = Rows(835, count: 4);

    Node talk_text;

    protected override void FirstFrame()
    {
        After(Seconds, Node.Remove);
        var lines = Scene.Find("pre_award(Clone)") != null ? s_atTheAwards : s_inTheStreet;
        Chorus.Say(talk_text, lines, Dice.Int(0, lines.Length));
    }

    static string[] Rows(int first, int count) => [.. Enumerable.Range(first, count).Select(row => $"{row}")];
}
