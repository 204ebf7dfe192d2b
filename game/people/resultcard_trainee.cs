namespace Lumora;

/// <summary>Shows who was cast.</summary>
public partial class resultcard_trainee : Component
{
    /// <summary>The grade of somebody found again, before the fans grew.</summary>
    public static string OwnRank = "";
}
