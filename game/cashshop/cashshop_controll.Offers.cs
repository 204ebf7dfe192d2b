namespace Lumora;

/// <summary>Three offers of gems, each with its own rest. The main screen counts them while the shop is closed.</summary>
public partial class cashshop_controll
{
    /// <summary>The tab to open with: 1 money, 2 gems, 3 love gems.</summary>
    public static int cash_shop_N;
    /// <summary>0: never taken, 1: rests, 2: ready.</summary>
    public static int time_first_check_Cash_1, time_first_check_Cash_2, time_first_check_Cash_3;
    /// <summary>Seconds of rest that are left.</summary>
    public static int event_time_Cash_1, event_time_Cash_2, event_time_Cash_3;
}
