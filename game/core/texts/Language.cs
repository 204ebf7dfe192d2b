namespace Lumora;

/// <summary>One of the game's languages, and how it writes dates and money.</summary>
/// <param name="Code">What the store and the text tables call it.</param>
/// <param name="Culture">Whose calendar it uses.</param>
public sealed record Language(int Code, string Culture)
{
    /// <summary>Where the store and the save file keep the code of the chosen one.</summary>
    public const string Key = "lang_int";

    static readonly string[] s_koreanUnits = ["만", "억", "조", "경"];
    static readonly string[] s_hanUnits = ["萬", "億", "兆", "京"];

    public static readonly Language Korean = new(1, "ko-KR")
    {
        OnDevice = "ko",
        Profiles = ProfileLanguage.Korean,
        MoneySign = "원",
        CountsByTenThousands = true,
        MoneyUnits = s_koreanUnits,
    };
    public static readonly Language English = new(2, "en-US") { OnDevice = "en" };
    public static readonly Language Portuguese = new(3, "pt-BR")
    {
        OnDevice = "pt",
        Profiles = ProfileLanguage.Portuguese,
    };
    public static readonly Language Japanese = new(4, "ja-JP")
    {
        OnDevice = "ja",
        Profiles = ProfileLanguage.Japanese,
        MoneySign = "円",
        CountsByTenThousands = true,
        MoneyUnits = s_hanUnits,
    };
    public static readonly Language SimplifiedChinese = new(5, "zh-CN")
    {
        Profiles = ProfileLanguage.SimplifiedChinese,
        CountsByTenThousands = true,
        MoneyUnits = s_hanUnits,
    };
    public static readonly Language TraditionalChinese = new(6, "zh-TW")
    {
        Profiles = ProfileLanguage.TraditionalChinese,
        CountsByTenThousands = true,
        MoneyUnits = s_hanUnits,
    };
    public static readonly Language Thai = new(7, "th-TH") { OnDevice = "th", Profiles = ProfileLanguage.Thai };
    public static readonly Language Spanish = new(8, "es-MX") { OnDevice = "es" };

    public static readonly IReadOnlyList<Language> All =
    [
        Korean,
        English,
        Portuguese,
        Japanese,
        SimplifiedChinese,
        TraditionalChinese,
        Thai,
        Spanish,
    ];

    /// <summary>The one that the labels speak now.</summary>
    public static Language Current => All[Texts.Language - 1];

    /// <summary>The one that the settings name; the labels follow it.</summary>
    public static Language Chosen => Parse(setting_controll.lang_int);

    /// <summary>That of the device, for when the player's choice cannot be read. English stands in for a foreign one.</summary>
    public static Language OfDevice
    {
        get
        {
            var culture = Device.Now.Language;
            return All.FirstOrDefault(language => language.Culture == culture)
                ?? All.FirstOrDefault(language => culture.StartsWith(language.Culture[..2]))
                ?? English;
        }
    }

    /// <summary>What a stored code means. English stands in for one that does not exist.</summary>
    public static Language Parse(string code) =>
        All.FirstOrDefault(language => language.Code == Stored.Parse(code)) ?? English;

    /// <summary>The letters of a device that starts a new game in it; null when it has to be chosen.</summary>
    public string? OnDevice { get; init; }

    /// <summary>What its players read about the characters; the English profiles, where it has none of its own.</summary>
    public ProfileLanguage Profiles { get; init; } = ProfileLanguage.English;

    /// <summary>Stands behind an amount of money.</summary>
    public string MoneySign { get; init; } = "G";

    /// <summary>Whether each unit of money is ten thousand of the one before, and not a thousand.</summary>
    public bool CountsByTenThousands { get; init; }

    /// <summary>The words for the units of money, the smallest first.</summary>
    public IReadOnlyList<string> MoneyUnits { get; init; } = ["K", "M", "B", "T", "Q"];

    public bool IsChinese => this == SimplifiedChinese || this == TraditionalChinese;

    /// <summary>Whether a date names the year before the month.</summary>
    public bool PutsYearFirst => IsChinese || this == Korean || this == Japanese;

    /// <summary>Its code, as the store has it.</summary>
    public override string ToString() => Stored.Write(Code);
}
