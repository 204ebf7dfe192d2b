namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class talk_box_controll
{
    /// <summary>The award show needs nothing more from here: each bubble plays its own step.</summary>
    public static void award_talk_controll() { }
}
