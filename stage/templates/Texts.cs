using System.Globalization;
using System.Text.RegularExpressions;

namespace Lumora.Stage;

/// <summary>
/// The text tables of resources/texts: numbered rows ("99" is row 99 of langua1, "langua2 14" one of another table) and
/// named texts ("settings.later" is the row "later" of settings.csv), in all languages.
/// </summary>
public static partial class Texts
{
    const int English = 2;
    internal static int Languages => Writing.All.Count;

    static readonly Dictionary<string, Dictionary<string, string[]>> s_tables = new(StringComparer.OrdinalIgnoreCase);
    static int s_language = English;

    /// <summary>
    /// 1 Korean, 2 English, 3 Portuguese, 4 Japanese, 5 and 6 Chinese, 7 Thai, 8 Spanish. Labels with a row change at
    /// once.
    /// </summary>
    public static int Language
    {
        get => s_language;
        set
        {
            if (value < 1 || value > Languages || value == s_language)
                return;
            s_language = value;
            Renew(Scene.Root);
            Changed?.Invoke();
        }
    }

    /// <summary>After a change of the language.</summary>
    public static event Action? Changed;

    static void Renew(Node n)
    {
        if (n.IsLabel)
        {
            if (n.Row != null)
                n.Write(Get(n.Row));
            n.Changed(true);
        }
        foreach (var c in n.Children)
            Renew(c);
    }

    /// <summary>
    /// Words for a row or a name. A missing language shows the English text, a missing row an empty one.
    /// </summary>
    public static string Get(string where)
    {
        if (HasHoles(where))
            return Fill(where);
        var (table, row) = Split(where);
        return Get(table, row);
    }

    static (string Table, string Row) Split(string where)
    {
        var cut = where.LastIndexOf(' ');
        if (cut <= 0)
            cut = where.IndexOf('.');

        return cut > 0 ? (where[..cut], where[(cut + 1)..]) : ("langua1", where);
    }

    /// <summary>A row of a table in the player's language.</summary>
    public static string Get(string table, string row) => Get(table, row, s_language);

    public static string Get(string table, string row, int language)
    {
        if (!Table(table).TryGetValue(row, out var cells))
        {
            Log.Once("Texts", $"{table} has no row {row}");
            return "";
        }
        var text = language < cells.Length ? cells[language] : "";
        if (text == "" && cells.Length > English)
            text = cells[English];
        return HasHoles(text) ? Fill(text) : text;
    }

    /// <summary>Whether such a text exists.</summary>
    public static bool Has(string where)
    {
        var (table, row) = Split(where);
        return Has(table, row);
    }

    public static bool Has(string table, string row) => Table(table).ContainsKey(row);

    /// <summary>The names of all tables.</summary>
    public static IEnumerable<string> Tables =>
        Resources
            .Paths(".csv")
            .Where(p => p.StartsWith("texts/", StringComparison.OrdinalIgnoreCase))
            .Select(p => p["texts/".Length..]);

    /// <summary>A whole table: row, then the languages 1 to 8 in their columns.</summary>
    public static IReadOnlyDictionary<string, string[]> Table(string name)
    {
        lock (s_tables)
            return s_tables.TryGetValue(name, out var t) ? t : s_tables[name] = CSVReader.Read(name);
    }

    [GeneratedRegex(@"\{(row|number) ([^{}]+)\}")]
    private static partial Regex Hole();

    /// <summary>
    /// Whether a text has a {row 99}, to be read in the player's language, or a {number 1000}, to be written as the
    /// device writes numbers.
    /// </summary>
    public static bool HasHoles(string text) => text.Contains("{row ") || text.Contains("{number ");

    /// <summary>The text with its holes filled.</summary>
    public static string Fill(string text) =>
        Hole()
            .Replace(
                text,
                hole => hole.Groups[1].Value == "row" ? Get(hole.Groups[2].Value) : Number(hole.Groups[2].Value)
            );

    static string Number(string plain)
    {
        var number = decimal.Parse(plain, CultureInfo.InvariantCulture);
        return number.ToString("#,0.###", CultureInfo.CurrentCulture);
    }

    /// <summary>A number that stands in a text as only some countries write it.</summary>
    [GeneratedRegex(@"(?<!\{number [0-9]*)[0-9][.,][0-9]")]
    public static partial Regex ForeignNumber();
}
