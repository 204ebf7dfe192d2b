using static Lumora.ProfileLanguage;

namespace Lumora;

/// <summary>The characters' profiles by id: always the Korean ones, and those of the current language.</summary>
public partial class MainPlayerprefs
{
    static readonly Dictionary<Field, string[]> s_profiles = [];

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

    static IReadOnlyList<ProfileLanguage> KeptLanguages => KeptFor(setting_controll.lang_int);

    static string[] Loaded(ProfileLanguage language, ProfileText text) =>
        s_profiles.GetValueOrDefault(language[text], []);

    /// <summary>One text of a character's profile in the current language.</summary>
    public static string Profile(int id, ProfileText text) =>
        Store.Text(ProfileLanguage.Of(setting_controll.lang_int)[text].Key(id));

    /// <summary>Fills the arrays of the Korean profiles and of those in the current language.</summary>
    public static void GetNationalInfo()
    {
        foreach (var field in KeptLanguages.SelectMany(language => language.Fields))
            s_profiles[field] = OfEverybody(who => Store.Text(field.Key(who.Id)));
    }

    /// <summary>After a change of the language: stores the profiles in the new one.</summary>
    public void SetNationalInfo()
    {
        _xmlcont.Load_trainee_Xml();
        StoreProfiles(KeptLanguages);
        _xmlcont.Close();
    }

    /// <summary>Once in every store: takes over Korean texts that an update of the game has corrected.</summary>
    public void SetNewNames_BasicData()
    {
        _xmlcont.SaveNesNames();
        StoreProfiles([Korean]);
        GetCharactersBasicData();
    }

    void StoreProfiles(IReadOnlyList<ProfileLanguage> languages)
    {
        var texts = new Dictionary<string, object>();
        foreach (var person in _xmlcont.nodes)
            Master.SeedProfile(person, languages, texts);

        xmlcont.Put(texts);
    }
}
