using System.Runtime.InteropServices;

namespace Lumora.Desktop;

/// <summary>
/// Whoever opens the game twice wants to see it: the second one rings, by a small file beside the saved game, and the
/// open window comes to the front.
/// </summary>
static partial class Doorbell
{
    const string Name = "doorbell";
    const int LongestWait = 2500;
    const int Glance = 50;

    /// <summary>Whoever answers, since nobody here knows the open game by its number.</summary>
    const int AnyProcess = -1;

    /// <summary>False: nobody has answered.</summary>
    public static bool Ring(PlayerFiles files)
    {
        if (OperatingSystem.IsWindows() && !AllowSetForegroundWindow(AnyProcess))
            Log.Write("Doorbell", "the open window may stay behind others");

        try
        {
            files.Write(Name, "");
            for (var waited = 0; waited < LongestWait && files.Exists(Name); waited += Glance)
                Thread.Sleep(Glance);

            if (!files.Exists(Name))
                return true;

            files.Delete(Name);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Write("Doorbell", e.Message);
        }

        return false;
    }

    /// <summary>Whether somebody has rung since the last time.</summary>
    public static bool HasRung(PlayerFiles files)
    {
        if (!files.Exists(Name))
            return false;

        try
        {
            files.Delete(Name);
            return true;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Once("Doorbell", e.Message); // whoever rings may still hold the file; the next look takes it
            return false;
        }
    }

    /// <summary>On Windows a window comes to the front only if the program that is there allows it.</summary>
    [LibraryImport("user32.dll")]
    [return: MarshalAs(UnmanagedType.Bool)]
    private static partial bool AllowSetForegroundWindow(int process);
}
