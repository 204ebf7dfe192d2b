namespace Lumora;

/// <summary>What a fan says for a moment, in the street or at the awards.</summary>
public class sell_talk_controll : Component
{
    const float Seconds = 2;

    const int FirstStreetRow = 568;
    const int StreetLines = 12;
    const int FirstAwardRow = 835;
    const int AwardLines = 4;

    Node talk_text;

    protected override void FirstFrame()
    {
        After(Seconds, Node.Remove);
        var isAtAwards = Scene.Find("pre_award(Clone)") != null;
        var row = isAtAwards ? FirstAwardRow + Dice.Int(0, AwardLines) : FirstStreetRow + Dice.Int(0, StreetLines);
        talk_text.Row = $"{row}";
    }
}
