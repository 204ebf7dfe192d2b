namespace Lumora.Stage;

/// <summary>
/// The way from the store to the saved game: a thread of its own, so that nobody waits for the disk but whoever wants to.
/// </summary>
sealed class StoreFile
{
    /// <summary>Milliseconds after which the thread looks by itself whether there is something to do.</summary>
    const int Rest = 1000;

    readonly Thread _thread;

    /// <summary>Held by whoever works on the files.</summary>
    readonly object _disk = new();
    readonly SavedGame _saved;

    /// <summary>Held by whoever reads or changes what stands below it.</summary>
    readonly object _gate = new();
    Dictionary<string, object?> _changes = [];
    long _asked;
    long _answered;
    bool _isClosing;

    /// <summary>Why nothing can be saved at the moment, or null.</summary>
    public string? Trouble => _saved.Trouble;

    /// <summary>Throws StoreInUse when the saved game cannot be had.</summary>
    public StoreFile(string folder, Dictionary<string, object> values)
    {
        _saved = new(new(Path.GetFullPath(folder)));
        Fill(values, _saved.Keys);
        _thread = new(Work) { Name = "Store", IsBackground = true };
        _thread.Start();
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
        _thread.Join();
    }

    void Work()
    {
        while (true)
        {
            var (changes, asked, isLast) = TakeChanges();
            lock (_disk)
                _saved.Save(changes, isAwaited: asked > _answered);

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
