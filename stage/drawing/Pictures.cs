using System.Collections.Concurrent;
using System.Numerics;
using System.Text.RegularExpressions;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// All pictures by their path, without regard to case: files of resources/, and what others put together. Vector
/// pictures are drawn once into an image of the size shown, and kept while there is room. A few are drawn at once; when
/// many are new, workers draw them and they appear a moment later.
/// </summary>
public static partial class Pictures
{
    /// <summary>Asked in turn for a path that no file has: people's heads, clothes, rooms made of layers.</summary>
    public static readonly List<Func<string, Drawing?>> Sources = [Figures.Picture];

    /// <summary>Images may take this much; what has not been seen for longest goes first.</summary>
    public static long Budget { get; set; } = 64 << 20;

    /// <summary>What has not been seen for so many frames, ten minutes, goes even while there is room.</summary>
    internal const long StaleFrames = 36_000;
    const int FramesBetweenSweeps = 600;

    static long s_sweptIn;

    /// <summary>What all images take at the moment.</summary>
    public static long Bytes { get; internal set; }

    /// <summary>Everything is drawn at once and exactly: for single pictures, plays and tests.</summary>
    public static bool Exact { get; set; }

    internal static readonly SKSamplingOptions Smooth = new(SKFilterMode.Linear, SKMipmapMode.None);

    static readonly Dictionary<string, Picture> s_pictures = new(StringComparer.OrdinalIgnoreCase);
    static Dictionary<string, float[]>? s_nine;

    // ---------------------------------------------------------------- workers

    static readonly ConcurrentQueue<Action> s_done = new();
    static int s_waiting;

    /// <summary>Time that this frame has spent on drawing new images.</summary>
    internal static TimeSpan Spent;

    /// <summary>The picture that is being drawn is left to the workers, however much time the frame has.</summary>
    internal static bool MayBeLate;
    internal static bool HasTime => Exact || (!MayBeLate && Spent.TotalMilliseconds < 3);

    /// <summary>Some pictures are still being drawn.</summary>
    public static bool Waiting => s_waiting > 0 || IsCoarse;

    /// <summary>Something large was drawn in a hurry and wants to be drawn again.</summary>
    internal static bool IsCoarse;

    /// <summary>
    /// Makes something beside the game; what it returns runs on the game's own thread before the next drawing.
    /// </summary>
    internal static void Work(Func<Action> make)
    {
        s_waiting++;
        ThreadPool.QueueUserWorkItem(_ =>
        {
            try
            {
                s_done.Enqueue(make());
            }
            catch (Exception e)
            {
                Log.Error("Pictures", e.ToString());
                s_done.Enqueue(static () => { });
            } // it stays unseen
        });
    }

    /// <summary>
    /// Once a frame: takes over what workers have made, and lets images go that nobody has seen for a while when there
    /// are too many.
    /// </summary>
    internal static void Tidy()
    {
        Spent = default;
        IsCoarse = false;
        while (s_done.TryDequeue(out var done))
        {
            s_waiting--;
            done();
        }
        for (var age = 600L; Bytes > Budget && age >= 2; age /= 4)
            Forget(age);

        if (Scene.Frame - s_sweptIn < FramesBetweenSweeps)
            return;

        s_sweptIn = Scene.Frame;
        Forget(StaleFrames);
    }

    static void Forget(long age)
    {
        foreach (var picture in s_pictures.Values)
            picture.Forget(Scene.Frame - age);
    }

    // ---------------------------------------------------------------- finding

    [GeneratedRegex("<svg[^>]*? width=\"([\\d.]+)\" height=\"([\\d.]+)\"")]
    private static partial Regex Head();

    static Dictionary<string, float[]> Nine()
    {
        var d = new Dictionary<string, float[]>(StringComparer.OrdinalIgnoreCase);
        foreach (var line in (Resources.Text("nine", ".tsv") ?? "").Split('\n').Skip(1))
            if (line.Split('\t') is { Length: > 4 } l)
                d[l[0]] = [.. l[1..5].Select(Proto.Float)];
        return d;
    }

