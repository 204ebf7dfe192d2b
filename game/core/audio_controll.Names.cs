namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class audio_controll
{
    public static void cheer_again() => Extra_Sound.Clip = null;
}
