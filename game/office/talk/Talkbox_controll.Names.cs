namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Talkbox_controll
{
    /// <summary>The kinds of lines that suit the speaker.</summary>
    public List<string> RandomNumberList = [];

    /// <summary>Id of the member who speaks.</summary>
    public int NowMemberN => _speaker.Id;
}
