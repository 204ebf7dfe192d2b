namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class talk_box_talk_controll
{
    /// <summary>Id and name of the other member whom an answer may be about.</summary>
    public string TalkingIdol_Number_2 = "";

    public string TalkingIdol_Number => _speaker?.ToString() ?? "";
}
