namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class WeeklyCount
{
    /// <summary>What the store has for a week.</summary>
    public string Kept(int week) => Store.Text(key.Of(week));
}
