namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class gacha_controll
{
    /// <summary>Fans of somebody found again, before they grew.</summary>
    public static float fan_f;

    /// <summary>"m" or "f".</summary>
    public static string Result_Sex = "";

    /// <summary>"f" to "ss".</summary>
    public static string Result_Rank = "";

    public static void Gacha_StreetCasitng() => Cast(CastingMethod.Street);

    public static void Gacha_DomesticAuditon() => Cast(CastingMethod.DomesticAudition);

    public static void Gacha_OverseasAuditon() => Cast(CastingMethod.OverseasAudition);

    public static void Gacha_TraineeScout() => Cast(CastingMethod.Scout);

    public static void SetQuest_notice() => QUEST.SetQuest_notice();
}
