using System.Text.RegularExpressions;

namespace Lumora;

/// <summary>Is this version still good enough? A table on the web may say so; without its address nothing is asked.</summary>
public partial class logo_controll
{
    const string Key = "UPDATE_AOS";

    static void Tell(string what) => Log.Write("ForceUpdate", what);

    public void Check_NewForceUpdate_ByVersion()
    {
        if (Addresses.Versions == "")
            return;
        Tell("this is version " + Device.Now.Version);
        Device.Now.AskText(
            Addresses.Versions,
            table =>
            {
                if (!Node.Removed)
                    Compare(table);
            }
        );
    }

    void Compare(string? table)
    {
        if (table == null)
        {
            Tell("the table of versions cannot be read");
            return;
        }
        var rows = table.Split('\n').Select(line => line.Split(',', '\t')).Where(cells => cells.Length > 1);
        var least = rows.Where(cells => Clean(cells[0]) == Key).Select(cells => Clean(cells[1])).FirstOrDefault();
        Tell(
            least switch
            {
                null => $"the table has no {Key}",
                "" => Key + " is empty",
                _ => $"{Key} = {least}",
            }
        );
        if (!string.IsNullOrEmpty(least) && IsVersionLower(Device.Now.Version, least))
            SetUpdatePlz();
    }

    /// <summary>1.9 is lower than 1.10; what is missing counts as 0.</summary>
    public static bool IsVersionLower(string? currentVersion, string targetVersion)
    {
        if (string.IsNullOrEmpty(currentVersion))
            return true;
        string[] current = currentVersion.Split('.'),
            target = targetVersion.Split('.');
        for (var i = 0; i < Math.Max(current.Length, target.Length); i++)
        {
            int a = ParseVersionPart(current.ElementAtOrDefault(i)),
                b = ParseVersionPart(target.ElementAtOrDefault(i));
            if (a != b)
                return a < b;
        }
        return false;
    }

    /// <summary>The digits it begins with.</summary>
    public static int ParseVersionPart(string? versionPart) =>
        int.TryParse(string.Concat((versionPart ?? "").TakeWhile(char.IsAsciiDigit)), out var n) ? n : 0;

    /// <summary>Without quotes, blanks and invisible signs, in capitals.</summary>
    public static string Clean(string? input) => Unseen().Replace(input ?? "", "").ToUpperInvariant();

    [GeneratedRegex("[\"\\s\uFEFF\u200B]+")]
    private static partial Regex Unseen();

    void SetUpdatePlz() => Templates.Place("Prefab/UpdatePlz", Node);
}
