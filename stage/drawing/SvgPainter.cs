using Lumora.Stage.People;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// Draws the shapes of a vector picture. Those of people's parts have {placeholders} for the colours of their wearer,
/// and share what stands in a common picture; with flat everything gets that one colour.
/// </summary>
readonly ref struct SvgPainter(
    SKCanvas canvas,
    Svg picture,
    Svg? common = null,
    Colours? colours = null,
    string? flat = null
)
{
    readonly record struct Style(
        string Fill,
        string Stroke,
        float Width,
        float Miter,
        string? Cap,
        string? Join,
        float[]? Dash,
        float FillAlpha,
        float StrokeAlpha
    );

    public void Draw(Shape shape) => Draw(shape, new("#000", "none", 1, 4, null, null, null, 1, 1));

    void Draw(Shape s, in Style outer)
    {
        var style = new Style(
            s.Fill ?? outer.Fill,
            s.Stroke ?? outer.Stroke,
            s.Width ?? outer.Width,
            s.Miter ?? outer.Miter,
            s.Cap ?? outer.Cap,
            s.Join ?? outer.Join,
            s.Dash ?? outer.Dash,
            s.FillAlpha ?? outer.FillAlpha,
            s.StrokeAlpha ?? outer.StrokeAlpha
        );
        var saves = canvas.SaveCount;
        var alpha = s.Alpha;
        if (s.Move != null || s.Clip != null)
            canvas.Save();
        if (s.Move is { } move)
            canvas.Concat(in move);
        if (s.Clip != null)
        {
            using var path = Outline(s.Clip);
            canvas.ClipPath(path, SKClipOperation.Intersect, true);
        }
        if (alpha < 1 && (s.Path == null || style.Fill != "none" && style.Stroke != "none"))
        {
            using var layer = new SKPaint { Color = SKColors.White.Faded(alpha) };
            canvas.SaveLayer(layer);
            alpha = 1;
        }
        if (s.Use != null)
            Draw(Find(Words(s.Use)), style);
        else if (s.Path != null)
            Draw(s.Path, style, alpha);
        foreach (var inner in s.Inside)
            Draw(inner, style);
        canvas.RestoreToCount(saves);
    }

    void Draw(SKPath path, in Style style, float alpha)
    {
        using var paint = new SKPaint { IsAntialias = true };
        if (style.Fill != "none")
        {
            Fill(paint, style.Fill, path, alpha * style.FillAlpha);
            canvas.DrawPath(path, paint);
            if (
                flat == null
                && colours?.Pattern is { } pattern
                && alpha == 1
                && style.Fill is "url(#cloth1)" or "url(#arm1)" or "url(#pants1)"
            )
                pattern.Cover(canvas, path);
        }
        if (style.Stroke == "none" || style.Width <= 0)
            return;
        Fill(paint, style.Stroke, path, alpha * style.StrokeAlpha);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = style.Width;
        paint.StrokeMiter = style.Miter;
        paint.StrokeCap = style.Cap switch
        {
            "round" => SKStrokeCap.Round,
            "square" => SKStrokeCap.Square,
            _ => SKStrokeCap.Butt,
        };
        paint.StrokeJoin = style.Join switch
        {
            "round" => SKStrokeJoin.Round,
            "bevel" => SKStrokeJoin.Bevel,
            _ => SKStrokeJoin.Miter,
        };
        using var dash = style.Dash is { } d ? SKPathEffect.CreateDash(d.Length % 2 == 0 ? d : [.. d, .. d], 0) : null;
        paint.PathEffect = dash;
        canvas.DrawPath(path, paint);
    }

    void Fill(SKPaint paint, string fill, SKPath path, float alpha)
    {
        using var shader = fill.StartsWith("url(") ? Shader(Svg.Named(fill), path) : null;
        paint.Shader = shader;
        paint.Color = shader == null ? Colour(fill, alpha) : SKColors.Black.Faded(alpha);
    }

    SKShader Shader(string name, SKPath path)
    {
        var g = common?.Gradients.GetValueOrDefault(name) ?? picture.Gradients[name];
        var stops = new SKColor[g.Stops.Count];
        var at = new float[stops.Length];
        for (var i = 0; i < at.Length; i++)
        {
            at[i] = g.Stops[i].Offset;
            stops[i] = Colour(g.Stops[i].Colour, g.Stops[i].Alpha);
        }
        var m = g.Move;
        if (g.Boxed)
        {
            var b = path.TightBounds;
            m = new SKMatrix(b.Width, 0, b.Left, 0, b.Height, b.Top, 0, 0, 1).PreConcat(m);
        }
        return g.Round
            ? SKShader.CreateRadialGradient(new(g.At[0], g.At[1]), g.At[2], stops, at, SKShaderTileMode.Clamp, m)
            : SKShader.CreateLinearGradient(
                new(g.At[0], g.At[1]),
                new(g.At[2], g.At[3]),
                stops,
                at,
                SKShaderTileMode.Clamp,
                m
            );
    }

    SKColor Colour(string name, float alpha) => SKColor.Parse(flat ?? Words(name)).Faded(alpha);

    string Words(string text) => colours?.Words(text) ?? text;

    Shape Find(string name) => common?.Shapes.GetValueOrDefault(name) ?? picture.Shapes[name];

    SKPath Outline(string clip)
    {
        using var b = new SKPathBuilder();
        foreach (var s in Find(clip).Inside)
            if (s.Move is { } move)
                b.AddPath(s.Path!, in move);
            else
                b.AddPath(s.Path!);
        return b.Detach();
    }
}
