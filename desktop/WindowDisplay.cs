using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Lumora.Desktop;

/// <summary>What SDL leaves to the program under X11 and Wayland: a display that refuses something, or goes.</summary>
sealed unsafe partial class Window
{
    static void GuardX11()
    {
        XSetIOErrorHandler(&DisplayGone);
        XSetErrorHandler(&Refused);
    }

    /// <summary>X11 ends a program once this has answered that its display is gone, as when the player logs out.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int DisplayGone(nint display)
    {
        s_open?.Close();
        return 0;
    }

    /// <summary>
    /// Without this, X11 ends a program that asks about something that is not there. SDL does so when the window manager
    /// begins anew and takes its frame away.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int Refused(nint display, nint error)
    {
        Log.Once("Window", "the display has refused something");
        return 0;
    }

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetIOErrorHandler(delegate* unmanaged[Cdecl]<nint, int> handler);

    [LibraryImport("libX11.so.6")]
    private static partial nint XSetErrorHandler(delegate* unmanaged[Cdecl]<nint, nint, int> handler);

    // ---------------------------------------------------------------- Wayland

    const string Glib = "libglib-2.0.so.0";

    /// <summary>Milliseconds in which the loop notices by itself that the display has gone, unless it hangs.</summary>
    const int NoticesWithin = 2000;

    void GuardWayland()
    {
        var display = SDL_GetPointerProperty(
            SDL_GetWindowProperties(_window),
            SDL_PROP_WINDOW_WAYLAND_DISPLAY_POINTER,
            0
        );
        new Thread(() => EndWith(display)) { IsBackground = true, Name = "Display" }.Start();
        if (NativeLibrary.TryLoad(Glib, out _))
            g_log_set_writer_func(&FrameTells, 0, 0);
    }

    /// <summary>
    /// SDL tells it as an event, but the loop may never get to that: when the display goes, SDL and the library that frames
    /// the window may go on asking it for ever.
    /// </summary>
    void EndWith(nint display)
    {
        while (wl_display_get_error(display) == 0)
            Thread.Sleep(NoticesWithin);
        Thread.Sleep(NoticesWithin);
        Close();
        Environment.Exit(0);
    }

    [LibraryImport("libwayland-client.so.0")]
    private static partial int wl_display_get_error(nint display);

    /// <summary>
    /// Under GNOME the library that frames the window ends the program as soon as the display has gone. All it does before
    /// is to log one of these.
    /// </summary>
    static readonly string[] s_lastWords =
    [
        "Error flushing display",
        "Error reading events from display",
        "dispatching to Wayland display",
        "Lost connection to Wayland compositor",
    ];

    /// <summary>A part of what is logged: the message, or where it comes from. Texts have no length.</summary>
    readonly record struct LogField(nint Name, nint Value, nint Length);

    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static int FrameTells(int level, LogField* fields, nint count, nint data)
    {
        foreach (var field in new ReadOnlySpan<LogField>(fields, (int)count))
        {
            var text = field.Length < 0 ? Marshal.PtrToStringUTF8(field.Value) : null;
            if (text != null && s_lastWords.Any(text.Contains))
                s_open?.Close();
        }

        return g_log_writer_default(level, fields, count, data);
    }

    [LibraryImport(Glib)]
    private static partial void g_log_set_writer_func(
        delegate* unmanaged[Cdecl]<int, LogField*, nint, nint, int> writer,
        nint data,
        nint free
    );

    [LibraryImport(Glib)]
    private static partial int g_log_writer_default(int level, LogField* fields, nint count, nint data);
}
