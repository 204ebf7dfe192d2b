namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class ProducingIdol_controll
{
    public static string? BestVocal_Number => Crew.Of(Craft.Vocal).Idol?.ToString();
    public static string? BestDancer_Number => Crew.Of(Craft.Dance).Idol?.ToString();
    public static string? BestWriter_Number => Crew.Of(Craft.Lyrics).Idol?.ToString();
    public static string? BestComposer_Number => Crew.Of(Craft.Composing).Idol?.ToString();

    public static List<long> BestVocal_list => Crew.Of(Craft.Vocal).Abilities;
    public static List<long> BestDancer_list => Crew.Of(Craft.Dance).Abilities;
    public static List<long> BestWriter_list => Crew.Of(Craft.Lyrics).Abilities;
    public static List<long> BestComposer_list => Crew.Of(Craft.Composing).Abilities;
    public int NumofIdols => _row.Cards.Count;
}
