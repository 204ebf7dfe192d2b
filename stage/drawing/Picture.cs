using System.Diagnostics;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// Something that can be drawn in a box of its own size, from the upper left corner: a file, or what the game puts
/// together.
/// </summary>
public sealed record Drawing(SKSize Size, Action<SKCanvas> Paint)
{
    /// <summary>It looks different in every frame and is drawn anew each time.</summary>
    public bool Moves { get; init; }

    /// <summary>Several threads may paint it at once.</summary>
    public bool AnyThread { get; init; }

    /// <summary>
    /// How far it reaches beyond its box on every side, as a part of its size: the rug that lies under the neighbour.
    /// </summary>
    public float Rim { get; init; }
}

/// <summary>A picture by its path: its drawing, and images of it in the sizes shown.</summary>
public sealed class Picture
{
    sealed class Copy
    {
        public int Width,
            Height;
        public SKImage? Image;
        public long Frame;

        /// <summary>Already stretched to this size; others are as the picture was drawn.</summary>
        public bool IsStretched;

        /// <summary>A worker is drawing it.</summary>
        public bool IsMade;
        public long Bytes => Image == null ? 0 : Width * Height * 4L;
    }

    readonly Drawing _drawing;
    readonly List<Copy> _copies = [];
    readonly float[]? _nine;

    /// <summary>As it was first asked for.</summary>
    public string Path { get; }
    public SKSize Size => _drawing.Size;

    /// <summary>Its corners keep their shape when it is stretched.</summary>
    public bool Stretches => _nine != null;
    public bool Moves => _drawing.Moves;
    internal bool AnyThread => _drawing.AnyThread;
    internal float Rim => _drawing.Rim;

    /// <summary>Nobody knew this picture: how many were asked; else -1.</summary>
    internal int Asked = -1;

    internal Picture(string path, Drawing drawing, float[]? nine)
    {
        Path = path;
        _drawing = drawing;
        _nine = nine;
    }

    /// <summary>How far a ponytail or a rug reaches beyond its box, as a part of its size.</summary>
    internal const float Overhang = .16f;

    /// <summary>Draws it into a box; dots is how many pixels a unit has.</summary>
    public void Draw(SKCanvas c, SKRect box, float dots, SKPaint? paint = null)
    {
        if (box.Width <= 0 || box.Height <= 0)
            return;
        if (Moves)
        {
            if (paint != null)
                c.SaveLayer(SKRect.Inflate(box, box.Width * Overhang, box.Height * Overhang), paint);
            else
                c.Save();
            c.Translate(box.Left, box.Top);
            c.Scale(box.Width / Size.Width, box.Height / Size.Height);
            _drawing.Paint(c);
            c.Restore();
            return;
        }
        if (Rim > 0)
            box.Inflate(box.Width * Rim, box.Height * Rim);
        var m = c.TotalMatrix;
        float across = dots,
            down = dots; // pixels to a unit: a screen may be a hair wider than its strip
        // edges on whole pixels keep it sharp, and an image of just that size is drawn ten times as fast
        if (m is { SkewX: 0, SkewY: 0, ScaleX: > 0, ScaleY: > 0 })
        {
            across = m.ScaleX;
            down = m.ScaleY;
            box = new(
                Even(box.Left, m.ScaleX, m.TransX),
                Even(box.Top, m.ScaleY, m.TransY),
                Even(box.Right, m.ScaleX, m.TransX),
                Even(box.Bottom, m.ScaleY, m.TransY)
            );
        }
        if (box.Width <= 0 || box.Height <= 0)
            return;
        if (_nine == null)
        {
            if (Image(box.Width * across, box.Height * down) is { } image)
                Put(c, image, box, m, paint);
            return;
        }
        if (Stretched(box, m) is { } wide)
        {
            Put(c, wide, box, m, paint);
            return;
        }
        var large = !Pictures.Exact && box.Width * across * box.Height * down > Large;
        if (large)
            Pictures.IsCoarse = true; // it may still move: coarse for a moment, but four times as fast
        Stretch(c, box, dots, paint, large ? SKFilterMode.Nearest : SKFilterMode.Linear);
    }

    /// <summary>So many pixels make a large panel.</summary>
    const int Large = 60_000;

