namespace Lumora;

/// <summary>The settings.</summary>
public partial class setting_controll : Component
{
    /// <summary>The language's code: "1" Korean, "2" English, "3" Portuguese, "4" Japanese, "5" and "6" Chinese, "7" Thai, "8" Spanish.</summary>
    public static string lang_int = "2";
    /// <summary>0: sound is on, 1: it is off.</summary>
    public static int sound_int;
    /// <summary>0: weather is shown, 1: it is not.</summary>
    public static int weather_on_off;
}
