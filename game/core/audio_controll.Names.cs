namespace Lumora;

// Kept under their established names: plays and the design call these, the game itself does not.
public partial class audio_controll
{
    public static void cheer_again() => Extra_Sound.Clip = null;
}
