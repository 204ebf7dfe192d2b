namespace Lumora;

/// <summary>What a scene calls when its week ends: a banner, and the pay that goes with it.</summary>
public partial class schedule_controll_2
{
    /// <summary>The place of banners and confetti.</summary>
    public const string BannerArea = "RESULT_folder";

    /// <summary>What the running week's card has promised.</summary>
    public static long BookedPay => Week.Running is { } week ? schedule_controll.save_week_money[week.Slot] : 0;

    public static void big_hit_N_B() => RaiseBanner(WeekOutcome.Great);

    /// <summary>The same, after the fans have brought their presents.</summary>
    public static void big_hit_N_B_jogong() => big_hit_N_B();

    public static void success_B() => RaiseBanner(WeekOutcome.Success);

    public static void fail_B() => RaiseBanner(WeekOutcome.Failure);

    public static void earn_money_controll_great_suc() => income_controll.in_sche_earn = BookedPay + BookedPay / 2;

    public static void earn_money_controll_suc() => income_controll.in_sche_earn = BookedPay;

    public static void earn_money_controll_fail() => income_controll.in_sche_earn = BookedPay - BookedPay / 2;

    static void RaiseBanner(WeekOutcome outcome)
    {
        outcome.Sound();
        if (outcome.IsGood)
            Main_controll.Open("Prefab/Confetti/Confetti", BannerArea);

        Main_controll.Open("schedule/prefab/" + outcome.Banner, BannerArea).At = outcome.Place;
        schedule_controll.Planner?.CancelInvokeHP();
    }
}
