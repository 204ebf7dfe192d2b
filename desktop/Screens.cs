using System.Runtime.InteropServices;
using SDL;
using SkiaSharp;
using static SDL.SDL3;

namespace Lumora.Desktop;

/// <summary>Gives the pixels of a window to draw on and shows them.</summary>
abstract class Screen : IDisposable
{
    SKSurface? _surface;
    int _width,
        _height;

    /// <summary>The canvas for the next frame, this many pixels large.</summary>
    public SKCanvas Begin(int width, int height)
    {
        if (_surface == null || width != _width || height != _height)
        {
            _surface?.Dispose();
            _surface = Make(_width = width, _height = height);
            IsBlank = true;
        }
        return _surface.Canvas;
    }

    /// <summary>Nothing that an earlier frame drew is on the canvas, so the next one draws all of it.</summary>
    public bool IsBlank { get; private set; }

    /// <summary>Shows the ground of the first frame.</summary>
    public void ShowGround() => Show(_surface!, SKRectI.Create(_width, _height));

    /// <summary>Shows a frame in which no more than this part has changed, unless the canvas was blank.</summary>
    public void Show(SKRectI changed)
    {
        Show(_surface!, IsBlank ? SKRectI.Create(_width, _height) : changed);
        IsBlank = !KeepsPixels;
    }

    /// <summary>The graphics card has lost what it was given; a new screen has to take the place of this one.</summary>
    public bool IsLost { get; set; }

    /// <summary>A frame begins with the pixels of the one before it.</summary>
    protected abstract bool KeepsPixels { get; }

    protected abstract SKSurface Make(int width, int height);
    protected abstract void Show(SKSurface surface, SKRectI changed);

    public virtual void Dispose() => _surface?.Dispose();
}

/// <summary>Draws with the graphics card.</summary>
sealed unsafe class CardScreen : Screen
{
    /// <summary>
    /// Bytes for pictures that stay on the card. A frame of 2160 lines has more than a hundred million: if they did not fit,
    /// every frame would send them anew.
    /// </summary>
    const long Room = 512 << 20;

    /// <summary>A picture that nobody has seen for so many milliseconds goes, however much room there is.</summary>
    const long Kept = 60_000;

    readonly SDL_Window* _window;
    readonly SDL_GLContextState* _gl;
    readonly GRContext _card;

    CardScreen(SDL_Window* window, SDL_GLContextState* gl, GRContext card)
    {
        _window = window;
        _gl = gl;
        _card = card;
        card.SetResourceCacheLimit(Room);
        SDL_GL_SetSwapInterval(1);
    }

    /// <summary>Null when the computer cannot do it well, or only pretends to and that is not wanted.</summary>
    public static CardScreen? Open(SDL_Window* window, bool evenPretended)
    {
        var gl = SDL_GL_CreateContext(window);
        if (gl == null)
            return null;
        // names of the other interface must not be found: what they lead to fails when it is called
        using var names = GRGlInterface.Create(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        if (names != null && !IsOld() && (evenPretended || !IsPretended()) && GRContext.CreateGl(names) is { } card)
            return new(window, gl, card);
        SDL_GL_DestroyContext(gl);
        return null;
    }

    /// <summary>
    /// Without a card, Linux has the processor do the card's work. Drawing by itself costs the game half of that.
    /// </summary>
    static bool IsPretended() => OperatingSystem.IsLinux() && s_pretenders.Any(Says(Renderer).Contains);

    /// <summary>Closed rings and dashed lines need OpenGL 3; with less they would be missing.</summary>
    static bool IsOld() => Says(Version).FirstOrDefault() is '1' or '2';

    const uint Renderer = 0x1F01,
        Version = 0x1F02;

    static string Says(uint what)
    {
        var ask = (delegate* unmanaged[Cdecl]<uint, nint>)SDL_GL_GetProcAddress("glGetString");
        return Marshal.PtrToStringUTF8(ask(what)) ?? "";
    }

    static readonly string[] s_pretenders = ["llvmpipe", "softpipe"];

    protected override bool KeepsPixels => false;

    protected override SKSurface Make(int width, int height)
    {
        int stencil;
        SDL_GL_GetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, &stencil);
        const uint rgba8 = 0x8058;
        using var target = new GRBackendRenderTarget(width, height, 0, stencil, new GRGlFramebufferInfo(0, rgba8));
        return SKSurface.Create(_card, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }

    protected override void Show(SKSurface surface, SKRectI changed)
    {
        surface.Flush();
        _card.Submit();
        _card.PurgeUnusedResources(Kept);
        IsLost |= !SDL_GL_SwapWindow(_window) || _card.IsAbandoned;
    }

    public override void Dispose()
    {
        base.Dispose();
        _card.Dispose();
        SDL_GL_DestroyContext(_gl);
    }
}

/// <summary>Draws with the processor and hands the finished picture to the window.</summary>
sealed unsafe class PlainScreen : Screen
{
    readonly SDL_Renderer* _renderer;
    SDL_Texture* _texture;
    SKBitmap? _pixels;

    public PlainScreen(SDL_Window* window)
    {
        // On Linux the usual way leads through OpenGL, where the processor would do the work of a card after all.
        if (OperatingSystem.IsLinux())
            SDL_SetHint(SDL_HINT_FRAMEBUFFER_ACCELERATION, "0");
        _renderer = SDL_CreateRenderer(window, OperatingSystem.IsLinux() ? "software" : null);
        if (_renderer == null)
            throw new InvalidOperationException("no way to draw in a window: " + SDL_GetError());
        SDL_SetRenderVSync(_renderer, 1);
    }

    protected override bool KeepsPixels => true;

    protected override SKSurface Make(int width, int height)
    {
        Free();
        _texture = SDL_CreateTexture(
            _renderer,
            SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888,
            SDL_TextureAccess.SDL_TEXTUREACCESS_STREAMING,
            width,
            height
        );
        _pixels = new(width, height, SKColorType.Bgra8888, SKAlphaType.Premul);
        return SKSurface.Create(_pixels.Info, _pixels.GetPixels(), _pixels.RowBytes);
    }

    protected override void Show(SKSurface surface, SKRectI changed)
    {
        surface.Flush();
        var part = new SDL_Rect
        {
            x = changed.Left,
            y = changed.Top,
            w = changed.Width,
            h = changed.Height,
        };
        SDL_UpdateTexture(_texture, &part, _pixels!.GetAddress(part.x, part.y), _pixels.RowBytes);
        SDL_RenderTexture(_renderer, _texture, null, null);
        SDL_RenderPresent(_renderer);
    }

    void Free()
    {
        if (_texture != null)
            SDL_DestroyTexture(_texture);
        _texture = null;
        _pixels?.Dispose();
    }

    public override void Dispose()
    {
        base.Dispose();
        Free();
        SDL_DestroyRenderer(_renderer);
    }
}
