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
        if (code != raw.SQLITE_OK)
        {
            _db.Dispose();
            throw new DatabaseFailure(code, raw.sqlite3_errstr(code).utf8_to_string());
        }

        Run("pragma locking_mode = exclusive"); // nobody else comes near, which spares a file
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

    /// <summary>What its log holds stays there when it is closed.</summary>
    public void LeaveLog() => Check(raw.sqlite3_db_config(_db, raw.SQLITE_DBCONFIG_NO_CKPT_ON_CLOSE, 1, out _));

    void Check(int code)
    {
        if (code != raw.SQLITE_OK)
            throw new DatabaseFailure(code, raw.sqlite3_errmsg(_db).utf8_to_string());
    }
}
