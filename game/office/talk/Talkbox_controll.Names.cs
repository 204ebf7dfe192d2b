namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public partial class Talkbox_controll
{
    /// <summary>Id of the member who speaks.</summary>
    public int NowMemberN => _speaker.Id;
}
