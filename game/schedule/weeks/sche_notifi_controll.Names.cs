namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class sche_notifi_controll
{
    /// <summary>A notice removes itself, so the awards find nothing left to clear away.</summary>
    public static void destory_prefab() { }
}
