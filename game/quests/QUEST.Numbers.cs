namespace Lumora;

/// <summary>The quests' numbers under the names of their keys: progress, target, and 1 once claimed today.</summary>
public partial class QUEST
{
    /// <summary>Seconds played today. It counts on ahead of the store, which is written now and then.</summary>
    public static float DQ_4_playtime_pt;

    public static int DQ_4_playtime_i => Flag(Quest.DailyPlayTime);

    static int Flag(Quest daily) => daily.IsClaimed ? 1 : 0;
}
