using System.Diagnostics;
using System.Text;

namespace Lumora.Tests;

/// <summary>
/// Any call to the disk may fail, and any program may spoil the saved game while it is played. Whatever was saved is there
/// the next time.
/// </summary>
public class BadDiskTest : GameTest
{
    const int Keys = 600;
    const string HeldOnWindows = "SQLite lets nobody delete or replace a file there that it has open";

    string Folder => Device.Files.Folder;

    string Name => Path.Combine(Folder, "store.db");

    public BadDiskTest()
    {
        Store.InMemory = false;
        Store.Open(Folder);
        for (var i = 0; i < Keys; i++)
            Store.Set("key" + i, "value" + i);

        Store.Set("month", 0);
        Store.Close(); // with a good copy
    }

    /// <summary>Plays three months and returns the last one that the game believes to be saved.</summary>
    static int PlayOn(Action? afterFirst = null)
    {
        const int Months = 3;

        var start = Store.Int("month");
        var saved = start;
        for (var month = start + 1; month <= start + Months; month++)
        {
            Store.Set("month", month);
            Store.Flush();
            if (Store.Trouble == null)
                saved = month;

            if (month == start + 1)
                afterFirst?.Invoke();
        }

        return saved;
    }

    void ExpectMonth(int least)
    {
        Store.Open(Folder);
        Assert.InRange(Store.Int("month"), least, int.MaxValue);
        Assert.Equal(Keys + 1, Store.All.Count);
    }

    [Theory, InlineData("open"), InlineData("pread"), InlineData("pwrite"), InlineData("unlink")]
    public void Whichever_call_fails_nothing_is_lost(string call)
    {
        const int Calls = 50;

        Assert.SkipWhen(OperatingSystem.IsWindows(), FailingDisk.WhyNotOnWindows);

        var saved = 0;
        for (var good = 0; good < Calls; good++)
        {
            var bad = good % 3 + 1;
            using (new FailingDisk(call, good, bad))
            {
                ExpectMonth(saved);
                saved = PlayOn();
                Store.Close();
            }
            ExpectMonth(saved);
            Store.Close();
        }

        Assert.True(saved > 0);
    }

    [Theory, InlineData("spoilt"), InlineData("emptied"), InlineData("deleted"), InlineData("older")]
    public void A_game_that_is_spoilt_while_it_is_played_is_written_anew(string how)
    {
        Assert.SkipWhen(OperatingSystem.IsWindows() && how is "deleted" or "older", HeldOnWindows);

        var older = File.ReadAllBytes(Name);
        Store.Open(Folder);
        var saved = PlayOn(afterFirst: () => Spoil(how, older));
        Assert.Equal(3, saved);

        // killed just now, and the copy is of another day
        var asItIs = Folder + "-killed";
        Directory.CreateDirectory(asItIs);
        foreach (var file in Directory.GetFiles(Folder, "store.db*"))
            File.Copy(file, Path.Combine(asItIs, Path.GetFileName(file)));

        Store.Open(asItIs);
        Assert.Equal((3, Keys + 1), (Store.Int("month"), Store.All.Count));
        Store.Close();
        Directory.Delete(asItIs, true);
    }

    void Spoil(string how, byte[] older)
    {
        if (how == "deleted")
        {
            File.Delete(Name);
            return;
        }

        if (how == "older")
        {
            File.WriteAllBytes(Name + "-from-elsewhere", older);
            File.Move(Name + "-from-elsewhere", Name, true);
            return;
        }

        using var file = new FileStream(Name, FileMode.Open, FileAccess.ReadWrite, FileShare.ReadWrite);
        if (how == "emptied")
        {
            file.SetLength(0);
            return;
        }

        file.Position = older.AsSpan().IndexOf(Encoding.UTF8.GetBytes("value123"));
        file.Write(Encoding.UTF8.GetBytes("another"));
    }

