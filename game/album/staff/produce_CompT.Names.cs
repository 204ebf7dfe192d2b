namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class produce_CompT
{
    public static bool Comp_T_select => Crew.Of(Craft.Composing).TeacherCameLast;

    public static long[] Budget_Comp => Costs;
    public static long[] Plus_Comp => Points;

    public int produce_CompT_N => Level;
}
