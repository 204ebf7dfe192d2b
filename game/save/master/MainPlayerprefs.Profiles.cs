using static Lumora.ProfileLanguage;

namespace Lumora;

/// <summary>The characters' profiles by id: always the Korean ones, and those of the current language.</summary>
public partial class MainPlayerprefs
{
    static readonly Dictionary<Field, string[]> s_profiles = [];

    static IReadOnlyList<ProfileLanguage> KeptLanguages => KeptFor(setting_controll.lang_int);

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
        _xmlcont.Open();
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

    static T[] OfEverybody<T>(Func<Character, T> what) =>
        [.. Enumerable.Range(0, xmlcont.NumOfChar).Select(id => what(new Character(id)))];
}
