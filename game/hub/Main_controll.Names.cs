namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Main_controll
{
    public static string _child2 = "";

    /// <summary>Messages and questions lie over the panels and are answered first.</summary>
    static readonly string[] s_boxes =
    [
        "NOTIFICATION(Clone)",
        "BUYORNOT(Clone)",
        "ReallyExpulsion(Clone)",
        "HELP(Clone)",
        "learn_more",
    ];

    /// <summary>
    /// Name of the panel, or of the window inside it, that the back key closes when no message or question lies over
    /// it; "" when none is open.
    /// </summary>
    public static string GameOBJ_name => Panels.Front(static open => !IsBox(open))?.Name ?? "";

    public static bool CashShopOpen => Panels.IsOpen("CASH_SHOP(Clone)");

    /// <summary>A message or a question waits for an answer.</summary>
    public static bool NotificationOpened => Panels.All.Any(IsBox);

    static bool IsBox(Panels.Open open) => s_boxes.Contains(open.Name);

    /// <summary>The game needs no connection, so a lost one changes nothing.</summary>
    public static void HandleConnectFailure() { }

    /// <summary>For developers: any member gets a medal of the sports day, for any place.</summary>
    public static void TestTrophy()
    {
        const int Places = 4;

        var members = Group.Current.Members;
        if (members.Count == 0)
            return;

        var place = Dice.Int(0, Places);
        TrophyRecord.AddMedal(AhYukDae_Select.Sports_N, place, members[Dice.Int(0, members.Count)]);
    }

    public void RepeatCount_CASH_1_Time() => RepeatOffer(GemOffer.Small);

    public void RepeatCount_CASH_2_Time() => RepeatOffer(GemOffer.Middle);

    public void RepeatCount_CASH_3_Time() => RepeatOffer(GemOffer.Large);

    const int LongRestSeconds = 5 * 60;

    public void concert_time_start_2() => BeginConcertRest(LongRestSeconds);

    public void open_cashshop_money_2() => open_cashshop_money();

    public void open_cashshop_gamstone_2() => open_cashshop_gamstone();

    public void open_cashshop_pinkgamstone_2() => open_cashshop_pinkgamstone();

    public void open_producing_done2() => open_producing_done();

    public static void notifi_1() => notification_controll.Show(Notice.CouponAccepted);
}
