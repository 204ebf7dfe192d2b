using System.Diagnostics;
using System.Globalization;
using System.Numerics;
using System.Text;
using SQLitePCL;

namespace Lumora.Stage;

/// <summary>The saved game cannot be had: another game is running on it, or something else keeps it closed.</summary>
public sealed class StoreInUse(string message) : Exception(message)
{
    public bool IsByAnotherGame { get; init; }
}

/// <summary>
/// The store on the disk: one table of keys in SQLite. Each key carries a mark and the file the number of keys, so that
/// any damage shows when it is read. A thread of its own writes, and keeps a checked copy that is opened when the file
/// is damaged.
/// </summary>
sealed class StoreFile
{
    const string Name = "store.db",
        Copy = "store.copy.db",
        Lock = "store.lock";

    /// <summary>Seconds from one copy to the next while the game runs.</summary>
    const double Between = 300;

    sealed class Failure(int code, string what) : Exception(what)
    {
        /// <summary>The file itself is bad; otherwise the disk is full, protected and the like.</summary>
        public bool Damage =>
            (code & 255) is raw.SQLITE_ERROR or raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB or raw.SQLITE_IOERR;
    }

    readonly string _folder;
    readonly object _gate = new();
    readonly Stopwatch _copied = Stopwatch.StartNew();
    readonly Thread? _thread;
    readonly FileStream? _lock;
    byte[] _key = new byte[512],
        _text = new byte[512];
    sqlite3? _db;
    StoreChanges? _waiting;
    long _handed,
        _tried;
    bool _closing,
        _changed;

    public string? Trouble { get; private set; }

    /// <summary>The file was lost while the game ran: everything has to be written anew.</summary>
    public bool WantsAll { get; private set; }

    string At(string name) => Path.Combine(_folder, name);

    // ---------------------------------------------------------------- opening

