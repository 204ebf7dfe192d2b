namespace Lumora;

/// <summary>Several bubbles over one scene, which don't all say the same.</summary>
static class Chorus
{
    /// <summary>What viewers write and call.</summary>
    public static readonly string[] Viewers = [.. Rows(317, 2), "scenes.best", .. Rows(320, 10)];

    /// <summary>Says the line of this place in the list, or the next one that nobody says at the moment.</summary>
    public static void Say(Node words, IReadOnlyList<string> rows, int place)
    {
        var said = Scene.FindAll(words.Name).Where(other => other != words).Select(other => other.Row).ToHashSet();
        words.Row = rows.Skip(place).Concat(rows).FirstOrDefault(row => !said.Contains(row)) ?? rows[place];
    }

    /// <summary>The names of so many rows that follow each other.</summary>
    public static string[] Rows(int first, int count) => [.. Enumerable.Range(first, count).Select(row => $"{row}")];
}
