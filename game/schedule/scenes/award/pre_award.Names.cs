namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class pre_award
{
    /// <summary>The name of the trophy that the hall showed last.</summary>
    public static string PrizeIconName = "";

    /// <summary>Id and name of the idol who co-hosts.</summary>
    public static string TalkingIdol_Number => Week.Current.Soloist.ToString();
}
