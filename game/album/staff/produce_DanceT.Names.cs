namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class produce_DanceT
{
    public static bool Dance_T_select => Crew.Of(Craft.Dance).TeacherCameLast;

    public static long[] Budget_Dance => Costs;
    public static long[] Plus_Dance => Points;

    public int produce_DanceT_N => Level;
}
