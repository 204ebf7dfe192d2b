namespace Lumora;

/// <summary>How features count for the quests.</summary>
public partial class QUEST
{
    /// <summary>Counts one more, also past the target.</summary>
    public static void Count(Quest quest) => Reach(quest, quest.Progress + 1);

    /// <summary>For a quest that follows something counted elsewhere, like the company's level.</summary>
    public static void Reach(Quest quest, float progress)
    {
        quest.Progress = progress;
        if (!quest.EarnsDot)
            return;

        if (quest.IsDaily)
            Main_controll.Quest_Dq = 1;
        else
            Main_controll.Quest_Tq = 1;
        ShowBadge();
    }

    /// <summary>Counts one more until the target is reached, a daily quest only until it has been claimed.</summary>
    public static void CountUpTo(Quest quest)
    {
        if (!quest.IsClaimed)
            Reach(quest, quest.EarnsDot ? quest.Progress : quest.Progress + 1);
    }

    /// <summary>The red dot of the main screen follows the three flags.</summary>
    public static void ShowBadge() => Main_controll._Main_controll2?.SetQuestNotice();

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
