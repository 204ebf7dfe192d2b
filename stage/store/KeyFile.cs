using System.Numerics;
using System.Text;
using SQLitePCL;

namespace Lumora.Stage;

/// <summary>
/// What a file holds. Each write gives it another edition, which tells whether a log is its own and a file one of ours.
/// </summary>
sealed record KeyFileContent(Dictionary<string, object> Keys, int Edition);

/// <summary>
/// A file with all keys: one table in SQLite. Each key carries a mark and the file the number of keys, so that any damage
/// shows when it is read.
/// </summary>
sealed class KeyFile : IDisposable
{
    /// <summary>Two pages: a list of tables, and the table.</summary>
    const int SmallestFile = 8192;

    const int UsualKeys = 40_000;

    const string Count = "user_version";
    const string Edition = "application_id";

    readonly Database _db;
    byte[] _key = new byte[512];
    byte[] _text = new byte[512];

    KeyFile(Database db) => _db = db;

    public void Dispose() => _db.Dispose();

    // ---------------------------------------------------------------- reading

    /// <summary>All keys. Throws a failure that is a damage when the file is not exactly what was written.</summary>
    /// <param name="takesLog">Whether the log comes into the file that has this edition.</param>
    public static KeyFileContent Read(string file, Predicate<int> takesLog)
    {
        // SQLite would take an empty file for a new one, and throw its log away
        if (new FileInfo(file).Length < SmallestFile)
            throw new DatabaseFailure(raw.SQLITE_NOTADB, "the file is too short");

        using var db = new Database(file, raw.SQLITE_OPEN_READWRITE);
        db.LeaveLog(true);
        var content = Read(db);
        db.LeaveLog(!takesLog(content.Edition));
        return content;
    }

    /// <summary>The same in a folder where nothing can be written.</summary>
    public static KeyFileContent ReadProtected(string file)
    {
        using var db = OpenProtected(file);
        db.LeaveLog(true);
        return Read(db);
    }

    static Database OpenProtected(string file)
    {
        var log = KeyLog.Of(file);
        if (!File.Exists(log) || !KeyLog.Read(file, log).IsOwn)
            return new(
                $"file:{Uri.EscapeDataString(file)}?immutable=1",
                raw.SQLITE_OPEN_READONLY | raw.SQLITE_OPEN_URI
            );

        var withoutLocks = OperatingSystem.IsWindows() ? "win32-none" : "unix-none";
        return new(file, raw.SQLITE_OPEN_READONLY, withoutLocks);
    }

    static KeyFileContent Read(Database db)
    {
        var count = db.Number(Count);
        var room = Math.Clamp(count, 0, UsualKeys); // a damaged file may name any number
        var keys = new Dictionary<string, object>(room, StringComparer.Ordinal);
        using var row = db.Prepare("select name, value, mark from keys");
        var found = 0;
        for (; db.Step(row); found++) // not the count of the dictionary: a damaged file may have a key twice
        {
            var (name, value) = ReadKey(row);
            keys[name] = value;
        }

        if (found != count)
            throw new DatabaseFailure(raw.SQLITE_CORRUPT, $"{found} keys instead of {count}");

        return new(keys, db.Number(Edition));
    }

