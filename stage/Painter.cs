using SkiaSharp;

namespace Lumora.Stage;

/// <summary>Draws objects: a plain shape or a picture, words, what a view shows, then the children.</summary>
public static class Painter
{
    static readonly SKPaint s_shape = new() { IsAntialias = true }, s_image = new() { IsAntialias = true }, s_layer = new();
    static readonly SKColorFilter s_off = Grey(.85f);
    static readonly Dictionary<SKColorF, SKColorFilter> s_tints = [];

    /// <summary>Draws an object and all below it. The canvas has its origin at the object's middle and the units of the scene, y downwards.</summary>
    public static void Draw(SKCanvas canvas, Node root)
    {
        Layout.Update(root); Pictures.Tidy(); Figures.Tidy();
        canvas.GetLocalClipBounds(out var seen); if (!root.Active) return;
        var whole = root.Box; whole.Intersect(seen); // the canvas tells its bounds a little too large
        if (FindCover(root, 0, 0, whole)) { if (s_cover[0] != s_last) s_under = 0; else if (++s_under == 10) Prepare(canvas, root, seen); s_last = s_cover[0]; }
        if (root == Scene.Root) { Moves = false; Troupe.Rehearse(canvas); }
        Body(canvas, root, 0, 0, seen, Dots(canvas), root.Alpha); s_cover.Clear();
    }

    /// <summary>A solid ground over the whole canvas, then its parents: what was drawn before it cannot be seen. Empty without one.</summary>
    static readonly List<Node> s_cover = [];
    static Node? s_last;
    /// <summary>For how many drawings the same one has been there.</summary>
    static int s_under;

    /// <summary>Looks for it from the front.</summary>
    static bool FindCover(Node n, float x, float y, SKRect seen)
    {
        var coat = n.Proto?.Coat ?? Coat.None; if (coat.Filter != null || coat.Blend != null || coat.Clip >= 0 || n.Clips || !n.CanTap) return false;
        for (var i = n.Children.Count - 1; i >= 0; i--)
        {
            var c = n.Children[i];
            if (!c.Active || c.Covered || c._alpha < 1 || c._scale != System.Numerics.Vector2.One || c._turn != 0 || c.Mirrored || c.Played != null || c.Sway != null || c.Worn) continue;
            float cx = x + n.Slide.X + c._at.X, cy = y - n.Slide.Y - c._at.Y; var b = c.Box; b.Offset(cx, cy);
            if (!b.Contains(seen) && c._size != default) continue;
            if (FindCover(c, cx, cy, seen)) { s_cover.Add(n); return true; }
            if (b.Contains(seen) && IsSolid(c)) { s_cover.Add(c); s_cover.Add(n); return true; }
        }
        return false;
    }

    static bool IsSolid(Node n)
    {
        var coat = n.Proto?.Coat ?? Coat.None; if (coat.Filter != null || coat.Blend != null || coat.Radius > 0 || !n.CanTap) return false;
        return coat.Fill?.All(c => c.Alpha == 255) == true || coat.Fit == "stretch" && n.Hue == White && n.Fill == 1 && n.Shows is { Length: > 0 } && n.Picture is { IsSolid: true };
    }

    /// <summary>Draws into nothing what is covered, so that its pictures are there when it comes to light.</summary>
    static void Prepare(SKCanvas canvas, Node root, SKRect seen)
    {
        var cover = s_cover.ToArray(); s_cover.Clear(); using var recorder = new SKPictureRecorder();
        canvas.GetDeviceClipBounds(out var pixels); var c = recorder.BeginRecording(pixels); c.SetMatrix(canvas.TotalMatrix);
        Body(c, root, 0, 0, seen, Dots(canvas), root.Alpha); recorder.EndRecording().Dispose(); s_cover.AddRange(cover);
    }

