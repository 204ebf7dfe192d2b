using System.Threading.Channels;

namespace Lumora.Desktop;

/// <summary>Writes the game's log to the terminal and to a file beside the player's; the file of the last run is kept as well.</summary>
sealed class Diary : IDisposable
{
    /// <summary>Milliseconds for which the end waits for the terminal.</summary>
    const int LongestWait = 2000;

    readonly Lock _lock = new();
    readonly List<string> _early = [];
    StreamWriter? _file;
    bool _open;

    /// <summary>
    /// Lines for the terminal. A task of its own writes them: while text is marked in it, Windows' terminal keeps whoever
    /// writes there waiting.
    /// </summary>
    readonly Channel<string> _told = Channel.CreateUnbounded<string>();
    readonly Task _telling;

    public Diary()
    {
        _telling = Task.Run(Tell);
        Log.Written = Write;
    }

    async Task Tell()
    {
        await foreach (var line in _told.Reader.ReadAllAsync())
            Terminal.WriteError(line);
    }

    /// <summary>From here on into a file, once it is known that no other game writes there.</summary>
    public void Open(PlayerFiles files) =>
        Put(() =>
        {
            _open = true;
            if (files.Exists("log.txt"))
                files.Move("log.txt", "log-before.txt");
            _file = new(files.Place("log.txt")) { AutoFlush = true };
            foreach (var line in _early)
                _file.WriteLine(line);
        });

    void Write(string line)
    {
        _told.Writer.TryWrite(line);
        line = $"{DateTime.Now:HH:mm:ss.fff} {line}";
        Put(() =>
        {
            if (_open)
                _file?.WriteLine(line);
            else
                _early.Add(line);
        });
    }

    /// <summary>Without room on the disk only the terminal is told.</summary>
    void Put(Action what)
    {
        lock (_lock)
            try
            {
                what();
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                _file = null;
                _told.Writer.TryWrite("[Log] " + e.Message);
            }
    }

    public void Dispose()
    {
        Log.Written = null;
        Put(() =>
        {
            _file?.Dispose();
            _file = null; // a worker may still have something to tell
        });
        _told.Writer.Complete();
        _telling.Wait(LongestWait);
    }
}
