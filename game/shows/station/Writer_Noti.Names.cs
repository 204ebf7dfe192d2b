namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Writer_Noti
{
    public static int Writer_Pro_L => Programme.Survival.Level;
    public static int Writer_Mask_L => Programme.Masked.Level;
}
