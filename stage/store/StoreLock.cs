namespace Lumora.Stage;

/// <summary>The saved game cannot be had: another game is running on it, or something else keeps it closed.</summary>
public sealed class StoreInUse(string message) : Exception(message)
{
    public bool IsByAnotherGame { get; init; }
}

/// <summary>Lets one game at a time have the folder.</summary>
static class StoreLock
{
    const string Name = "store.lock";

    public static bool IsIn(string folder) => File.Exists(Path.Combine(folder, Name));

    /// <summary>Held until it is disposed. Throws StoreInUse when somebody else has it.</summary>
    public static FileStream Take(string folder, double seconds)
    {
        var file = Path.Combine(folder, Name);
        try
        {
            return Patience.Try(seconds, () => Open(file));
        }
        catch (IOException e) when (IsHeld(e))
        {
            if (IsHeldByGame(file))
                throw new StoreInUse(
                    $"Lumora is already open with the saved game in {folder}. Close it first, or choose another folder."
                )
                {
                    IsByAnotherGame = true,
                };

            throw new StoreInUse($"Another program holds {file}.");
        }
    }

    static FileStream Open(string file)
    {
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        Disk.Unprotect(file);
        return new(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
    }

    static bool IsHeld(IOException error)
    {
        const int CodeBits = 0xFFFF;
        const int OnLinux = 11;
        const int OnWindows = 32;
        const int OnMac = 35;

        return (error.HResult & CodeBits) is OnLinux or OnWindows or OnMac;
    }

    /// <summary>On Windows a file can be held by anybody. Unlike the game, a scanner or a backup lets others read it.</summary>
    static bool IsHeldByGame(string file)
    {
        if (!OperatingSystem.IsWindows())
            return true;

        try
        {
            using var read = new FileStream(
                file,
                FileMode.Open,
                FileAccess.Read,
                FileShare.ReadWrite | FileShare.Delete
            );
            return false;
        }
        catch (IOException e)
        {
            return IsHeld(e);
        }
    }
}
