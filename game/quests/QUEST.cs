namespace Lumora;

/// <summary>The quest window.</summary>
public partial class QUEST : Component
{
    /// <summary>Seconds until the next day's quests.</summary>
    public static int DQ_LimitTime_Sec;

    /// <summary>Seconds played today. It counts on ahead of the store, which is written now and then.</summary>
    public static float DQ_4_playtime_pt;

    /// <summary>1 once today's hour of play has been claimed.</summary>
    public static int DQ_4_playtime_i
    {
        get => Store.Int("DQ_4_playtime_i");
        set => Store.Set("DQ_4_playtime_i", value);
    }

    /// <summary>How often the game was visited today.</summary>
    public static float DQ_3_acess_pt
    {
        get => Store.Float("DQ_3_acess_pt");
        set => Store.Set("DQ_3_acess_pt", value);
    }

    /// <summary>How many visits it takes.</summary>
    public static float DQ_3_acess_max
    {
        get => Store.Float("DQ_3_acess_max", 3);
        set => Store.Set("DQ_3_acess_max", value);
    }

    /// <summary>1 once today's visits have been claimed.</summary>
    public static int DQ_3_acess_i
    {
        get => Store.Int("DQ_3_acess_i");
        set => Store.Set("DQ_3_acess_i", value);
    }

    /// <summary>How many people were cast.</summary>
    public static float TQ_0_traineePick_pt
    {
        get => Store.Float("TQ_0_traineePick_pt");
        set => Store.Set("TQ_0_traineePick_pt", value);
    }

    /// <summary>How many it takes.</summary>
    public static float TQ_0_traineePick_max
    {
        get => Store.Float("TQ_0_traineePick_max", 10);
        set => Store.Set("TQ_0_traineePick_max", value);
    }
}