    /// <summary>How many pixels a unit has on this canvas.</summary>
    public static float Dots(SKCanvas canvas) { var m = canvas.TotalMatrix; return MathF.Sqrt(MathF.Abs(m.ScaleX * m.ScaleY - m.SkewX * m.SkewY)); }

    /// <summary>Something that is seen moves by itself: the next frame has to be drawn as well.</summary>
    public static bool Moves { get => field || Pictures.Waiting; private set; }

    static void Node(SKCanvas c, Node n, float x, float y, SKRect seen, float dots)
    {
        if (n.Covered) return;
        var (at, scale, turn, alpha) = (n._at, n._scale, n._turn, n._alpha); n.Played?.Move(ref at, ref scale, ref turn, ref alpha);
        n.Sway?.Move(ref at, ref scale, ref turn, ref alpha);
        if (alpha <= 0 || n.Worn && n.Children.Count == 0) return; // the person shows a layer's picture, but not what the game has put on it
        x += at.X; y -= at.Y; if (s_lists > 0 && Rests(n, x, y, seen)) return;
        if (scale == System.Numerics.Vector2.One && turn == 0 && !n.Mirrored) { Body(c, n, x, y, seen, dots, alpha); return; }
        if (scale.X == 0 || scale.Y == 0) return;
        c.Save(); c.Translate(x, y); if (turn != 0) c.RotateDegrees(-turn); c.Scale(n.Mirrored ? -scale.X : scale.X, scale.Y);
        c.GetLocalClipBounds(out seen); Body(c, n, 0, 0, seen, dots * MathF.Sqrt(MathF.Abs(n._scale.X * n._scale.Y)), alpha);
        c.Restore(); // pictures are made for its size at rest
    }

    /// <summary>How many lists we are in.</summary>
    static int s_lists;

    /// <summary>A cell far out of sight in its list, with everything in it.</summary>
    static bool Rests(Node n, float x, float y, SKRect seen)
    {
        if (n._size.X <= 0 || n._size.Y <= 0) return false;
        var b = n.Box; var more = 60 + MathF.Max(b.Width, b.Height) / 2;
        var k = MathF.Max(1, MathF.Max(MathF.Abs(n._scale.X), MathF.Abs(n._scale.Y)));
        return y + b.Bottom * k + more < seen.Top || y + b.Top * k - more > seen.Bottom || x + b.Right * k + more < seen.Left || x + b.Left * k - more > seen.Right;
    }