    public StoreFile(string folder, Dictionary<string, object> values)
    {
        _folder = Path.GetFullPath(folder);
        try
        {
            Directory.CreateDirectory(_folder);
            _lock = new(At(Lock), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
        }
        catch (IOException e) when (IsHeldByAnother(e))
        {
            throw new StoreInUse(
                $"Lumora is already open with the saved game in {_folder}. Close it first, or choose another folder."
            )
            {
                IsByAnotherGame = true,
            };
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Tell(e.Message);
        }
        if (_lock == null)
        {
            if (File.Exists(At(Name)))
                try
                {
                    Load(
                        $"file:{Uri.EscapeDataString(At(Name))}?immutable=1",
                        raw.SQLITE_OPEN_READONLY | raw.SQLITE_OPEN_URI,
                        values
                    );
                }
                catch (Failure e)
                {
                    Log.Error("Store", e.Message);
                }
            return;
        }

        try
        {
            while (!Read(values))
                values.Clear();
        }
        catch (Exception e) when (e is Failure or IOException or UnauthorizedAccessException)
        {
            // a new game in its place would overwrite it
            _lock.Dispose();
            throw new StoreInUse($"The saved game {At(Name)} cannot be opened: {e.Message}.");
        }
        _thread = new(Work) { Name = "Store", IsBackground = true };
        _thread.Start();
    }

    static bool IsHeldByAnother(IOException error)
    {
        const int CodeBits = 0xFFFF;
        const int OnLinux = 11;
        const int OnWindows = 32;
        const int OnMac = 35;

        return (error.HResult & CodeBits) is OnLinux or OnWindows or OnMac;
    }

    /// <summary>Reads the file, or the copy in its place. False: it was damaged and has been put aside.</summary>
    bool Read(Dictionary<string, object> values)
    {
        if (!File.Exists(At(Name)))
        {
            Aside(Name + "-wal", null);
            if (!File.Exists(At(Copy)))
                return true; // a new game
            File.Move(At(Copy), At(Name));
            Log.Write(
                "Store",
                $"the last good copy is opened, of {File.GetLastWriteTime(At(Name)):yyyy-MM-dd HH:mm:ss}"
            );
        }
        _changed = !File.Exists(At(Copy)) || File.Exists(At(Name + "-wal"));
        try
        {
            Load(At(Name), raw.SQLITE_OPEN_READWRITE, values);
            return true;
        }
        catch (Failure e) when (e.Damage)
        {
            KeepDamaged(e.Message);
            return false;
        }
    }

    void KeepDamaged(string damage)
    {
        var when = Damaged();
        Log.Error("Store", $"{At(Name)} is damaged ({damage}) and kept as {when}{Name}");
        Aside(Name + "-wal", when);
        Aside(Name, when);
    }

    string Damaged()
    {
        var when = $"damaged-{DateTime.Now.ToString("yyyyMMdd-HHmmss", CultureInfo.InvariantCulture)}-";
        var free = when;
        for (var n = 2; File.Exists(At(free + Name)); n++)
            free = $"{when}{n}-";
        return free;
    }

    void Aside(string name, string? prefix)
    {
        if (!File.Exists(At(name)))
            return;
        if (prefix == null)
            File.Delete(At(name));
        else
            File.Move(At(name), At(prefix + name), true);
    }

    void Load(string file, int how, Dictionary<string, object>? values)
    {
        var db = Open(file, how);
        try
        {
            Scan(db, values);
        }
        finally
        {
            db.Dispose();
        }
    }

    /// <summary>Reads all keys, into nowhere if only their soundness is asked.</summary>
    static void Scan(sqlite3 db, Dictionary<string, object>? values)
    {
        int count;
        using (var s = Prepare(db, "pragma user_version"))
        {
            Step(db, s);
            count = raw.sqlite3_column_int(s, 0);
        }
        values?.EnsureCapacity(count + count / 8);
        using var row = Prepare(db, "select name, value, mark from keys");
        var found = 0;
        for (; Step(db, row); found++)
        {
            var key = raw.sqlite3_column_blob(row, 0);
            var type = raw.sqlite3_column_type(row, 1);
            ReadOnlySpan<byte> bytes = [];
            var number = 0;
            if (type == raw.SQLITE_INTEGER)
                number = raw.sqlite3_column_int(row, 1);
            else
                bytes = raw.sqlite3_column_blob(row, 1);
            var name = Encoding.UTF8.GetString(key);
            if (Mark(key, type, number, bytes) != raw.sqlite3_column_int(row, 2))
                throw new Failure(raw.SQLITE_CORRUPT, $"the key {name} was changed");
            if (values == null)
                continue;
            values[name] = type switch
            {
                raw.SQLITE_INTEGER => number,
                raw.SQLITE_BLOB => BitConverter.ToSingle(bytes),
                _ => Encoding.UTF8.GetString(bytes),
            };
        }
        if (found != count)
            throw new Failure(raw.SQLITE_CORRUPT, $"{found} keys instead of {count}");
    }

    static int Mark(ReadOnlySpan<byte> name, int type, int number, ReadOnlySpan<byte> value) =>
        (int)Add(Add(BitOperations.Crc32C((uint)type, (uint)number), name), value);

    static uint Add(uint sum, ReadOnlySpan<byte> bytes)
    {
        for (; bytes.Length >= 8; bytes = bytes[8..])
            sum = BitOperations.Crc32C(sum, BitConverter.ToUInt64(bytes));
        foreach (var b in bytes)
            sum = BitOperations.Crc32C(sum, b);
        return sum;
    }

    // ---------------------------------------------------------------- writing

    void Tell(string trouble)
    {
        if (Trouble == null)
            Log.Error("Store", "nothing can be saved: " + trouble);
        Trouble = trouble;
    }

    public void Write(StoreChanges changes)
    {
        if (_thread == null)
            return;
        lock (_gate)
        {
            _waiting = _waiting?.Then(changes) ?? changes;
            _handed++;
            WantsAll = false;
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
            if (_waiting != null) // perhaps from a write that has failed
                _handed++;
            Monitor.PulseAll(_gate);
            for (var all = _handed; _tried < all; )
                Monitor.Wait(_gate);
        }
    }

    public void Close()
    {
        lock (_gate)
        {
            _closing = true;
            Monitor.PulseAll(_gate);
        }
        _thread?.Join();
        _lock?.Dispose();
    }

    void Work()
    {
        for (; ; )
        {
            StoreChanges? changes;
            long handed;
            bool closing;
            lock (_gate)
            {
                if (_tried == _handed && !_closing)
                    Monitor.Wait(_gate, 1000);
                changes = _waiting;
                handed = _handed;
                closing = _closing;
                _waiting = null;
            }
            if (changes != null && !Save(changes))
                lock (_gate)
                    if (!WantsAll)
                        _waiting = _waiting == null ? changes : changes.Then(_waiting);
            lock (_gate)
            {
                _tried = handed;
                Monitor.PulseAll(_gate);
            }
            if (
                _changed
                && File.Exists(At(Name))
                && (closing || !File.Exists(At(Copy)) || _copied.Elapsed.TotalSeconds > Between)
            )
                KeepCopy();
            if (closing)
            {
                Disconnect();
                return;
            }
        }
    }

    bool Save(StoreChanges changes)
    {
        try
        {
            if (_db == null)
                Connect();
            Run(_db!, "begin");
            using (var put = Prepare(_db!, "insert or replace into keys values(?, ?, ?)"))
            using (var delete = Prepare(_db!, "delete from keys where name = ?"))
            {
                if (changes.All)
                    Run(_db!, "delete from keys");
                foreach (var (key, value) in changes.Keys)
                    Save(value == null ? delete : put, key, value);
            }
            Run(_db!, $"pragma user_version = {changes.Count}; commit");
            if (Trouble != null)
            {
                Trouble = null;
                Log.Write("Store", "everything is saved again");
            }
            return _changed = true;
        }
        catch (Exception e) // it would end the game
        {
            Disconnect();
            Tell(e.Message);
            if (e is Failure { Damage: true } && File.Exists(At(Name)))
                PutDamagedAside();
            return false;
        }
    }

    /// <summary>Another program may hold the file just now. Then the next write comes here again.</summary>
    void PutDamagedAside()
    {
        try
        {
            if (FindDamage() is not { } damage)
                return;

            WantsAll = true;
            KeepDamaged(damage);
        }
        catch (Exception e)
        {
            Log.Error("Store", $"{At(Name)} is damaged and cannot be put aside: {e.Message}");
        }
    }

    string? FindDamage()
    {
        try
        {
            Load(At(Name), raw.SQLITE_OPEN_READWRITE, null);
            return null;
        }
        catch (Failure e) when (e.Damage)
        {
            return e.Message;
        }
    }

    void Save(sqlite3_stmt s, string key, object? value)
    {
        var name = Bytes(key, ref _key);
        raw.sqlite3_bind_text(s, 1, name);
        if (value != null)
        {
            ReadOnlySpan<byte> bytes = [];
            var (type, number) = (raw.SQLITE_INTEGER, 0);
            if (value is int i)
                raw.sqlite3_bind_int(s, 2, number = i);
            else if (value is float f)
            {
                type = raw.SQLITE_BLOB;
                BitConverter.TryWriteBytes(_text, f);
                raw.sqlite3_bind_blob(s, 2, bytes = _text.AsSpan(0, 4));
            }
            else
            {
                type = raw.SQLITE_TEXT;
                raw.sqlite3_bind_text(s, 2, bytes = Bytes((string)value, ref _text));
            }
            raw.sqlite3_bind_int(s, 3, Mark(name, type, number, bytes));
        }
        Step(_db!, s);
        raw.sqlite3_reset(s);
    }

    static ReadOnlySpan<byte> Bytes(string text, ref byte[] room)
    {
        if (room.Length < text.Length * 3)
            room = new byte[text.Length * 4];
        return room.AsSpan(0, Encoding.UTF8.GetBytes(text, room));
    }

    /// <summary>A copy takes the place of the last one once it has been read through.</summary>
    void KeepCopy()
    {
        var draft = At(Copy + ".new");
        try
        {
            Disconnect();
            File.Copy(At(Name), draft, true);
            Load(draft, raw.SQLITE_OPEN_READWRITE, null);
            using (var f = new FileStream(draft, FileMode.Open, FileAccess.Write))
                f.Flush(true);
            File.Move(draft, At(Copy), true);
            _changed = false;
        }
        catch (Exception e)
        {
            Log.Error("Store", "no copy could be made: " + e.Message);
        }
        _copied.Restart();
    }

    // ---------------------------------------------------------------- SQLite

    void Connect()
    {
        if (!File.Exists(At(Name))) // made beside it and then put in its place, so that it is never there by halves
        {
            var draft = At(Name + ".new");
            File.Delete(draft);
            File.Delete(draft + "-journal");
            using (var db = Open(draft, raw.SQLITE_OPEN_READWRITE | raw.SQLITE_OPEN_CREATE))
                Run(db, "create table keys(name text primary key, value, mark int) without rowid");
            File.Move(draft, At(Name));
        }
        _db = Open(At(Name), raw.SQLITE_OPEN_READWRITE);
        Run(_db, "pragma journal_mode = wal; pragma synchronous = normal");
    }

    void Disconnect()
    {
        _db?.Dispose();
        _db = null;
    }

    static sqlite3 Open(string file, int how)
    {
        Batteries_V2.Init();
        var code = raw.sqlite3_open_v2(file, out var db, how | raw.SQLITE_OPEN_NOMUTEX, null);
        if (code == raw.SQLITE_OK)
        {
            raw.sqlite3_exec(db, "pragma locking_mode = exclusive");
            return db;
        } // nobody else comes near, which spares a file
        using (db)
            throw new Failure(code, raw.sqlite3_errstr(code).utf8_to_string());
    }

    static void Check(sqlite3 db, int code)
    {
        if (code != raw.SQLITE_OK)
            throw new Failure(code, raw.sqlite3_errmsg(db).utf8_to_string());
    }

    static void Run(sqlite3 db, string commands) => Check(db, raw.sqlite3_exec(db, commands));

    static sqlite3_stmt Prepare(sqlite3 db, string command)
    {
        Check(db, raw.sqlite3_prepare_v2(db, command, out var s));
        return s;
    }

    static bool Step(sqlite3 db, sqlite3_stmt s)
    {
        var code = raw.sqlite3_step(s);
        if (code == raw.SQLITE_ROW)
            return true;
        if (code != raw.SQLITE_DONE)
            Check(db, code);
        return false;
    }
}
