using System.Diagnostics;

namespace Lumora.Stage;

/// <summary>
/// The game on the disk, and all its keys as they were handed over last. So whatever happens to the files can be made
/// good.
/// </summary>
sealed class SavedGame
{
    const double SecondsForLock = 1;
    const double SecondsForOpening = 2;
    const double SecondsForSaving = 1;
    const double SecondsBetweenTries = 5;
    const double SecondsBetweenCopies = 300;
    const long LongestLog = 4 * 1024 * 1024;

    readonly StoreFolder _folder;
    readonly Footprints _footprints;
    readonly Stopwatch _sinceTry = Stopwatch.StartNew();
    FileStream? _lock;
    KeyFile? _file;
    Dictionary<string, object> _keys;

    /// <summary>The editions that the file has had since the start, the latest one beside them.</summary>
    readonly HashSet<int> _editions = [];
    int _edition;

    /// <summary>What was there at a start at which nothing could be written; else null.</summary>
    Dictionary<string, object>? _shown;

    /// <summary>The file is known to hold all keys. Otherwise it is read before anything is written.</summary>
    bool _isKnown;
    bool _isCopied;

    /// <summary>Null: there is no copy yet.</summary>
    Stopwatch? _sinceCopy;
    string? _complaint;

    /// <summary>Why nothing can be saved at the moment, or null. What passes within a second is no trouble.</summary>
    public string? Trouble { get; private set; }

    public IReadOnlyDictionary<string, object> Keys => _keys;

    // ---------------------------------------------------------------- opening and closing

    /// <summary>Throws StoreInUse when the saved game cannot be had.</summary>
    public SavedGame(StoreFolder folder)
    {
        _folder = folder;
        _footprints = new(folder.Game);
        try
        {
            _lock = StoreLock.Take(folder.Place, SecondsForLock);
            (_keys, var edition) = Patience.Try(SecondsForOpening, folder.Open);
            var hasCopy = Patience.Try(SecondsForOpening, () => folder.HasCopy);
            _sinceCopy = hasCopy ? Stopwatch.StartNew() : null;
            _isKnown = _keys.Count > 0;
            if (_isKnown)
                Note(edition);

            _footprints.Leave();
        }
        catch (Exception e) when (IsOfDisk(e))
        {
            _keys = OpenProtected(e);
            _shown = new(_keys, StringComparer.Ordinal);
            Trouble = e.Message;
            Complain(e.Message);
        }
    }

    static bool IsOfDisk(Exception e) => e is IOException or UnauthorizedAccessException;

    /// <summary>
    /// Where nothing can be written the game is shown, and saved once that changes. Anywhere else it could only get lost.
    /// </summary>
    Dictionary<string, object> OpenProtected(Exception trouble)
    {
        try
        {
            if (_lock == null || !_folder.CanWrite)
                return _folder.OpenProtected().Keys;
        }
        catch (Exception e) when (IsOfDisk(e))
        {
            Log.Error("Store", "nothing can be read: " + e.Message);
        }

        _lock?.Dispose();
        throw new StoreInUse($"The saved game {_folder.Game} cannot be opened: {trouble.Message}.");
    }

    public void Close()
    {
        if (_complaint != null)
            Write([], SecondsForSaving);

        CopyNow();
        Release();
        _lock?.Dispose();
    }

    // ---------------------------------------------------------------- writing

    /// <summary>
    /// Writes these changes, and what could not be written before. In trouble it tries only now and then, unless somebody
    /// waits for it.
    /// </summary>
    public void Save(Dictionary<string, object?> changes, bool isAwaited)
    {
        Apply(changes);
        LookForStrangers();
        var isSaved = _complaint == null && changes.Count == 0;
        var isTooSoon = Trouble != null && !isAwaited && _sinceTry.Elapsed.TotalSeconds < SecondsBetweenTries;
        if (!isSaved && !isTooSoon)
            Write(changes, Trouble == null ? SecondsForSaving : 0);
    }

    /// <summary>
    /// Puts another game in the place of this one, or throws: then this one is still there, and so is what waits.
    /// </summary>
    public void Replace(Dictionary<string, object> keys)
    {
        var today = _keys;
        _keys = keys;
        try
        {
            Patience.Try(SecondsForSaving, () => Write(Difference(today, keys)));
            _isCopied = false;
        }
        catch
        {
            _keys = today;
            Write([], SecondsForSaving);
            throw;
        }
    }

    void Apply(Dictionary<string, object?> changes)
    {
        _isCopied &= changes.Count == 0;
        foreach (var (key, value) in changes)
        {
            if (value == null)
                _keys.Remove(key);
            else
                _keys[key] = value;
        }
    }

    void LookForStrangers()
    {
        if (!_isKnown || _footprints.AreOurs)
            return;

        _isKnown = false;
        Complain($"another program has changed {_folder.Game}");
    }