    /// <summary>
    /// Pixel upon pixel where it fits, which is ten times as fast as a picture that has to be resized.
    /// </summary>
    static void Put(SKCanvas c, SKImage image, SKRect box, in SKMatrix m, SKPaint? paint)
    {
        var fits =
            m is { SkewX: 0, SkewY: 0 }
            && MathF.Round(box.Width * m.ScaleX) == image.Width
            && MathF.Round(box.Height * m.ScaleY) == image.Height;
        if (!fits)
        {
            c.DrawImage(image, box, Pictures.Smooth, paint);
            return;
        }
        float x = MathF.Round(box.Left * m.ScaleX + m.TransX),
            y = MathF.Round(box.Top * m.ScaleY + m.TransY);
        c.Save();
        c.ResetMatrix();
        c.DrawImage(image, x, y, default(SKSamplingOptions), paint);
        c.Restore();
    }

    /// <summary>A large panel that holds still is stretched once and kept.</summary>
    SKImage? Stretched(SKRect box, in SKMatrix m)
    {
        int w = (int)MathF.Round(box.Width * m.ScaleX),
            h = (int)MathF.Round(box.Height * m.ScaleY);
        if (m is not { SkewX: 0, SkewY: 0, ScaleX: > 0, ScaleY: > 0 } || w * h < Large || w > 4096 || h > 4096)
            return null;
        var copy = _copies.Find(i => i.IsStretched && i.Width == w && i.Height == h);
        var frame = Scene.Frame;
        if (copy == null)
            _copies.Add(
                copy = new()
                {
                    Width = w,
                    Height = h,
                    IsStretched = true,
                    Frame = frame,
                }
            );
        if (
            copy.Image == null
            && copy.Frame == frame - 1
            && Pictures.HasTime
            && _copies.Exists(i => !i.IsStretched && i.Image != null)
        )
        {
            var start = Stopwatch.GetTimestamp();
            using var surface = SKSurface.Create(
                new SKImageInfo(w, h, SKImageInfo.PlatformColorType, SKAlphaType.Premul)
            );
            var c = surface.Canvas;
            c.Clear(SKColors.Transparent);
            c.Scale(m.ScaleX, m.ScaleY);
            Stretch(c, new(0, 0, box.Width, box.Height), MathF.Sqrt(m.ScaleX * m.ScaleY), null, SKFilterMode.Linear);
            copy.Image = surface.Snapshot();
            Pictures.Bytes += copy.Bytes;
            Pictures.Spent += Stopwatch.GetElapsedTime(start);
        }
        copy.Frame = frame;
        return copy.Image;
    }

    void Stretch(SKCanvas c, SKRect box, float dots, SKPaint? paint, SKFilterMode filter)
    {
        // corners keep their shape; a box smaller than its corners shrinks them
        var n = _nine!;
        var corner = MathF.Min(1, MathF.Min(box.Width / (Size.Width - n[2]), box.Height / (Size.Height - n[3])));
        var k = dots * corner;
        if (Image(Size.Width * k, Size.Height * k) is not { } whole)
            return;
        float kx = whole.Width / Size.Width,
            ky = whole.Height / Size.Height;
        int left = (int)MathF.Round(n[0] * kx),
            top = (int)MathF.Round(n[1] * ky);
        var middle = new SKRectI(
            left,
            top,
            Math.Max(left + 1, (int)MathF.Round((n[0] + n[2]) * kx)),
            Math.Max(top + 1, (int)MathF.Round((n[1] + n[3]) * ky))
        );
        c.Save();
        c.Translate(box.Left, box.Top);
        c.Scale(corner / kx, corner / ky);
        c.DrawImageNinePatch(
            whole,
            middle,
            new SKRect(0, 0, box.Width * kx / corner, box.Height * ky / corner),
            filter,
            paint
        );
        c.Restore();
    }

    /// <summary>
    /// A quarter as wide and as high: its few pixels are there at once, and take no time from what lies before it.
    /// </summary>
    Copy Sketch(int width, int height)
    {
        const int Coarser = 4;
        var spent = Pictures.Spent;
        var sketch = new Copy { Width = width / Coarser, Height = height / Coarser };
        MakeNow(sketch);
        Pictures.Spent = spent;
        return sketch;
    }

