using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// What a single object shows: its ground, its picture or the part of it that is seen, its ring, and all in its
/// colours.
/// </summary>
public static partial class Painter
{
    static readonly SKPaint s_shape = new() { IsAntialias = true },
        s_image = new() { IsAntialias = true };

    // ---------------------------------------------------------------- colours

    internal static readonly SKColorF White = new(1, 1, 1, 1);

    /// <summary>
    /// What cannot be tapped turns pale lilac: plain grey makes pink look brown and green look mouldy.
    /// </summary>
    static readonly SKColorFilter s_off = Metal(shade: new(.3f, .23f, .56f), shine: White);

    /// <summary>One dark tone, in which the drawing can just be made out.</summary>
    static readonly SKColorFilter s_unknown = Metal(shade: new(.2f, .15f, .42f), shine: new(.38f, .32f, .64f));
    static readonly Dictionary<SKColorF, SKColorFilter> s_tints = [];

    /// <summary>Multiplies the colours; parts beyond 1 saturate.</summary>
    internal static SKColorFilter Tint(SKColorF t)
    {
        if (s_tints.TryGetValue(t, out var f))
            return f;
        if (s_tints.Count > 500)
        {
            foreach (var old in s_tints.Values)
                old.Dispose();
            s_tints.Clear();
        }
        return s_tints[t] = SKColorFilter.CreateColorMatrix([
            t.Red,
            0,
            0,
            0,
            0,
            0,
            t.Green,
            0,
            0,
            0,
            0,
            0,
            t.Blue,
            0,
            0,
            0,
            0,
            0,
            t.Alpha,
            0,
        ]);
    }

    static readonly SKColorFilter?[] s_darks = new SKColorFilter?[9];

    /// <summary>Under a finger: a little darker, red and green more than blue.</summary>
    static SKColorFilter Dark(float by)
    {
        var i = Math.Clamp((int)(by * 100 + .5f), 0, 8);
        var k = i / 100f;
        return s_darks[i] ??= SKColorFilter.CreateColorMatrix([
            1 - k,
            0,
            0,
            0,
            0,
            0,
            1 - k * 1.25f,
            0,
            0,
            0,
            0,
            0,
            1 - k * .7f,
            0,
            0,
            0,
            0,
            0,
            1,
            0,
        ]);
    }

    internal static SKColorFilter Grey(float g)
    {
        float r = .3f * g,
            gr = .59f * g,
            bl = .11f * g,
            o = 1 - g;
        return SKColorFilter.CreateColorMatrix([
            r + o,
            gr,
            bl,
            0,
            .05f * g,
            r,
            gr + o,
            bl,
            0,
            .03f * g,
            r,
            gr,
            bl + o,
            0,
            .08f * g,
            0,
            0,
            0,
            1,
            0,
        ]);
    }

    /// <summary>As if cast in one metal: black becomes its shade, white its shine.</summary>
    internal static SKColorFilter Metal(SKColorF shade, SKColorF shine)
    {
        return SKColorFilter.CreateColorMatrix([
            .. Channel(shade.Red, shine.Red),
            .. Channel(shade.Green, shine.Green),
            .. Channel(shade.Blue, shine.Blue),
            .. (float[])[0, 0, 0, 1, 0],
        ]);

        static float[] Channel(float from, float to) =>
            [.3f * (to - from), .59f * (to - from), .11f * (to - from), 0, from];
    }

    internal static SKColor Tinted(SKColor c, SKColorF by) =>
        new(
            Colour.Byte(c.Red / 255f * by.Red),
            Colour.Byte(c.Green / 255f * by.Green),
            Colour.Byte(c.Blue / 255f * by.Blue),
            c.Alpha
        );

    /// <summary>So much of it is left. An animation may lead beyond 0 and 1.</summary>
    internal static SKColor Faded(this SKColor colour, float alpha) =>
        colour.WithAlpha(Colour.Byte(colour.Alpha / 255f * MathF.Min(1, alpha)));

    // ---------------------------------------------------------------- pictures

    static void Sprite(SKCanvas c, Node n, Coat coat, Picture picture, SKRect b, float dots, float alpha)
    {
        Pictures.MayBeLate = coat.IsLate || s_drawsCovered;
        SKPaint? paint = null;
        var fill = SeenFill(n);
        if (alpha < 1 || n.Hue != White)
        {
            paint = s_image;
            paint.Color = SKColors.White.Faded(alpha);
            paint.ColorFilter = n.Hue == White ? null : Tint(n.Hue);
        }
        var box = n.Proto == null || picture.Stretches || coat.Fit == "stretch" ? b : InShape(picture, coat, b);
        var clips = coat.Fit == "cover" || fill < 1;
        if (clips)
            c.Save();
        if (coat.Fit == "cover")
            Round(c, b, MathF.Min(coat.Radius, MathF.Min(b.Width, b.Height) / 2));
        if (fill < 1)
        {
            if (coat.Meter == "bar")
                box.Right = box.Left + box.Width * fill;
            else if (coat.Meter == "up")
                c.ClipRect(new(b.Left, b.Bottom - b.Height * fill, b.Right, b.Bottom));
            else
                c.ClipRect(new(b.Left, b.Top, b.Left + b.Width * fill, b.Bottom));
        }
        if (box.Width > 0)
            picture.Draw(c, box, dots, paint);
        if (clips)
            c.Restore();
        Pictures.MayBeLate = false;
    }

