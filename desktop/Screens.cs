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
        }
        return _surface.Canvas;
    }

    public void Show() => Show(_surface!);

    /// <summary>The graphics card has lost what it was given; a new screen has to take the place of this one.</summary>
    public bool IsLost { get; set; }

    protected abstract SKSurface Make(int width, int height);
    protected abstract void Show(SKSurface surface);

    public virtual void Dispose() => _surface?.Dispose();
}

/// <summary>Draws with the graphics card.</summary>
sealed unsafe class CardScreen : Screen
{
    readonly SDL_Window* _window;
    readonly SDL_GLContextState* _gl;
    readonly GRContext _card;

    CardScreen(SDL_Window* window, SDL_GLContextState* gl, GRContext card)
    {
        _window = window;
        _gl = gl;
        _card = card;
        card.SetResourceCacheLimit(96 << 20);
        SDL_GL_SetSwapInterval(1);
    }

    /// <summary>Null when the computer cannot do it.</summary>
    public static CardScreen? Open(SDL_Window* window)
    {
        var gl = SDL_GL_CreateContext(window);
        if (gl == null)
            return null;
        // names of the other interface must not be found: what they lead to fails when it is called
        using var names = GRGlInterface.Create(name => name.StartsWith("egl") ? 0 : SDL_GL_GetProcAddress(name));
        if (names != null && GRContext.CreateGl(names) is { } card)
            return new(window, gl, card);
        SDL_GL_DestroyContext(gl);
        return null;
    }

    protected override SKSurface Make(int width, int height)
    {
        int stencil;
        SDL_GL_GetAttribute(SDL_GLAttr.SDL_GL_STENCIL_SIZE, &stencil);
        const uint rgba8 = 0x8058;
        using var target = new GRBackendRenderTarget(width, height, 0, stencil, new GRGlFramebufferInfo(0, rgba8));
        return SKSurface.Create(_card, target, GRSurfaceOrigin.BottomLeft, SKColorType.Rgba8888);
    }

    protected override void Show(SKSurface surface)
    {
        surface.Flush();
        _card.Submit();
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
        _renderer = SDL_CreateRenderer(window, (Utf8String)null);
        if (_renderer == null)
            throw new InvalidOperationException("no way to draw in a window: " + SDL_GetError());
        SDL_SetRenderVSync(_renderer, 1);
    }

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

    protected override void Show(SKSurface surface)
    {
        surface.Flush();
        SDL_UpdateTexture(_texture, null, _pixels!.GetPixels(), _pixels.RowBytes);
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
