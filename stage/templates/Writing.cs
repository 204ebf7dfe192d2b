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
        new(FaceOrder.Latin), // Korean, whose letters the first face has too
        new(FaceOrder.Latin), // English
        new(FaceOrder.Han), // Portuguese
        new(FaceOrder.Han) { LowStops = true, KeepsPhrases = true }, // Japanese
        new(FaceOrder.Han) { LowStops = true, KeepsWords = true }, // simplified Chinese
        new(FaceOrder.Han) { KeepsWords = true }, // traditional Chinese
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

    /// <summary>A line ends between words rather than anywhere.</summary>
    public bool KeepsWords { get; init; }

    /// <summary>Blanks stand between all words. Elsewhere they are pauses.</summary>
    public bool PartsWords => Faces != FaceOrder.Thai && !KeepsPhrases && !KeepsWords;
}
