namespace Lumora;

public enum ProfileText
{
    Name,
    StageName,
    HomeTown,
    Hobby,
    Speciality,
}

/// <summary>The five texts of the characters' profiles in one language.</summary>
/// <param name="Fields">In the order of <see cref="ProfileText"/>.</param>
public sealed record ProfileLanguage(IReadOnlyList<ProfileLanguage.Field> Fields)
{
    /// <summary>A text's element in the save file, and how its key in the store ends.</summary>
    public sealed record Field(string Element, string KeyEnd)
    {
        public string Key(int id) => new CharacterKeys(id).Base(KeyEnd);
    }

    public static readonly ProfileLanguage Korean = new([
        new("name", "name_kr"),
        new("stagename_kr", "stagename_kr"),
        new("hometown", "hometown"),
        new("hobby_kr", "hobby_kr"),
        new("speciality_kr", "speciality_kr"),
    ]);

    public static readonly ProfileLanguage English = Translated("eng_Name", "eng");
    public static readonly ProfileLanguage Portuguese = Translated("pt_Name", "port");
    public static readonly ProfileLanguage Japanese = Translated("jp_Name", "jp");
    public static readonly ProfileLanguage SimplifiedChinese = Translated("ch_Name", "ch");
    public static readonly ProfileLanguage TraditionalChinese = Translated("ch_b_Name", "ch_b");
    public static readonly ProfileLanguage Thai = Translated("tl_Name", "tl");

    public Field this[ProfileText text] => Fields[(int)text];

    /// <summary>What the players of a language read; Korean for a code that is none.</summary>
    public static ProfileLanguage Of(string code) =>
        Language.All.FirstOrDefault(language => language.ToString() == code)?.Profiles ?? Korean;

    /// <summary>What their store holds: the Korean profiles, which everybody has, and their own.</summary>
    public static IReadOnlyList<ProfileLanguage> KeptFor(string code) =>
        Of(code) == Korean ? [Korean] : [Korean, Of(code)];

    static ProfileLanguage Translated(string nameElement, string end) =>
        new([
            new(nameElement, "name_" + end),
            new("stage_" + end, "stagename_" + end),
            new("hometown_" + end, "hometown_" + end),
            new("hobby_" + end, "hobby_" + end),
            new("speciality_" + end, "speciality_" + end),
        ]);
}
