namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class ResultCard_LuckyBox
{
    /// <summary>What it has paid.</summary>
    public int PlusGem;
}
