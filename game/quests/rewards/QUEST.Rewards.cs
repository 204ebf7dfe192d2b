namespace Lumora;

/// <summary>Three rewards that the window can give besides gems: a trainee, hair and clothes.</summary>
public partial class QUEST
{
    /// <summary>Of a hundred trainees so many are of grade A, the others of grade B.</summary>
    const float GradeAChance = 30;

    const int HairForMen = 1;
    const int ClothesForMen = 0;
    const int LookForWomen = 100;

    /// <summary>The roll that decided about the last trainee's grade.</summary>
    public static float Probability_i;

    // ---------------------------------------------------------------- a trainee

    /// <summary>It is no casting: no quest counts it, and a full roster takes the trainee too.</summary>
    public static void GetRandomTrainee()
    {
        Probability_i = Draw.Float(0, CastingMethod.FullRoll);
        gacha_controll.Find(Probability_i < GradeAChance ? CastingGrade.A : CastingGrade.B);
        CheckResult();
        gacha_controll.SetResultCard();
    }

    public static void CheckResult()
    {
        gacha_controll.Recognise();
        if (gacha_controll.GotoResult)
            ResultIdolAdd();
        else
            PlusSameData();
    }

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

    // ---------------------------------------------------------------- something to wear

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

    public static void OpenWindow() => Main_controll.Open("Prefab/QUEST/Quest_ResultCard");
}
