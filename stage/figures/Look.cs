namespace Lumora.Stage;

public enum Facing
{
    Front,
    Left,
    Right,
    Back,
}

/// <summary>What of a person is drawn: the game also asks for heads, bodies and legs alone.</summary>
[Flags]
public enum Show
{
    None = 0,
    Head = 1,
    Body = 2,
    Legs = 4,
    All = 7,
}

/// <summary>
/// What one person looks like: names of parts and of palettes. Looks are the same when all of it is the same.
/// </summary>
public sealed record Look
{
    public string Sex { get; init; } = "f";
    public string Skin { get; init; } = "fair";
    public string? Hair { get; init; }
    public string HairColour { get; init; } = "brown";
    public string Eyes { get; init; } = "brown";
    public string EyeShape { get; init; } = "round";
    public string Face { get; init; } = "calm";
    public string? Top { get; init; }
    public string? Bottom { get; init; }
    public string? Dress { get; init; }
    public string? Shoes { get; init; }
    public string Cloth { get; init; } = "cute-candy";

    /// <summary>Another palette for bottom and shoes.</summary>
    public string? Cloth2 { get; init; }
    public string? Pattern { get; init; }

    /// <summary>
    /// Anything else that is worn, e.g. "extra/glasses", with colours of its own as "extra/beret@cute-mint".
    /// </summary>
    public string[] Extras { get; init; } = [];

    /// <summary>What the hand holds, e.g. "item/mic".</summary>
    public string? Item { get; init; }

    /// <summary>Only the extras, without anybody in them: for shops.</summary>
    public bool Bare { get; init; }

    /// <summary>All of it in one line.</summary>
    string Key =>
        field ??= string.Join(
            '|',
            [
                Sex,
                Skin,
                Hair,
                HairColour,
                Eyes,
                EyeShape,
                Face,
                Top,
                Bottom,
                Dress,
                Shoes,
                Cloth,
                Cloth2,
                Pattern,
                Item,
                Bare ? "bare" : "",
                .. Extras,
            ]
        );

    public bool Equals(Look? other) => other != null && Key == other.Key;

    public override int GetHashCode() => Key.GetHashCode();
}
