namespace Lumora;

/// <summary>The agency's ten managers.</summary>
public partial class manage_controll
{
    /// <summary>The agency's manager, 0 to 9.</summary>
    public static int manager_N;
}
