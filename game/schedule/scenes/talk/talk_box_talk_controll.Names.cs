namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public partial class talk_box_talk_controll
{
    public string TalkingIdol_Number => _speaker?.ToString() ?? "";
}
