namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public partial class manage_company
{
    public string TotalProfit_text => company_profit_t.Text;
    public string GroupProfit_text => group_profit_t.Text;

    public static int Company_Lv => Company_controll.Company_Lv;
    public static float Company_Exp => Company_controll.Company_Exp;
}
