using System.Globalization;
using System.Text.RegularExpressions;
using SkiaSharp;
using Svg.Skia;

namespace Lumora.Stage;

/// <summary>Something that can be drawn in a box of its own size, from the upper left corner: a file, or what the game puts together.</summary>
public sealed record Drawing(SKSize Size, Action<SKCanvas> Paint)
{
    /// <summary>It looks different in every frame and is drawn anew each time.</summary>
    public bool Moves { get; init; }
}

/// <summary>A picture by its path: its drawing, and images of it in the sizes shown.</summary>
public sealed class Picture
{
    sealed class Copy { public int Width, Height; public SKImage? Image; public long Frame; }

    readonly Drawing _drawing;
    readonly List<Copy> _copies = [];
    readonly float[]? _nine;

    public string Path { get; }
    public SKSize Size => _drawing.Size;
    public bool Stretches => _nine != null;
    public bool Moves => _drawing.Moves;

    internal Picture(string path, Drawing drawing, float[]? nine) { Path = path; _drawing = drawing; _nine = nine; }

    /// <summary>Draws it into a box; dots is how many pixels a unit has.</summary>
    public void Draw(SKCanvas c, SKRect box, float dots, SKPaint? paint = null)
    {
        if (box.Width <= 0 || box.Height <= 0) return;
        if (Moves)
        {
            if (paint != null) c.SaveLayer(box, paint); else c.Save();
            c.Translate(box.Left, box.Top); c.Scale(box.Width / Size.Width, box.Height / Size.Height); _drawing.Paint(c); c.Restore(); return;
        }
        var m = c.TotalMatrix; // edges on whole pixels keep it sharp
        if (m is { SkewX: 0, SkewY: 0, ScaleX: > 0, ScaleY: > 0 }) box = new(Even(box.Left, m.ScaleX, m.TransX), Even(box.Top, m.ScaleY, m.TransY), Even(box.Right, m.ScaleX, m.TransX), Even(box.Bottom, m.ScaleY, m.TransY));
        if (box.Width <= 0 || box.Height <= 0) return;
        if (_nine == null)
        {
            var image = Image(box.Width * dots, box.Height * dots); c.DrawImage(image, box, Pictures.Smooth, paint); return;
        }
        // corners keep their shape; a box smaller than its corners shrinks them
        var n = _nine; var corner = MathF.Min(1, MathF.Min(box.Width / (Size.Width - n[2]), box.Height / (Size.Height - n[3]))); var k = dots * corner;
        var whole = Image(Size.Width * k, Size.Height * k); float kx = whole.Width / Size.Width, ky = whole.Height / Size.Height;
        var middle = new SKRectI((int)MathF.Round(n[0] * kx), (int)MathF.Round(n[1] * ky), Math.Max((int)MathF.Round(n[0] * kx) + 1, (int)MathF.Round((n[0] + n[2]) * kx)), Math.Max((int)MathF.Round(n[1] * ky) + 1, (int)MathF.Round((n[1] + n[3]) * ky)));
        c.Save(); c.Translate(box.Left, box.Top); c.Scale(corner / kx, corner / ky);
        c.DrawImageNinePatch(whole, middle, new SKRect(0, 0, box.Width * kx / corner, box.Height * ky / corner), SKFilterMode.Linear, paint); c.Restore();
    }

    static float Even(float edge, float scale, float shift) => (MathF.Round(edge * scale + shift) - shift) / scale;

    /// <summary>An image of about this many pixels. A new size is drawn once it holds still, so that what grows or shrinks costs nothing.</summary>
    SKImage Image(float width, float height)
    {
        int w = Math.Clamp((int)MathF.Ceiling(width - .05f), 1, 4096), h = Math.Clamp((int)MathF.Ceiling(height - .05f), 1, 4096); Copy? best = null, same = null; var frame = Scene.Frame;
        foreach (var i in _copies)
        {
            if (i.Width == w && i.Height == h) same = i;
            else if (i.Image != null && (best == null || Math.Abs(i.Width - w) < Math.Abs(best.Width - w))) best = i;
        }
        if (same?.Image != null) { same.Frame = frame; return same.Image; }
        if (best != null && !Pictures.Exact && same?.Frame != frame - 1)
        {
            if (same == null) { if (_copies.FindIndex(i => i.Image == null && i.Frame < frame - 1) is >= 0 and var old) same = _copies[old]; else _copies.Add(same = new()); same.Width = w; same.Height = h; }
            same.Frame = frame; best.Frame = frame; return best.Image!;
        }
        if (same == null) _copies.Add(same = new() { Width = w, Height = h });
        same.Frame = frame; using var surface = SKSurface.Create(new SKImageInfo(w, h, SKColorType.Rgba8888, SKAlphaType.Premul)); var c = surface.Canvas; c.Clear(SKColors.Transparent); c.Scale(w / Size.Width, h / Size.Height); _drawing.Paint(c);
        Pictures.Bytes += w * h * 4L; return same.Image = surface.Snapshot();
    }

