namespace Lumora;

// The crews under the names by which the rest of the game knows them.

public partial class produce_Idol_T
{
    public static bool Idol_vocal_T_Select => Crew.Of(Craft.Vocal).IdolIsHired;
    public static bool Idol_dance_T_Select => Crew.Of(Craft.Dance).IdolIsHired;
    public static bool Idol_lyric_T_Select => Crew.Of(Craft.Lyrics).IdolIsHired;
    public static bool Idol_comp_T_Select => Crew.Of(Craft.Composing).IdolIsHired;

    public static int SelectedIdolTeacher_vocal_N => Crew.Of(Craft.Vocal).LastHiredId;
    public static int SelectedIdolTeacher_dance_N => Crew.Of(Craft.Dance).LastHiredId;
    public static int SelectedIdolTeacher_lyric_N => Crew.Of(Craft.Lyrics).LastHiredId;
    public static int SelectedIdolTeacher_comp_N => Crew.Of(Craft.Composing).LastHiredId;

    public static long Budget_Idol_vocal_T => Crew.Of(Craft.Vocal).IdolFee.Cost;
    public static long Budget_Idol_dance_T => Crew.Of(Craft.Dance).IdolFee.Cost;
    public static long Budget_Idol_lyric_T => Crew.Of(Craft.Lyrics).IdolFee.Cost;
    public static long Budget_Idol_comp_T => Crew.Of(Craft.Composing).IdolFee.Cost;

    public static long Plus_Idol_vocal_T => Crew.Of(Craft.Vocal).IdolFee.Points;
    public static long Plus_Idol_dance_T => Crew.Of(Craft.Dance).IdolFee.Points;
    public static long Plus_Idol_lyric_T => Crew.Of(Craft.Lyrics).IdolFee.Points;
    public static long Plus_Idol_comp_T => Crew.Of(Craft.Composing).IdolFee.Points;

    public static void TutorialSetBlueArrow() => AlbumGuide.StaffComplete();
}