    static (string Name, object Value) ReadKey(sqlite3_stmt row)
    {
        var key = raw.sqlite3_column_blob(row, 0);
        var type = raw.sqlite3_column_type(row, 1);
        var isWhole = type == raw.SQLITE_INTEGER;
        var number = isWhole ? raw.sqlite3_column_int(row, 1) : 0;
        var bytes = isWhole ? [] : raw.sqlite3_column_blob(row, 1);
        var name = Encoding.UTF8.GetString(key);
        if (Mark(key, type, number, bytes) != raw.sqlite3_column_int(row, 2))
            throw new DatabaseFailure(raw.SQLITE_CORRUPT, $"the key {name} was changed");

        object value = type switch
        {
            raw.SQLITE_INTEGER => number,
            raw.SQLITE_BLOB => BitConverter.ToSingle(bytes),
            _ => Encoding.UTF8.GetString(bytes),
        };
        return (name, value);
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

    /// <summary>Makes a whole new file; it may be there by halves until this returns.</summary>
    public static void Create(string file, Dictionary<string, object> keys, int edition)
    {
        using (var db = new Database(file, raw.SQLITE_OPEN_READWRITE | raw.SQLITE_OPEN_CREATE))
        {
            db.Run("pragma journal_mode = off; pragma synchronous = off");
            db.Run("begin; create table keys(name text primary key, value, mark int) without rowid");
            using (var put = db.Prepare(PutKey))
            {
                var writer = new KeyFile(db);
                foreach (var (key, value) in keys)
                    writer.Run(put, key, value);
            }
            db.Run($"pragma {Count} = {keys.Count}; pragma {Edition} = {edition}; commit; pragma journal_mode = wal");
        }

        using var written = Patience.Try(
            Disk.SecondsOfScan,
            () => new FileStream(file, FileMode.Open, FileAccess.ReadWrite)
        );
        written.Flush(flushToDisk: true);
    }

    const string PutKey = "insert or replace into keys values(?, ?, ?)";

    /// <summary>
    /// Opens a sound file for writing. All that is written stays in its log: whoever reads the file next brings it in.
    /// </summary>
    /// <param name="edition">By this one its log is known.</param>
    public static KeyFile Open(string file, int edition)
    {
        var db = new Database(file, raw.SQLITE_OPEN_READWRITE);
        try
        {
            db.Run("pragma journal_mode = wal; pragma wal_autocheckpoint = 0");
            db.LeaveLog(true);
            db.Run($"pragma {Edition} = {edition}");
            return new(db);
        }
        catch
        {
            db.Dispose();
            throw;
        }
    }

    /// <summary>Writes all of these changes or none.</summary>
    /// <param name="changes">New values; null: the key has gone.</param>
    /// <param name="count">How many keys there are then.</param>
    public void Write(Dictionary<string, object?> changes, int count, int edition)
    {
        _db.Run("begin");
        using (var put = _db.Prepare(PutKey))
        using (var delete = _db.Prepare("delete from keys where name = ?"))
        {
            foreach (var (key, value) in changes)
                Run(value == null ? delete : put, key, value);
        }
        _db.Run($"pragma {Count} = {count}; pragma {Edition} = {edition}; commit");
    }

    void Run(sqlite3_stmt statement, string key, object? value)
    {
        var name = Bytes(key, ref _key);
        raw.sqlite3_bind_text(statement, 1, name);
        if (value != null)
            raw.sqlite3_bind_int(statement, 3, Bind(statement, name, value));

        _db.Step(statement);
        raw.sqlite3_reset(statement);
    }

    /// <summary>Gives the statement this value, and returns the key's mark.</summary>
    int Bind(sqlite3_stmt statement, ReadOnlySpan<byte> name, object value)
    {
        if (value is int whole)
        {
            raw.sqlite3_bind_int(statement, 2, whole);
            return Mark(name, raw.SQLITE_INTEGER, whole, []);
        }

        if (value is float number)
        {
            BitConverter.TryWriteBytes(_text, number);
            var four = _text.AsSpan(0, sizeof(float));
            raw.sqlite3_bind_blob(statement, 2, four);
            return Mark(name, raw.SQLITE_BLOB, 0, four);
        }

        var text = Bytes((string)value, ref _text);
        raw.sqlite3_bind_text(statement, 2, text);
        return Mark(name, raw.SQLITE_TEXT, 0, text);
    }

    static ReadOnlySpan<byte> Bytes(string text, ref byte[] room)
    {
        const int MostBytesOfLetter = 3;

        if (room.Length < text.Length * MostBytesOfLetter)
            room = new byte[text.Length * (MostBytesOfLetter + 1)];

        return room.AsSpan(0, Encoding.UTF8.GetBytes(text, room));
    }
}
