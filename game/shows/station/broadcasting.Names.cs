namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class broadcasting
{
    public static int apple_i => OnShow.Price;

    public static int Writer_Pro_L => Programme.Survival.Level;
    public static int Writer_Mask_L => Programme.Masked.Level;
    public static int Writer_Fashion_L => Programme.Fashion.Level;
    public float Heart_Pro_Am => Programme.Survival.Hearts;
    public float Heart_Mask_Am => Programme.Masked.Hearts;
    public float Heart_Fashion_Am => Programme.Fashion.Hearts;

    public static int pdu_N
    {
        get => Season.Kind;
        set => Season.Kind = value;
    }

    public static int bpp_static_int => Programme.RunwayEpisode;
}