    [Fact]
    public void A_game_that_the_disk_refuses_changes_nothing()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), FailingDisk.WhyNotOnWindows);

        Store.Open(Folder);
        var other = Enumerable.Range(0, Keys).ToDictionary(i => "other" + i, i => (object)i);
        using (new FailingDisk("pwrite", good: 5, bad: int.MaxValue))
            Assert.ThrowsAny<IOException>(() => Store.Replace(other));

        Assert.Equal(Keys + 1, Store.All.Count);
        Store.Set("month", 1);
        Store.Flush();
        Assert.InRange(new FileInfo(Name + "-wal").Length, 1, 20_000); // a few pages, not the whole game
        Store.Close();
        ExpectMonth(1);

        Store.Replace(other);
        Store.Close();
        Store.Open(Folder);
        Assert.Equal(other, Store.All);
    }

    /// <summary>What is left of a copy that has failed would take the last room of a full disk.</summary>
    [Fact]
    public void Nothing_is_left_of_a_copy_that_cannot_take_its_place()
    {
        var copy = Path.Combine(Folder, "store.copy.db");
        File.Delete(copy);
        Directory.CreateDirectory(copy);
        Store.Open(Folder);
        Store.Set("month", 1);
        Store.Close();
        Assert.False(File.Exists(copy + ".new"));
        ExpectMonth(1);
    }

    /// <summary>A folder that has become read-only after a kill: the last minutes lie in the log beside the game.</summary>
    [Fact]
    public void A_killed_game_is_shown_as_it_was_where_nothing_can_be_written()
    {
        Store.Open(Folder);
        Store.Set("month", 7);
        Store.Flush();
        var asItIs = Folder + "-protected";
        Directory.CreateDirectory(Path.Combine(asItIs, "store.lock")); // nobody can write there
        foreach (var file in Directory.GetFiles(Folder, "store.db*"))
            File.Copy(file, Path.Combine(asItIs, Path.GetFileName(file)));

        Store.Open(asItIs);
        Assert.Equal((7, Keys + 1), (Store.Int("month"), Store.All.Count));
        Assert.NotNull(Store.Trouble);
        Store.Close();
        Assert.True(File.Exists(Path.Combine(asItIs, "store.db-wal")));
        Directory.Delete(asItIs, true);
    }

    /// <summary>As a program does that brings old files back: the log would be mixed into the game.</summary>
    [Fact]
    public void A_log_of_an_earlier_day_does_not_change_a_game()
    {
        var log = Name + "-wal";
        var old = Path.Combine(Folder, "old");
        Store.Open(Folder);
        Store.Set("month", 1);
        Store.Flush();
        File.Copy(log, old); // ReadAllBytes is refused on Windows while SQLite may write there
        Store.Set("key5", "changed");
        Store.Set("month", 2);
        Store.Close();

        File.Copy(old, log, overwrite: true);
        File.Delete(Path.Combine(Folder, "store.copy.db")); // the game itself opens
        Store.Open(Folder);
        Assert.Equal((2, "changed", Keys + 1), (Store.Int("month"), Store.Text("key5"), Store.All.Count));
        Assert.Equal(File.ReadAllBytes(old), File.ReadAllBytes(Assert.Single(Directory.GetFiles(Folder, "damaged-*"))));
    }

    /// <summary>As a scanner does with whatever is new: another new file would only be held again.</summary>
    [Fact]
    public void A_first_game_is_saved_though_each_new_file_is_held_for_a_second()
    {
        const int Held = 1100;
        const int MoreKeys = 100_000; // so that the scanner comes in time

        var first = Path.Combine(Folder, "first");
        Directory.CreateDirectory(first);
        using var scanner = new FileSystemWatcher(first, "*.new") { EnableRaisingEvents = true };
        scanner.Created += (_, file) =>
            Task.Run(() =>
            {
                using var held = new FileStream(file.FullPath, FileMode.Open, FileAccess.Read, FileShare.None);
                Thread.Sleep(Held);
            });
        Store.Open(first);
        for (var i = 0; i < MoreKeys; i++)
            Store.Set("key" + i, i);

        Store.Flush();
        Assert.Null(Store.Trouble);
    }

    [Fact]
    public void A_folder_that_was_deleted_is_made_again_and_told_once_while_it_cannot_be()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), HeldOnWindows);

        var gone = Path.Combine(Folder, "gone");
        Store.Open(gone);
        Assert.Equal(3, PlayOn(afterFirst: DeleteFolder));

        DeleteFolder();
        File.WriteAllText(gone, "a file in its place");
        Lines.Clear();
        PlayOn();
        Assert.NotNull(Store.Trouble);
        Assert.Equal(Lines.Distinct(), Lines);

        File.Delete(gone);
        Store.Close();
        Store.Open(gone);
        Assert.Equal(6, Store.Int("month"));

        // at a stroke, since the game may be writing its copy there
        void DeleteFolder()
        {
            Directory.Move(gone, gone + "-away");
            Directory.Delete(gone + "-away", true);
        }
    }

    /// <summary>A killed game, whose last month is in its log.</summary>
    string Killed()
    {
        var killed = Path.Combine(Folder, "killed");
        Directory.CreateDirectory(killed);
        Store.Open(Folder);
        Store.Set("month", 7);
        Store.Flush();
        foreach (var file in Directory.GetFiles(Folder, "store.*db*"))
            File.Copy(file, Path.Combine(killed, Path.GetFileName(file)));

        File.Create(Path.Combine(killed, "store.lock")).Dispose();
        Store.Close();
        return killed;
    }

    [Fact]
    public void Files_that_are_kept_elsewhere_with_links_in_their_place_are_played_and_stay_there()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), "not everybody may make links there");

        var killed = Killed();
        var elsewhere = Path.Combine(Folder, "elsewhere");
        Directory.CreateDirectory(elsewhere);
        foreach (var link in Directory.GetFiles(killed))
        {
            var file = Path.Combine(elsewhere, Path.GetFileName(link));
            File.Move(link, file);
            File.CreateSymbolicLink(link, file);
        }

        Store.Open(killed);
        Assert.Equal(7, Store.Int("month"));
        Assert.Equal(10, PlayOn());
        Store.Close();
        Store.Open(elsewhere);
        Assert.Equal((10, Keys + 1), (Store.Int("month"), Store.All.Count));
    }

    [Fact]
    public void A_game_that_comes_read_only_from_a_disc_is_played_on()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "no setpriv");

        var killed = Killed();
        foreach (var file in Directory.GetFiles(killed))
            File.SetAttributes(file, FileAttributes.ReadOnly);

        // the administrator may write everything, unless he gives up that right
        const string Job =
            "[ $(id -u) = 0 ] && limit='setpriv --bounding-set=-dac_override'; exec $limit dotnet \"$0\" fill \"$1\"";
        var info = new ProcessStartInfo("/bin/sh", ["-c", Job, typeof(Program).Assembly.Location, killed])
        {
            RedirectStandardOutput = true,
        };
        using var game = Process.Start(info)!;
        Assert.Equal("saved", game.StandardOutput.ReadLine());
        game.StandardOutput.ReadToEnd();
        game.WaitForExit();
        Store.Open(killed);
        Assert.Equal((7, 2), (Store.Int("month"), Store.Int("small")));
    }
}
