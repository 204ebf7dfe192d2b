namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class manage_company
{
    /// <summary>The agency's age in years and months, as a line begins.</summary>
    public static string CompanyOperatingPeriod = "";

    /// <summary>The day on which the agency was founded, in the real world.</summary>
    public static DateTime CompanyStartTime;

    public string TotalProfit_text => company_profit_t.Text;
    public string GroupProfit_text => group_profit_t.Text;

    public static int Company_Lv => Company_controll.Company_Lv;
    public static float Company_Exp => Company_controll.Company_Exp;
}
