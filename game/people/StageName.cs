namespace Lumora;

/// <summary>The names that a character is known by.</summary>
public static class StageName
{
    static readonly string[] s_endings = ["", "kr", "eng", "port", "jp", "ch", "ch_b", "tl", "eng"];

    /// <summary>The one that the player chose, or the character's own in the player's language.</summary>
    public static string Of(string id) =>
        Store.Text("Me_Idol_stagename" + id) is { Length: > 0 } chosen
            ? chosen
            : Store.Text($"BCD_N_{id}_stagename_{s_endings[Texts.Language]}");

    /// <summary>The name from before the stage, by which trainees are called.</summary>
    public static string Real(string id) => Store.Text($"BCD_N_{id}_name_{s_endings[Texts.Language]}");
}
