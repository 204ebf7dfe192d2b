namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public partial class IdolGroup
{
    /// <summary>The current group's slot, 0 to 4.</summary>
    public static int NowGroup_N
    {
        get => Group.Current.Slot;
        set => Group.Current = new(value);
    }
}
