namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public partial class TraineeBox
{
    /// <summary>The three parts of <see cref="ThisBoxname"/>.</summary>
    public static string[] Name_N => ThisBoxname.Split('/');
}
