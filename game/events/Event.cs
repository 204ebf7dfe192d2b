namespace Lumora;

/// <summary>An event that an idol brings.</summary>
public partial class Event : Component
{
    /// <summary>The idol it is about.</summary>
    public static int EventIdol_Number;
}
