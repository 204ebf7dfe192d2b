namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class IdolGroup
{
    /// <summary>The ids that the three thumbnails show, the most popular first; "" for one that is not used.</summary>
    public string Number_0 = "",
        Number_1 = "",
        Number_2 = "";

    /// <summary>The current group's slot, 0 to 4.</summary>
    public static int NowGroup_N
    {
        get => Group.Current.Slot;
        set => Group.Current = new(value);
    }
}
