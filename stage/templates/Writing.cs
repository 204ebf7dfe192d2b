namespace Lumora.Stage;

/// <summary>Which faces a language looks for its letters in first.</summary>
enum FaceOrder
{
    Latin,
    Thai,
    Han,
}

/// <summary>How the letters of a language are set. A new language is one more row.</summary>
sealed record Writing(FaceOrder Faces)
{
    /// <summary>In the order of the text tables' columns.</summary>
    public static readonly IReadOnlyList<Writing> All =
    [
        new(FaceOrder.Latin) { Colon = " : " }, // Korean, whose letters the first face has too
        new(FaceOrder.Latin), // English
        new(FaceOrder.Han), // Portuguese
        new(FaceOrder.Han) // Japanese
        {
            LowStops = true,
            KeepsPhrases = true,
            Colon = "：",
            Forms = ["萬万"],
        },
        new(FaceOrder.Han) // simplified Chinese
        {
            LowStops = true,
            Colon = "：",
            Forms = ["萬万", "億亿"],
        },
        new(FaceOrder.Han) { Colon = "：" }, // traditional Chinese
        new(FaceOrder.Thai), // Thai
        new(FaceOrder.Han), // Spanish
    ];

    public static Writing Current => All[Texts.Language - 1];

    /// <summary>
    /// The round face has its stops and commas in the middle, as in Taiwan; in Japan and China they stand at the lower
    /// left.
    /// </summary>
    public bool LowStops { get; init; }

    /// <summary>A line ends between phrases rather than anywhere.</summary>
    public bool KeepsPhrases { get; init; }

    /// <summary>What is drawn for the colon between two blanks that stands behind a speaker's name.</summary>
    public string Colon { get; init; } = ": ";

    /// <summary>Signs that texts have in their old form, each with the form that everybody writes today.</summary>
    public string[] Forms { get; init; } = [];

    /// <summary>A text as it is drawn. The text itself stays.</summary>
    public string Written(string text)
    {
        foreach (var form in Forms)
            text = text.Replace(form[0], form[1]);

        return text.Replace(" : ", Colon);
    }
}
