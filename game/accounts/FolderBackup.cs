namespace Lumora;

/// <summary>A game that can be loaded.</summary>
public sealed record BackupCopy(string Place, DateTime SavedAt);

/// <summary>Where the backups lie.</summary>
public interface IBackup
{
    /// <summary>The latest one first.</summary>
    IReadOnlyList<BackupCopy> Copies { get; }

    /// <summary>False: nothing has changed, and all copies are whole.</summary>
    /// <param name="keepsLatest">The one before it stays as well, in the place of the earlier one.</param>
    bool Write(byte[] data, bool keepsLatest);

    byte[] Read(BackupCopy copy);
}

/// <summary>Keeps the backup, and the one before it, in a folder beside the player's game.</summary>
public sealed class FolderBackup : IBackup
{
    /// <summary>No backup of ours is larger, packed or unpacked.</summary>
    public const int MostBytes = 64 * 1024 * 1024;

    static string Folder => Path.Combine(Device.Now.Files.Folder, "backup");
    public static string Latest => Path.Combine(Folder, "trainee.xml.gz");
    public static string Earlier => Path.Combine(Folder, "trainee.old.gz");
    public static string Draft => Path.Combine(Folder, "trainee.new.gz");

    public IReadOnlyList<BackupCopy> Copies =>
        [
            .. new[] { Latest, Earlier }
                .Where(File.Exists)
                .Select(place => new BackupCopy(place, File.GetLastWriteTime(place))),
        ];

    public bool Write(byte[] data, bool keepsLatest)
    {
        try
        {
            WriteDraft(data);
            if (keepsLatest && File.Exists(Latest))
                File.Replace(Draft, Latest, Earlier);
            else
                File.Move(Draft, Latest, overwrite: true);

            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Write(nameof(FolderBackup), "the backup cannot be written: " + error.Message);
            return false;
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

    public byte[] Read(BackupCopy copy)
    {
        if (new FileInfo(copy.Place).Length > MostBytes)
            throw new InvalidDataException("the backup is too large");

        return File.ReadAllBytes(copy.Place);
    }
}
