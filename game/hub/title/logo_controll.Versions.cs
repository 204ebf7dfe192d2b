using System.Text.RegularExpressions;

namespace Lumora;

/// <summary>Is this version still good enough? A table on the web may say so, if its address is known.</summary>
public partial class logo_controll
{
    /// <summary>The row of that table which names the lowest version.</summary>
    const string VersionRow = "UPDATE_AOS";

    /// <summary>The table's address; while it is empty, nobody is asked.</summary>
    public static string forceUpdateSheetURL = "";

    static void LogVersion(string what) => Log.Write("ForceUpdate", what);

    public void Check_NewForceUpdate_ByVersion()
    {
        if (forceUpdateSheetURL == "")
            return;

        LogVersion("this is version " + Device.Now.Version);
        Device.Now.AskText(forceUpdateSheetURL, CompareVersions);
    }

    void CompareVersions(string? table)
    {
        if (Node.Removed)
            return;

        if (table == null)
        {
            LogVersion("the table of versions cannot be read");
            return;
        }

        var lowest = LowestVersion(table);
        if (string.IsNullOrEmpty(lowest))
        {
            LogVersion(lowest == null ? $"the table has no {VersionRow}" : $"{VersionRow} is empty");
            return;
        }

        LogVersion($"{VersionRow} = {lowest}");
        if (IsVersionLower(Device.Now.Version, lowest))
            SetUpdatePlz();
    }

    static string? LowestVersion(string table) =>
        table
            .Split('\n')
            .Select(line => line.Split(',', '\t'))
            .Where(cells => cells.Length > 1 && Clean(cells[0]) == VersionRow)
            .Select(cells => Clean(cells[1]))
            .FirstOrDefault();

    /// <summary>1.9 is lower than 1.10; what is missing counts as 0.</summary>
    public static bool IsVersionLower(string? currentVersion, string targetVersion)
    {
        if (string.IsNullOrEmpty(currentVersion))
            return true;

        var current = currentVersion.Split('.');
        var target = targetVersion.Split('.');
        for (var i = 0; i < Math.Max(current.Length, target.Length); i++)
        {
            var own = ParseVersionPart(current.ElementAtOrDefault(i));
            var wanted = ParseVersionPart(target.ElementAtOrDefault(i));
            if (own != wanted)
                return own < wanted;
        }

        return false;
    }

    /// <summary>The digits it begins with.</summary>
    public static int ParseVersionPart(string? versionPart)
    {
        var digits = string.Concat((versionPart ?? "").TakeWhile(char.IsAsciiDigit));
        return int.TryParse(digits, out var number) ? number : 0;
    }

    /// <summary>Without quotes, blanks and invisible signs, in capitals.</summary>
    public static string Clean(string? input) => Unseen().Replace(input ?? "", "").ToUpperInvariant();

    [GeneratedRegex("[\"\\s\uFEFF\u200B]+")]
    private static partial Regex Unseen();

    void SetUpdatePlz() => Templates.Place("Prefab/UpdatePlz", Node);
}
