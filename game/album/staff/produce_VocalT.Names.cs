namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class produce_VocalT
{
    public static bool Vocal_T_select => Crew.Of(Craft.Vocal).TeacherCameLast;

    public static long[] Budget_Vocal => Costs;
    public static long[] Plus_Vocal => Points;

    public int produce_VocalT_N => Level;
}
