namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class INVENTORY_Idol
{
    /// <summary>The ids of those who stand there, in the order of their figures' names.</summary>
    public List<string> IDolNumberslist { get; private set; } = [];

    public int NumofIdols => Members.Count;
    public string CenterN => Centre?.ToString() ?? "";
    public string StageName => _shown?.Name ?? "";
}