    /// <summary>
    /// The picture of this path, or null for none. In place of a missing one stands a soft shape, and the log says so
    /// once.
    /// </summary>
    public static Picture? Find(string? path)
    {
        if (string.IsNullOrEmpty(path))
            return null;
        if (s_pictures.TryGetValue(path, out var known) && (known.Asked < 0 || known.Asked == Sources.Count))
            return known;
        var drawing = Look(path);
        if (drawing == null)
            Log.Once("Pictures", "no picture " + path);
        return s_pictures[path] = new(path, drawing ?? s_missing, (s_nine ??= Nine()).GetValueOrDefault(path))
        {
            Asked = drawing == null ? Sources.Count : -1,
        };
    }

    static readonly Drawing s_missing = new(
        new(100, 100),
        c =>
        {
            using var p = new SKPaint { IsAntialias = true, Color = new(0xC9, 0xB6, 0xE8, 90) };
            c.DrawRoundRect(new(4, 4, 96, 96), 24, 24, p);
        }
    );

    static Drawing? Look(string path)
    {
        if (Resources.Find(path, ".svg") is { } file)
            return Of(file);
        foreach (var source in Sources)
            if (source(path) is { } drawing)
                return drawing;
        return null;
    }

    /// <summary>Whether a picture of this path exists.</summary>
    public static bool Has(string path) => Look(path) != null;

    /// <summary>Its own size on the canvas.</summary>
    public static SKSize Size(string? path) => Find(path)?.Size ?? new(100, 100);

    /// <summary>The same as objects have it.</summary>
    public static Vector2 Extent(string? path) => new(Size(path).Width, Size(path).Height);

    static Drawing Of(string file)
    {
        Span<byte> start = stackalloc byte[400];
        using (var f = File.OpenRead(file))
            start = start[..f.Read(start)];
        var head = Head().Match(System.Text.Encoding.UTF8.GetString(start));
        if (!head.Success)
            Log.Error("Pictures", $"{file} does not say how large it is");
        var size = head.Success
            ? new SKSize(Proto.Float(head.Groups[1].Value), Proto.Float(head.Groups[2].Value))
            : new(100, 100);
        return new(size, c => new Svg(File.ReadAllText(file)).Draw(c))
        {
            AnyThread = true,
            Rim = start.IndexOf("overflow=\"visible\""u8) > 0 ? Picture.Overhang : 0,
        };
    }

    /// <summary>
    /// The part of a picture that is drawn on, for thumbnails of things that lie somewhere on a common canvas.
    /// Null while a worker looks for it.
    /// </summary>
    internal static SKRect? Ink(Picture picture)
    {
        if (s_inks.TryGetValue(picture.Path, out var known) && (known != null || !Exact))
            return known;
        if (Exact || !picture.AnyThread)
            return s_inks[picture.Path] = FindInk(picture);

        Work(() =>
        {
            var ink = FindInk(picture);
            return () => s_inks[picture.Path] = ink;
        });
        return s_inks[picture.Path] = null;
    }

    static SKRect FindInk(Picture p)
    {
        float left = p.Size.Width * p.Rim,
            top = p.Size.Height * p.Rim,
            k = 240 / MathF.Max(p.Size.Width, p.Size.Height);
        using var image = p.Make((int)((p.Size.Width + 2 * left) * k), (int)((p.Size.Height + 2 * top) * k));
        using var map = SKBitmap.FromImage(image);
        var ink = Inked(map);
        return ink.Right == 0
            ? new(0, 0, p.Size.Width, p.Size.Height)
            : new(ink.Left / k - left, ink.Top / k - top, ink.Right / k - left, ink.Bottom / k - top);
    }

    /// <summary>The box around all pixels that are more than a faint shadow; its right edge is 0 without any.</summary>
    static SKRectI Inked(SKBitmap map)
    {
        const int faint = 120;
        var pixels = map.Pixels;
        var width = map.Width;
        var ink = new SKRectI(map.Width, map.Height, 0, 0);
        for (var y = 0; y < map.Height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                if (pixels[y * width + x].Alpha <= faint)
                    continue;
                ink.Left = Math.Min(ink.Left, x);
                ink.Right = Math.Max(ink.Right, x + 1);
                ink.Top = Math.Min(ink.Top, y);
                ink.Bottom = Math.Max(ink.Bottom, y + 1);
            }
        }
        return ink;
    }

    static readonly Dictionary<string, SKRect?> s_inks = [];
}
