namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class ItemCard
{
    /// <summary>The word of the second concept that it names; empty without one.</summary>
    public string SecondType => Type_2.Text;

    /// <summary>The id of its thing's picture.</summary>
    public string? hair_ID => Item?.Picture;
    public string? clo_ID => Item?.Picture;

    /// <summary>The values that it shows.</summary>
    public long cool_i => _shown?[Stat.Cool] ?? 0;
    public long cute_i => _shown?[Stat.Cute] ?? 0;
    public long pretty_i => _shown?[Stat.Pretty] ?? 0;
    public long sexy_i => _shown?[Stat.Sexy] ?? 0;
}
