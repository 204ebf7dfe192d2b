using static Lumora.ProfileLanguage;

namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class MainPlayerprefs
{
    // What a character begins with, by id.
    public static long[] BCD_sing => OfEverybody(who => who.Base(Stat.Sing));
    public static long[] BCD_dance => OfEverybody(who => who.Base(Stat.Dance));
    public static long[] BCD_variety => OfEverybody(who => who.Base(Stat.Variety));
    public static long[] BCD_act => OfEverybody(who => who.Base(Stat.Act));
    public static long[] BCD_write => OfEverybody(who => who.Base(Stat.Write));
    public static long[] BCD_comp => OfEverybody(who => who.Base(Stat.Comp));
    public static long[] BCD_cool => OfEverybody(who => who.Base(Stat.Cool));
    public static long[] BCD_cute => OfEverybody(who => who.Base(Stat.Cute));
    public static long[] BCD_pretty => OfEverybody(who => who.Base(Stat.Pretty));
    public static long[] BCD_sexy => OfEverybody(who => who.Base(Stat.Sexy));
    public static long[] BCD_fan => OfEverybody(who => who.RoundedBaseFans);
    public static int[] BCD_age => OfEverybody(who => who.BaseAge);
    public static string[] BCD_Basic_Hair => OfEverybody(who => who.BaseHair);
    public static string[] BCD_Basic_Clo => OfEverybody(who => who.BaseClothes);

    public static string[] BCD_name_kr_str => Loaded(Korean, ProfileText.Name);
    public static string[] BCD_StageName_str => Loaded(Korean, ProfileText.StageName);
    public static string[] BCD_home_kr => Loaded(Korean, ProfileText.HomeTown);
    public static string[] BCD_hobby_kr => Loaded(Korean, ProfileText.Hobby);
    public static string[] BCD_speciality_kr => Loaded(Korean, ProfileText.Speciality);

    public static string[] BCD_name_eng_str => Loaded(English, ProfileText.Name);
    public static string[] BCD_EngStageName_str => Loaded(English, ProfileText.StageName);
    public static string[] BCD_home_eng => Loaded(English, ProfileText.HomeTown);
    public static string[] BCD_hobby_eng => Loaded(English, ProfileText.Hobby);
    public static string[] BCD_speciality_eng => Loaded(English, ProfileText.Speciality);

    public static string[] BCD_name_port_str => Loaded(Portuguese, ProfileText.Name);
    public static string[] BCD_portStageName_str => Loaded(Portuguese, ProfileText.StageName);
    public static string[] BCD_home_port => Loaded(Portuguese, ProfileText.HomeTown);
    public static string[] BCD_hobby_port => Loaded(Portuguese, ProfileText.Hobby);
    public static string[] BCD_speciality_port => Loaded(Portuguese, ProfileText.Speciality);

    public static string[] BCD_name_jp_str => Loaded(Japanese, ProfileText.Name);
    public static string[] BCD_jpStageName_str => Loaded(Japanese, ProfileText.StageName);
    public static string[] BCD_home_jp => Loaded(Japanese, ProfileText.HomeTown);
    public static string[] BCD_hobby_jp => Loaded(Japanese, ProfileText.Hobby);
    public static string[] BCD_speciality_jp => Loaded(Japanese, ProfileText.Speciality);

    public static string[] BCD_name_ch_str => Loaded(SimplifiedChinese, ProfileText.Name);
    public static string[] BCD_chStageName_str => Loaded(SimplifiedChinese, ProfileText.StageName);
    public static string[] BCD_home_ch => Loaded(SimplifiedChinese, ProfileText.HomeTown);
    public static string[] BCD_hobby_ch => Loaded(SimplifiedChinese, ProfileText.Hobby);
    public static string[] BCD_speciality_ch => Loaded(SimplifiedChinese, ProfileText.Speciality);

    public static string[] BCD_name_ch_b_str => Loaded(TraditionalChinese, ProfileText.Name);
    public static string[] BCD_ch_bStageName_str => Loaded(TraditionalChinese, ProfileText.StageName);
    public static string[] BCD_home_ch_b => Loaded(TraditionalChinese, ProfileText.HomeTown);
    public static string[] BCD_hobby_ch_b => Loaded(TraditionalChinese, ProfileText.Hobby);
    public static string[] BCD_speciality_ch_b => Loaded(TraditionalChinese, ProfileText.Speciality);

    public static string[] BCD_name_tl_str => Loaded(Thai, ProfileText.Name);
    public static string[] BCD_tlStageName_str => Loaded(Thai, ProfileText.StageName);
    public static string[] BCD_home_tl => Loaded(Thai, ProfileText.HomeTown);
    public static string[] BCD_hobby_tl => Loaded(Thai, ProfileText.Hobby);
    public static string[] BCD_speciality_tl => Loaded(Thai, ProfileText.Speciality);

    static string[] Loaded(ProfileLanguage language, ProfileText text) =>
        s_profiles.GetValueOrDefault(language[text], []);

    public int SavedNumof_Hair => NumOfAllHair;
    public int SavedNumof_Clo => NumOfAllClo;
    public int SavedNumof_SpHair => NumOfAllSpHair;
    public int SavedNumof_SpClo => NumOfAllSpClo;

    public static int NumOfAllHair => Store.Int(Catalogue.Hair.Counter);
    public static int NumOfAllClo => Store.Int(Catalogue.Clo.Counter);
    public static int NumOfAllSpHair => Store.Int(Catalogue.SpHair.Counter);
    public static int NumOfAllSpClo => Store.Int(Catalogue.SpClo.Counter);
}
