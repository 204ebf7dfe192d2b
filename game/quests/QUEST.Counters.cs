namespace Lumora;

/// <summary>How features count for the quests. The target that they name holds until a claim has stored one.</summary>
public partial class QUEST
{
    /// <summary>Counts on, also past the target: QUEST.Count("TQ_5_Fancy", 1).</summary>
    public static void Count(string quest, float more = 1, float target = 10) =>
        Reach(quest, Quest.Named(quest).Progress + more, target);

    /// <summary>For a quest that follows something counted elsewhere, like the company's level.</summary>
    public static void Reach(string quest, float progress, float target = 10)
    {
        var counted = Quest.Named(quest);
        counted.Progress = progress;
        if (progress < counted.TargetOr(target))
            return;

        if (counted.IsDaily)
            Main_controll.Quest_Dq = 1;
        else
            Main_controll.Quest_Tq = 1;

        ShowBadge();
    }

    /// <summary>Counts one more until the target is reached, a daily quest only until it has been claimed.</summary>
    public static void CountUpTo(string quest, float target)
    {
        var counted = Quest.Named(quest);
        if (!counted.IsClaimed)
            Count(quest, counted.Progress < counted.TargetOr(target) ? 1 : 0, target);
    }

    /// <summary>The red dot of the main screen follows the three flags.</summary>
    public static void ShowBadge() => Scene.Find<Main_controll>("Main_panel")?.SetQuestNotice();

    /// <summary>Raises the book's flag when a collection has been completed.</summary>
    public static void SetQuest_notice()
    {
        if (Collection.Watched.Any(collection => collection.HasJustFilled))
            Main_controll.Quest_Rq = 1;
    }

    public static void QuestCheck_Notice()
    {
        SetQuest_notice();
        ShowBadge();
    }
}
