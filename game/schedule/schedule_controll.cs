namespace Lumora;

/// <summary>The monthly planner.</summary>
public partial class schedule_controll : Component
{
    const float Percent = .01f;

    /// <summary>The share of every waiting time that the speed buff saves.</summary>
    const float SpeedBuff = .5f;

    /// <summary>How much shorter every waiting time is, 0 to 1.</summary>
    public static float speed_buff_f;

    /// <summary>The solo idol of each week.</summary>
    public static int[] choice_N_Idol_N = new int[4];

    /// <summary>The running week, 1 to 4; 0: none, 5: the result.</summary>
    public static int what_week_int;

    public static void buff_check()
    {
        var bought = shop_controll.BUFF_SPEED == 1 ? SpeedBuff : 0;
        speed_buff_f = Percent * shop_controll.ven_speed + bought;
    }
}
