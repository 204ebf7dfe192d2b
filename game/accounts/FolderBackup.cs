namespace Lumora;

/// <summary>Where the one backup lies.</summary>
public interface IBackup
{
    /// <summary>Null while there is none.</summary>
    DateTime? SavedAt { get; }

    /// <summary>False: nothing has changed, and the last one is whole.</summary>
    bool Write(byte[] data);

    byte[] Read();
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

    public DateTime? SavedAt => File.Exists(Latest) ? File.GetLastWriteTime(Latest) : null;

    public bool Write(byte[] data)
    {
        try
        {
            WriteDraft(data);
            if (File.Exists(Latest))
                File.Copy(Latest, Earlier, overwrite: true);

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

    public byte[] Read()
    {
        if (new FileInfo(Latest).Length > MostBytes)
            throw new InvalidDataException("the backup is too large");

        return File.ReadAllBytes(Latest);
    }
}