    static void Body(SKCanvas c, Node n, float x, float y, SKRect seen, float dots, float alpha)
    {
        var b = n.Box; b.Offset(x, y); var coat = n.Proto?.Coat ?? Coat.None; var view = n.View; var clips = coat.Clip >= 0 || n.Clips;
        var apart = b.Right < seen.Left || b.Left > seen.Right || b.Bottom < seen.Top || b.Top > seen.Bottom;
        if (apart && clips) return;
        if (n.Playing is { Moves: true } || n.Sway is { Loops: true }) Moves = true;
        var filter = coat.Filter ?? (!n.CanTap ? s_off : n.Sway is { Dark: > 0 } s ? Dark(s.Dark) : null);
        var many = n.Children.Count > 0 || view != null && !view.Tints || !coat.Plain && n.Sprite != null;
        var layer = filter != null || coat.Blend != null || alpha < 1 && many;
        if (layer)
        {
            s_layer.Color = SKColors.White.WithAlpha((byte)(alpha * 255)); s_layer.ColorFilter = filter;
            s_layer.BlendMode = coat.Blend ?? SKBlendMode.SrcOver; var all = Extent(n); all.Offset(x, y); c.SaveLayer(all, s_layer);
            alpha = 1;
        }
        var hidden = false; var first = 0;
        if (s_cover.Count > 0 && s_cover[^1] == n)
        {
            s_cover.RemoveAt(s_cover.Count - 1); if (s_cover.Count > 0) { hidden = true; while (n.Children[first] != s_cover[^1]) first++; }
        }
        if (!apart && !hidden)
        {
            if (!coat.Plain) Back(c, coat, n, b, alpha);
            if (!n.Worn && n.Shows is { Length: > 0 } && n.Picture is { } picture)
            {
                var inner = n.Played?.Effect is { Inside: true } e ? e : null;
                if (inner != null)
                {
                    s_layer.Color = SKColors.White; s_layer.BlendMode = SKBlendMode.SrcOver; s_layer.ColorFilter = null;
                    c.SaveLayer(SKRect.Inflate(b, b.Width / 4, b.Height / 4), s_layer);
                }
                Sprite(c, n, coat, picture, b, dots, alpha); if (inner != null) { Show(c, n, inner, x, y, b, seen, false, alpha); c.Restore(); }
            }
            if (n.IsLabel && n.Words is { } words) Letters.Draw(c, words, n.Style, n.TextColour ?? coat.Colour ?? n.Style.Colour, b, n.Align is { Length: > 0 } a ? a[0] : coat.Align, alpha);
            if (coat.Arc != null) Arc(c, coat, n, b, alpha);
        }
        if (n.Played?.Effect is { Inside: false } light) Show(c, n, light, x, y, b, seen, apart, alpha);
        if (view != null) Show(c, n, view, x, y, b, seen, apart, alpha);
        if (n.Children.Count > 0 || n.Leaving != null)
        {
            if (coat.Mask != null) Masked(c, n, x, y, seen, dots, b, coat.Mask);
            else if (!clips) Inside(c, n, x, y, seen, dots, first);
            else
            {
                c.Save(); seen.Intersect(b); var list = n.Get<Scroll>(); if (list != null) s_lists++;
                if (coat.Clip > 0)
                {
                    using var shape = new SKRoundRect(b, coat.Clip, coat.Clip); c.ClipRoundRect(shape, SKClipOperation.Intersect, true);
                }
                else c.ClipRect(b);
                if (list != null && coat.Fade is { } f && list.Fade(f) is { } fade) Faded(c, n, x, y, seen, dots, fade, b, list.Lies); else Inside(c, n, x, y, seen, dots);
                if (list != null) s_lists--;
                c.Restore();
            }
        }
        if (coat.Over != null && !apart && Pictures.Find(coat.Over) is { } over) over.Draw(c, b, dots);
        if (layer) c.Restore();
    }

    /// <summary>Children are seen only where a picture is.</summary>
    static void Masked(SKCanvas c, Node n, float x, float y, SKRect seen, float dots, SKRect b, string mask)
    {
        s_layer.Color = SKColors.White; s_layer.BlendMode = SKBlendMode.SrcOver; s_layer.ColorFilter = null; seen.Intersect(b); c.Save();
        c.ClipRect(b); c.SaveLayer(b, s_layer); Inside(c, n, x, y, seen, dots);
        s_layer.BlendMode = SKBlendMode.DstIn; c.SaveLayer(b, s_layer); Pictures.Find(mask)?.Draw(c, b, dots); c.Restore(); c.Restore(); c.Restore();
    }

    /// <summary>All that an object may cover with what lies in it, seen from its point: as large as a layer must be.</summary>
    static SKRect Extent(Node n)
    {
        var coat = n.Proto?.Coat ?? Coat.None; var r = n.Box; if (coat.Clip < 0 && !n.Clips)
            foreach (var c in n.Children)
            {
                if (!c.Active) continue;
                var inner = Extent(c);
                if (c._turn != 0 || c.Played != null || c.Sway != null) { var far = MathF.Max(inner.Width, inner.Height) / 2 + 60; inner.Inflate(far, far); }
                inner = new(inner.Left * MathF.Abs(c._scale.X), inner.Top * MathF.Abs(c._scale.Y), inner.Right * MathF.Abs(c._scale.X), inner.Bottom * MathF.Abs(c._scale.Y));
                if (c.Mirrored) (inner.Left, inner.Right) = (-inner.Right, -inner.Left);
                inner.Offset(c._at.X + n.Slide.X, -c._at.Y - n.Slide.Y); r = SKRect.Union(r, inner);
            }
        var more = 30 + coat.Shadow * 2 + (n.View == null ? 0 : MathF.Max(n.View.Reach, MathF.Max(n._size.X, n._size.Y) / 2));
        r.Inflate(more, more); return r;
    }

