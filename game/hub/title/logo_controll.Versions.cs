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

        LogVersion("Current App Version : " + Device.Now.Version);
        Device.Now.AskText(forceUpdateSheetURL, CompareVersions);
    }

    void CompareVersions(string? table)
    {
        if (Node.Removed)
            return;

        if (table == null)
        {
            LogVersion("시트 로드 실패: " + forceUpdateSheetURL);
            return;
        }

        LogVersion("csvData : " + table);
        if (LowestVersion(table) is { } lowest)
            CompareWith(lowest);
        else
            LogVersion($"시트에서 {VersionRow} 값을 찾지 못함");
    }

    void CompareWith(string lowest)
    {
        LogVersion($"{VersionRow} = {lowest}");
        if (lowest == "")
        {
            LogVersion($"{VersionRow} 값이 비어있음");
        }
        else if (IsVersionLower(Device.Now.Version, lowest))
        {
            LogVersion("현재 버전이 시트 기준보다 낮음 → 강제 업데이트 창 표시");
            SetUpdatePlz();
        }
        else
        {
            LogVersion("현재 버전이 시트 기준 이상 → 강제 업데이트 창 미표시");
        }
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
