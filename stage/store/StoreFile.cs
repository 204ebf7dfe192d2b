namespace Lumora.Stage;

/// <summary>
/// The store on the disk: takes the folder for this game alone, reads it, and has a thread of its own that writes what the
/// game hands over.
/// </summary>
sealed class StoreFile
{
    /// <summary>Milliseconds after which the thread looks by itself whether there is something to do.</summary>
    const int Rest = 1000;

    readonly FileStream? _lock;
    readonly Thread? _thread;

    /// <summary>Null in a folder where nothing can be written.</summary>
    readonly SavedGame? _saved;
    readonly string? _protection;

    /// <summary>Held by whoever works on the files.</summary>
    readonly object _disk = new();

    /// <summary>Held by whoever reads or changes what stands below it.</summary>
    readonly object _gate = new();
    Dictionary<string, object?> _changes = [];
    long _asked;
    long _answered;
    bool _isClosing;

    /// <summary>Why nothing can be saved at the moment, or null.</summary>
    public string? Trouble => _saved == null ? _protection : _saved.Trouble;

    /// <summary>Throws StoreInUse when the saved game cannot be had.</summary>
    public StoreFile(string folder, Dictionary<string, object> values)
    {
        var files = new StoreFolder(Path.GetFullPath(folder));
        try
        {
            _lock = StoreLock.Take(files.Folder);
            _saved = new(files);
            Fill(values, _saved.Keys);
        }
        catch (Exception e) when (IsOfDisk(e))
        {
            _protection = e.Message;
            Fill(values, OpenProtected(files));
            return;
        }

        _thread = new(Work) { Name = "Store", IsBackground = true };
        _thread.Start();
    }

    static bool IsOfDisk(Exception e) => e is IOException or UnauthorizedAccessException;

    /// <summary>The game can be shown where nothing can be written. Anywhere else it would only get lost.</summary>
    IReadOnlyDictionary<string, object> OpenProtected(StoreFolder files)
    {
        try
        {
            if (_lock == null || !files.CanWrite)
            {
                Log.Error("Store", "nothing can be saved: " + _protection);
                return files.OpenProtected();
            }
        }
        catch (Exception e) when (IsOfDisk(e))
        {
            Log.Error("Store", "nothing can be read either: " + e.Message);
        }

        _lock?.Dispose();
        throw new StoreInUse($"The saved game {files.Game} cannot be opened: {_protection}.");
    }

    static void Fill(Dictionary<string, object> values, IReadOnlyDictionary<string, object> keys)
    {
        const double RoomToGrow = 1.125;

        values.EnsureCapacity((int)(keys.Count * RoomToGrow));
        foreach (var (key, value) in keys)
            values[key] = value;
    }

    /// <summary>Takes the changes of some frames. They are written soon, all of them together.</summary>
    /// <param name="changes">New values; null: the key has gone.</param>
    public void Write(Dictionary<string, object?> changes)
    {
        if (_thread == null)
            return;

        lock (_gate)
        {
            foreach (var (key, value) in changes)
                _changes[key] = value;

            Monitor.PulseAll(_gate);
        }
    }

    /// <summary>Waits until everything handed over is on the disk, or could not be written.</summary>
    public void Wait()
    {
        if (_thread == null)
            return;

        lock (_gate)
        {
            var mine = ++_asked;
            Monitor.PulseAll(_gate);
            while (_answered < mine)
                Monitor.Wait(_gate);
        }
    }

    /// <summary>
    /// Puts another game in the place of this one. Throws when the disk does not take it, and has lost nothing then.
    /// </summary>
    public void Replace(Dictionary<string, object> keys)
    {
        if (_saved == null)
            throw new IOException(_protection);

        Wait();
        lock (_disk)
            _saved.Replace(keys);
    }

    public void Close()
    {
        lock (_gate)
        {
            _isClosing = true;
            Monitor.PulseAll(_gate);
        }
        _thread?.Join();
        _lock?.Dispose();
    }

    void Work()
    {
        while (true)
        {
            var (changes, asked, isLast) = TakeChanges();
            lock (_disk)
                _saved!.Save(changes, isAwaited: asked > _answered);

            Answer(asked);
            if (isLast)
                break;

            lock (_disk)
                _saved.Copy();
        }

        _saved.Close();
    }

    (Dictionary<string, object?> Changes, long Asked, bool IsLast) TakeChanges()
    {
        lock (_gate)
        {
            if (_changes.Count == 0 && _asked == _answered && !_isClosing)
                Monitor.Wait(_gate, Rest);

            var changes = _changes;
            _changes = [];
            return (changes, _asked, _isClosing);
        }
    }

    void Answer(long asked)
    {
        lock (_gate)
        {
            _answered = asked;
            Monitor.PulseAll(_gate);
        }
    }
}
