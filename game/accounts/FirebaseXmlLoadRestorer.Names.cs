using System.Text.RegularExpressions;
using System.Xml.Linq;

namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public static partial class FirebaseXmlLoadRestorer
{
    /// <summary>Whether the save file's game data gives this key back as a text.</summary>
    public static bool IsGameDataStringKey(string key)
    {
        var section = new XElement("GameData");
        var values = new Dictionary<string, object>();
        SaveLists.GameData(new SaveSection(section));
        SaveLists.GameData(new SaveSection(section, values));
        return values.GetValueOrDefault(key) is string;
    }

    /// <summary>The keys of the season that is running, not those of the seasons before it.</summary>
    [GeneratedRegex(
        """
            ^( Produ_selectTR_N | PduMyTR_Name | PduMyTR_Rank | OtherCenterNumber
             | pdu_month_int | pdu_finish | bonus_point | Pdu_MonthPoints | Pdu_NowDebut | Pdu_NowDebut_N | Pdu_FinalPlace
             | (cool|cute|pretty|sexy)_p
             | ( PduData_(Number|Name|Rank)_ | Pdu_Rank_Info_ | Pdu_MyteamInfo_ | (Cool|Cute|Pretty|Sexy)_team ) \d+
             )$
            """,
        RegexOptions.IgnorePatternWhitespace
    )]
    private static partial Regex RunningShowKey();

    /// <summary>Deletes them. A restored backup needs no such call: everything is deleted before it.</summary>
    public static void ClearPduPlayerPrefsBeforeRestore()
    {
        foreach (var key in Store.All.Keys.Where(key => RunningShowKey().IsMatch(key)).ToArray())
            Store.Delete(key);
    }
}
