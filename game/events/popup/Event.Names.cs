namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Event
{
    public static int NumofIdols => Group.Current.Members.Count;
    public string EventIdol_Name => Idol.Name;

    public void article_price() => Price_living = ForRank(Stories.ArticlePrices);

    /// <summary>The group that the stories are about, and how many are in it.</summary>
    public static string GroupName => Group.Current.Name;
}
