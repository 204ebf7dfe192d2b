namespace Lumora;

/// <summary>A member's card.</summary>
public partial class Idol_Member : Component
{
    /// <summary>Which member is selected: its place among the members, and its id.</summary>
    public static int Idol_N_i;
    public static string Idol_Numbers = "";
}
