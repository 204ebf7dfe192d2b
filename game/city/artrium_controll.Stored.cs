namespace Lumora;

/// <summary>
/// What the atrium keeps: for each <see cref="Workbench"/> the seconds left and gone, and whether it runs.
/// </summary>
public partial class artrium_controll
{
    /// <summary>1 once the gem fountain is built.</summary>
    public static int ab_int
    {
        get => Store.Int("ab_int");
        set => Store.Set("ab_int", value);
    }

    /// <summary>It stands from the first visit to the city on.</summary>
    public static bool IsOpen
    {
        get => Store.Int("up_step_art") >= 1;
        set => Store.Set("up_step_art", value ? Math.Max(1, Store.Int("up_step_art")) : 0);
    }
}
