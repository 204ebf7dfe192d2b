namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class VoteBoard
{
    public Node notice_Text;
}
