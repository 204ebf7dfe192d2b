using SkiaSharp;

namespace Lumora.Desktop;

/// <summary>What is seen beside the game in a wide window: a pale lilac evening with soft lights and stars, and the game's shadow on it.</summary>
sealed class Backdrop : IDisposable
{
    /// <summary>Everything on it is soft, so half the pixels do.</summary>
    const int Coarse = 2;
    SKImage? _image;
    SKRect _game;

    public void Draw(SKCanvas canvas, int width, int height, SKRect game)
    {
        if (game.Width >= width && game.Height >= height)
            return;
        var (w, h) = ((width + Coarse - 1) / Coarse, (height + Coarse - 1) / Coarse);
        if (_image == null || _image.Width != w || _image.Height != h || _game != game)
        {
            _image?.Dispose();
            _game = game;
            _image = Paint(w, h, game);
        }
        canvas.DrawImage(_image, SKRect.Create(w * Coarse, h * Coarse), new SKSamplingOptions(SKFilterMode.Linear));
    }

    static SKImage Paint(int width, int height, SKRect game)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        var c = surface.Canvas;
        var size = MathF.Max(width, height);
        var chance = new Random(7);
        using (
            var sky = SKShader.CreateLinearGradient(
                default,
                new(width * .25f, height),
                [new(0xFFE9DDFF), new(0xFFF1E6FF), new(0xFFFFE9F4)],
                [0, .55f, 1],
                SKShaderTileMode.Clamp
            )
        )
        using (var paint = new SKPaint { IsDither = true, Shader = sky })
            c.DrawPaint(paint);
        SKColor[] lights = [new(0xFFFFC9E4), new(0xFFCDB8FF), SKColors.White];
        for (var i = 0; i < 26; i++)
            Glow(
                c,
                chance.NextSingle() * width,
                chance.NextSingle() * height,
                size * (.03f + .11f * chance.NextSingle()),
                lights[i % 3],
                (byte)(34 + chance.Next(40))
            );
        for (var i = 0; i < 90; i++)
        {
            float x = chance.NextSingle() * width,
                y = chance.NextSingle() * height,
                r = size * (.002f + .009f * MathF.Pow(chance.NextSingle(), 3));
            var alpha = (byte)(110 + chance.Next(120));
            Glow(c, x, y, r * 3.2f, SKColors.White, (byte)(alpha / 2));
            Star(c, x, y, r, alpha);
        }
        Shadow(
            c,
            SKRect.Create(game.Left / Coarse, game.Top / Coarse, game.Width / Coarse, game.Height / Coarse),
            size
        );
        return surface.Snapshot();
    }

    static void Glow(SKCanvas c, float x, float y, float radius, SKColor colour, byte alpha)
    {
        SKColor[] fades = [colour.WithAlpha(alpha), colour.WithAlpha((byte)(alpha * .45f)), colour.WithAlpha(0)];
        using var light = SKShader.CreateRadialGradient(new(x, y), radius, fades, [0, .5f, 1], SKShaderTileMode.Clamp);
        using var p = new SKPaint { IsDither = true, Shader = light };
        c.DrawCircle(x, y, radius, p);
    }

    /// <summary>Four rays with hollow sides.</summary>
    static void Star(SKCanvas c, float x, float y, float r, byte alpha)
    {
        using var shape = new SKPathBuilder();
        shape.MoveTo(x, y - r);
        shape.QuadTo(x, y, x + r, y);
        shape.QuadTo(x, y, x, y + r);
        shape.QuadTo(x, y, x - r, y);
        shape.QuadTo(x, y, x, y - r);
        shape.Close();
        using var path = shape.Detach();
        using var p = new SKPaint { IsAntialias = true, Color = SKColors.White.WithAlpha(alpha) };
        c.DrawPath(path, p);
    }

    static void Shadow(SKCanvas c, SKRect game, float size)
    {
        foreach (var (reach, alpha) in new[] { (.035f, 60), (.010f, 55) })
        {
            using var soft = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, size * reach);
            using var p = new SKPaint { Color = new SKColor(104, 66, 168, (byte)alpha), MaskFilter = soft };
            c.DrawRect(game, p);
        }
    }

    public void Dispose() => _image?.Dispose();
}
