namespace Lumora;

/// <summary>The game's pages on the web. An empty one is not asked and not opened.</summary>
public static class Addresses
{
    /// <summary>Where the game can be had.</summary>
    public static string Store = "";

    /// <summary>Where players meet.</summary>
    public static string Post = "";

    /// <summary>The maker's other game, for Korean players.</summary>
    public static string KoreanGame = "";

    /// <summary>The same for all others.</summary>
    public static string OtherGame = "";
}
