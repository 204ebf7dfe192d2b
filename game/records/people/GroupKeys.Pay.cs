namespace Lumora;

/// <summary>What the jobs of a month pay.</summary>
public static partial class GroupKeys
{
    /// <summary>This month's pay of each kind of card, in the order of the jobs' ids; "0" until it is rolled.</summary>
    // csharpier-ignore
    public static readonly GroupKey<string>[] CardPay = PayOf(
        "Festival_S", "wapp", "Fan_meeting", "Autofragh_seccion", "FcountDown", "visible_radio", "Festival_M",
        "first_pitch", "Radio", "Knowing_sis", "Beverage_CF", "Drama_shooting", "Audiostar", "Cinematography",
        "Festival_L", "Mobile_CF", "Running_w", "University_F", "University_S",
        "wapp_s", "Fan_meeting_s", "Autograph_session_s", "FcountDwon_s", "visible_radio_s", "first_pitch_s",
        "Radio_s", "Knowing_sis_s", "Beverage_CF_s", "Drama_shooting_s", "Audiostar_s", "Cinematography_s",
        "Mobile_phone_CF_s", "Running_woman_s", "AwardCeremonyMC_s"
    );

    /// <summary>The pay for which each of the four weeks was booked.</summary>
    public static readonly GroupKey<string>[] WeekPay = Several(
        4,
        slot => new GroupKey<string>($"save_week_money[{slot}]_", "0")
    );

    static GroupKey<string>[] PayOf(params string[] cards) =>
        [.. cards.Select(card => new GroupKey<string>($"profit_N_{card}_", "0"))];
}
