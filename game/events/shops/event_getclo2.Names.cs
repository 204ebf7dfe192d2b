namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class event_getclo2
{
    /// <summary>The shop that was opened last.</summary>
    public static event_getclo2? event_getclo2_;

    /// <summary>The hair, and the clothes, that were sold last.</summary>
    public int ResultHair_N { get; private set; }
    public int ResultClo_N { get; private set; }
}
