namespace Lumora;

/// <summary>Whom an outcome changes.</summary>
public enum Touches
{
    Idol,
    Members,
}

/// <summary>What comes of an answer. Its summary has a line for each change, and then the closing words.</summary>
public sealed record Outcome(Touches Touches, params Change[] Changes)
{
    /// <summary>A pattern like the text of a story.</summary>
    public string? Closing { get; init; }

    public IReadOnlyList<Line> Says { get; init; } = [];

    /// <summary>It ends with the jingle of a failure instead of a cheer. A refusal always does.</summary>
    public bool IsSetback { get; init; }

    /// <summary>How everybody looks then; null: glad, or sorry after a setback.</summary>
    public Mood? Mood { get; init; }

    /// <summary>What else happens.</summary>
    public Action<Event>? Then { get; init; }
}