    void Write(Dictionary<string, object?> changes, double patience)
    {
        try
        {
            Patience.Try(patience, () => Write(changes));
        }
        catch (Exception e) // it would end the game
        {
            Trouble = e.Message;
        }

        _sinceTry.Restart();
    }

    void Write(Dictionary<string, object?> changes)
    {
        try
        {
            if (_isKnown)
                WriteKeys(changes);
            else
                Mend();

            _isKnown = true;
            Praise();
        }
        catch (Exception e)
        {
            Release();
            _isKnown = false;
            Complain(e.Message);
            throw;
        }
    }

    void WriteKeys(Dictionary<string, object?> changes)
    {
        const int MostStep = 1000;

        // By large steps two computers that go on from the same game don't get to the same edition.
        Note(unchecked(_edition + (_file == null ? 1 : Random.Shared.Next(1, MostStep))));
        _file ??= KeyFile.Open(_folder.Game);
        _file.Write(changes, _keys.Count, _edition);
        _footprints.LeaveAfterWrite();
    }

    void Note(int edition)
    {
        _edition = edition;
        _editions.Add(edition);
    }

    void Release()
    {
        _file?.Dispose();
        _file = null;
    }

    // ---------------------------------------------------------------- mending

    /// <summary>
    /// After a failure nobody knows what the disk holds. So the file is read, and gets what it lacks; one that is damaged
    /// or gone is written anew.
    /// </summary>
    void Mend()
    {
        Release();
        _lock ??= StoreLock.Take(_folder.Place, seconds: 0);
        var found = _folder.Read();
        _footprints.Leave();
        CheckShown(found);
        if (found != null && IsOurs(found) && TryComplete(found))
            return;

        Note(StoreFolder.NewEdition());
        _folder.Renew(_keys, _edition);
        _footprints.Leave();
        WriteKeys([]); // with this the disk also remembers the new file's name
    }

    /// <summary>After a start at which nothing could be written another game may have been played here.</summary>
    void CheckShown(KeyFileContent? found)
    {
        if (_shown != null && found != null)
        {
            if (Difference(found.Keys, _shown).Count > 0)
                throw new IOException("another game was saved here meanwhile");

            Note(found.Edition);
        }

        _shown = null;
    }

    /// <summary>Another game that somebody has put there is kept: nothing is written over it.</summary>
    bool IsOurs(KeyFileContent found)
    {
        var isOurs = _editions.Contains(found.Edition);
        if (!isOurs)
            Log.Error("Store", $"{_folder.Game} has become another game");

        return isOurs;
    }

    /// <summary>False: the file can be read, but is damaged where only writing looks.</summary>
    bool TryComplete(KeyFileContent found)
    {
        _edition = found.Edition;
        try
        {
            var lack = Difference(found.Keys, _keys);
            if (lack.Count > 0)
                WriteKeys(lack);

            return true;
        }
        catch (DatabaseFailure e) when (e.IsDamage || e.IsReadOnly)
        {
            Log.Error("Store", $"{_folder.Game} cannot be written ({e.Message})");
            Release();
            return false;
        }
    }

    /// <summary>What turns these keys into the wanted ones.</summary>
    static Dictionary<string, object?> Difference(Dictionary<string, object> keys, Dictionary<string, object> wanted)
    {
        var changes = new Dictionary<string, object?>(StringComparer.Ordinal);
        foreach (var (key, value) in wanted)
        {
            if (!value.Equals(keys.GetValueOrDefault(key)))
                changes[key] = value;
        }

        foreach (var key in keys.Keys)
        {
            if (!wanted.ContainsKey(key))
                changes[key] = null;
        }

        return changes;
    }

    // ---------------------------------------------------------------- copying

    /// <summary>Keeps a copy when it is time for one.</summary>
    public void Copy()
    {
        var isDue = _sinceCopy == null || _sinceCopy.Elapsed.TotalSeconds > SecondsBetweenCopies;
        if (isDue || _footprints.LogLength > LongestLog)
            CopyNow();
    }

    void CopyNow()
    {
        var isNew = _keys.Count == 0;
        if (_isCopied || _complaint != null || isNew)
            return;

        _isKnown = false; // the file is read through, which also brings its log into it
        Write([], SecondsForSaving);
        if (!_isKnown)
            return;

        _isCopied = _folder.KeepCopy(_keys);
        _sinceCopy = Stopwatch.StartNew();
    }

    // ---------------------------------------------------------------- the log of the game

    void Complain(string what)
    {
        if (what != _complaint)
            Log.Error("Store", "nothing can be saved: " + what);

        _complaint = what;
    }

    void Praise()
    {
        if (_complaint != null)
            Log.Write("Store", "everything is saved again");

        _complaint = null;
        Trouble = null;
    }
}
