using System.Globalization;

namespace Lumora.Stage;

/// <summary>
/// The files of the saved game: the game with its log, and a good copy, which opens when the game is damaged or gone.
/// </summary>
sealed class StoreFolder(string place)
{
    const string GameName = "store.db";
    const string CopyName = "store.copy.db";
    const string DraftEnding = ".new";
    const string LogName = GameName + "-wal";
    const string KeptPrefix = "damaged-";

    readonly string _copy = Disk.Follow(Path.Combine(place, CopyName));

    public string Place => place;

    public string Game { get; } = Disk.Follow(Path.Combine(place, GameName));

    /// <summary>The editions that the game has had since the start. Any other one is left as it is, with its log.</summary>
    public HashSet<int> Ours { get; } = [];

    /// <summary>Whether the log comes into the game when it is read.</summary>
    public bool TakesLog { get; set; }

    string GameLog => KeyLog.Of(Game);

    public bool HasGame => Exists(Game);

    public bool HasCopy => Exists(_copy);

    /// <summary>Whether new files can be made here at all.</summary>
    public bool CanWrite
    {
        get
        {
            try
            {
                var probe = _copy + DraftEnding;
                File.Create(probe, bufferSize: 1, FileOptions.DeleteOnClose).Dispose();
                return true;
            }
            catch (Exception e) when (e is IOException or UnauthorizedAccessException)
            {
                return false;
            }
        }
    }

    // ---------------------------------------------------------------- reading

    /// <summary>All keys of the game, or of the copy in its place. Null: a new game begins.</summary>
    public KeyFileContent? Open()
    {
        while (true)
        {
            if (Read() is { } game)
                return game;

            PutAside();
            if (!HasCopy)
                return null;

            File.Move(_copy, Game);
            Log.Write("Store", $"the last good copy is opened, of {File.GetLastWriteTime(Game):yyyy-MM-dd HH:mm:ss}");
        }
    }

    /// <summary>Null: there is no game, or it is damaged.</summary>
    public KeyFileContent? Read()
    {
        if (!HasGame)
            return null;

        try
        {
            return ReadTwice();
        }
        catch (DatabaseFailure e) when (e.IsDamage)
        {
            Log.Error("Store", $"{Game} is damaged ({e.Message})");
            return null;
        }
    }

    /// <summary>What looks like damage may be a file that somebody is writing just now.</summary>
    KeyFileContent ReadTwice()
    {
        const int Pause = 100;

        var written = File.GetLastWriteTimeUtc(Game);
        try
        {
            return ReadWithLog();
        }
        catch (DatabaseFailure e) when (e.IsDamage)
        {
            Thread.Sleep(Pause);
            if (File.GetLastWriteTimeUtc(Game) != written)
                throw new IOException($"another program is writing {Game}");

            return ReadWithLog();
        }
    }

    KeyFileContent ReadWithLog()
    {
        BringLogHome();
        ChooseLog();
        Disk.Unprotect(Game);
        Disk.Unprotect(GameLog);
        return KeyFile.Read(Game, takesLog: edition => TakesLog && Ours.Contains(edition));
    }

    /// <summary>SQLite opens no log that is a link.</summary>
    void BringLogHome()
    {
        var real = Disk.Follow(GameLog);
        if (real == GameLog)
            return;

        File.Delete(GameLog);
        if (File.Exists(real))
            File.Move(real, GameLog);
    }

    /// <summary>
    /// A log of another game would be mixed into this one, so it is put aside. It comes back with its game: a sync program
    /// may have brought it first.
    /// </summary>
    void ChooseLog()
    {
        if (Exists(GameLog) && !KeyLog.Read(Game, GameLog).IsOwn)
        {
            var kept = Path.Combine(place, FreePrefix() + LogName);
            File.Move(GameLog, kept);
            Log.Write("Store", $"{GameLog} is of another game, and kept as {kept}");
        }

        var next = Exists(GameLog)
            ? null
            : Directory.GetFiles(place, KeptPrefix + "*" + LogName).FirstOrDefault(IsNext);
        if (next != null)
            File.Move(next, GameLog);
    }

