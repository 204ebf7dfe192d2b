namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Producing_controll
{
    /// <summary>The wardrobe's own tabs.</summary>
    Node btn_hair,
        btn_clo;
    Node[] btn_concept2;

    /// <summary>How many are hired for each craft.</summary>
    public static int NumofVocalT
    {
        get => Crew.Of(Craft.Vocal).Count;
        set => Crew.Of(Craft.Vocal).Count = value;
    }

    public static int NumofDanceT
    {
        get => Crew.Of(Craft.Dance).Count;
        set => Crew.Of(Craft.Dance).Count = value;
    }

    public static int NumofLyricT
    {
        get => Crew.Of(Craft.Lyrics).Count;
        set => Crew.Of(Craft.Lyrics).Count = value;
    }

    public static int NumofCompT
    {
        get => Crew.Of(Craft.Composing).Count;
        set => Crew.Of(Craft.Composing).Count = value;
    }

    public void btn_hair_controll() => Dressing.HairBtn();

    public void btn_clo_controll() => Dressing.CloBtn();

    public void btn_concept2_COOL() => Dressing.CoolBtn();

    public void btn_concept2_CUTE() => Dressing.CuteBtn();

    public void btn_concept2_PRETTY() => Dressing.PrettyBtn();

    public void btn_concept2_SEXY() => Dressing.SexyBtn();

    public static long vocal_Sco => s_sums[Craft.Vocal.Number];
    public static long dance_Sco => s_sums[Craft.Dance.Number];
    public static long lyr_Sco => s_sums[Craft.Lyrics.Number];
    public static long com_Sco => s_sums[Craft.Composing.Number];
    public static long vocal_Sco_av => s_averages[Craft.Vocal.Number];
    public static long Dance_p => s_averages[Craft.Dance.Number];
    public static long Vera_p => s_averages[Craft.Lyrics.Number];
    public static long com_Sco_av => s_averages[Craft.Composing.Number];
    public static string budget_total_string => Album.BudgetText;
    public static int album_N => Album.Number;
}
