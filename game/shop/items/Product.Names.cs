namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Product
{
    /// <summary>The number of its thing.</summary>
    public int hair_num => Item?.Number ?? 0;
    public int clo_num => Item?.Number ?? 0;
}
