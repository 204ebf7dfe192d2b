using System.Diagnostics;
using Lumora.Desktop;

namespace Lumora.Tests;

/// <summary>The program itself under Wayland.</summary>
public class WaylandTest : GameTest
{
    const string Server = "/usr/bin/weston",
        Socket = "display",
        Bell = "doorbell",
        Place = "window.txt";

    Process Start(string program, params string[] words)
    {
        var info = new ProcessStartInfo(program, words) { RedirectStandardError = true, RedirectStandardOutput = true };
        info.Environment["XDG_RUNTIME_DIR"] = Device.Files.Folder;
        info.Environment["WAYLAND_DISPLAY"] = Socket;
        info.Environment["SDL_VIDEO_DRIVER"] = "wayland";
        var process = Process.Start(info)!;
        process.BeginErrorReadLine();
        process.BeginOutputReadLine();
        return process;
    }

    static void Signal(Process process, string signal) =>
        Process.Start("kill", [signal, $"{process.Id}"]).WaitForExit();

    /// <summary>The game stands still for a moment, as on a busy computer. What waits for it by then makes SDL hang.</summary>
    [Fact]
    public void A_session_that_ends_also_ends_a_game_that_hangs_and_loses_nothing()
    {
        Assert.SkipUnless(File.Exists(Server), "no weston");
        using var server = Start(Server, "--backend=headless-backend.so", "--no-config", "--socket=" + Socket);
        while (!File.Exists(Device.Files.Place(Socket)))
            Thread.Sleep(50);

        using var game = Start("dotnet", typeof(Window).Assembly.Location, "--data", Device.Files.Folder);
        try
        {
            Device.Files.Write(Bell, "");
            while (Device.Files.Exists(Bell) && !game.HasExited)
                Thread.Sleep(50);

            Assert.False(Device.Files.Exists(Place));
            Signal(game, "-STOP");
            Thread.Sleep(300);
            server.Kill();
            Signal(game, "-CONT");
            Assert.True(game.WaitForExit(TimeSpan.FromSeconds(30)), "it hangs");
            Assert.Equal(0, game.ExitCode);
            Assert.True(Device.Files.Exists(Place));
        }
        finally
        {
            server.Kill();
            game.Kill();
        }
    }
}
