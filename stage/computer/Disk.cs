namespace Lumora.Stage;

/// <summary>
/// Files as players have them: kept elsewhere with a link in their place, read-only since they came from a disc, or held
/// for a moment by a scanner that looks at whatever is new.
/// </summary>
public static class Disk
{
    /// <summary>How long a file that was written just now may be held. Another new one would only be looked at again.</summary>
    public const double SecondsOfScan = 2;

    /// <summary>Where the file really lies.</summary>
    public static string Follow(string file) =>
        new FileInfo(file) is { LinkTarget: not null } link
            ? link.ResolveLinkTarget(returnFinalTarget: true)!.FullName
            : file;

    public static void Unprotect(string file)
    {
        var info = new FileInfo(Follow(file));
        if (info.Exists && info.IsReadOnly)
            info.IsReadOnly = false;
    }

    /// <summary>Moves a file to where another one may lie.</summary>
    public static void Move(string from, string to) =>
        Patience.Try(
            SecondsOfScan,
            () =>
            {
                Unprotect(to);
                File.Move(from, to, overwrite: true);
            }
        );

    /// <summary>
    /// What is left of a write that has failed would take the last room of a full disk. While it cannot go it stays, and
    /// the next write replaces it.
    /// </summary>
    public static void Discard(string draft)
    {
        try
        {
            File.Delete(draft);
        }
        catch (DirectoryNotFoundException)
        {
            // it went with its folder
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Once("Files", $"{draft} cannot be deleted: {e.Message}");
        }
    }
}
