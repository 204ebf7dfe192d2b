namespace Lumora;

/// <summary>Emeralds.</summary>
public partial class event_x_mas : Component
{
    public static int x_mas_point;
}
