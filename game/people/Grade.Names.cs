namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public static partial class Grade
{
    public static string NameOf(int step) => s_names[step];
}
