using System.Diagnostics;

namespace Lumora.Tests;

public class StoreTest : GameTest
{
    public StoreTest()
    {
        Store.InMemory = false;
        Store.Open(Folder);
    }

    string Folder => Device.Files.Folder;

    string File(string name) => Path.Combine(Folder, name);

    void Again()
    {
        Store.Close();
        Store.Open(Folder);
    }

    [Fact]
    public void Every_kind_of_value_comes_back_exactly()
    {
        float[] floats = [0, -0f, .1f, 1f / 3, float.MaxValue, float.Epsilon, float.PositiveInfinity, float.NaN];
        string[] texts =
        [
            "",
            "12",
            " <b>x</b>\n",
            "a\0b",
            "별빛 ★ 🎤",
            new string('x', 5000),
            "'; drop table keys; --",
        ];
        for (var i = 0; i < floats.Length; i++)
            Store.Set("f" + i, floats[i]);
        for (var i = 0; i < texts.Length; i++)
            Store.Set("t" + texts[i], texts[i]);
        Store.Set("low", int.MinValue);
        Store.Set("kind", 5);
        Store.Set("kind", 5f);
        Store.Set("gone", 1);
        Store.Delete("gone");
        Again();
        for (var i = 0; i < floats.Length; i++)
            Assert.Equal(
                BitConverter.SingleToInt32Bits(floats[i]),
                BitConverter.SingleToInt32Bits(Store.Float("f" + i, 7))
            );
        foreach (var t in texts)
            Assert.Equal(t, Store.Text("t" + t, "-"));
        Assert.Equal(
            (int.MinValue, 9, 5f, false),
            (Store.Int("low"), Store.Int("kind", 9), Store.Float("kind"), Store.Has("gone"))
        );

        Store.DeleteAll();
        Store.Set("after", 1);
        Again();
        Assert.Equal("after", Assert.Single(Store.All).Key);
        NoErrors();
    }

    [Fact]
    public void Changes_reach_the_disk_within_a_second_without_a_flush()
    {
        Store.Set("a", 1);
        var t = Stopwatch.StartNew();
        while (t.Elapsed.TotalSeconds < .8)
        {
            Scene.Advance(1 / 60f);
            Thread.Sleep(5);
        }
        var copy = Folder + "-copy";
        Directory.CreateDirectory(copy);
        foreach (var name in new[] { "store.db", "store.db-wal" })
            if (System.IO.File.Exists(File(name)))
                System.IO.File.Copy(File(name), Path.Combine(copy, name));
        Store.Open(copy);
        Assert.Equal(1, Store.Int("a"));
        Store.Close();
        Directory.Delete(copy, true);
    }

    /// <summary>The other process: two keys that belong together in every "second", which it tells once they are committed.</summary>
    internal static void SaveForever(string folder)
    {
        Store.Open(folder);
        Console.WriteLine("open " + Store.Int("a"));
        for (var i = Store.Int("a") + 1; ; i++)
        {
            Store.Set("a", i);
            for (var k = 0; k < 20; k++)
                Store.Set($"key {i % 50} {k}", i);
            Store.Set("b", -i);
            Store.Flush();
            Console.WriteLine(i);
        }
    }

    [Fact]
    public void A_killed_game_keeps_every_committed_second()
    {
        Store.Close();
        var random = new Random();
        var kills = 0;
        Parallel.For(
            0,
            5,
            n =>
            {
                var folder = Path.Combine(Folder, "killed" + n);
                for (var i = 0; i < 10; i++)
                {
                    using var game = Program.Start("save", folder);
                    Assert.StartsWith("open", game.StandardOutput.ReadLine());
                    Thread.Sleep(random.Next(1, 120));
                    game.Kill();
                    game.WaitForExit();
                    var told = game.StandardOutput.ReadToEnd().Split('\n')[..^1].Select(int.Parse).LastOrDefault();
                    var values = new Dictionary<string, object>();
                    var file = new StoreFile(folder, values);
                    file.Close();
                    Interlocked.Increment(ref kills);
                    var a = told == 0 ? values.GetValueOrDefault("a", 0) : values["a"];
                    Assert.InRange((int)a, told, int.MaxValue);
                    Assert.Equal(-(int)a, values.GetValueOrDefault("b", 0));
                    if ((int)a > 0)
                        for (var k = 0; k < 20; k++)
                            Assert.Equal(a, values[$"key {(int)a % 50} {k}"]);
                }
            }
        );
        Assert.Equal(50, kills);
        Assert.Equal("", string.Join("\n", Lines));
    }

