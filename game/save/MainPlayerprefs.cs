namespace Lumora;

/// <summary>Boots the game: a new one, or the one that the store remembers.</summary>
public partial class MainPlayerprefs : Component
{
    /// <summary>How far the start has come, 0 to 100.</summary>
    public static int LoadingGage;

    public static void SettingLoadingBAR() { }
}
