namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public partial class INVENTORY_Idol
{
    public int NumofIdols => Members.Count;
    public string CenterN => Centre?.ToString() ?? "";
    public string StageName => _shown?.Name ?? "";
}
