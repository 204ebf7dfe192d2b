namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class schedule_controll
{
    public static List<long> IDolfan_list = [];

    /// <summary>Its two views.</summary>
    public Node[] panel_controll => [booking_view, running_view];
}
