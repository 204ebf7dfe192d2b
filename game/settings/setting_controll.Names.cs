namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class setting_controll
{
    /// <summary>The attendance board lies over the settings.</summary>
    public static bool Attend_Setting;
}
