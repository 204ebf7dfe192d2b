namespace Lumora;

/// <summary>What a card pays and promises, and how fast time passes.</summary>
public partial class schedule_controll
{
    /// <summary>From so many fans on, the small and the large roll.</summary>
    sealed record PayBand(long Fans, DiceRange Small, DiceRange Large);

    const float Percent = .01f;

    /// <summary>The share of every waiting time that the speed buff saves.</summary>
    const float SpeedBuff = .5f;

    /// <summary>Something is left of every wait, whatever the store says about the van.</summary>
    const float MostSpeed = .95f;

    // csharpier-ignore
    static readonly PayBand[] s_pay =
    [
        new(0,             Small: new(1, 6, 10_000),      Large: new(7, 11, 100_000)),
        new(1_000,         Small: new(5, 11, 10_000),     Large: new(2, 6, 1_000_000)),
        new(30_000,        Small: new(1, 4, 100_000),     Large: new(6, 11, 1_000_000)),
        new(200_000,       Small: new(3, 8, 100_000),     Large: new(1, 3, 10_000_000)),
        new(3_000_000,     Small: new(7, 16, 100_000),    Large: new(3, 8, 10_000_000)),
        new(20_000_000,    Small: new(15, 51, 100_000),   Large: new(8, 13, 10_000_000)),
        new(200_000_000,   Small: new(5, 11, 1_000_000),  Large: new(13, 16, 10_000_000)),
        new(1_000_000_000, Small: new(5, 11, 10_000_000), Large: new(13, 16, 100_000_000)),
    ];

    /// <summary>The last pay that was rolled.</summary>
    public static long sche_profit_use;

    /// <summary>The percent that a solo card promises.</summary>
    public static float fan_buff;

    /// <summary>How much shorter every waiting time is, 0 to 1.</summary>
    public static float speed_buff_f;

    static PayBand? PayNow => s_pay.LastOrDefault(band => test_tatal_rank >= band.Fans);

    public static void profit_controll_1() => sche_profit_use = PayNow?.Small.Roll() ?? sche_profit_use;

    public static void profit_controll_2() => sche_profit_use = PayNow?.Large.Roll() ?? sche_profit_use;

    public static void fan_buff_controll() => fan_buff = Following.Now?.FanBuff ?? fan_buff;

    /// <summary>Shows go by at the pace of the speed boost.</summary>
    public static bool IsBoosted => shop_controll.BUFF_SPEED == 1;

    public static void buff_check()
    {
        var bought = IsBoosted ? SpeedBuff : 0;
        speed_buff_f = MathF.Min(Percent * shop_controll.ven_speed + bought, MostSpeed);
    }

    /// <summary>A waiting time as the van and the speed buff have shortened it.</summary>
    public static float Hurried(float seconds) => seconds * (1 - speed_buff_f);
}
