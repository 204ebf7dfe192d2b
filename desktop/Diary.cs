namespace Lumora.Desktop;

/// <summary>Writes the game's log to the terminal and to a file beside the player's; the file of the last run is kept as well.</summary>
sealed class Diary : IDisposable
{
    readonly StreamWriter _file;
    readonly Lock _lock = new();

    public Diary(PlayerFiles files)
    {
        if (files.Exists("log.txt")) files.Copy("log.txt", "log-before.txt");
        _file = new(files.Place("log.txt")) { AutoFlush = true }; Log.Written = Write;
    }

    void Write(string line)
    {
        Console.Error.WriteLine(line);
        lock (_lock) _file.WriteLine($"{DateTime.Now:HH:mm:ss.fff} {line}");
    }

    public void Dispose() { Log.Written = null; _file.Dispose(); }
}
