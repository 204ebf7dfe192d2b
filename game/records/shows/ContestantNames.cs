namespace Lumora;

/// <summary>
/// The names from which the survival show makes up its contestants. They are stored as they were on the day of the
/// draw, and shown in the player's language.
/// </summary>
public static class ContestantNames
{
    public const string Table = "langua_Produ_name";
    public const int Count = 74;

    /// <summary>The row of each name in whatever language. No two rows share one.</summary>
    [Cache]
    static Dictionary<string, int> Rows => field ??= FindRows();

    static Dictionary<string, int> FindRows()
    {
        var rows = new Dictionary<string, int>();
        foreach (var language in Language.All)
        {
            for (var row = 0; row < Count; row++)
                rows.TryAdd(Texts.Get(Table, $"{row}", language.Code), row);
        }

        return rows;
    }

    /// <summary>A name that is not of the table stays as it is.</summary>
    public static string Today(string stored) =>
        Rows.TryGetValue(stored, out var row) ? Texts.Get(Table, $"{row}") : stored;
}
