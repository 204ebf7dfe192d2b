namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class produce_LyricT
{
    public static bool Lyric_T_select => Crew.Of(Craft.Lyrics).TeacherCameLast;

    public static long[] Budget_Lyric => Costs;
    public static long[] Plus_Lyric => Points;

    public int produce_LyricT_N => Level;
}
