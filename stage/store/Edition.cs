namespace Lumora.Stage;

/// <summary>
/// Each write gives the saved game another edition. By them a log is known to belong to its file, and the newer one of two
/// games. After the greatest number they go on with the smallest.
/// </summary>
static class Edition
{
    /// <summary>The one with which a log goes on from its file.</summary>
    public static int First(int file) => unchecked(file + 1);

    /// <summary>By large steps two computers that go on from the same game don't get to the same edition.</summary>
    public static int Next(int edition) => unchecked(edition + Random.Shared.Next(1, 1000));

    /// <summary>Beyond the end of any log, so that none that lies about goes on from there.</summary>
    public static int Far(int edition) => unchecked(edition + Leap);

    /// <summary>The same for a copy, which is older than the game.</summary>
    public static int Before(int edition) => unchecked(edition - Leap);

    static int Leap => Random.Shared.Next(500_000, 1_000_000);

    public static bool IsNewer(int edition, int than) => unchecked(edition - than) > 0;
}
