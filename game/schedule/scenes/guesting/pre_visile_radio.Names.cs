namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class pre_visile_radio
{
    /// <summary>The studio has only one picture, so there is none to change to.</summary>
    public static void SetChangeImge() { }
}
