using SkiaSharp;

namespace Lumora.Stage.People;

/// <summary>Draws the shapes of a part in the colours of its wearer.</summary>
readonly ref struct ShapePainter(Parts parts, SKCanvas canvas, Colours colours, string? flat)
{
    readonly record struct Style(string Fill, string Stroke, float Width, string? Cap, string? Join, float[]? Dash, float Alpha, float FillAlpha);

    public void Draw(Shape shape) => Draw(shape, new("#000000", "none", 1, null, null, null, 1, 1));

    void Draw(Shape s, in Style outer)
    {
        var style = new Style(s.Fill ?? outer.Fill, s.Stroke ?? outer.Stroke, s.Width < 0 ? outer.Width : s.Width,
            s.Cap ?? outer.Cap, s.Join ?? outer.Join, s.Dash ?? outer.Dash, outer.Alpha * s.Alpha, outer.FillAlpha * s.FillAlpha);
        if (s.Move is { } move) { canvas.Save(); canvas.Concat(in move); }
        if (s.Use != null) Draw(parts.Shared[colours.Words(s.Use)], style);
        else if (s.Path != null) Draw(s.Path, style);
        foreach (var inner in s.Inside) Draw(inner, style);
        if (s.Move != null) canvas.Restore();
    }

    void Draw(SKPath path, in Style style)
    {
        if (style.Fill != "none")
        {
            using var paint = Paint(style.Fill, path, style.Alpha * style.FillAlpha); canvas.DrawPath(path, paint);
            if (flat == null && colours.Pattern is { } pattern && style.Alpha == 1 && style.Fill is "url(#cloth1)" or "url(#arm1)" or "url(#pants1)") pattern.Cover(canvas, path);
        }
        if (style.Stroke == "none" || style.Width <= 0) return;
        using var line = Paint(style.Stroke, path, style.Alpha);
        line.Style = SKPaintStyle.Stroke; line.StrokeWidth = style.Width; line.StrokeMiter = 4;
        line.StrokeCap = style.Cap switch { "round" => SKStrokeCap.Round, "square" => SKStrokeCap.Square, _ => SKStrokeCap.Butt };
        line.StrokeJoin = style.Join switch { "round" => SKStrokeJoin.Round, "bevel" => SKStrokeJoin.Bevel, _ => SKStrokeJoin.Miter };
        if (style.Dash != null) line.PathEffect = SKPathEffect.CreateDash(style.Dash, 0);
        canvas.DrawPath(path, line);
    }

    SKPaint Paint(string fill, SKPath path, float alpha)
    {
        var paint = new SKPaint { IsAntialias = true, Color = SKColors.Black.WithAlpha((byte)(alpha * 255)) };
        if (fill.StartsWith("url(#")) paint.Shader = Shader(parts.Gradients[fill[5..^1]], path);
        else paint.Color = Colour(fill, alpha);
        return paint;
    }

    SKColor Colour(string fill, float alpha) => SKColor.Parse(flat ?? colours.Words(fill)).WithAlpha((byte)(alpha * 255 + .5f));

    SKShader Shader(Gradient g, SKPath path)
    {
        var colour = new SKColor[g.Stops.Count]; var at = new float[colour.Length];
        for (var i = 0; i < colour.Length; i++) (at[i], colour[i]) = (g.Stops[i].Offset, Colour(g.Stops[i].Colour, g.Stops[i].Alpha));
        var m = SKMatrix.Identity;
        if (g.Boxed) { var b = path.TightBounds; m = new SKMatrix(b.Width, 0, b.Left, 0, b.Height, b.Top, 0, 0, 1); }
        return g.Round ? SKShader.CreateRadialGradient(new(g.At[0], g.At[1]), g.At[2], colour, at, SKShaderTileMode.Clamp, m)
            : SKShader.CreateLinearGradient(new(g.At[0], g.At[1]), new(g.At[2], g.At[3]), colour, at, SKShaderTileMode.Clamp, m);
    }
}
