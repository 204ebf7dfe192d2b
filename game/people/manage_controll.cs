namespace Lumora;

/// <summary>The manage panel.</summary>
public partial class manage_controll : Component
{
    /// <summary>The agency's manager, 0 to 9.</summary>
    public static int manager_N;
}