    [Theory, InlineData("header"), InlineData("value"), InlineData("half"), InlineData("empty"), InlineData("missing")]
    public void A_damaged_store_is_kept_aside_and_the_last_good_copy_opens(string damage)
    {
        for (var i = 0; i < 3000; i++)
            Store.Set("key" + i, "value" + i);
        Store.Close();
        var bytes = System.IO.File.ReadAllBytes(File("store.db"));
        if (damage == "header")
            bytes[5] ^= 1;
        if (damage == "value")
        {
            var at = bytes.AsSpan().IndexOf("value1234"u8);
            bytes[at + 6]++;
        }
        if (damage == "half")
            bytes = bytes[..(bytes.Length / 2)];
        if (damage == "empty")
            bytes = [];
        if (damage == "missing")
            System.IO.File.Delete(File("store.db"));
        else
            System.IO.File.WriteAllBytes(File("store.db"), bytes);

        Store.Open(Folder);
        Assert.Equal(3000, Store.All.Count);
        Assert.Equal("value1234", Store.Text("key1234"));
        if (damage != "missing")
            Assert.Equal(
                bytes,
                System.IO.File.ReadAllBytes(Assert.Single(Directory.GetFiles(Folder, "damaged-*store.db")))
            );
        Assert.Equal(damage != "missing", Lines.Exists(l => l.StartsWith("ERROR [Store]") && l.Contains("damaged")));
        Assert.Contains(Lines, l => l.Contains("the last good copy is opened"));
        Store.Set("on", 1);
        Again();
        Assert.Equal(3001, Store.All.Count);
    }

    [Fact]
    public void With_copy_and_store_damaged_a_new_game_begins_and_nothing_is_thrown_away()
    {
        Store.Set("a", 1);
        Store.Close();
        foreach (var name in new[] { "store.db", "store.copy.db" })
            System.IO.File.WriteAllText(File(name), name);
        Store.Open(Folder);
        Assert.Empty(Store.All);
        Assert.Equal(2, Directory.GetFiles(Folder, "damaged-*").Length);
        Store.Set("a", 2);
        Again();
        Assert.Equal(2, Store.Int("a"));
    }

    [Fact]
    public void A_second_game_on_the_same_folder_is_refused_and_the_first_goes_on()
    {
        Store.Set("a", 1);
        using var second = Program.Start("save", Folder);
        var said = second.StandardError.ReadToEnd();
        second.WaitForExit();
        Assert.NotEqual(0, second.ExitCode);
        Assert.Contains("already open", said);
        Again();
        Assert.Equal(1, Store.Int("a"));
    }

    [Fact]
    public void A_store_that_something_else_holds_is_not_replaced_by_a_new_game()
    {
        Store.Set("a", 1);
        Store.Close();
        SQLitePCL.raw.sqlite3_open(File("store.db"), out var other);
        SQLitePCL.raw.sqlite3_exec(
            other,
            "pragma locking_mode = exclusive; begin immediate; insert into keys values('x', 1, 1)"
        );
        Assert.Contains("locked", Assert.Throws<StoreInUse>(() => Store.Open(Folder)).Message);
        SQLitePCL.raw.sqlite3_exec(other, "rollback");
        other.Dispose();
        Store.Open(Folder);
        Assert.Equal(1, Store.Int("a"));
    }

