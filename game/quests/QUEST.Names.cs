namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class QUEST
{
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
    public static float DQ_0_main_max => Quest.DailyMain.Target;
    public static int DQ_0_main_i => Flag(Quest.DailyMain);
    public static float DQ_0_schedule_max => Quest.DailyMonths.Target;
    public static int DQ_0_schedule_i => Flag(Quest.DailyMonths);
    public static float DQ_1_adWatch_max => Quest.DailyAds.Target;
    public static int DQ_1_adWatch_i => Flag(Quest.DailyAds);
    public static float DQ_2_luckybox_pt => Quest.DailyBoxes.Progress;
    public static float DQ_2_luckybox_max => Quest.DailyBoxes.Target;
    public static int DQ_2_luckybox_i => Flag(Quest.DailyBoxes);
    public static float DQ_3_acess_pt => Quest.DailyStarts.Progress;
    public static float DQ_3_acess_max => Quest.DailyStarts.Target;
    public static int DQ_3_acess_i => Flag(Quest.DailyStarts);
    public static float DQ_4_playtime_max => Quest.DailyPlayTime.Target;
    public static float DQ_5_Share_pt => Quest.DailyShare.Progress;
    public static float DQ_5_Share_max => Quest.DailyShare.Target;
    public static int DQ_5_Share_i => Flag(Quest.DailyShare);

    /// <summary>Of a hundred trainees so many are of grade A, the others of grade B.</summary>
    const float GradeAChance = 30;

    const int HairForMen = 1;
    const int ClothesForMen = 0;
    const int LookForWomen = 100;

    /// <summary>The roll that decided about the last trainee's grade.</summary>
    public static float Probability_i;

    /// <summary>It is no casting: no quest counts it, and a full roster takes the trainee too.</summary>
    public static void GetRandomTrainee()
    {
        Probability_i = Dice.Float(0, CastingMethod.FullRoll);
        gacha_controll.Find(Probability_i < GradeAChance ? CastingGrade.A : CastingGrade.B);
        CheckResult();
        gacha_controll.SetResultCard();
    }

    public static void CheckResult() =>
        gacha_controll.Present(gacha_controll.Found, ResultIdolAdd, PlusSameData, isCounted: false, showsCard: false);

    public static void ResultIdolAdd()
    {
        var who = gacha_controll.Found;
        gacha_controll.GotoResult = true;
        gacha_controll.Enroll(who);
        who.ChosenName = who.OwnStageName;
        gacha_controll.QuestCheck();
    }

    /// <summary>Unlike a casting, it makes the four styles grow too.</summary>
    public static void PlusSameData()
    {
        var who = gacha_controll.Found;
        gacha_controll.GotoResult = false;
        gacha_controll.Strengthen(who);
        foreach (var concept in Stat.Concepts)
            who.Add(concept, who.Base(concept));
    }

    /// <summary>What was given last, and its values as they are now.</summary>
    static Item ResultHair => Catalogue.Hair[FancyShop.ResultHair_N];
    static Item ResultClo => Catalogue.Clo[FancyShop.ResultClo_N];

    public static string result_hair_cool => $"{ResultHair[Stat.Cool]}";
    public static string result_hair_cute => $"{ResultHair[Stat.Cute]}";
    public static string result_hair_pretty => $"{ResultHair[Stat.Pretty]}";
    public static string result_hair_sexy => $"{ResultHair[Stat.Sexy]}";

    public static string result_clo_cool => $"{ResultClo[Stat.Cool]}";
    public static string result_clo_cute => $"{ResultClo[Stat.Cute]}";
    public static string result_clo_pretty => $"{ResultClo[Stat.Pretty]}";
    public static string result_clo_sexy => $"{ResultClo[Stat.Sexy]}";

    public static void GatchaHair()
    {
        FancyShop.ResultHairOrClo = true;
        FancyShop.ResultHair_N = LookNumber(HairForMen) ?? FancyShop.ResultHair_N;
        CheckHair();
    }

    public static void GatchaClo()
    {
        FancyShop.ResultHairOrClo = false;
        FancyShop.ResultClo_N = LookNumber(ClothesForMen) ?? FancyShop.ResultClo_N;
        CheckClo();
    }

    /// <summary>It is for the sex that the fashion shop served last; null before it has served anybody.</summary>
    static int? LookNumber(int forMen) =>
        FancyShop.ProductGender switch
        {
            "m" => forMen,
            "f" => LookForWomen,
            _ => null,
        };

    public static void CheckHair()
    {
        FancyShop.GotoResultHair = ItemGrant.GiveUncounted(ResultHair, FancyShop.ProductGender);
        OpenWindow();
    }

    public static void CheckClo()
    {
        FancyShop.GotoResultClo = ItemGrant.GiveUncounted(ResultClo, FancyShop.ProductGender);
        OpenWindow();
    }

    public static float DQ_0_main_pt => Quest.DailyMain.Progress;
    public static float DQ_0_schedule_pt => Quest.DailyMonths.Progress;
    public static float DQ_1_adWatch_pt => Quest.DailyAds.Progress;

    public static void OpenWindow() => Main_controll.Open("Prefab/QUEST/Quest_ResultCard");
}