    /// <summary>How much of a bar or a ring shows at the moment: it may still be on its way.</summary>
    static float SeenFill(Node n) => n.Sway is { Fill: >= 0 } way ? way.Fill : n.Filled;

    /// <summary>Where a picture goes that keeps its shape inside a box.</summary>
    static SKRect InShape(Picture picture, Coat coat, SKRect b)
    {
        var own = picture.Size;
        var shown = coat.Fit == "ink" ? Pictures.Ink(picture) : SKRect.Create(own);
        if (shown is not { } ink)
            return SKRect.Empty;

        var k =
            coat.Fit == "cover"
                ? MathF.Max(b.Width / own.Width, b.Height / own.Height)
                : MathF.Min(b.Width / ink.Width, b.Height / ink.Height);
        k *= coat.Bleed; // hides the rim of a picture that brings its own
        var box = SKRect.Create(b.MidX - ink.MidX * k, b.MidY - ink.MidY * k, own.Width * k, own.Height * k);
        if (coat.Shift is { } s)
            box.Offset(s[0], -s[1]);
        return box;
    }

    // ---------------------------------------------------------------- plain shapes

    static void Back(SKCanvas c, Coat coat, Node n, SKRect b, float alpha)
    {
        var radius = MathF.Min(coat.Radius, MathF.Min(b.Width, b.Height) / 2);
        var p = s_shape;
        p.Style = SKPaintStyle.Fill;
        p.Shader = null;
        p.PathEffect = null;
        if (coat.Shadow > 0) // stacked shapes, soft and lilac
        {
            p.Color = new SKColor(96, 60, 150).Faded(coat.ShadowDark / 255).Faded(alpha);
            for (var i = 6; i >= 1; i--)
            {
                var d = coat.Shadow * i / 6;
                var s = SKRect.Inflate(b, d - 2, d - 2);
                s.Offset(0, coat.Shadow * .6f);
                c.DrawRoundRect(s, radius + d, radius + d, p);
            }
        }
        if (coat.Fill is { } fill)
        {
            p.Color = (n.Hue == White ? fill[0] : Tinted(fill[0], n.Hue)).Faded(alpha);
            if (fill.Length > 1)
            {
                p.Color = SKColors.White.Faded(alpha);
                p.Shader = coat.Shade(b.Size);
                c.Save();
                c.Translate(b.Left, b.Top);
                c.DrawRoundRect(new(0, 0, b.Width, b.Height), radius, radius, p);
                c.Restore();
                p.Shader = null;
            }
            else
                c.DrawRoundRect(b, radius, radius, p);
        }
        if (coat.LineWidth > 0)
        {
            p.Style = SKPaintStyle.Stroke;
            p.Color = coat.Line.Faded(alpha);
            p.StrokeWidth = coat.LineWidth;
            p.PathEffect = coat.Dash;
            p.StrokeCap = coat.Dash == null ? SKStrokeCap.Butt : SKStrokeCap.Round;
            var s = SKRect.Inflate(b, -coat.LineWidth / 2, -coat.LineWidth / 2);
            var r = MathF.Max(0, radius - coat.LineWidth / 2);
            c.DrawRoundRect(s, r, r, p);
            p.PathEffect = null;
        }
    }

    /// <summary>A ring, filled from above.</summary>
    static void Arc(SKCanvas c, Coat coat, Node n, SKRect b, float alpha)
    {
        var share = coat.ArcShare * SeenFill(n);
        if (share <= 0)
            return;
        var s = SKRect.Inflate(new(0, 0, b.Width, b.Height), -coat.ArcWidth / 2, -coat.ArcWidth / 2);
        var p = s_shape;
        p.Style = SKPaintStyle.Stroke;
        p.StrokeWidth = coat.ArcWidth;
        p.StrokeCap = SKStrokeCap.Round;
        p.PathEffect = null;
        p.Color = coat.Arc![0].Faded(alpha);
        p.Shader = coat.Arc.Length > 1 ? coat.Shine(b.Size) : null;
        c.Save();
        c.Translate(b.Left, b.Top);
        c.DrawArc(s, -90, 360 * share, false, p);
        c.Restore();
        p.Shader = null;
    }
}
