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
/// <param name="Codes">The codes of the game's languages whose players read them.</param>
/// <param name="Fields">In the order of <see cref="ProfileText"/>.</param>
public sealed record ProfileLanguage(IReadOnlyList<string> Codes, IReadOnlyList<ProfileLanguage.Field> Fields)
{
    /// <summary>A text's element in the save file, and how its key in the store ends.</summary>
    public sealed record Field(string Element, string KeyEnd)
    {
        public string Key(int id) => new CharacterKeys(id).Base(KeyEnd);
    }

    public static readonly ProfileLanguage Korean = new(
        ["1"],
        [
            new("name", "name_kr"),
            new("stagename_kr", "stagename_kr"),
            new("hometown", "hometown"),
            new("hobby_kr", "hobby_kr"),
            new("speciality_kr", "speciality_kr"),
        ]
    );

    /// <summary>Spanish players read the English profiles.</summary>
    public static readonly ProfileLanguage English = Translated(["2", "8"], "eng_Name", "eng");
    public static readonly ProfileLanguage Portuguese = Translated(["3"], "pt_Name", "port");
    public static readonly ProfileLanguage Japanese = Translated(["4"], "jp_Name", "jp");
    public static readonly ProfileLanguage SimplifiedChinese = Translated(["5"], "ch_Name", "ch");
    public static readonly ProfileLanguage TraditionalChinese = Translated(["6"], "ch_b_Name", "ch_b");
    public static readonly ProfileLanguage Thai = Translated(["7"], "tl_Name", "tl");

    static readonly ProfileLanguage[] s_all =
    [
        Korean,
        English,
        Portuguese,
        Japanese,
        SimplifiedChinese,
        TraditionalChinese,
        Thai,
    ];

    public Field this[ProfileText text] => Fields[(int)text];

    /// <summary>What the players of a language read; Korean for a code that is none.</summary>
    public static ProfileLanguage Of(string code) =>
        Array.Find(s_all, language => language.Codes.Contains(code)) ?? Korean;

    /// <summary>What their store holds: the Korean profiles, which everybody has, and their own.</summary>
    public static IReadOnlyList<ProfileLanguage> KeptFor(string code) =>
        Of(code) == Korean ? [Korean] : [Korean, Of(code)];

    static ProfileLanguage Translated(string[] codes, string nameElement, string end) =>
        new(
            codes,
            [
                new(nameElement, "name_" + end),
                new("stage_" + end, "stagename_" + end),
                new("hometown_" + end, "hometown_" + end),
                new("hobby_" + end, "hobby_" + end),
                new("speciality_" + end, "speciality_" + end),
            ]
        );
}
