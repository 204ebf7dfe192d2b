using System.Diagnostics;

namespace Lumora.Stage;

/// <summary>
/// The game on the disk, and all its keys as they were handed over last. So whatever happens to the files can be made
/// good.
/// </summary>
sealed class SavedGame
{
    const double SecondsForOpening = 2;
    const double SecondsForSaving = 1;
    const double SecondsBetweenTries = 5;
    const double SecondsBetweenCopies = 300;

    readonly StoreFolder _folder;
    readonly Stopwatch _sinceTry = Stopwatch.StartNew();
    Dictionary<string, object> _keys;
    KeyFile? _file;

    /// <summary>What has failed since everything was saved last; null: the disk holds all keys.</summary>
    string? _complaint;
    bool _isCopied;

    /// <summary>Null: there is no copy yet.</summary>
    Stopwatch? _sinceCopy;

    /// <summary>Why nothing can be saved at the moment, or null. What passes within a second is no trouble.</summary>
    public string? Trouble { get; private set; }

    public IReadOnlyDictionary<string, object> Keys => _keys;

    public SavedGame(StoreFolder folder)
    {
        _folder = folder;
        _keys = Patience.Try(SecondsForOpening, folder.Open);
        _sinceCopy = folder.HasCopy ? Stopwatch.StartNew() : null;
        folder.Leave();
    }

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

    /// <summary>Keeps a copy when it is time for one.</summary>
    public void Copy()
    {
        if (_sinceCopy == null || _sinceCopy.Elapsed.TotalSeconds > SecondsBetweenCopies)
            CopyNow();
    }

    public void Close()
    {
        if (_complaint != null)
            Write([], SecondsForSaving);

        CopyNow();
        Release();
    }

    void CopyNow()
    {
        var isNew = _keys.Count == 0;
        if (_isCopied || _complaint != null || isNew)
            return;

        Release(); // with all of its log in it the game alone is never older than the copy
        _folder.Leave();
        _isCopied = _folder.KeepCopy(_keys);
        _sinceCopy = Stopwatch.StartNew();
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
        if (_complaint == null && !_folder.IsAsLeft)
            Complain($"another program has changed {_folder.Game}");
    }

    void Write(Dictionary<string, object?> changes, double patience)
    {
        try
        {
            Patience.Try(patience, () => Write(changes));
            Trouble = null;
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
            if (_complaint == null && _folder.HasGame)
                WriteKeys(changes);
            else
                Mend();

            _folder.Leave();
            Praise();
        }
        catch (Exception e)
        {
            Release();
            Complain(e.Message);
            throw;
        }
    }

    void WriteKeys(Dictionary<string, object?> changes)
    {
        _file ??= KeyFile.Open(_folder.Game);
        _file.Write(changes, _keys.Count);
    }

    /// <summary>
    /// After a failure nobody knows what the disk holds. So the file is read, and gets what it lacks; one that is damaged
    /// or gone is written anew.
    /// </summary>
    void Mend()
    {
        Release();
        if (_folder.Read() is { } found)
            WriteKeys(Difference(found, _keys));
        else
            _folder.Renew(_keys);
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

    void Release()
    {
        _file?.Dispose();
        _file = null;
    }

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
    }
}