    static void Inside(SKCanvas c, Node n, float x, float y, SKRect seen, float dots, int first = 0)
    {
        var all = n.Children; for (var i = first; i < all.Count; i++) if (all[i].Active) Node(c, all[i], x + n.Slide.X, y - n.Slide.Y, seen, dots);
        if (n.Leaving is { } gone) foreach (var g in gone) Node(c, g, x, y, seen, dots);
    }

    /// <summary>How solid the view is that is being drawn: for those that follow it themselves.</summary>
    internal static float Strength { get; private set; }

    static void Show(SKCanvas c, Node n, View view, float x, float y, SKRect b, SKRect seen, bool apart, float alpha)
    {
        if (apart && Far(b, seen, view.Reach)) return;
        if (view.Moves) Moves = true;
        c.Save(); c.Translate(x, y);
        var tinted = !view.Tints && n.Hue != White;
        if (tinted) { s_layer.Color = SKColors.White; s_layer.BlendMode = SKBlendMode.SrcOver; s_layer.ColorFilter = Tint(n.Hue); c.SaveLayer(s_layer); }
        Strength = alpha; view.Draw(c, n); if (tinted) c.Restore(); c.Restore();
    }

    static bool Far(SKRect b, SKRect seen, float reach) { b.Inflate(reach, reach); return !b.IntersectsWith(seen); }

    internal static readonly SKColorF White = new(1, 1, 1, 1);

    /// <summary>Multiplies the colours; parts beyond 1 saturate.</summary>
    internal static SKColorFilter Tint(SKColorF t)
    {
        if (s_tints.TryGetValue(t, out var f)) return f;
        if (s_tints.Count > 500) { foreach (var old in s_tints.Values) old.Dispose(); s_tints.Clear(); }
        return s_tints[t] = SKColorFilter.CreateColorMatrix([t.Red, 0, 0, 0, 0, 0, t.Green, 0, 0, 0, 0, 0, t.Blue, 0, 0, 0, 0, 0, t.Alpha, 0]);
    }

    static readonly SKColorFilter?[] s_darks = new SKColorFilter?[9];
    /// <summary>Under a finger: a little darker, red and green more than blue.</summary>
    static SKColorFilter Dark(float by)
    {
        var i = Math.Clamp((int)(by * 100 + .5f), 0, 8); var k = i / 100f;
        return s_darks[i] ??= SKColorFilter.CreateColorMatrix([1 - k, 0, 0, 0, 0, 0, 1 - k * 1.25f, 0, 0, 0, 0, 0, 1 - k * .7f, 0, 0, 0, 0, 0, 1, 0]);
    }

    internal static SKColorFilter Grey(float g)
    {
        float r = .3f * g, gr = .59f * g, bl = .11f * g, o = 1 - g;
        return SKColorFilter.CreateColorMatrix([r + o, gr, bl, 0, .05f * g, r, gr + o, bl, 0, .03f * g, r, gr, bl + o, 0, .08f * g, 0, 0, 0, 1, 0]);
    }

