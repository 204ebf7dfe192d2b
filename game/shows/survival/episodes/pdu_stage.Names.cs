namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class pdu_stage
{
    /// <summary>The heads of the figures, in the order of the vote.</summary>
    public Node[] Head;
}
