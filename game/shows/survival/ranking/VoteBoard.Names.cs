namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public partial class VoteBoard
{
    public Node notice_Text;
}
