using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Lumora.Desktop;
using SkiaSharp;
using static SDL.SDL3;

namespace Lumora.Tests;

/// <summary>A test that opens a window; skipped where there is no display for one.</summary>
public sealed class WindowFactAttribute : FactAttribute
{
    static readonly bool s_display = Display.IsThere();

    public WindowFactAttribute([CallerFilePath] string? file = null, [CallerLineNumber] int line = -1)
        : base(file, line)
    {
        if (!s_display)
            Skip = "no X11 display";
    }
}

/// <summary>The same for a table of cases.</summary>
public sealed class WindowTheoryAttribute : TheoryAttribute
{
    public WindowTheoryAttribute([CallerFilePath] string? file = null, [CallerLineNumber] int line = -1)
        : base(file, line) => Skip = new WindowFactAttribute().Skip;
}

/// <summary>Looks at what the display really shows.</summary>
static unsafe partial class Display
{
    public static bool IsThere()
    {
        if (!OperatingSystem.IsLinux())
            return false; // elsewhere windows belong to the first thread, which the test runner keeps
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "x11");
        var there = Window.CanOpen;
        SDL_Quit();
        return there;
    }

    [StructLayout(LayoutKind.Sequential)]
    struct Image
    {
        public int Width,
            Height,
            Start,
            Format;
        public nint Data;
        public int Order,
            Unit,
            BitOrder,
            Pad,
            Depth,
            Line,
            Bits;
    }

    [LibraryImport("libX11.so.6")]
    private static partial Image* XGetImage(
        nint display,
        nuint window,
        int x,
        int y,
        uint width,
        uint height,
        nuint planes,
        int format
    );

    [LibraryImport("libX11.so.6")]
    private static partial delegate* unmanaged[Cdecl]<nint, int> XSetIOErrorHandler(nint handler);

    /// <summary>Does what X11 does when the display goes, before it ends the program.</summary>
    public static void Vanish() => XSetIOErrorHandler(0)(0);

    /// <summary>It is asked for a picture of a window that is not there.</summary>
    public static bool Refuses()
    {
        using var windows = SDL_GetWindows()!;
        var known = SDL_GetWindowProperties(windows[0]);
        var display = SDL_GetPointerProperty(known, SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0);
        return XGetImage(display, 1, 0, 0, 1, 1, ~(nuint)0, 2) == null;
    }

    /// <summary>A picture of the open window, taken from the display.</summary>
    public static SKBitmap Shot()
    {
        using var windows = SDL_GetWindows()!;
        var window = windows[0];
        var known = SDL_GetWindowProperties(window);
        int w,
            h;
        SDL_GetWindowSizeInPixels(window, &w, &h);
        var image = XGetImage(
            SDL_GetPointerProperty(known, SDL_PROP_WINDOW_X11_DISPLAY_POINTER, 0),
            (nuint)SDL_GetNumberProperty(known, SDL_PROP_WINDOW_X11_WINDOW_NUMBER, 0),
            0,
            0,
            (uint)w,
            (uint)h,
            ~(nuint)0,
            2
        );
        Assert.Equal(32, image->Bits);
        var shot = new SKBitmap(w, h, SKColorType.Bgra8888, SKAlphaType.Opaque);
        for (var y = 0; y < h; y++)
            new Span<byte>((byte*)image->Data + y * image->Line, w * 4).CopyTo(
                new((byte*)shot.GetPixels() + y * shot.RowBytes, w * 4)
            );
        return shot;
    }

    /// <summary>The part of the pixels that clearly differ.</summary>
    public static double Difference(SKBitmap a, SKBitmap b)
    {
        Assert.Equal((a.Width, a.Height), (b.Width, b.Height));
        var different = 0;
        for (var y = 0; y < a.Height; y++)
        for (var x = 0; x < a.Width; x++)
        {
            var (p, q) = (a.GetPixel(x, y), b.GetPixel(x, y));
            if (Math.Abs(p.Red - q.Red) > 32 || Math.Abs(p.Green - q.Green) > 32 || Math.Abs(p.Blue - q.Blue) > 32)
                different++;
        }
        return different / (double)(a.Width * a.Height);
    }
}
