using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// Reads a vector picture: paths, rectangles, circles and ellipses in groups, plain colours and gradients, clips, uses. That is all
/// that our pictures are made of, and it takes a tenth of the time of a reader for the whole language.
/// </summary>
sealed class Vector
{
    /// <summary>What an element hands on to those inside it.</summary>
    readonly record struct Style(string Fill, string Stroke, float Width, string Cap, string Join, float Miter, string? Dash, float FillAlpha, float StrokeAlpha, bool EvenOdd);

    readonly Dictionary<string, XElement> _named = [];
    readonly SKCanvas _canvas;

    Vector(SKCanvas canvas, XElement root)
    {
        _canvas = canvas; foreach (var e in root.Descendants()) if (e.Attribute("id") is { } id) _named[id.Value] = e;
        foreach (var e in root.Elements()) Draw(e, Read(root, new("#000", "none", 1, "butt", "miter", 4, null, 1, 1, false)));
    }

    /// <summary>Draws a picture from the upper left corner, in units of the size that its file names. Any thread may do so.</summary>
    public static void Draw(SKCanvas canvas, string text)
    {
        var root = XDocument.Parse(text).Root!; var size = new SKSize(Number(root, "width"), Number(root, "height")); var view = root.Attribute("viewBox") is { } v ? Numbers(v.Value) : [0, 0, size.Width, size.Height];
        canvas.Save(); if ((string?)root.Attribute("overflow") != "visible") canvas.ClipRect(new(0, 0, size.Width, size.Height));
        var k = MathF.Min(size.Width / view[2], size.Height / view[3]); canvas.Translate((size.Width - view[2] * k) / 2, (size.Height - view[3] * k) / 2); canvas.Scale(k); canvas.Translate(-view[0], -view[1]); _ = new Vector(canvas, root); canvas.Restore();
    }

    static Style Read(XElement e, Style s)
    {
        foreach (var a in e.Attributes())
            switch (a.Name.LocalName)
            {
                case "fill": s = s with { Fill = a.Value }; break;
                case "stroke": s = s with { Stroke = a.Value }; break;
                case "stroke-width": s = s with { Width = Number(a.Value) }; break;
                case "stroke-linecap": s = s with { Cap = a.Value }; break;
                case "stroke-linejoin": s = s with { Join = a.Value }; break;
                case "stroke-miterlimit": s = s with { Miter = Number(a.Value) }; break;
                case "stroke-dasharray": s = s with { Dash = a.Value == "none" ? null : a.Value }; break;
                case "fill-opacity": s = s with { FillAlpha = Number(a.Value) }; break;
                case "stroke-opacity": s = s with { StrokeAlpha = Number(a.Value) }; break;
                case "fill-rule": s = s with { EvenOdd = a.Value == "evenodd" }; break;
            }
        return s;
    }

    void Draw(XElement e, Style outer)
    {
        var tag = e.Name.LocalName; if (tag is "defs" or "clipPath" or "linearGradient" or "radialGradient" or "title" or "desc") return;
        var style = Read(e, outer); var alpha = Number(e, "opacity", 1); var move = e.Attribute("transform"); var clip = e.Attribute("clip-path"); var shape = tag is "g" or "use" ? null : Shape(e);
        var saves = _canvas.SaveCount; if (move != null || clip != null) _canvas.Save();
        if (move != null) { var m = Transform(move.Value); _canvas.Concat(in m); }
        if (clip != null) { using var path = Clip(clip.Value); _canvas.ClipPath(path, SKClipOperation.Intersect, true); }
        if (alpha < 1 && (shape == null || style.Fill != "none" && style.Stroke != "none"))
        {
            using var layer = new SKPaint { Color = SKColors.White.WithAlpha((byte)(alpha * 255 + .5f)) }; _canvas.SaveLayer(layer); alpha = 1;
        }
        if (shape != null) { using (shape) Paint(shape, style, alpha); }
        else if (tag == "use")
        {
            var of = e.Attributes().First(a => a.Name.LocalName == "href").Value[1..]; _canvas.Save(); _canvas.Translate(Number(e, "x"), Number(e, "y")); Draw(_named[of], style); _canvas.Restore();
        }
        else foreach (var i in e.Elements()) Draw(i, style);
        _canvas.RestoreToCount(saves);
    }

    static SKPath? Shape(XElement e)
    {
        if (e.Name.LocalName == "path") return SKPath.ParseSvgPathData((string)e.Attribute("d")!) ?? throw new FormatException("a path cannot be read: " + (string)e.Attribute("d")!);
        using var b = new SKPathBuilder(); float r = Number(e, "r"), rx = Number(e, "rx", Number(e, "ry", r)), ry = Number(e, "ry", rx);
        switch (e.Name.LocalName)
        {
            case "rect": var box = SKRect.Create(Number(e, "x"), Number(e, "y"), Number(e, "width"), Number(e, "height")); b.AddRoundRect(box, MathF.Min(rx, box.Width / 2), MathF.Min(ry, box.Height / 2)); break;
            case "circle" or "ellipse": b.AddOval(SKRect.Create(Number(e, "cx") - rx, Number(e, "cy") - ry, rx * 2, ry * 2)); break;
            default: throw new FormatException($"<{e.Name.LocalName}> cannot be drawn");
        }
        return b.Detach();
    }

