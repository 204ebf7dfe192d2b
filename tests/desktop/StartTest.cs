using System.Diagnostics;
using SQLitePCL;

namespace Lumora.Tests;

/// <summary>The program itself, on a computer without a display: what its message boxes say stands on the terminal as well.</summary>
public class StartTest : GameTest
{
    string Said()
    {
        var info = new ProcessStartInfo("dotnet") { RedirectStandardError = true };
        foreach (var word in new[] { typeof(Desktop.Window).Assembly.Location, "--data", Device.Files.Folder })
            info.ArgumentList.Add(word);

        info.Environment["SDL_PREFERRED_LOCALES"] = "en_US";
        info.Environment["SDL_VIDEO_DRIVER"] = "none"; // a message box would wait for somebody
        using var game = Process.Start(info)!;
        var said = game.StandardError.ReadToEnd();
        game.WaitForExit();
        Assert.Equal(1, game.ExitCode);
        return said;
    }

    [Fact]
    public void A_game_that_is_open_already_is_told_from_one_that_cannot_be_opened()
    {
        const string open = "[Window] Lumora is already open.";
        const string closed = "[Window] Your saved game can't be opened.";
        Store.InMemory = false;
        Store.Open(Device.Files.Folder);
        Store.Set("a", 1);
        Store.Flush();
        var said = Said();
        Assert.Contains(open, said);
        Assert.DoesNotContain(closed, said);

        Store.Close();
        raw.sqlite3_open(Device.Files.Place("store.db"), out var other);
        using (other)
        {
            raw.sqlite3_exec(other, "pragma locking_mode = exclusive; begin exclusive");
            said = Said();
        }
        Assert.Contains(closed, said);
        Assert.DoesNotContain(open, said);
    }

    /// <summary>As when the terminal was closed, or is a file on a full disk.</summary>
    [Theory, InlineData("--data game", 1), InlineData("play short.play --log", 0)]
    public void A_terminal_that_takes_nothing_ends_no_game(string words, int code)
    {
        Assert.SkipUnless(OperatingSystem.IsLinux(), "no /dev/full");

        Device.Files.Write("short.play", "start\nwait 1");
        var job = $"unset DISPLAY WAYLAND_DISPLAY; exec dotnet \"$0\" {words} >/dev/full 2>/dev/full";
        var info = new ProcessStartInfo("/bin/sh", ["-c", job, typeof(Desktop.Window).Assembly.Location])
        {
            WorkingDirectory = Device.Files.Folder,
        };
        using var game = Process.Start(info)!;
        game.WaitForExit();
        Assert.Equal(code, game.ExitCode);
    }

    /// <summary>Windows' terminal keeps whoever writes there waiting while text is marked in it.</summary>
    sealed class MarkedTerminal : StringWriter
    {
        public readonly ManualResetEventSlim IsFree = new();

        public override void WriteLine(string? line)
        {
            IsFree.Wait();
            base.WriteLine(line);
        }
    }

    [Fact]
    public async Task The_game_goes_on_while_its_terminal_keeps_it_waiting()
    {
        var before = Console.Error;
        var terminal = new MarkedTerminal();
        Console.SetError(terminal);
        try
        {
            using (new Desktop.Diary())
            {
                await Task.Run(() => Log.Write("Game", "goes on")).WaitAsync(TimeSpan.FromSeconds(10));
                terminal.IsFree.Set();
            }
            Assert.Equal("[Game] goes on", terminal.ToString().Trim());
        }
        finally
        {
            terminal.IsFree.Set();
            Console.SetError(before);
        }
    }
}
