namespace Lumora;

/// <summary>The winter event.</summary>
public partial class event_x_mas : Component
{
    /// <summary>The player's emeralds.</summary>
    public static int x_mas_point
    {
        get => Store.Int("x_mas_point");
        set => Store.Set("x_mas_point", value);
    }
}
