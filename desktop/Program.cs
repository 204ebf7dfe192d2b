using System.Globalization;
using System.Runtime.InteropServices;
using Lumora.Desktop;
using Microsoft.Win32;

string? folder = null;
var rest = new List<string>();
for (var i = 0; i < args.Length; i++)
    if (args[i] == "--data" && i + 1 < args.Length)
        folder = Path.GetFullPath(args[++i]);
    else
        rest.Add(args[i]);
if (rest is ["play" or "roam", ..])
    return Scripts.Run(rest);
if (rest.Count > 0)
{
    Terminal.WriteError(
        """
        Lumora
          (nothing)      plays the game
          --data DIR     keeps the player's files in another folder
          play FILE.play [--window] [--log]
                         plays a script on a clock of its own, in an empty folder, and tells what is not as it expects
          roam SEED MINUTES [FILE.play] [--log]
                         a player who taps at random, from the beginning or from the end of that play
        """
    );
    return rest[0] is "--help" or "-h" ? 0 : 2;
}

var device = new DesktopDevice(folder);
Device.Now = device;
App.Boot = Lumora.Game.Boot;
Lumora.Game.Prepare();

// The game begins on another thread than it goes on: both write numbers in the same way.
CultureInfo.CurrentCulture = device.Culture;
using var diary = new Diary();
var ended = new ManualResetEventSlim();
var boot = Task.Run(App.Start); // while the window opens
try
{
    if (!Window.CanOpen)
    {
        boot.GetAwaiter().GetResult();
        App.End();
        Terminal.WriteError(
            "Lumora needs a display to open its window. To play a script without one: dotnet run --project desktop -- play FILE.play"
        );
        return 1;
    }
    using var window = new Window(device.Files);
    boot.GetAwaiter().GetResult();
    diary.Open(device.Files);
    Templates.ReadAhead();
    using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Leave);
    using var stop = PosixSignalRegistration.Create(PosixSignal.SIGINT, Leave);
    using var closed = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Leave); // the terminal's window
    if (OperatingSystem.IsWindows())
        SystemEvents.SessionEnded += (_, _) => End(); // it shuts down without a signal
    window.Run();
    ended.Set();
    return 0;
}
catch (StoreInUse e)
{
    if (e.IsByAnotherGame && Doorbell.Ring(device.Files))
        return 0;

    Log.Write("Store", e.Message);
    var row = e.IsByAnotherGame ? "already_open" : "cannot_open";
    Window.Tell(Texts.Get("core", row, Lumora.Language.OfDevice.Code));
    return 1;
}

void Leave(PosixSignalContext signal)
{
    signal.Cancel = true;
    End();
}

// Windows kills the program once this has answered.
void End()
{
    device.Quit();
    ended.Wait();
}
