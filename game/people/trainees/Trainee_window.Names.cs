namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Trainee_window
{
    /// <summary>1 while there is a special idol.</summary>
    public static int SpecialIdol_Int => Roster.SpecialIdol == null ? 0 : 1;

    /// <summary>The special idol's id, or "".</summary>
    public static string SpecialIdol_Numbers => Roster.SpecialIdol?.ToString() ?? "";
}
