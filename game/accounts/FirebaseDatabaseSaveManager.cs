using System.IO.Compression;
using System.Text;

namespace Lumora;

/// <summary>What has become of a backup that the player wanted back.</summary>
public enum LoadOutcome
{
    Loaded,

    /// <summary>It was read, and is no game.</summary>
    Damaged,

    /// <summary>Another program holds it, or the disk fails.</summary>
    Unreadable,

    /// <summary>The disk does not take it.</summary>
    Refused,
}

/// <summary>Packs the save file into the backup, and unpacks it again.</summary>
public static class FirebaseDatabaseSaveManager
{
    public static IBackup Backup = new FolderBackup();

    /// <summary>The owner of the save file.</summary>
    public static xmlcont SaveFile => Scene.Find<xmlcont>("Main_panel")!;

    /// <summary>
    /// Makes the save file, as it has just been written, the backup. A damaged one must not push out the good one
    /// before it, and one that cannot be read at the moment stays where it is.
    /// </summary>
    public static bool KeepSaveFile()
    {
        try
        {
            var save = Pack(Encoding.UTF8.GetBytes(Device.Now.Files.Read(SaveFile.filename)));
            var latest = Backup.Copies.FirstOrDefault();
            Backup.Write(save, keepsLatest: latest != null && IsWhole(latest));
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Tell("the backup cannot be made: " + error.Message);
            return false;
        }
    }

    static bool IsWhole(BackupCopy copy) =>
        ReadBackup(copy) is { } xml && SaveFile.IsSaveFile(FirebaseXmlLoadRestorer.TextOf(xml));

    /// <summary>A backup takes the place of today's game, which then ends. Otherwise nothing has changed.</summary>
    public static LoadOutcome RestoreSaveData(BackupCopy copy)
    {
        var failure = LoadOutcome.Unreadable;
        try
        {
            var xml = ReadBackup(copy);
            failure = LoadOutcome.Refused;
            if (xml == null || !FirebaseXmlLoadRestorer.RestoreXmlBytes(xml))
                return LoadOutcome.Damaged;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Tell("the backup cannot be loaded: " + error.Message);
            return failure;
        }

        Main_controll.SkipHotTimerSaveOnQuit = true;
        FirebaseManager.ShowRestartNoticeAndQuit();
        return LoadOutcome.Loaded;
    }

    /// <summary>
    /// Null when it is damaged. While another program holds it, or the disk fails, nobody knows: then an IOException or
    /// the like tells.
    /// </summary>
    static byte[]? ReadBackup(BackupCopy copy)
    {
        try
        {
            return Unpack(Backup.Read(copy));
        }
        catch (InvalidDataException error)
        {
            Tell("the backup is damaged: " + error.Message);
            return null;
        }
    }

    static void Tell(string line) => Log.Write(nameof(FirebaseDatabaseSaveManager), line);

    public static byte[] Pack(byte[] data)
    {
        using var packed = new MemoryStream();
        using (var packer = new GZipStream(packed, CompressionLevel.Fastest))
            packer.Write(data);

        return packed.ToArray();
    }

    /// <summary>A small file from outside may unpack to any size, so it is read piece by piece.</summary>
    static byte[] Unpack(byte[] packed)
    {
        const int PieceBytes = 64 * 1024;

        using var unpacker = new GZipStream(new MemoryStream(packed), CompressionMode.Decompress);
        using var data = new MemoryStream();
        var piece = new byte[PieceBytes];
        int length;
        while ((length = unpacker.Read(piece)) > 0)
        {
            if (data.Length + length > FolderBackup.MostBytes)
                throw new InvalidDataException("the backup unpacks to more than any save file");

            data.Write(piece, 0, length);
        }

        return data.ToArray();
    }
}
