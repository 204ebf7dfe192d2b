namespace Lumora.Stage;

/// <summary>
/// Tells whether another program has been at the game's files: written, emptied, deleted or exchanged them.
/// </summary>
sealed class Footprints(string game)
{
    (Trace Game, Trace Log) _left;

    /// <summary>How long the log was when it was left.</summary>
    public long LogLength => _left.Log.Length;

    /// <summary>Whether everything is as the game has left it.</summary>
    public bool AreOurs => _left == Look();

    /// <summary>Notes how the files look after the game has been at work on them.</summary>
    public void Leave() => _left = Look();

    /// <summary>
    /// After a write only the log has changed. Otherwise another program was at work meanwhile, or has put a file of its
    /// own there, and what was written is nowhere.
    /// </summary>
    public void LeaveAfterWrite()
    {
        var before = _left;
        Leave();
        if (_left.Game != before.Game || _left.Log == before.Log || LogLength == 0)
            throw Stranger;
    }

    /// <summary>Throws when another program was there.</summary>
    public void Check()
    {
        if (!AreOurs)
            throw Stranger;
    }

    IOException Stranger => new($"another program works on {game}");

    (Trace, Trace) Look() => (Trace.Of(game), Trace.Of(KeyLog.Of(game)));

    readonly record struct Trace(long Length, DateTime Written)
    {
        public static Trace Of(string file)
        {
            var info = new FileInfo(file);
            return info.Exists ? new(info.Length, info.LastWriteTimeUtc) : default;
        }
    }
}
