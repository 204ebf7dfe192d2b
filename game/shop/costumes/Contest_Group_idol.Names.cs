namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Contest_Group_idol
{
    /// <summary>The same for a set that is in no table, with one number for hair and clothes.</summary>
    public int[] ItemNumber = new int[Figures];

    /// <summary>Shows the costumes of <see cref="ItemNumber"/>.</summary>
    public void SetData() => Show([.. ItemNumber.Select(number => new Costume(number))]);
}
