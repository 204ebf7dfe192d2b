using System.Runtime.InteropServices;

/// <summary>
/// .NET runs this in a game that a test starts. There it takes the part of the library that frames windows under GNOME:
/// when the display has gone, that logs its last words and ends the program.
/// </summary>
static partial class StartupHook
{
    public const string LastWords = "Lost connection to Wayland compositor.";
    const int Message = 1 << 5;

    public static void Initialize() => new Thread(End) { IsBackground = true }.Start();

    static void End()
    {
        if (Console.ReadLine() is not { } words)
            return;

        g_log("Gdk", Message, words);
        _exit(1);
    }

    [LibraryImport("libglib-2.0.so.0", StringMarshalling = StringMarshalling.Utf8)]
    private static partial void g_log(string from, int level, string words);

    [LibraryImport("libc")]
    private static partial void _exit(int code);
}
