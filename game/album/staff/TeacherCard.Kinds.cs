namespace Lumora;

public class produce_VocalT() : TeacherCard(Craft.Vocal)
{
    public static bool Vocal_T_select => Crew.Of(Craft.Vocal).TeacherCameLast;

    public static long[] Budget_Vocal => Costs;
    public static long[] Plus_Vocal => Points;

    public int produce_VocalT_N => Level;

    public void SelectVocalT() => Tapped(RealSelectVocalT);

    public void RealSelectVocalT() => Toggle();
}

public class produce_DanceT() : TeacherCard(Craft.Dance)
{
    public static bool Dance_T_select => Crew.Of(Craft.Dance).TeacherCameLast;

    public static long[] Budget_Dance => Costs;
    public static long[] Plus_Dance => Points;

    public int produce_DanceT_N => Level;

    public void SelectDanceT() => Tapped(RealSeleceDance_T);

    public void RealSeleceDance_T() => Toggle();
}

public class produce_LyricT() : TeacherCard(Craft.Lyrics)
{
    public static bool Lyric_T_select => Crew.Of(Craft.Lyrics).TeacherCameLast;

    public static long[] Budget_Lyric => Costs;
    public static long[] Plus_Lyric => Points;

    public int produce_LyricT_N => Level;

    public void SelectLyricT() => Tapped(RealSelectLyricT);

    public void RealSelectLyricT() => Toggle();
}

public class produce_CompT() : TeacherCard(Craft.Composing)
{
    public static bool Comp_T_select => Crew.Of(Craft.Composing).TeacherCameLast;

    public static long[] Budget_Comp => Costs;
    public static long[] Plus_Comp => Points;

    public int produce_CompT_N => Level;

    public void SelectCompT() => Tapped(RealSelectCompT);

    public void RealSelectCompT() => Toggle();
}
