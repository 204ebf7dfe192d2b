namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class foodshopMember
{
    /// <summary>The id of the card that was tapped last.</summary>
    public static string? FoodSelectedIdol_N;

    public Node BackImg;
    public Node Check;
    public Node RedLine;
}
