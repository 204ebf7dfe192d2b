using SkiaSharp;

namespace Lumora.Stage;

/// <summary>How an object is painted besides its picture and words, read once from its template.</summary>
sealed class Coat
{
    public readonly float Radius,
        Clip = -1,
        Bleed,
        Shadow,
        ShadowDark = 9,
        LineWidth,
        ArcWidth,
        ArcShare;
    public readonly SKColor[]? Fill,
        Arc;
    public readonly SKColor Line;
    public readonly SKColor? Colour;
    public readonly SKPathEffect? Dash;
    public readonly SKColorFilter? Filter;
    public readonly string? Way,
        Fit,
        Meter;
    public readonly float[]? Shift,
        Fade;
    public readonly char Align;

    /// <summary>There is nothing to paint behind its picture.</summary>
    public readonly bool Plain;

    /// <summary>Its picture may come a moment late.</summary>
    public readonly bool IsLate;
    public static readonly Coat None = new(new("panel", [], ""));

    public Coat(Proto p)
    {
        Way = p["way"];
        Fit = p["fit"];
        Meter = p["meter"];
        IsLate = p.Is("late");
        Radius = p.Number("radius");
        Bleed = p.Number("bleed", 1);
        Shift = p.Numbers("shift");
        Align = (p["align"] ?? "left")[0];
        Fill = Colours(p["fill"]?.Split(' '));
        if (p["colour"] is { } colour)
            Colour = Styles.Bytes(colour);
        if (p["tint"] is { } tint)
            Filter = SKColorFilter.CreateBlendMode(Styles.Bytes(tint), SKBlendMode.SrcIn);
        else if (p["grey"] != null)
            Filter = Painter.Grey(p.Number("grey", 1));
        else if (Colours(p["metal"]?.Split(' ')) is [var shade, var shine])
            Filter = Painter.Metal(shade, shine);
        if (p.Numbers("shadow") is { } shadow)
        {
            Shadow = shadow[0];
            if (shadow.Length > 1)
                ShadowDark = shadow[1];
        }
        if (p["line"]?.Split(' ') is { } line)
        {
            Line = Styles.Bytes(line[0]);
            LineWidth = Proto.Float(line[1]);
            if (line.Length > 3)
                Dash = SKPathEffect.CreateDash([Proto.Float(line[2]), Proto.Float(line[3])], 0);
        }
        if (p["arc"]?.Split(' ') is { } arc)
        {
            ArcShare = Proto.Float(arc[0]);
            ArcWidth = Proto.Float(arc[1]);
            Arc = Colours(arc[2..]);
        }
        if (p["clip"] != null)
            Clip = p.Number("clip");
        else if (p.Tag == "scroll")
            Clip = 0;
        if (p.Tag == "scroll")
            Fade = FadeOf(p);
        Plain = Shadow == 0 && Fill == null && LineWidth == 0 && Arc == null;
    }

    /// <summary>How far a list fades at its beginning and at its end; null: at neither.</summary>
    static float[]? FadeOf(Proto list)
    {
        const float usualEnd = 90;
        var fade = list.Numbers("fade") ?? [0, usualEnd];
        return fade[0] + fade[^1] > 0 ? [fade[0], fade[^1]] : null;
    }

    static SKColor[]? Colours(string[]? names) => names == null ? null : Array.ConvertAll(names, Styles.Bytes);

    // ---------------------------------------------------------------- colours that run into each other

    // kept for the size last drawn: nearly always that of all objects of a template's element
    SKSize _shadeSize,
        _shineSize;
    SKShader? _shade,
        _shine;
    SKImage? _strip;

    /// <summary>The ground of a shape of this size.</summary>
    public SKShader Shade(SKSize s)
    {
        if (_shade != null && _shadeSize == s)
            return _shade;
        _shade?.Dispose();
        _shadeSize = s;
        return _shade = Spread(_strip ??= Strip(), s);
    }

    /// <summary>The ring of a shape of this size.</summary>
    public SKShader Shine(SKSize s)
    {
        if (_shine != null && _shineSize == s)
            return _shine;
        _shine?.Dispose();
        _shineSize = s;
        return _shine = SKShader.CreateLinearGradient(default, new(s.Width, s.Height), Arc!, SKShaderTileMode.Clamp);
    }

    /// <summary>
    /// One line of the colours from end to end: spread over a shape it is drawn ten times as fast as when every pixel
    /// is mixed.
    /// </summary>
    SKImage Strip()
    {
        const int steps = 256;
        var (wide, high) = Way == "right" ? (steps, 1) : (1, steps);
        using var map = new SKBitmap(new SKImageInfo(wide, high));
        using var c = new SKCanvas(map);
        c.Clear();
        using var shader = SKShader.CreateLinearGradient(
            default,
            wide > 1 ? new(wide, 0) : new(0, high),
            Fill!,
            SKShaderTileMode.Clamp
        );
        using var paint = new SKPaint { Shader = shader };
        c.DrawPaint(paint);
        return SKImage.FromBitmap(map);
    }

    static SKShader Spread(SKImage strip, SKSize s) =>
        strip.ToShader(
            SKShaderTileMode.Clamp,
            SKShaderTileMode.Clamp,
            default,
            SKMatrix.CreateScale(s.Width / strip.Width, s.Height / strip.Height)
        );
}
