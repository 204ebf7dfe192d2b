namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class TraineeBox
{
    /// <summary>What the trainee wears.</summary>
    public Node Head,
        Clo,
        Leg1,
        Leg2;

    /// <summary>The name of the box that was opened last.</summary>
    public static string ThisBoxname = "";

    /// <summary>The three parts of <see cref="ThisBoxname"/>.</summary>
    public static string[] Name_N => ThisBoxname.Split('/');
}
