namespace Lumora.Tests;

/// <summary>
/// The game stays open here while somebody plays on at another computer, or has an older game. A sync program, or the
/// player, brings that game's files one by one.
/// </summary>
public class SyncedFolderTest : GameTest
{
    const string Game = "store.db";
    const string Log = "store.db-wal";
    const string Copy = "store.copy.db";
    const int LongLog = 5_000_000;
    const string WhyNotOnWindows = "nobody can replace a file there that is open";

    string Before => Path.Combine(Device.Files.Folder, "before");
    string There => Path.Combine(Device.Files.Folder, "there");
    string Here => Path.Combine(Device.Files.Folder, "here");

    public SyncedFolderTest()
    {
        Store.InMemory = false;
        Store.Open(Before);
        Play("before");
        Store.Close();
    }

    static void Play(string day)
    {
        Store.Set("day", day);
        Store.Set("only " + day, 1);
        Store.Flush();
    }

    /// <summary>Each file takes the place of the one before it in one step.</summary>
    static void Bring(string from, string to, params IEnumerable<string> files)
    {
        Directory.CreateDirectory(to);
        foreach (var file in files.Where(file => File.Exists(Path.Combine(from, file))))
        {
            var draft = Path.Combine(to, "draft");
            File.Copy(Path.Combine(from, file), draft);
            File.Move(draft, Path.Combine(to, file), overwrite: true);
        }
    }

    /// <summary>Both computers have the same game, and the other one goes on with it.</summary>
    void PlayAnEveningThere()
    {
        Bring(Before, Here, Game, Copy);
        Bring(Before, There, Game, Copy);
        Store.Open(There);
        Play("evening");
        Store.Close();
    }

    void ExpectGameOf(string day)
    {
        Store.Close();
        Store.Open(Here);
        Assert.Equal((day, 1), (Store.Text("day"), Store.Int("only " + day)));
    }

    string Beside => Assert.Single(Directory.GetDirectories(Here, "damaged-*"));

    /// <summary>What was played here lies beside the newer game, whole.</summary>
    void ExpectBeside(string day)
    {
        Store.Open(Beside);
        Assert.Equal((day, 1, 1), (Store.Text("day"), Store.Int("only " + day), Store.Int("only here")));
    }

    /// <summary>The other computer has gone to sleep with its game open, so the whole evening is in the log.</summary>
    [Theory]
    [InlineData(true, Game, Log, Copy)]
    [InlineData(true, Log, Game, Copy)]
    [InlineData(true, Copy, Log, Game)]
    [InlineData(false, Game, Log, Copy)]
    [InlineData(false, Log, Copy, Game)]
    [InlineData(false, Copy, Game, Log)]
    public void A_newer_game_stays_in_whichever_order_it_comes(bool isSameGame, params string[] order)
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), WhyNotOnWindows);

        Bring(Before, There, Game, Copy);
        Store.Open(There);
        Play("evening");
        var brought = Path.Combine(There, "brought");
        Bring(There, brought, order);

        if (isSameGame)
            Bring(Before, Here, Game, Copy);

        Store.Open(Here);
        Store.Set("much", new string('x', LongLog)); // comes into the file, and the log begins anew
        Store.Flush();
        Store.Delete("much"); // or the next log is as long, and comes in before the one that is brought
        Play("here");
        Store.Flush(); // answered once all that is done
        foreach (var file in order)
        {
            Bring(brought, Here, file);
            Play("afterwards");
        }

        Assert.NotNull(Store.Trouble);
        ExpectGameOf("evening");
        ExpectBeside("afterwards");
    }

    [Fact]
    public void A_newer_game_that_comes_just_before_the_end_stays()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), WhyNotOnWindows);

        PlayAnEveningThere();
        Store.Open(Here);
        Play("here");
        Bring(There, Here, Copy, Game);
        ExpectGameOf("evening");
        ExpectBeside("here");
    }

    /// <summary>The disk is full when the newer game comes, and an hour later this one is killed.</summary>
    [Fact]
    public void What_is_played_after_a_newer_game_has_come_is_saved_beside_it()
    {
        const int Keys = 10_000;
        const int SomePages = 100_000;

        Assert.SkipWhen(OperatingSystem.IsWindows(), WhyNotOnWindows);

        PlayAnEveningThere();
        Store.Open(Here);
        for (var i = 0; i < Keys; i++)
            Store.Set("key" + i, i);

        Play("here");
        using (new FailingDisk("pwrite", good: 0, bad: int.MaxValue))
        {
            Bring(There, Here, Copy, Game);
            Play("full");
        }

        Play("room");
        Bring(There, Here, Game); // once more
        Play("later");
        Assert.InRange(new FileInfo(Path.Combine(Beside, Log)).Length, 1, SomePages);

        var killed = Path.Combine(Here, "killed");
        Bring(Beside, killed, Game, Log);
        ExpectGameOf("evening");
        Store.Open(killed);
        Assert.Equal(("later", Keys - 1), (Store.Text("day"), Store.Int("key" + (Keys - 1))));
    }

    [Fact]
    public void A_game_comes_home_when_the_newer_one_has_been_taken_away()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), WhyNotOnWindows);

        Store.Open(Here);
        Play("here");
        Bring(Before, Here, Game);
        Play("beside");
        File.Delete(Path.Combine(Here, Game));
        ExpectGameOf("beside");
    }

    [Fact]
    public void An_older_game_is_kept_and_this_one_goes_on()
    {
        Assert.SkipWhen(OperatingSystem.IsWindows(), WhyNotOnWindows);

        Bring(Before, Here, Game, Copy);
        Store.Open(Here);
        Play("yesterday");
        Store.Close();

        Store.Open(Here);
        Play("today");
        Bring(Before, Here, Game);
        Play("evening");
        Assert.Null(Store.Trouble);

        var kept = Assert.Single(Directory.GetFiles(Here, "damaged-*.db"));
        Assert.Equal(File.ReadAllBytes(Path.Combine(Before, Game)), File.ReadAllBytes(kept));
        ExpectGameOf("evening");
    }
}
