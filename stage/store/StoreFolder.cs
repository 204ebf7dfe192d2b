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

    readonly string _copy = Path.Combine(place, CopyName);

    public string Place => place;

    public string Game { get; } = Path.Combine(place, GameName);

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

    static KeyFileContent Nothing => new(new(StringComparer.Ordinal), 0);

    /// <summary>All keys of the game, or of the copy in its place. Empty: a new game begins.</summary>
    public KeyFileContent Open()
    {
        while (true)
        {
            if (Read() is { } game)
                return game;

            PutAside();
            if (!HasCopy)
                return Nothing;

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
            return ReadTwice(Game);
        }
        catch (DatabaseFailure e) when (e.IsDamage)
        {
            Log.Error("Store", $"{Game} is damaged ({e.Message})");
            return null;
        }
    }

    /// <summary>What looks like damage may be a file that somebody is writing just now.</summary>
    static KeyFileContent ReadTwice(string file)
    {
        const int Pause = 100;

        try
        {
            return KeyFile.Read(file);
        }
        catch (DatabaseFailure e) when (e.IsDamage)
        {
            Thread.Sleep(Pause);
            return KeyFile.Read(file);
        }
    }

    /// <summary>The same as Open where nothing can be written.</summary>
    public KeyFileContent OpenProtected()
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

        return Nothing;
    }

    // ---------------------------------------------------------------- writing anew

    /// <summary>Puts a whole new file in the place of a game that is damaged or gone.</summary>
    public void Renew(Dictionary<string, object> keys, int edition)
    {
        if (HasGame)
            KeepCopy(keys); // it opens if the next steps are cut off

        Write(Game, keys, edition, PutAside);
    }

    /// <summary>No log that lies about goes on from there.</summary>
    public static int NewEdition() => Random.Shared.Next(1, int.MaxValue);

    /// <summary>A copy takes the place of the last one once it is whole.</summary>
    public bool KeepCopy(Dictionary<string, object> keys)
    {
        try
        {
            Write(_copy, keys, NewEdition());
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
            File.Move(draft, file, overwrite: true);
        }
        catch
        {
            Discard(draft);
            throw;
        }
    }

    static void Discard(string draft)
    {
        PlayerFiles.Discard(draft);
        PlayerFiles.Discard(KeyLog.Of(draft));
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

    string FreePrefix()
    {
        var when = $"damaged-{DateTime.Now.ToString("yyyyMMdd-HHmmss", CultureInfo.InvariantCulture)}-";
        var free = when;
        for (var n = 2; File.Exists(Path.Combine(place, free + GameName)); n++)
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