    void MakeNow(Copy copy)
    {
        var start = Stopwatch.GetTimestamp();
        copy.Image = Make(copy.Width, copy.Height);
        Pictures.Bytes += copy.Bytes;
        Pictures.Spent += Stopwatch.GetElapsedTime(start);
    }

    static float Even(float edge, float scale, float shift) => (MathF.Round(edge * scale + shift) - shift) / scale;

    /// <summary>
    /// An image of about this many pixels, or null while it is being made. A new size of a picture that is there
    /// already is drawn once it holds still, so that what grows or shrinks costs nothing. A large picture that is new
    /// begins as a sketch.
    /// </summary>
    SKImage? Image(float width, float height)
    {
        int w = Math.Clamp((int)MathF.Ceiling(width - .05f), 1, 4096),
            h = Math.Clamp((int)MathF.Ceiling(height - .05f), 1, 4096);
        Copy? best = null,
            same = null;
        var frame = Scene.Frame;
        foreach (var i in _copies)
        {
            if (i.IsStretched)
                continue;
            if (i.Width == w && i.Height == h)
                same = i;
            else if (i.Image != null && (best == null || Math.Abs(i.Width - w) < Math.Abs(best.Width - w)))
                best = i;
        }
        if (same == null)
        {
            if (_copies.Find(i => !i.IsStretched && i.Image == null && !i.IsMade && i.Frame < frame - 1) is { } old)
                same = old;
            else
                _copies.Add(same = new());
            same.Width = w;
            same.Height = h;
            same.Frame = best == null ? frame - 1 : frame;
        }
        if (same.Image == null && !same.IsMade && (best == null || Pictures.Exact || same.Frame == frame - 1))
        {
            // A backdrop would hold up the frame. Another size stands in meanwhile.
            var canWait = w * h > Large && !Pictures.Exact && _drawing.AnyThread;
            if (canWait && best == null && !Pictures.MayBeLate)
                _copies.Add(best = Sketch(w, h));
            if (Pictures.HasTime && !canWait || !_drawing.AnyThread)
                MakeNow(same);
            else
            {
                same.IsMade = true;
                var isSolid = _solid;
                Pictures.Work(() =>
                {
                    var image = Make(w, h);
                    if (canWait)
                        isSolid ??= LooksSolid(); // a backdrop: whoever draws will ask at once
                    return () =>
                    {
                        _solid ??= isSolid;
                        same.Image = image;
                        same.IsMade = false;
                        Pictures.Bytes += same.Bytes;
                    };
                });
            }
        }
        same.Frame = frame;
        if (same.Image == null && best != null)
            best.Frame = frame;
        return same.Image ?? best?.Image;
    }

    /// <summary>There is an image of it, of whatever size.</summary>
    internal bool IsThere => _copies.Exists(copy => copy.Image != null);

    /// <summary>Nothing shines through it anywhere.</summary>
    internal bool IsSolid => _solid ??= !Moves && LooksSolid();
    bool? _solid;

    bool LooksSolid()
    {
        using var small = Make(32, 32);
        using var map = SKBitmap.FromImage(small);
        return map.Pixels.All(p => p.Alpha == 255);
    }

    internal SKImage Make(int w, int h)
    {
        using var surface = SKSurface.Create(new SKImageInfo(w, h, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        var c = surface.Canvas;
        c.Clear(SKColors.Transparent);
        c.Scale(w / Size.Width / (1 + 2 * Rim), h / Size.Height / (1 + 2 * Rim));
        c.Translate(Size.Width * Rim, Size.Height * Rim);
        try
        {
            _drawing.Paint(c);
        }
        catch (Exception e)
        {
            Log.Error("Pictures", $"{Path}: {e.Message}");
        }
        return surface.Snapshot();
    }

    /// <summary>Forgets images that have not been seen since a frame.</summary>
    internal void Forget(long before)
    {
        for (var i = _copies.Count - 1; i >= 0; i--)
        {
            var copy = _copies[i];
            if (copy.Frame >= before || copy.IsMade)
                continue;

            Pictures.Bytes -= copy.Bytes;
            copy.Image?.Dispose();
            _copies.RemoveAt(i);
        }
    }
}
