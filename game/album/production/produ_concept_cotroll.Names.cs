namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class produ_concept_cotroll
{
    /// <summary>Takes the signs of the concepts away.</summary>
    public static void ClearSigns() => Scene.Find("check_folder")?.Clear();

    public static List<int> SelectedTeacher_vocal_N => Crew.Of(Craft.Vocal).TeacherLevels;
    public static List<int> SelectedTeacher_dance_N => Crew.Of(Craft.Dance).TeacherLevels;
    public static List<int> SelectedTeacher_write_N => Crew.Of(Craft.Lyrics).TeacherLevels;
    public static List<int> SelectedTeacher_comp_N => Crew.Of(Craft.Composing).TeacherLevels;
}
