namespace Lumora;

public partial class sell_motion_controll_2
{
    /// <summary>Buyers walk only while their street can be seen.</summary>
    public static bool motion_set;
}
