namespace Lumora;

/// <summary>The counters behind the quests: "TQ_" ones go on for ever, "DQ_" ones begin anew every day.</summary>
public partial class QUEST
{
    /// <summary>Counts on, also past the target: QUEST.Count("TQ_5_Fancy", 1).</summary>
    public static void Count(string quest, float more = 1, float target = 10)
    {
        Store.Set(quest + "_pt", Store.Float(quest + "_pt") + more);
        LightBadge(quest, target);
    }

    /// <summary>For a quest that follows something counted elsewhere, like the company's level.</summary>
    public static void Reach(string quest, float progress, float target = 10)
    {
        Store.Set(quest + "_pt", progress);
        LightBadge(quest, target);
    }

    /// <summary>Counts one more until the target is reached, a daily quest only until it has been claimed.</summary>
    public static void CountUpTo(string quest, float target)
    {
        if (Store.Int(quest + "_i") == 1)
            return;
        var done = Store.Float(quest + "_pt");
        if (done < Store.Float(quest + "_max", target))
            Store.Set(quest + "_pt", done + 1);
        LightBadge(quest, target);
    }

    /// <summary>A quest that can be claimed lights the badge of the main screen.</summary>
    static void LightBadge(string quest, float target)
    {
        if (Store.Float(quest + "_pt") < Store.Float(quest + "_max", target))
            return;
        Store.Set("Quest_" + (quest[0] == 'T' ? "Tq" : "Dq"), 1);
        Scene.Find<Main_controll>("Main_panel")?.SetQuestNotice();
    }
}