    SKPath Clip(string url)
    {
        using var b = new SKPathBuilder();
        foreach (var e in _named[url[5..^1]].Elements())
            if (Shape(e) is { } p) using (p) { if (e.Attribute("transform") is { } t) { var m = Transform(t.Value); b.AddPath(p, in m); } else b.AddPath(p); }
        return b.Detach();
    }

    void Paint(SKPath path, in Style s, float alpha)
    {
        using var paint = new SKPaint { IsAntialias = true };
        if (s.Fill != "none") { path.FillType = s.EvenOdd ? SKPathFillType.EvenOdd : SKPathFillType.Winding; Colour(paint, s.Fill, alpha * s.FillAlpha, path); _canvas.DrawPath(path, paint); }
        if (s.Stroke == "none" || s.Width <= 0) return;
        Colour(paint, s.Stroke, alpha * s.StrokeAlpha, path); paint.Style = SKPaintStyle.Stroke; paint.StrokeWidth = s.Width; paint.StrokeMiter = s.Miter;
        paint.StrokeCap = s.Cap switch { "round" => SKStrokeCap.Round, "square" => SKStrokeCap.Square, _ => SKStrokeCap.Butt };
        paint.StrokeJoin = s.Join switch { "round" => SKStrokeJoin.Round, "bevel" => SKStrokeJoin.Bevel, _ => SKStrokeJoin.Miter };
        if (s.Dash != null) { var dash = Numbers(s.Dash); paint.PathEffect = SKPathEffect.CreateDash(dash.Length % 2 == 0 ? dash : [.. dash, .. dash], 0); }
        _canvas.DrawPath(path, paint);
    }

    void Colour(SKPaint paint, string name, float alpha, SKPath path)
    {
        paint.Shader = null;
        if (name.StartsWith("url(")) { paint.Color = SKColors.Black.WithAlpha((byte)(alpha * 255 + .5f)); paint.Shader = Gradient(_named[name[5..^1]], path); }
        else { var c = SKColor.Parse(name); paint.Color = c.WithAlpha((byte)(c.Alpha * alpha + .5f)); }
    }

    SKShader Gradient(XElement e, SKPath path)
    {
        // what a gradient does not say itself comes from the one it refers to
        var from = e.Attributes().FirstOrDefault(a => a.Name.LocalName == "href") is { } href ? _named[href.Value[1..]] : null; string? A(string name) => (string?)e.Attribute(name) ?? (string?)from?.Attribute(name);
        float N(string name, float other) => A(name) is { } v ? Number(v) : other;
        var stops = (e.HasElements ? e : from!).Elements().ToList(); var colours = new SKColor[stops.Count]; var at = new float[stops.Count];
        for (var i = 0; i < at.Length; i++) { var c = SKColor.Parse((string?)stops[i].Attribute("stop-color") ?? "#000"); colours[i] = c.WithAlpha((byte)(c.Alpha * Number(stops[i], "stop-opacity", 1) + .5f)); at[i] = Number(stops[i], "offset"); }
        var m = A("gradientTransform") is { } t ? Transform(t) : SKMatrix.Identity;
        if (A("gradientUnits") != "userSpaceOnUse") { var b = path.TightBounds; m = new SKMatrix(b.Width, 0, b.Left, 0, b.Height, b.Top, 0, 0, 1).PreConcat(m); }
        if (e.Name.LocalName == "linearGradient") return SKShader.CreateLinearGradient(new(N("x1", 0), N("y1", 0)), new(N("x2", 1), N("y2", 0)), colours, at, SKShaderTileMode.Clamp, m);
        float x = N("cx", .5f), y = N("cy", .5f); return SKShader.CreateTwoPointConicalGradient(new(N("fx", x), N("fy", y)), 0, new(x, y), N("r", .5f), colours, at, SKShaderTileMode.Clamp, m);
    }

    static SKMatrix Transform(string text)
    {
        var m = SKMatrix.Identity;
        foreach (var step in text.Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var open = step.IndexOf('('); var v = Numbers(step[(open + 1)..]);
            m = m.PreConcat(step[..open].Trim(' ', ',') switch
            {
                "translate" => SKMatrix.CreateTranslation(v[0], v.Length > 1 ? v[1] : 0),
                "scale" => SKMatrix.CreateScale(v[0], v.Length > 1 ? v[1] : v[0]),
                "rotate" => v.Length > 1 ? SKMatrix.CreateRotationDegrees(v[0], v[1], v[2]) : SKMatrix.CreateRotationDegrees(v[0]),
                "matrix" => new SKMatrix(v[0], v[2], v[4], v[1], v[3], v[5], 0, 0, 1),
                var other => throw new FormatException($"the transform {other} is not known")
            });
        }
        return m;
    }

    static float Number(XElement e, string name, float other = 0) => e.Attribute(name) is { } a ? Number(a.Value) : other;
    static float Number(string text) => text.EndsWith('%') ? float.Parse(text.AsSpan(0, text.Length - 1), CultureInfo.InvariantCulture) / 100 : float.Parse(text, CultureInfo.InvariantCulture);
    static float[] Numbers(string text) => [.. text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(Number)];
}
