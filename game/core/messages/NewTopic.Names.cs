namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class NewTopic
{
    /// <summary>The gems wait for the popup's end, so nothing is shown before.</summary>
    public static void gem_effect() { }
}
