using System.Diagnostics;
using System.Globalization;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Lumora.Desktop;

/// <summary>The game's window: the portrait strip in the middle of a soft backdrop, and everything the player does to it.</summary>
sealed unsafe partial class Window : IDisposable
{
    /// <summary>Width of the strip to its height.</summary>
    public const float Shape = .4620853f;
    const string Memory = "window.txt";

    /// <summary>After so long without a change the game only looks now and then whether something begins to move.</summary>
    const double StillAfter = .5,
        StillStep = .05;
    const float LongestFrame = .1f;

    /// <summary>Some systems tell that a window is maximised only after they have told its new size.</summary>
    const double SettlesWithin = .5;

    /// <summary>A sound server that has ended usually begins anew.</summary>
    const double ServerReturnsWithin = 2;

    /// <summary>For what the system calls by itself.</summary>
    static Window? s_open;

    /// <summary>Held by whoever runs the game: the loop, or another thread that ends it when the loop hangs.</summary>
    readonly Lock _game = new();
    readonly PlayerFiles _files;
    Screen _screen;
    readonly Backdrop _backdrop = new();
    readonly Stopwatch _clock = Stopwatch.StartNew();
    SDL_Window* _window;
    Speaker? _speaker;
    Entry? _entry;
    string? _fault;
    double _last = -1,
        _moved;
    bool _dirty = true,
        _hidden,
        _closed;

    /// <summary>Where it stands when it does not fill the screen.</summary>
    SDL_Rect _place;

    /// <summary>Its place has changed; from this time on it is clear whether that made it fill the screen.</summary>
    double _settles = double.MaxValue;

    /// <summary>From this time on there may be a sound device again.</summary>
    double _soundReturns = double.MaxValue;
    double _listens;

    /// <summary>How it fills the screen; kept with its place, as a number.</summary>
    enum Filling
    {
        None,
        FullScreen,
        Maximised,
    }

    /// <summary>The strip in pixels.</summary>
    public SKRectI Strip { get; private set; }

    /// <summary>Without a graphics card, or when asked, the processor draws.</summary>
    public bool IsPlain => _screen is PlainScreen;

    /// <summary>Frames drawn so far.</summary>
    public int Drawn { get; private set; }

