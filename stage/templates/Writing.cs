using System.Text.RegularExpressions;

namespace Lumora.Stage;

/// <summary>Which faces a language looks for its letters in first.</summary>
enum FaceOrder
{
    Latin,
    Thai,
    Han,
}

/// <summary>How the letters of a language are set. A new language is one more row.</summary>
sealed partial record Writing(FaceOrder Faces)
{
    /// <summary>In the order of the text tables' columns.</summary>
    public static readonly IReadOnlyList<Writing> All =
    [
        new(FaceOrder.Latin) // Korean, whose letters the first face has too
        {
            Colon = " : ",
            Phrases = [("SEASON ", "시즌 ")],
        },
        new(FaceOrder.Latin) // English
        {
            Phrases = [("SEASON ", "Season "), ("s's ", "s' ")],
        },
        new(FaceOrder.Han) // Portuguese
        {
            Phrases = [("SEASON ", "Temporada ")],
            Styles = ["Estilo", "Fofura", "Beleza", "Charme"],
        },
        new(FaceOrder.Han) // Japanese
        {
            LowStops = true,
            WideMarks = true,
            KeepsPhrases = true,
            Colon = "：",
            Forms = ["萬万"],
            Phrases = [("SEASON ", "シーズン")],
            Styles = ["クール", "キュート", "きれい", "セクシー"],
        },
        new(FaceOrder.Han) // simplified Chinese
        {
            LowStops = true,
            WideMarks = true,
            Colon = "：",
            Forms = ["萬万", "億亿"],
            Phrases = [("SEASON ", "赛季")],
            Styles = ["酷", "可爱", "漂亮", "性感"],
        },
        new(FaceOrder.Han) // traditional Chinese
        {
            WideMarks = true,
            Colon = "：",
            Phrases = [("SEASON ", "賽季")],
            Styles = ["酷", "可愛", "漂亮", "性感"],
        },
        new(FaceOrder.Thai) // Thai
        {
            Phrases = [("SEASON ", "ซีซัน ")],
            Styles = ["เท่", "น่ารัก", "สวย", "เซ็กซี่"],
        },
        new(FaceOrder.Han) // Spanish
        {
            Phrases = [("SEASON ", "Temporada ")],
            Styles = ["Estilo", "Ternura", "Belleza", "Encanto"],
        },
    ];

    public static Writing Current => All[Texts.Language - 1];

    /// <summary>
    /// The round face has its stops and commas in the middle, as in Taiwan; in Japan and China they stand at the lower
    /// left.
    /// </summary>
    public bool LowStops { get; init; }

    /// <summary>Stops and commas are as wide as a letter, and no blank stands beside them.</summary>
    public bool WideMarks { get; init; }

    /// <summary>A line ends between phrases rather than anywhere.</summary>
    public bool KeepsPhrases { get; init; }

    /// <summary>What is drawn for the colon between two blanks that stands behind a speaker's name.</summary>
    public string Colon { get; init; } = ": ";

    /// <summary>Signs that texts have in their old form, each with the form that everybody writes today.</summary>
    public string[] Forms { get; init; } = [];

    /// <summary>What texts are joined with, and how that reads in this language: a name that ends in s owns without one.</summary>
    public (string Joined, string Written)[] Phrases { get; init; } = [];

    /// <summary>What the texts and the store call the four styles, in every language.</summary>
    static readonly string[] s_styles = ["Cool", "Cute", "Pretty", "Sexy"];

    /// <summary>How these are called in this language, in their order; none where they stay.</summary>
    public string[] Styles { get; init; } = [];

    /// <summary>A text as it is drawn. The text itself stays.</summary>
    public string Written(string text)
    {
        foreach (var form in Forms)
            text = text.Replace(form[0], form[1]);
        foreach (var (joined, written) in Phrases)
            text = text.Replace(joined, written);
        foreach (var (style, name) in s_styles.Zip(Styles))
            text = text == style ? name : text.Replace(style.ToUpperInvariant(), name.ToUpperInvariant());
        if (text.Contains('B'))
            text = ThousandsOfBillions().Replace(text, InTrillions);
        if (WideMarks)
            text = BlanksAtWideMarks().Replace(CommasOfLists().Replace(text, "、"), "");

        return text.Replace(" : ", Colon);
    }

    [GeneratedRegex("(?<=[、。，！？：…（）「」《》]) +| +(?=[、。，！？：…（）「」《》])")]
    private static partial Regex BlanksAtWideMarks();

    /// <summary>Between names that are not in Latin letters.</summary>
    [GeneratedRegex(@"(?<=[\u3040-\uABFF]), (?=[\u3040-\uABFF])")]
    private static partial Regex CommasOfLists();

    [GeneratedRegex(@"(?<![\d,])(?<trillions>\d{1,3}(,\d{3})*),(?<billions>\d{3})B")]
    private static partial Regex ThousandsOfBillions();

    /// <summary>"12,500B" is "12T 500B", as the purse has it, so that a price can be held against it.</summary>
    static string InTrillions(Match amount)
    {
        var billions = int.Parse(amount.Groups["billions"].Value);
        var trillions = amount.Groups["trillions"].Value + "T";
        return billions == 0 ? trillions : $"{trillions} {billions}B";
    }
}
