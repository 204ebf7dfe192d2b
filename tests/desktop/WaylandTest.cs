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
        var info = new ProcessStartInfo(program, words)
        {
            RedirectStandardInput = true,
            RedirectStandardError = true,
            RedirectStandardOutput = true,
        };
        info.Environment["XDG_RUNTIME_DIR"] = Device.Files.Folder;
        info.Environment["WAYLAND_DISPLAY"] = Socket;
        info.Environment["SDL_VIDEO_DRIVER"] = "wayland";
        info.Environment["DOTNET_STARTUP_HOOKS"] = typeof(StartupHook).Assembly.Location;
        var process = Process.Start(info)!;
        process.BeginErrorReadLine();
        process.BeginOutputReadLine();
        return process;
    }

    static void Signal(Process process, string signal) =>
        Process.Start("kill", [signal, $"{process.Id}"]).WaitForExit();

    /// <summary>
    /// The game stands still for a moment, as on a busy computer: what waits for it by then makes SDL hang. Or the library
    /// that frames the window notices first, and ends the program.
    /// </summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_session_that_ends_also_ends_the_game_and_loses_nothing(bool hangs)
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
            if (hangs)
            {
                Signal(game, "-STOP");
                Thread.Sleep(300);
                server.Kill();
                Signal(game, "-CONT");
            }
            else
                game.StandardInput.WriteLine(StartupHook.LastWords);
            Assert.True(game.WaitForExit(TimeSpan.FromSeconds(30)), "it hangs");
            if (hangs)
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