    /// <summary>Forgets images that have not been seen since a frame.</summary>
    internal void Forget(long before)
    {
        for (var i = _copies.Count - 1; i >= 0; i--)
            if (_copies[i].Frame < before) { if (_copies[i].Image is { } image) { Pictures.Bytes -= image.Width * image.Height * 4L; image.Dispose(); } _copies.RemoveAt(i); }
    }
}

/// <summary>
/// All pictures by their path, without regard to case: files of resources/, and what others put together. Vector pictures are
/// drawn once into an image of the size shown, and kept while there is room.
/// </summary>
public static partial class Pictures
{
    /// <summary>Asked in turn for a path that no file has: people's heads, clothes, rooms made of layers.</summary>
    public static readonly List<Func<string, Drawing?>> Sources = [Figures.Picture];

    /// <summary>Images may take this much; what has not been seen for longest goes first.</summary>
    public static long Budget { get; set; } = 64 << 20;
    public static long Bytes { get; internal set; }
    /// <summary>Every size is drawn exactly, at once: for single pictures.</summary>
    public static bool Exact { get; set; }

    internal static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.None);

    static readonly Dictionary<string, Picture?> s_pictures = new(StringComparer.OrdinalIgnoreCase);
    static Dictionary<string, float[]>? s_nine;

    [GeneratedRegex("<svg[^>]*? width=\"([\\d.]+)\" height=\"([\\d.]+)\"")] private static partial Regex Head();

    static Dictionary<string, float[]> Nine()
    {
        var d = new Dictionary<string, float[]>(StringComparer.OrdinalIgnoreCase);
        foreach (var l in (Resources.Text("nine", ".tsv") ?? "").Split('\n').Skip(1).Select(l => l.Split('\t'))) if (l.Length > 4) d[l[0]] = [.. l[1..5].Select(n => float.Parse(n, CultureInfo.InvariantCulture))];
        return d;
    }

    /// <summary>The picture of this path, or null; a missing one is told once.</summary>
    public static Picture? Find(string? path)
    {
        if (string.IsNullOrEmpty(path)) return null;
        if (s_pictures.TryGetValue(path, out var known)) return known;
        var drawing = Resources.Find(path, ".svg") is { } file ? File(path, file) : null;
        if (drawing == null) foreach (var source in Sources) if ((drawing = source(path)) != null) break;
        if (drawing == null) Log.Once("Pictures", "no picture " + path);
        return s_pictures[path] = drawing == null ? null : new(path, drawing, (s_nine ??= Nine()).GetValueOrDefault(path));
    }

    public static bool Has(string path) => Resources.Find(path, ".svg") != null || Sources.Any(s => s(path) != null);

    /// <summary>Its own size on the canvas.</summary>
    public static SKSize Size(string? path) => Find(path)?.Size ?? new(100, 100);

    static Drawing? File(string path, string file)
    {
        var text = System.IO.File.ReadAllText(file); var head = Head().Match(text);
        if (new SKSvg().FromSvg(text) is not { } picture) { Log.Error("Pictures", "cannot read " + file); return null; }
        var r = picture.CullRect; var size = head.Success ? new SKSize(Proto.Float(head.Groups[1].Value), Proto.Float(head.Groups[2].Value)) : r.Size;
        return new(size, c => { c.Scale(size.Width / r.Width, size.Height / r.Height); c.Translate(-r.Left, -r.Top); c.DrawPicture(picture); });
    }

    /// <summary>Once a frame: lets images go that nobody has seen for a while, when there are too many.</summary>
    internal static void Tidy()
    {
        for (var age = 600L; Bytes > Budget && age >= 2; age /= 4) foreach (var p in s_pictures.Values) p?.Forget(Scene.Frame - age);
    }

    /// <summary>The part of a picture that is drawn on, for thumbnails of things that lie somewhere on a common canvas.</summary>
    internal static SKRect Ink(Picture p)
    {
        if (s_inks.TryGetValue(p.Path, out var r)) return r;
        var k = 240 / MathF.Max(p.Size.Width, p.Size.Height); using var map = new SKBitmap((int)(p.Size.Width * k) + 1, (int)(p.Size.Height * k) + 1); using (var c = new SKCanvas(map)) { c.Clear(SKColors.Transparent); p.Draw(c, new(0, 0, p.Size.Width * k, p.Size.Height * k), 1); }
        int x0 = map.Width, y0 = map.Height, x1 = 0, y1 = 0;
        for (var y = 0; y < map.Height; y++) for (var x = 0; x < map.Width; x++) if (map.GetPixel(x, y).Alpha > 120) { x0 = Math.Min(x0, x); x1 = Math.Max(x1, x + 1); y0 = Math.Min(y0, y); y1 = Math.Max(y1, y + 1); }
        return s_inks[p.Path] = x1 == 0 ? new(0, 0, p.Size.Width, p.Size.Height) : new(x0 / k, y0 / k, x1 / k, y1 / k);
    }
    static readonly Dictionary<string, SKRect> s_inks = [];
}
