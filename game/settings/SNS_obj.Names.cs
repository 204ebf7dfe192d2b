namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class SNS_obj
{
    /// <summary>The level that a card of each kind has shown last.</summary>
    public static int SNS_Insta_Lv,
        SNS_Face_Lv,
        SNS_Twi_Lv,
        SNS_You_Lv;

    /// <summary>The kind that is being built: 0 photos, 1 friends, 2 short messages, 3 videos.</summary>
    public static int SNS_Number;
}
