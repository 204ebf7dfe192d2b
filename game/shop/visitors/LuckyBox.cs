namespace Lumora;

/// <summary>The golden bird with its box.</summary>
public partial class LuckyBox : Component
{
    /// <summary>Opens the box.</summary>
    public static void Btn() => Main_controll.Open("Prefab/LuckyResultCard", "Money_panel");
}
