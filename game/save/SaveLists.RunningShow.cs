using System.Text.RegularExpressions;

namespace Lumora;

static partial class SaveLists
{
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

    public static bool IsOfRunningShow(string key) => RunningShowKey().IsMatch(key);
}
