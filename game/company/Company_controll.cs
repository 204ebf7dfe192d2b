namespace Lumora;

/// <summary>Level and experience of the company.</summary>
public partial class Company_controll : Component
{
    public static int Company_Lv;
    /// <summary>Experience toward the next level.</summary>
    public static float Company_Exp;
}