    bool IsNext(string log)
    {
        try
        {
            return KeyLog.Read(Game, log) is { IsNext: true } next && !Ours.Contains(next.Editions[^1]);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Once("Store", $"{log} cannot be read: {e.Message}");
            return false;
        }
    }

    /// <summary>The same as Open where nothing can be written.</summary>
    public KeyFileContent? OpenProtected()
    {
        foreach (var file in new[] { Game, _copy })
        {
            try
            {
                if (Exists(file))
                    return KeyFile.ReadProtected(file);
            }
            catch (DatabaseFailure e) when (e.IsDamage)
            {
                Log.Error("Store", $"{file} is damaged ({e.Message})");
            }
        }

        return null;
    }

    // ---------------------------------------------------------------- writing anew

    /// <summary>Puts a whole new file in the place of a game that is damaged or gone.</summary>
    /// <param name="check">Looks at the last moment whether another game has come.</param>
    public void Renew(Dictionary<string, object> keys, int edition, Action check)
    {
        if (HasGame)
            KeepCopy(keys, edition); // it opens if the next steps are cut off

        Write(Game, keys, edition, check + PutAside);
    }

    /// <summary>A copy takes the place of the last one once it is whole.</summary>
    public bool KeepCopy(Dictionary<string, object> keys, int edition)
    {
        try
        {
            Write(_copy, keys, Edition.Before(edition));
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error("Store", "no copy could be made: " + e.Message);
            return false;
        }
    }

    /// <summary>What is half written goes at once: it would take the last room of a full disk.</summary>
    static void Write(string file, Dictionary<string, object> keys, int edition, Action? makePlace = null)
    {
        var draft = file + DraftEnding;
        try
        {
            Discard(draft);
            KeyFile.Create(draft, keys, edition);
            KeyFile.ReadProtected(draft);
            makePlace?.Invoke();
            Disk.Move(draft, file);
        }
        catch
        {
            Discard(draft);
            throw;
        }
    }

    static void Discard(string draft)
    {
        Disk.Discard(draft);
        Disk.Discard(KeyLog.Of(draft));
    }

    // ---------------------------------------------------------------- damage

    /// <summary>
    /// Keeps what is there under another name: the game and its log together, or neither. A log alone belongs to a game
    /// that has gone.
    /// </summary>
    void PutAside()
    {
        var kept = Path.Combine(place, FreePrefix() + GameName);
        var hasGame = HasGame;
        if (hasGame)
        {
            File.Move(Game, kept);
            Log.Write("Store", $"{Game} is kept as {kept}");
        }

        if (!Exists(GameLog))
            return;

        try
        {
            File.Move(GameLog, KeyLog.Of(kept));
        }
        catch when (hasGame)
        {
            File.Move(kept, Game);
            throw;
        }
    }

    /// <summary>A folder in this one that nobody has used yet.</summary>
    public StoreFolder NewBeside() => new(Path.Combine(place, FreePrefix() + "game"));

    string FreePrefix()
    {
        var when = $"{KeptPrefix}{DateTime.Now.ToString("yyyyMMdd-HHmmss", CultureInfo.InvariantCulture)}-";
        var free = when;
        for (var n = 2; Directory.GetFileSystemEntries(place, free + "*").Length > 0; n++)
            free = $"{when}{n}-";

        return free;
    }

    /// <summary>Unlike File.Exists this says no only when there is nothing, not when the disk gives no answer.</summary>
    static bool Exists(string file)
    {
        try
        {
            File.GetAttributes(file);
            return true;
        }
        catch (Exception e) when (e is FileNotFoundException or DirectoryNotFoundException)
        {
            return false;
        }
    }
}