    static void Sprite(SKCanvas c, Node n, Coat coat, Picture picture, SKRect b, float dots, float alpha)
    {
        SKPaint? paint = null; var fill = n.Sway is { Fill: >= 0 } w ? w.Fill : n._fill;
        if (alpha < 1 || n.Hue != White)
        {
            paint = s_image; paint.Color = SKColors.White.WithAlpha((byte)(alpha * 255));
            paint.ColorFilter = n.Hue == White ? null : Tint(n.Hue);
        }
        var box = b; var own = picture.Size;
        if (n.Proto != null && !picture.Stretches && coat.Fit != "stretch") // keeps its shape inside the box
        {
            var ink = coat.Fit == "ink" ? Pictures.Ink(picture) : new(0, 0, own.Width, own.Height);
            var k = coat.Fit == "cover" ? MathF.Max(b.Width / own.Width, b.Height / own.Height) : MathF.Min(b.Width / ink.Width, b.Height / ink.Height);
            k *= coat.Bleed; // hides the rim of a picture that brings its own
            box = SKRect.Create(b.MidX - ink.MidX * k, b.MidY - ink.MidY * k, own.Width * k, own.Height * k);
            if (coat.Keep == "bottom") box.Offset(0, b.Bottom - box.Bottom); else if (coat.Keep == "top") box.Offset(0, b.Top - box.Top); else if (coat.Keep == "left") box.Offset(b.Left - box.Left, 0);
            if (coat.Shift is { } s) box.Offset(s[0], -s[1]);
        }
        var clips = coat.Fit == "cover" || fill < 1;
        if (clips) c.Save();
        if (coat.Fit == "cover")
        {
            var r = MathF.Min(coat.Radius, MathF.Min(b.Width, b.Height) / 2); using var shape = new SKRoundRect(b, r, r);
            c.ClipRoundRect(shape, SKClipOperation.Intersect, true);
        }
        if (fill < 1)
        {
            if (coat.Meter == "bar") box.Right = box.Left + box.Width * fill;
            else if (coat.Meter == "clock") { using var pie = Pie(b, fill); c.ClipPath(pie, SKClipOperation.Intersect, true); }
            else c.ClipRect(coat.Meter switch { "left" => new(b.Right - b.Width * fill, b.Top, b.Right, b.Bottom), "up" => new(b.Left, b.Bottom - b.Height * fill, b.Right, b.Bottom), "down" => new(b.Left, b.Top, b.Right, b.Top + b.Height * fill), _ => new(b.Left, b.Top, b.Left + b.Width * fill, b.Bottom) });
        }
        if (box.Width > 0) picture.Draw(c, box, dots, paint);
        if (clips) c.Restore();
    }

    static SKPath Pie(SKRect b, float part)
    {
        using var pie = new SKPathBuilder(); pie.MoveTo(b.MidX, b.MidY);
        pie.ArcTo(SKRect.Inflate(b, b.Width, b.Height), -90, 359.99f * part, false); pie.Close(); return pie.Detach();
    }

    static void Back(SKCanvas c, Coat coat, Node n, SKRect b, float alpha)
    {
        var radius = MathF.Min(coat.Radius, MathF.Min(b.Width, b.Height) / 2); var p = s_shape; p.Style = SKPaintStyle.Fill;
        p.Shader = null; p.PathEffect = null;
        if (coat.Shadow > 0) // stacked shapes, soft and lilac
        {
            p.Color = new SKColor(96, 60, 150, (byte)(coat.ShadowDark * alpha));
            for (var i = 6; i >= 1; i--)
            {
                var d = coat.Shadow * i / 6; var s = SKRect.Inflate(b, d - 2, d - 2); s.Offset(0, coat.Shadow * .6f);
                c.DrawRoundRect(s, radius + d, radius + d, p);
            }
        }
        if (coat.Fill is { } fill)
        {
            p.Color = (n.Hue == White ? fill[0] : Tinted(fill[0], n.Hue)).WithAlpha((byte)(fill[0].Alpha * alpha));
            if (fill.Length > 1)
            {
                p.Color = SKColors.White.WithAlpha((byte)(255 * alpha)); p.Shader = coat.Shade(b.Size);
                c.Save(); c.Translate(b.Left, b.Top); c.DrawRoundRect(new(0, 0, b.Width, b.Height), radius, radius, p); c.Restore(); p.Shader = null;
            }
            else c.DrawRoundRect(b, radius, radius, p);
        }
        if (coat.LineWidth > 0)
        {
            p.Style = SKPaintStyle.Stroke; p.Color = coat.Line.WithAlpha((byte)(coat.Line.Alpha * alpha)); p.StrokeWidth = coat.LineWidth;
            p.StrokeCap = SKStrokeCap.Butt;
            if (coat.Dash != null) { p.StrokeCap = SKStrokeCap.Round; p.PathEffect = coat.Dash; }
            var s = SKRect.Inflate(b, -coat.LineWidth / 2, -coat.LineWidth / 2); var r = MathF.Max(0, radius - coat.LineWidth / 2);
            c.DrawRoundRect(s, r, r, p); p.PathEffect = null;
        }
    }

