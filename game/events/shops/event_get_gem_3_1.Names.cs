namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class event_get_gem_3_1
{
    /// <summary>The shop that was opened last.</summary>
    public static event_get_gem_3_1? event_get_gem_3_1_;
}
