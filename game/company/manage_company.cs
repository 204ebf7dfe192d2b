namespace Lumora;

/// <summary>The company tab of the manage panel.</summary>
public partial class manage_company : Component
{
    public static string CompanyName = "";
    /// <summary>How many groups the agency may have, and how many it has.</summary>
    public static int Group_N_limit, NumOfGroups;
    public static int Operate_month = 1, Operate_year;
}
