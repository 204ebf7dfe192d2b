namespace Lumora;

/// <summary>The achievements for months played.</summary>
public partial class GPGS_controll
{
    /// <summary>How many months were played to their end.</summary>
    public static int GPGS_Achieve_2
    {
        get => Store.Int("GPGS_Achieve_2");
        set => Store.Set("GPGS_Achieve_2", value);
    }

    public static void Achieve_schedule() => Report($"{GPGS_Achieve_2} months played");
}