    [Fact]
    public void A_file_that_is_damaged_while_another_program_holds_it_costs_nothing()
    {
        Store.Set("before", 1);
        Again();
        Other("drop table keys", out var other);
        other.Dispose();

        // it takes hold in the moment after the write has failed
        var isHeld = false;
        Log.Written += line =>
        {
            if (isHeld || !line.Contains("nothing can be saved"))
                return;

            isHeld = true;
            Other("pragma locking_mode = exclusive; begin exclusive", out other);
        };
        Store.Set("meanwhile", 2);
        Store.Flush();
        Assert.True(isHeld);
        Assert.Contains(Lines, l => l.Contains("locked"));
        Assert.NotNull(Store.Trouble);

        other.Dispose();
        Store.Flush();
        Again();
        Assert.Equal((1, 2), (Store.Int("before"), Store.Int("meanwhile")));
    }

    void Other(string commands, out SQLitePCL.sqlite3 program)
    {
        SQLitePCL.raw.sqlite3_open(File("store.db"), out program);
        Assert.Equal(SQLitePCL.raw.SQLITE_OK, SQLitePCL.raw.sqlite3_exec(program, commands));
    }

    [Fact]
    public void What_cannot_be_saved_is_told()
    {
        Store.Close();
        var blocked = File("blocked");
        System.IO.File.WriteAllText(blocked, "a file where the folder should be");
        Store.Open(blocked);
        Store.Set("a", 1);
        Store.Flush();
        Assert.Equal(1, Store.Int("a"));
        Assert.NotNull(Store.Trouble);
        Assert.Contains(Lines, l => l.StartsWith("ERROR [Store] nothing can be saved"));
    }

    [Fact]
    public void A_game_in_a_folder_that_cannot_be_written_opens_and_tells_so()
    {
        Store.Set("a", 1);
        Store.Close();
        System.IO.File.Delete(File("store.lock"));
        Directory.CreateDirectory(File("store.lock")); // nobody can write there
        Store.Open(Folder);
        Assert.Equal(1, Store.Int("a"));
        Store.Set("a", 2);
        Store.Flush();
        Assert.Equal(2, Store.Int("a"));
        Assert.NotNull(Store.Trouble);
        Store.Close();
        Directory.Delete(File("store.lock"));
        Store.Open(Folder);
        Assert.Equal(1, Store.Int("a"));
    }

    internal static void Fill(string folder)
    {
        Store.Open(folder);
        Store.Set("small", 1);
        Store.Flush();
        Console.WriteLine(Store.Trouble ?? "saved");
        Store.Set("large", new string('x', 4_000_000));
        Store.Flush();
        Console.WriteLine(Store.Trouble ?? "saved");
        Store.Delete("large");
        Store.Set("small", 2);
        Store.Flush();
        Console.WriteLine(Store.Trouble ?? "saved");
        Store.Close();
    }

    [Fact]
    public void A_full_disk_is_told_and_saving_goes_on_once_there_is_room()
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "no full disk without Linux' ulimit");
        var folder = File("full");
        var info = new ProcessStartInfo("/bin/sh")
        {
            RedirectStandardOutput = true,
            RedirectStandardError = true,
            Environment = { ["DOTNET_EnableWriteXorExecute"] = "0" },
        };
        foreach (
            var a in new[]
            {
                "-c",
                "trap '' XFSZ; ulimit -f 2000; exec dotnet \"$0\" fill \"$1\"",
                typeof(Program).Assembly.Location,
                folder,
            }
        )
            info.ArgumentList.Add(a);
        using var game = Process.Start(info)!;
        var said = game.StandardOutput.ReadToEnd().Split('\n');
        var log = game.StandardError.ReadToEnd();
        game.WaitForExit();
        Assert.Equal("saved", said[0]);
        Assert.NotEqual("saved", said[1]);
        Assert.Equal("saved", said[2]);
        Assert.Contains("nothing can be saved", log);
        Assert.Contains("everything is saved again", log);
        Store.Open(folder);
        Assert.Equal(2, Store.Int("small"));
    }
}
