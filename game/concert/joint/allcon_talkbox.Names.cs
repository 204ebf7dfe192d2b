namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class allcon_talkbox
{
    /// <summary>The id of the idol who speaks; null in a fan's line.</summary>
    public string? TalkingIdol_Number;
}
