namespace Lumora;

/// <summary>The achievements of the company's level and of a contract's end.</summary>
public partial class GPGS_controll
{
    /// <summary>The title that a group has just earned, 0 to 21.</summary>
    public static int GPGS_Achieve_9;

    /// <summary>The company's level as it was last seen.</summary>
    public static int GPGS_Achieve_5
    {
        get => Store.Int("GPGS_Achieve_5");
        set => Store.Set("GPGS_Achieve_5", value);
    }

    public static void Achieve_CompanyLv() => Report($"company level {GPGS_Achieve_5}");

    public static void Achieve_Ending() => Report($"ending {GPGS_Achieve_9} seen");
}
