using SQLitePCL;

namespace Lumora.Stage;

/// <summary>SQLite could not do what it was asked.</summary>
sealed class DatabaseFailure(int code, string what) : IOException(what)
{
    const int KindBits = 255;

    /// <summary>
    /// The file itself is proven bad. Anything else may pass: a full disk, a failed read, a program that holds the file.
    /// </summary>
    public bool IsDamage => (code & KindBits) is raw.SQLITE_CORRUPT or raw.SQLITE_NOTADB or raw.SQLITE_ERROR;

    public bool IsReadOnly => (code & KindBits) == raw.SQLITE_READONLY;
}

/// <summary>An SQLite file that is open. What fails is thrown.</summary>
sealed class Database : IDisposable
{
    readonly sqlite3 _db;

    /// <param name="system">How SQLite reaches the disk; null: as usual.</param>
    public Database(string file, int how, string? system = null)
    {
        Batteries_V2.Init();
        var code = raw.sqlite3_open_v2(file, out _db, how | raw.SQLITE_OPEN_NOMUTEX, system);
        try
        {
            Check(code);

            // nobody else comes near, which spares a file; and what was written outlives a power cut, also on a Mac, whose
            // disks have to be asked twice
            Run("pragma locking_mode = exclusive; pragma synchronous = full; pragma fullfsync = on");
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    public void Dispose() => _db.Dispose();

    public void Run(string commands) => Check(raw.sqlite3_exec(_db, commands));

    public sqlite3_stmt Prepare(string command)
    {
        Check(raw.sqlite3_prepare_v2(_db, command, out var statement));
        return statement;
    }

    /// <summary>False: there is no other row.</summary>
    public bool Step(sqlite3_stmt statement)
    {
        var code = raw.sqlite3_step(statement);
        if (code == raw.SQLITE_ROW)
            return true;

        if (code != raw.SQLITE_DONE)
            Check(code);

        return false;
    }

    /// <summary>Whether its log stays as it is when the file is closed. Otherwise all of it comes into the file.</summary>
    public void LeaveLog(bool stays) =>
        Check(raw.sqlite3_db_config(_db, raw.SQLITE_DBCONFIG_NO_CKPT_ON_CLOSE, stays ? 1 : 0, out _));

    /// <summary>One of the numbers that SQLite keeps for us beside the tables.</summary>
    public int Number(string name)
    {
        using var number = Prepare("pragma " + name);
        Step(number);
        return raw.sqlite3_column_int(number, 0);
    }

    void Check(int code)
    {
        if (code != raw.SQLITE_OK)
            throw new DatabaseFailure(code, raw.sqlite3_errmsg(_db).utf8_to_string());
    }
}
