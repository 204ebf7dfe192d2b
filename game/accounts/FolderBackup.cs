namespace Lumora;

/// <summary>A game that can be loaded.</summary>
public sealed record BackupCopy(string Place, DateTime SavedAt);

/// <summary>Where the backups lie. When the disk refuses something, an IOException or the like tells.</summary>
public interface IBackup
{
    /// <summary>The latest one first.</summary>
    IReadOnlyList<BackupCopy> Copies { get; }

    /// <summary>When it fails, the latest good copy is still there.</summary>
    /// <param name="keepsLatest">The one before it stays as well, in the place of the earlier one.</param>
    void Write(byte[] data, bool keepsLatest);

    /// <summary>An InvalidDataException tells that it is no backup.</summary>
    byte[] Read(BackupCopy copy);
}

/// <summary>Keeps the backup, and the one before it, in a folder beside the player's game.</summary>
public sealed class FolderBackup : IBackup
{
    /// <summary>No backup of ours is larger, packed or unpacked.</summary>
    public const int MostBytes = 64 * 1024 * 1024;

    const double SecondsOfPatience = 1;

    /// <summary>When a file was written that is not there.</summary>
    static readonly DateTime s_never = DateTime.FromFileTime(0);

    static string Folder => Path.Combine(Device.Now.Files.Folder, "backup");
    public static string Latest => Disk.Follow(Path.Combine(Folder, "trainee.xml.gz"));
    public static string Earlier => Disk.Follow(Path.Combine(Folder, "trainee.old.gz"));
    public static string Draft => Path.Combine(Path.GetDirectoryName(Latest)!, "trainee.new.gz");

    /// <summary>Not by File.Exists, which takes a file that cannot be looked at for one that is not there.</summary>
    public IReadOnlyList<BackupCopy> Copies =>
        Patience.Try(
            SecondsOfPatience,
            () =>
                new[] { Latest, Earlier }
                    .Select(place => new BackupCopy(place, File.GetLastWriteTime(place)))
                    .Where(copy => copy.SavedAt != s_never)
                    .ToList()
        );

    /// <summary>At every moment one of the two places has a good copy.</summary>
    public void Write(byte[] data, bool keepsLatest)
    {
        try
        {
            WriteDraft(data);
            if (keepsLatest && Copies.Any(copy => copy.Place == Latest))
                Disk.Move(Latest, Earlier);

            Disk.Move(Draft, Latest);
        }
        catch
        {
            Disk.Discard(Draft);
            throw;
        }
    }

    static void WriteDraft(byte[] data)
    {
        Directory.CreateDirectory(Folder);
        using (var draft = new FileStream(Draft, FileMode.Create))
        {
            draft.Write(data);
            draft.Flush(flushToDisk: true);
        }

        File.SetLastWriteTime(Draft, Device.Now.Clock);
    }

    public byte[] Read(BackupCopy copy) =>
        Patience.Try(
            SecondsOfPatience,
            () =>
                new FileInfo(copy.Place).Length <= MostBytes
                    ? File.ReadAllBytes(copy.Place)
                    : throw new InvalidDataException("the backup is too large")
        );
}
