namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Broadcast_selectIdol
{
    /// <summary>The places of the cards.</summary>
    public List<Node> IdolParent = [];
}
