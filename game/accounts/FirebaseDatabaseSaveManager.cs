using System.IO.Compression;
using System.Text;

namespace Lumora;

/// <summary>Packs the save file into the backup, and unpacks it again.</summary>
public static class FirebaseDatabaseSaveManager
{
    public static IBackup Backup = new FolderBackup();

    /// <summary>The owner of the save file.</summary>
    public static xmlcont SaveFile => Scene.Find<xmlcont>("Main_panel")!;

    /// <summary>
    /// Makes the save file, as it has just been written, the backup. A damaged one must not push out the good one
    /// before it.
    /// </summary>
    public static bool KeepSaveFile()
    {
        try
        {
            var save = Pack(Encoding.UTF8.GetBytes(Device.Now.Files.Read(SaveFile.filename)));
            var latest = Backup.Copies.FirstOrDefault();
            return Backup.Write(save, keepsLatest: latest != null && IsReadable(latest));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Write(nameof(FirebaseDatabaseSaveManager), "the save file cannot be read: " + error.Message);
            return false;
        }
    }

    static bool IsReadable(BackupCopy copy) =>
        ReadBackup(copy) is { } xml && xmlcont.IsSaveFile(FirebaseXmlLoadRestorer.TextOf(xml));

    /// <summary>
    /// A backup takes the place of today's game, which then ends. False: it cannot be read, and nothing has changed;
    /// neither has it when the disk does not take it, which an IOException tells.
    /// </summary>
    public static bool RestoreSaveData(BackupCopy copy)
    {
        if (ReadBackup(copy) is not { } xml || !FirebaseXmlLoadRestorer.RestoreXmlBytes(xml))
            return false;

        Main_controll.SkipHotTimerSaveOnQuit = true;
        FirebaseManager.ShowRestartNoticeAndQuit();
        return true;
    }

    static byte[]? ReadBackup(BackupCopy copy)
    {
        try
        {
            return Unpack(Backup.Read(copy));
        }
        catch (Exception error) when (error is IOException or InvalidDataException or UnauthorizedAccessException)
        {
            Log.Write(nameof(FirebaseDatabaseSaveManager), "the backup cannot be read: " + error.Message);
            return null;
        }
    }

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
