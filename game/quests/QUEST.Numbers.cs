namespace Lumora;

/// <summary>The quests' numbers under the names of their keys: progress, target, and 1 once claimed today.</summary>
public partial class QUEST
{
    /// <summary>Seconds played today. It counts on ahead of the store, which is written now and then.</summary>
    public static float DQ_4_playtime_pt;

    public static float TQ_0_main_pt => Quest.TotalMain.Progress;
    public static float TQ_0_main_max => Quest.TotalMain.Target;
    public static float TQ_0_traineePick_pt => Quest.Trainees.Progress;
    public static float TQ_0_traineePick_max => Quest.Trainees.Target;
    public static float TQ_1_schedule_pt => Quest.Months.Progress;
    public static float TQ_1_schedule_max => Quest.Months.Target;
    public static float TQ_2_concert_pt => Quest.Concerts.Progress;
    public static float TQ_2_concert_max => Quest.Concerts.Target;
    public static float TQ_3_Album_pt => Quest.Albums.Progress;
    public static float TQ_3_Album_max => Quest.Albums.Target;
    public static float TQ_4_Training_pt => Quest.Training.Progress;
    public static float TQ_4_Training_max => Quest.Training.Target;
    public static float TQ_5_Fancy_pt => Quest.Fashion.Progress;
    public static float TQ_5_Fancy_max => Quest.Fashion.Target;
    public static float TQ_6_companyLv_pt => Quest.Level.Progress;
    public static float TQ_6_companyLv_max => Quest.Level.Target;
    public static float TQ_7_companyIncome_pt => Quest.Profit.Progress;
    public static float TQ_7_companyIncome_max => Quest.Profit.Target;
    public static float TQ_8_GameAcess_pt => Quest.Attendance.Progress;
    public static float TQ_8_GameAcess_max => Quest.Attendance.Target;
    public static float TQ_9_adWatch_pt => Quest.Ads.Progress;
    public static float TQ_9_adWatch_max => Quest.Ads.Target;

    public static float DQ_0_main_pt => Quest.DailyMain.Progress;
    public static float DQ_0_main_max => Quest.DailyMain.Target;
    public static int DQ_0_main_i => Flag(Quest.DailyMain);
    public static float DQ_0_schedule_pt => Quest.DailyMonths.Progress;
    public static float DQ_0_schedule_max => Quest.DailyMonths.Target;
    public static int DQ_0_schedule_i => Flag(Quest.DailyMonths);
    public static float DQ_1_adWatch_pt => Quest.DailyAds.Progress;
    public static float DQ_1_adWatch_max => Quest.DailyAds.Target;
    public static int DQ_1_adWatch_i => Flag(Quest.DailyAds);
    public static float DQ_2_luckybox_pt => Quest.DailyBoxes.Progress;
    public static float DQ_2_luckybox_max => Quest.DailyBoxes.Target;
    public static int DQ_2_luckybox_i => Flag(Quest.DailyBoxes);
    public static float DQ_3_acess_pt => Quest.DailyStarts.Progress;
    public static float DQ_3_acess_max => Quest.DailyStarts.Target;
    public static int DQ_3_acess_i => Flag(Quest.DailyStarts);
    public static float DQ_4_playtime_max => Quest.DailyPlayTime.Target;
    public static int DQ_4_playtime_i => Flag(Quest.DailyPlayTime);
    public static float DQ_5_Share_pt => Quest.DailyShare.Progress;
    public static float DQ_5_Share_max => Quest.DailyShare.Target;
    public static int DQ_5_Share_i => Flag(Quest.DailyShare);

    static int Flag(Quest daily) => daily.IsClaimed ? 1 : 0;
}
