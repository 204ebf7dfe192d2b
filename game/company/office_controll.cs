namespace Lumora;

/// <summary>The office building.</summary>
public partial class office_controll : Component
{
    /// <summary>Its stage, 0 to 5.</summary>
    public static int Office_N;
}
