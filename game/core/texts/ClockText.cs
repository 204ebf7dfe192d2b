namespace Lumora;

/// <summary>Seconds as a countdown shows them.</summary>
public static class ClockText
{
    public const int Minute = 60;
    public const int Hour = 60 * Minute;

    /// <summary>"04:09".</summary>
    public static string Minutes(int seconds) => $"{seconds / Minute:00}:{seconds % Minute:00}";

    /// <summary>"1:04:09".</summary>
    public static string Hours(int seconds) => $"{seconds / Hour}:{Minutes(seconds % Hour)}";
}
