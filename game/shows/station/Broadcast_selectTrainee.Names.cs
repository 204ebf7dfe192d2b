namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public partial class Broadcast_selectTrainee
{
    public List<string> Mask_selectID_N => [.. _marked.Select(card => card.Node.Name)];
}
