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

        info.Environment["LANG"] = "en_US.UTF-8";
        info.Environment.Remove("DISPLAY");
        info.Environment.Remove("WAYLAND_DISPLAY");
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
}