    /// <summary>False when there is no display to open a window on.</summary>
    public static bool CanOpen =>
        SDL_SetAppMetadata("Lumora", Device.Now.Version, "lumora") && SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO);

    /// <summary>A message of the system, for when the game itself cannot speak.</summary>
    public static void Tell(string message)
    {
        Log.Write("Window", message);
        SDL_ShowSimpleMessageBox(SDL_MessageBoxFlags.SDL_MESSAGEBOX_INFORMATION, "Lumora", message, null);
    }

    /// <summary>Opens it where it stood the last time. Who draws is told for tests, and else found out.</summary>
    public Window(PlayerFiles files, bool? plain = null)
    {
        _files = files;
        SDL_SetHint(SDL_HINT_IME_IMPLEMENTED_UI, "composition"); // the entry shows what is being composed
        SDL_SetHint(SDL_HINT_TOUCH_MOUSE_EVENTS, "0");
        SDL_SetHint(SDL_HINT_PEN_MOUSE_EVENTS, "0"); // a pen is a finger; as a mouse too it would tap everything twice
        SDL_SetHint(SDL_HINT_MOUSE_FOCUS_CLICKTHROUGH, "1");
        SDL_SetHint(SDL_HINT_QUIT_ON_LAST_WINDOW_CLOSE, "0"); // closing asks once
        SDL_EnableScreenSaver(); // a game that is left open keeps no computer awake, nor its screen unlocked
        SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, 8);
        if (OperatingSystem.IsMacOS()) // what it gives unasked is too old for rings and dashes
            SDL_GL_SetAttribute(SDL_GLAttr.SDL_GL_CONTEXT_PROFILE_MASK, (int)SDL_GLProfile.SDL_GL_CONTEXT_PROFILE_CORE);
        var (place, filling) = Remembered();
        Screen? screen = null;
        if (plain != true && (_window = Make(place, SDL_WindowFlags.SDL_WINDOW_OPENGL)) != null)
        {
            screen = CardScreen.Open(_window, evenPretended: plain == false);
            if (screen == null)
                SDL_DestroyWindow(_window);
        }
        if (screen == null)
        {
            if (plain != true)
                Log.Write("Window", "the processor draws, for want of a graphics card. " + SDL_GetError());
            _window = Make(place, 0);
            screen = new PlainScreen(_window);
        }
        _screen = screen;
        _place = place;
        Open(filling);
        Measure();
        int w,
            h;
        SDL_GetWindowSizeInPixels(_window, &w, &h);
        _screen.Begin(w, h).Clear(new SKColor(0xFFD8DCFF));
        _screen.ShowGround(); // the sky of the first picture, until that is there
        s_open = this;
        SDL_AddEventWatch(&Watch, 0);
        if (SDL_GetCurrentVideoDriver() == "x11")
            GuardX11();
    }

    /// <summary>Not seen yet, since another one may have to take its place.</summary>
    static SDL_Window* Make(SDL_Rect place, SDL_WindowFlags flags)
    {
        flags |=
            SDL_WindowFlags.SDL_WINDOW_HIDDEN
            | SDL_WindowFlags.SDL_WINDOW_RESIZABLE
            | SDL_WindowFlags.SDL_WINDOW_HIGH_PIXEL_DENSITY;
        var window = SDL_CreateWindow("Lumora", place.w, place.h, flags);
        if (window != null)
        {
            SDL_SetWindowPosition(window, place.x, place.y);
            SDL_SetWindowMinimumSize(window, 180, 390);
        }
        return window;
    }

    /// <summary>It fills the screen only once it is seen, so that the system knows the place to which it goes back.</summary>
    void Open(Filling filling)
    {
        SDL_ShowWindow(_window);
        if (OperatingSystem.IsWindows()) // it was placed with the frame of the main screen, whose scale may be another
        {
            SDL_SetWindowSize(_window, _place.w, _place.h);
            SDL_SetWindowPosition(_window, _place.x, _place.y);
        }
        if (filling == Filling.FullScreen)
            SDL_SetWindowFullscreen(_window, true);
        else if (filling == Filling.Maximised)
            SDL_MaximizeWindow(_window);
    }

    // ---------------------------------------------------------------- size and place

    /// <summary>Where it stood the last time, if that is still on a screen; else a strip in the middle, nearly as high as the screen.</summary>
    (SDL_Rect Place, Filling Filling) Remembered()
    {
        SDL_Rect room;
        if (!SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &room))
            room = new() { w = 1280, h = 800 };
        var height = (int)(room.h * .9f);
        var place = new SDL_Rect
        {
            w = (int)MathF.Round(height * Shape),
            h = height,
            x = (int)SDL_WINDOWPOS_CENTERED,
            y = (int)SDL_WINDOWPOS_CENTERED,
        };
        var told = Told()
            .Split(' ')
            .Select(n => int.TryParse(n, CultureInfo.InvariantCulture, out var i) ? i : -1)
            .ToArray();
        if (told.Length != 5 || told[2] < 100 || told[3] < 100)
            return (place, Filling.None);
        var known = new SDL_Rect
        {
            x = told[0],
            y = told[1],
            w = told[2],
            h = told[3],
        };
        SDL_GetDisplayUsableBounds(SDL_GetDisplayForRect(&known), &room);
        const int some = 60;
        var fits = known.w <= room.w + some && known.h <= room.h + some;
        var seen =
            known.x + known.w > room.x + some
            && known.x < room.x + room.w - some
            && known.y > room.y - some
            && known.y < room.y + room.h - some;
        return (fits && seen ? known : place, (Filling)told[4]);
    }

    /// <summary>Nothing at the first start, or while another program holds the file.</summary>
    string Told()
    {
        try
        {
            return _files.Exists(Memory) ? _files.Read(Memory) : "";
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Write("Window", "its place cannot be read: " + e.Message);
            return "";
        }
    }

    Filling Fills =>
        FullScreen ? Filling.FullScreen
        : Has(SDL_WindowFlags.SDL_WINDOW_MAXIMIZED) ? Filling.Maximised
        : Filling.None;

    /// <summary>Notes its place, unless it fills the screen or has been put aside.</summary>
    void Note()
    {
        _settles = double.MaxValue;
        if (Fills != Filling.None || Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED))
            return;

        int x,
            y,
            w,
            h;
        SDL_GetWindowPosition(_window, &x, &y);
        SDL_GetWindowSize(_window, &w, &h);
        _place = new()
        {
            x = x,
            y = y,
            w = w,
            h = h,
        };
    }

    void Remember()
    {
        Note();
        var p = _place;
        try
        {
            _files.Write(Memory, string.Create(CultureInfo.InvariantCulture, $"{p.x} {p.y} {p.w} {p.h} {(int)Fills}"));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Write("Window", "its place is forgotten: " + e.Message);
        }
    }

    void Measure()
    {
        int w,
            h;
        SDL_GetWindowSizeInPixels(_window, &w, &h);
        w = Math.Max(1, w);
        h = Math.Max(1, h);
        var width = Math.Clamp((int)MathF.Round(h * Shape), 1, w);
        var height = Math.Min(h, (int)MathF.Round(w / Shape));
        Strip = SKRectI.Create((w - width) / 2, (h - height) / 2, width, height);
        _dirty = true;
    }

    bool Has(SDL_WindowFlags flag) => (SDL_GetWindowFlags(_window) & flag) != 0;

    public bool FullScreen
    {
        get => Has(SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);
        set
        {
            if (value == FullScreen)
                return;
            if (value)
                Note();
            SDL_SetWindowFullscreen(_window, value);
        }
    }

    /// <summary>A place of the window, in its own units, on the canvas.</summary>
    (float X, float Y) OnCanvas(float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(_window);
        return (
            ((x * density - Strip.Left) / Strip.Width - .5f) * Scene.Width,
            (.5f - (y * density - Strip.Top) / Strip.Height) * Scene.Height
        );
    }

    // ---------------------------------------------------------------- frames

    /// <summary>Shows the game until it ends.</summary>
    public void Run()
    {
        if (SDL_GetCurrentVideoDriver() == "wayland")
            GuardWayland();
        while (!_closed)
            Step();
    }

    /// <summary>One frame: waits for its time, does what the player did, lets the game go on and draws what has changed.</summary>
    public void Step()
    {
        SDL_Event e;
        if (_hidden)
            SDL_WaitEventTimeout(null, 1000);
        else
            Rest();
        while (SDL_PollEvent(&e))
            lock (_game)
                Handle(&e);
        if (_clock.Elapsed.TotalSeconds > _settles)
            Note();
        if (_clock.Elapsed.TotalSeconds > _soundReturns && !_hidden)
            BringSoundBack();
        if (_clock.Elapsed.TotalSeconds > _listens)
            Listen();
        if (Device.Now.HasQuit && !_closed)
            Close();
        if (!_hidden && !_closed)
            Frame();
    }

    void BringSoundBack()
    {
        _soundReturns = double.MaxValue;
        if (_speaker is not { IsUnheard: true })
            return;

        _speaker.Dispose();
        _speaker = new();
    }

    /// <summary>Somebody may have opened the game once more.</summary>
    void Listen()
    {
        _listens = _clock.Elapsed.TotalSeconds + 1;
        if (!Doorbell.HasRung(_files))
            return;

        if (Has(SDL_WindowFlags.SDL_WINDOW_MINIMIZED))
            SDL_RestoreWindow(_window);
        SDL_RaiseWindow(_window);
    }

    /// <summary>Shows a frame that a play has made, at the pace of the clock.</summary>
    public void Follow()
    {
        SDL_Event e;
        while (SDL_PollEvent(&e))
            if (e.Type is SDL_EventType.SDL_EVENT_QUIT or SDL_EventType.SDL_EVENT_WINDOW_CLOSE_REQUESTED)
            {
                _closed = true;
                throw new PlayFailed("the window was closed");
            }
            else
                Handle(&e);
        if (_last + 1 / 60.0 - _clock.Elapsed.TotalSeconds is > 0 and var left)
            SDL_DelayNS((ulong)(left * 1e9));
        _last = _clock.Elapsed.TotalSeconds;
        _speaker ??= new();
        _speaker.Update();
        FollowEntry();
        if (Scene.Redraw || _dirty)
            Draw();
    }

    /// <summary>Waits for the display, or on a still screen for the player.</summary>
    void Rest()
    {
        var now = _clock.Elapsed.TotalSeconds;
        var rate =
            SDL_GetCurrentDisplayMode(SDL_GetDisplayForWindow(_window)) is var mode
            && mode != null
            && mode->refresh_rate > 1
                ? mode->refresh_rate
                : 60;
        var still = now - _moved > StillAfter;
        var left = _last + (still ? Math.Min(StillStep, Scene.NextCall) : .8 / rate) - now;
        if (left <= 0)
            return;
        if (still)
            SDL_WaitEventTimeout(null, (int)Math.Ceiling(left * 1000));
        else
            SDL_DelayNS((ulong)(left * 1e9));
    }

    void Frame()
    {
        var now = _clock.Elapsed.TotalSeconds;
        var seconds = _last < 0 ? 0 : (float)Math.Min(now - _last, LongestFrame);
        _last = now;
        lock (_game)
            App.Frame(seconds);
        _speaker?.Update();
        FollowEntry();
        if (!Scene.Redraw && !_dirty)
            return;
        _moved = now;
        Draw();
        if (_speaker != null)
            return;
        _speaker = new(); // after the first picture, since a sound device takes its time
        if (!OperatingSystem.IsWindows())
            Icon();
    }

    /// <summary>The maker's sign, for the title bar and the list of programs. Windows takes that of the program's file.</summary>
    void Icon()
    {
        using var pixels = new SKBitmap(128, 128, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        var exact = Pictures.Exact;
        Pictures.Exact = true;
        using (var surface = SKSurface.Create(new SKImageInfo(128, 128, SKColorType.Bgra8888, SKAlphaType.Premul)))
        {
            surface.Canvas.Clear(SKColors.Transparent);
            Pictures.Find("ui/maker")?.Draw(surface.Canvas, new(0, 0, 128, 128), 1);
            surface.ReadPixels(pixels.Info, pixels.GetPixels(), pixels.RowBytes, 0, 0);
        }
        Pictures.Exact = exact;
        var icon = SDL_CreateSurfaceFrom(
            128,
            128,
            SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888,
            pixels.GetPixels(),
            pixels.RowBytes
        );
        SDL_SetWindowIcon(_window, icon);
        SDL_DestroySurface(icon);
    }

    void Draw()
    {
        if (_screen.IsLost)
        {
            Log.Write("Window", "the graphics card begins anew");
            _screen.Dispose();
            _screen =
                CardScreen.Open(_window, evenPretended: _screen is CardScreen) ?? (Screen)new PlainScreen(_window);
        }
        int w,
            h;
        SDL_GetWindowSizeInPixels(_window, &w, &h);
        var canvas = _screen.Begin(Math.Max(1, w), Math.Max(1, h));
        _dirty = false;
        Drawn++;
        if (_screen.IsBlank)
            _backdrop.Draw(canvas, w, h, Strip);
        canvas.Save();
        canvas.ClipRect(Strip);
        canvas.Translate(Strip.Left, Strip.Top);
        try
        {
            App.Draw(canvas, Strip.Width, Strip.Height);
        }
        catch (Exception e)
        {
            if (_fault != e.Message)
                Log.Error("Window", e.ToString());
            _fault = e.Message;
        } // one frame lacks something, the game goes on
        canvas.RestoreToCount(1);
        _screen.Show(Strip);
    }

    /// <summary>While the player drags the window's edge the system keeps the loop waiting; this draws all the same.</summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool Watch(nint data, SDL_Event* e)
    {
        if (e->Type != SDL_EventType.SDL_EVENT_WINDOW_EXPOSED || e->window.data1 != 1 || !SDL_IsMainThread())
            return true;
        if (s_open is { _hidden: false, _closed: false } window)
        {
            window.Measure();
            window.Frame();
        }
        return true;
    }

    // ---------------------------------------------------------------- the end

    void Hide(bool on)
    {
        if (on == _hidden)
            return;
        _hidden = on;
        _dirty = true;
        _last = -1;
        App.Pause(on);
        _speaker?.Pause(on);
    }

    /// <summary>The player closes the window; the game may have a question first.</summary>
    void Ask()
    {
        if (App.Quit())
        {
            Close();
            return;
        }
        if (_hidden)
        {
            SDL_RestoreWindow(_window);
            Hide(false);
        }
        SDL_RaiseWindow(_window);
    }

    void Close()
    {
        lock (_game)
        {
            if (_closed)
                return;

            App.End();
            Remember();
            _closed = true;
        }
    }

    public void Dispose()
    {
        SDL_RemoveEventWatch(&Watch, 0);
        s_open = null;
        _speaker?.Dispose();
        _backdrop.Dispose();
        _screen.Dispose();
        SDL_DestroyWindow(_window);
    }
}
