namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class casting_ing_controll
{
    /// <summary>They are looked for in the street.</summary>
    public static bool street_N;
}