    internal static SKColor Tinted(SKColor c, SKColorF by) =>
        new((byte)Math.Min(255, c.Red * by.Red), (byte)Math.Min(255, c.Green * by.Green), (byte)Math.Min(255, c.Blue * by.Blue));

    /// <summary>A ring, filled from above.</summary>
    static void Arc(SKCanvas c, Coat coat, Node n, SKRect b, float alpha)
    {
        var share = n.Sway is { Fill: >= 0 } w ? w.Fill : n._fill; if (coat.ArcShare * share <= 0) return;
        var s = SKRect.Inflate(new(0, 0, b.Width, b.Height), -coat.ArcWidth / 2, -coat.ArcWidth / 2); var p = s_shape;
        p.Style = SKPaintStyle.Stroke; p.StrokeWidth = coat.ArcWidth; p.StrokeCap = SKStrokeCap.Round; p.PathEffect = null;
        p.Color = coat.Arc![0].WithAlpha((byte)(coat.Arc[0].Alpha * alpha)); p.Shader = coat.Arc.Length > 1 ? coat.Shine(b.Size) : null;
        c.Save(); c.Translate(b.Left, b.Top); c.DrawArc(s, -90, 360 * coat.ArcShare * share, false, p); c.Restore(); p.Shader = null;
    }

    /// <summary>What scrolls on fades at the edges, so that a cut row reads as "there is more". Only the edges need a layer.</summary>
    static void Faded(SKCanvas c, Node n, float x, float y, SKRect seen, float dots, float[] fade, SKRect b, bool lies)
    {
        var (first, last) = lies ? (new SKRect(b.Left, b.Top, b.Left + fade[0], b.Bottom), new SKRect(b.Right - fade[1], b.Top, b.Right, b.Bottom)) : (new SKRect(b.Left, b.Top, b.Right, b.Top + fade[0]), new SKRect(b.Left, b.Bottom - fade[1], b.Right, b.Bottom));
        Part(lies ? new(first.Right, b.Top, last.Left, b.Bottom) : new(b.Left, first.Bottom, b.Right, last.Top), 0);
        if (fade[0] > 0) Part(first, 1); if (fade[1] > 0) Part(last, 2);

        void Part(SKRect part, int end)
        {
            var here = SKRect.Intersect(seen, part); if (here.Width <= 0 || here.Height <= 0) return;
            c.Save(); c.ClipRect(part); if (end == 0) { Inside(c, n, x, y, here, dots); c.Restore(); return; }
            s_layer.Color = SKColors.White; s_layer.BlendMode = SKBlendMode.SrcOver; s_layer.ColorFilter = null; c.SaveLayer(part, s_layer);
            Inside(c, n, x, y, here, dots);
            using var shader = SKShader.CreateLinearGradient(new(part.Left, part.Top), lies ? new(part.Right, part.Top) : new(part.Left, part.Bottom), end == 1 ? s_in : s_out, SKShaderTileMode.Clamp);
            using var p = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = shader }; c.DrawRect(SKRect.Inflate(part, 3, 3), p);
            c.Restore(); c.Restore();
        }
    }
    static readonly SKColor[] s_in = [SKColors.Transparent, SKColors.Black], s_out = [SKColors.Black, SKColors.Transparent];
}
