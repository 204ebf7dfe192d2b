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

    /// <summary>The edition that this game began with. Null: it is a new one.</summary>
    readonly int? _begin;
    int _edition;

    /// <summary>The file is known to hold all keys. Otherwise it is read before anything is written.</summary>
    bool _isKnown;
    bool _isCopied;

    /// <summary>Where this game goes on, since another one has its place. Null: it has it itself.</summary>
    SavedGame? _beside;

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
        KeyFileContent? found;
        try
        {
            _lock = StoreLock.Take(folder.Place, SecondsForLock);
            found = Patience.Try(SecondsForOpening, folder.Open);
            var hasCopy = Patience.Try(SecondsForOpening, () => folder.HasCopy);
            _sinceCopy = hasCopy ? Stopwatch.StartNew() : null;
            _isKnown = found != null;
            _footprints.Leave();
        }
        catch (Exception e) when (IsOfDisk(e))
        {
            found = OpenProtected(e);
            Trouble = e.Message;
            Complain(e.Message);
        }

        _keys = found?.Keys ?? new(StringComparer.Ordinal);
        _begin = found?.Edition;
        if (found != null)
            Note(found.Edition);
    }

    static bool IsOfDisk(Exception e) => e is IOException or UnauthorizedAccessException;

    /// <summary>
    /// Where nothing can be written the game is shown, and saved once that changes. Anywhere else it could only get lost.
    /// </summary>
    KeyFileContent? OpenProtected(Exception trouble)
    {
        try
        {
            if (_lock == null || !_folder.CanWrite)
                return _folder.OpenProtected();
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
        LeaveBeside();
        Release();
        Unlock();
    }

    void Unlock()
    {
        _lock?.Dispose();
        _lock = null;
    }

    // ---------------------------------------------------------------- writing

    /// <summary>
    /// Writes these changes, and what could not be written before. In trouble it tries only now and then, unless somebody
    /// waits for it.
    /// </summary>
    public void Save(Dictionary<string, object?> changes, bool isAwaited)
    {
        Apply(changes);
        if (_beside != null)
        {
            _beside.Save(changes, isAwaited);
            return;
        }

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
        if (_file == null)
            Open();

        Note(Edition.Next(_edition));
        _file!.Write(changes, _keys.Count, _edition);
        _footprints.LeaveAfterWrite();
    }

    /// <summary>Its log begins where the file ends, and then leaves all that another computer may make of the same file.</summary>
    void Open()
    {
        Note(Edition.First(_edition));
        _file = Patience.Try(Disk.SecondsOfScan, () => KeyFile.Open(_folder.Game, _edition));
        _edition = Edition.Far(_edition);
    }

    void Note(int edition)
    {
        _edition = edition;
        _folder.Ours.Add(edition);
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
        if (!StoreLock.IsIn(_folder.Place))
            Unlock(); // it went with the folder, which is made again

        _lock ??= StoreLock.Take(_folder.Place, seconds: 0);
        var found = _folder.Read();
        _footprints.Leave();
        if (found != null && IsOurs(found) && TryComplete(found))
            return;

        Note(Edition.Far(_edition));
        _folder.Renew(_keys, _edition, _footprints.Check);
        _footprints.Leave();
        WriteKeys([]); // with this the disk also remembers the new file's name
    }

    /// <summary>
    /// A sync program or the player may have put another game there. One that is newer than what this one began with stays,
    /// and this one goes on beside it. An older one makes room, and is kept under another name.
    /// </summary>
    bool IsOurs(KeyFileContent found)
    {
        if (_folder.Ours.Contains(found.Edition))
            return true;

        if (_begin is not { } begin || Edition.IsNewer(found.Edition, than: begin))
        {
            GoOnBeside();
            throw new IOException("another game was saved here meanwhile");
        }

        Log.Error("Store", $"{_folder.Game} has become an older game");
        return false;
    }

    void GoOnBeside()
    {
        if (_beside == null)
        {
            var folder = _folder.NewBeside();
            _beside = new(folder) { _edition = _edition };
            Log.Write("Store", $"this game goes on in {folder.Place}");
        }

        _beside.Save(Difference(_beside._keys, _keys), isAwaited: true);
    }

    void LeaveBeside()
    {
        _beside?.Close();
        _beside = null;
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
            _footprints.Leave();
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

    bool HasGame => _keys.Count > 0 && _complaint == null;

    /// <summary>Keeps a copy when it is time for one.</summary>
    public void Copy()
    {
        if (_beside != null)
            _beside.Copy();
        else if (_sinceCopy == null)
        {
            if (HasGame)
                KeepCopy(); // what was written just now need not be read
        }
        else if (_sinceCopy.Elapsed.TotalSeconds > SecondsBetweenCopies || _footprints.LogLength > LongestLog)
            CopyNow();
    }

    void CopyNow()
    {
        if (_isCopied || !HasGame)
            return;

        _isKnown = false; // the file is read through
        _folder.TakesLog = true;
        Write([], SecondsForSaving);
        _folder.TakesLog = false;
        if (_isKnown)
            _isCopied = KeepCopy();
    }

    bool KeepCopy()
    {
        _sinceCopy = Stopwatch.StartNew();
        return _folder.KeepCopy(_keys, _edition);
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

        LeaveBeside();
        _complaint = null;
        Trouble = null;
    }
}
