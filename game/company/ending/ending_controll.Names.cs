namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class ending_controll
{
    public int NumofIdols => Group.Current.MemberCount;

    /// <summary>The members' ids, the most loved one first.</summary>
    public List<string> IDolNumberslist => [.. Group.Current.MembersByFans.Select(member => member.ToString())];

    /// <summary>For developers: the best ending, without five years before it.</summary>
    public static void test_btn() =>
        Templates.Place("ending/prefab/ending_" + (EndingScene.All.Count - 1), "Main_panel").At = default;
}
