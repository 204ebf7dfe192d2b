namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class casting_controll
{
    Node _10_window;

    /// <summary>For developers: a street casting that is free, drawn at once and ends without a card.</summary>
    public static void StreetCasitng_2()
    {
        if (Running)
            return;

        casting_N = CastingMethod.Street.Number;
        gacha_controll.Gacha_StreetCasitng();
        gacha_controll.get_casting_window();
    }

    /// <summary>What each paid method costs now.</summary>
    public static long[] CastingPrice => [.. CastingMethod.Paid.Select(method => PriceOf(method).Amount)];

    public void _10_times_on() => SwitchSix(true);

    public void _10_times_off() => SwitchSix(false);

    public void _10_esc() => _10_window.Active = false;
}
