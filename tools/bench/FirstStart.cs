/*
 * Times a game's start in an empty folder, with the storing of its keys, against bare SQLite
 * writing the same keys. Measure takes turns between Game and Floor and keeps the least time of
 * each. The two share one temporary folder, which each empties before it writes, and s_keys, which
 * Game fills and Floor inserts, so Game has to come first. The folder is deleted when the process
 * exits.
 */
using System.Diagnostics;
using SQLitePCL;

namespace Lumora.Tools;

/// <summary>A new game from an empty folder until all its keys are on the disk.</summary>
static class FirstStart
{
    static readonly string s_folder = Directory.CreateTempSubdirectory("lumora-bench-").FullName;

    static FirstStart() =>
        AppDomain.CurrentDomain.ProcessExit += (_, _) =>
        {
            // Closed before the folder goes, since Windows refuses to delete a file that is still
            // open.
            Store.Close();
            Directory.Delete(s_folder, true);
        };

    static KeyValuePair<string, object>[] s_keys = [];

    /// <summary>Milliseconds of a first start and of writing the same keys in one transaction.</summary>
    public static (double Value, double Floor) Measure()
    {
        var (value, floor) = (double.MaxValue, double.MaxValue);
        for (var i = 0; i < 9; i++)
        {
            // With these two swapped, the first Floor would insert no keys, and its short time
            // would stay the least of the nine.
            value = Math.Min(value, Time(Game));
            floor = Math.Min(floor, Time(Floor));
        }
        return (value, floor);
    }

    static double Time(Action what)
    {
        // Collects what the turn before left behind, so that this is less likely to interrupt the
        // timed part.
        GC.Collect();
        var from = Stopwatch.GetTimestamp();
        what();
        return Stopwatch.GetElapsedTime(from).TotalMilliseconds;
    }

    static void Game()
    {
        Log.Written = _ => { };
        Store.Open(null);
        Empty();
        Device.Now = new TestDevice(s_folder);
        Store.Open(s_folder);
        Scene.Clear();
        var panel = new Node("Main_panel");
        panel.Add<MainPlayerprefs>();
        Scene.Root.Add(panel);
        s_keys = [.. Store.All];
        Store.Flush();
    }

    static void Floor()
    {
        Store.Open(null);
        Empty();
        raw.sqlite3_open(Path.Combine(s_folder, "floor.db"), out var db);
        Do("pragma journal_mode=wal");
        Do("create table keys(name text primary key, value) without rowid");
        Do("begin");
        raw.sqlite3_prepare_v2(db, "insert into keys values(?, ?)", out var row);
        // Values are int, float or string; the cast in the last branch throws on another type.
        foreach (var (key, value) in s_keys)
        {
            raw.sqlite3_bind_text(row, 1, key);
            if (value is int i)
                raw.sqlite3_bind_int(row, 2, i);
            else if (value is float f)
                raw.sqlite3_bind_double(row, 2, f);
            else
                raw.sqlite3_bind_text(row, 2, (string)value);
            raw.sqlite3_step(row);
            raw.sqlite3_reset(row);
        }
        Do("commit");
        row.Dispose();
        db.Dispose();
        void Do(string what)
        {
            if (raw.sqlite3_exec(db, what) != raw.SQLITE_OK)
                throw new InvalidOperationException(raw.sqlite3_errmsg(db).utf8_to_string());
        }
    }

    static void Empty()
    {
        foreach (var f in Directory.GetFiles(s_folder))
            File.Delete(f);
    }
}
