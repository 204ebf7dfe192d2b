namespace Lumora;

/// <summary>The quest window.</summary>
public partial class QUEST : Component
{
    /// <summary>Seconds until the next day's quests.</summary>
    public static int DQ_LimitTime_Sec;
    public static float DQ_4_playtime_pt,
        DQ_3_acess_pt,
        DQ_3_acess_max = 3;
    public static int DQ_4_playtime_i,
        DQ_3_acess_i;

    /// <summary>How many people were cast, and how many it takes.</summary>
    public static float TQ_0_traineePick_pt,
        TQ_0_traineePick_max = 10;
}
