using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// One small picture of an effect at one moment. The box of the effect has its middle at 0 0, y upwards.
/// </summary>
public struct Grain
{
    public float X,
        Y,
        Turn,
        Alpha;

    /// <summary>Units across, on its longer side.</summary>
    public float Size;

    /// <summary>Which of the pictures; how far it is turned on edge, 0 to 1.</summary>
    public int Sprite;
    public float Tilt;
    internal SKColor Colour;

    public void Dye(Colour colour) => Colour = colour.Bytes;
}

/// <summary>
/// A kind of effect: pictures, how many, how long it lasts (0: for ever), and where each of them is at a time. The path
/// knows nothing of the moment before, so an effect costs one drawing and no memory.
/// </summary>
public sealed record EffectKind(string[] Sprites, int Count, float Lasts, EffectKind.Path Where)
{
    public delegate void Path(ref Grain g, in Field f, int i, float t);

    /// <summary>The box, and a number from 0 to 1 that belongs to a grain and to what it is asked for.</summary>
    public readonly record struct Field(float Width, float Height, int Count, int Seed)
    {
        public float Any(int i, int what)
        {
            var h = (uint)i * 0x9E3779B1 ^ (uint)what * 0x85EBCA6B ^ (uint)Seed * 0xC2B2AE35;
            h = (h ^ h >> 16) * 0x85EBCA6B;
            h = (h ^ h >> 13) * 0xC2B2AE35;
            h ^= h >> 16;
            return (h >> 8) / (float)(1 << 24);
        }

        public float Any(int i, int what, float low, float high) => low + (high - low) * Any(i, what);
    }

    /// <summary>Adds its light to what is beneath.</summary>
    public bool Light { get; init; }

    /// <summary>
    /// Hundreds of grey pictures close together, for which there is a faster way: <see cref="Stamper"/>.
    /// </summary>
    public bool Dense { get; init; }

    /// <summary>Seen only where the object's picture is.</summary>
    public bool Inside { get; init; }

    /// <summary>Stays inside the box, whose corners are this round; below 0 it flies where it likes.</summary>
    public float Round { get; init; } = -1;
}

/// <summary>Shows an effect on an object, all over the screen if that has no size.</summary>
public sealed class Effect(EffectKind how, string[]? sprites = null, int count = 0, int seed = 0) : View
{
    readonly EffectKind _how = how;
    readonly string[] _sprites = sprites ?? how.Sprites;
    readonly int _seed = seed;
    readonly SKRect[] _cells = new SKRect[count > 0 ? count : how.Count];
    readonly SKRotationScaleMatrix[] _places = new SKRotationScaleMatrix[count > 0 ? count : how.Count];
    readonly SKColor[] _colours = new SKColor[count > 0 ? count : how.Count];

    /// <summary>Game time of its beginning.</summary>
    public double Began { get; private set; } = Scene.Time;

    /// <summary>Begins anew after a while.</summary>
    public bool Loops { get; init; }

    /// <summary>Seconds from its beginning to its end; 0 without one.</summary>
    public float Lasts { get; init; } = how.Lasts;

    /// <summary>Boxes on the canvas in which no grain is seen.</summary>
    internal Rect[] Spared = [];

    /// <summary>A grain has faded away when its middle is so near to such a box, and begins to so much earlier.</summary>
    const float SparedRim = 24;
    const float SparedFade = 45;

    const float EndingSeconds = .5f;

    public void Restart() => Began = Scene.Time;

    public override bool Moves => Loops || Lasts <= 0 || Scene.Time - Began < Lasts;
    public bool Inside => _how.Inside;
    public override float Reach => _how.Round >= 0 ? 0 : 1500;
    public override bool Tints => true;

    /// <summary>At a grain without any size the canvas gives up, and all that follow it would be missing.</summary>
    const float LeastScale = .001f;

    static readonly SKPaint s_paint = new() { IsAntialias = true };

    Atlas? _atlas;
    float _dots;

    public override void Draw(SKCanvas c, Node node)
    {
        var t = (float)(Scene.Time - Began);
        if (Loops && Lasts > 0)
            t %= Lasts;
        if (t < 0 || Lasts > 0 && t >= Lasts)
            return;
        var size = node.Size == default ? new(Scene.Width, Scene.Height) : node.Size;
        var f = new EffectKind.Field(size.X, size.Y, _cells.Length, _seed);
        var dots = Painter.Dots(c);
        if (_atlas == null || dots != _dots)
        {
            _atlas = Atlas.Of(_sprites, dots);
            _dots = dots;
        }
        if (_atlas is not { } atlas)
            return;
        var tint = node.Hue;
        var strength = Painter.Strength * Ending(t);
        var middle = Spared.Length > 0 ? node.Screen : default;
        for (var i = 0; i < _cells.Length; i++)
        {
            var g = new Grain
            {
                Alpha = 1,
                Colour = SKColors.White,
                Sprite = i % _sprites.Length,
                Size = 50,
            };
            _how.Where(ref g, f, i, t);
            if (Spared.Length > 0)
                g.Alpha *= SeenAt(middle.X + g.X, -middle.Y - g.Y);
            var alpha = g.Alpha * tint.Alpha * strength;
            var cell = _cells[i] = atlas.Cell(g.Sprite, g.Tilt);
            var k = MathF.Max(LeastScale, alpha <= 0 ? 0 : g.Size / atlas.Longest(g.Sprite));
            _places[i] = SKRotationScaleMatrix.CreateDegrees(k, -g.Turn, g.X, -g.Y, cell.Width / 2, cell.Height / 2);
            _colours[i] = Painter.Tinted(g.Colour, tint).WithAlpha(Colour.Byte(alpha));
        }
        s_paint.BlendMode = _how switch
        {
            { Light: true } => SKBlendMode.Plus,
            { Inside: true } => SKBlendMode.SrcATop,
            _ => SKBlendMode.SrcOver,
        };
        c.Save();
        if (_how.Round >= 0)
        {
            using var box = new SKRoundRect(SKRect.Inflate(node.Box, -9, -9), _how.Round, _how.Round);
            c.ClipRoundRect(box, SKClipOperation.Intersect, true);
        }
        if (_how.Dense && People.Raster.Fits(c))
            Stamper.Draw(c, atlas.Pixels, _cells, _places, _colours, s_paint);
        else
            c.DrawAtlas(atlas.Image, _cells, _places, _colours, SKBlendMode.Modulate, Pictures.Smooth, s_paint);
        c.Restore();
    }

    /// <summary>What would go on for ever fades away before it is ended, from 1 to 0.</summary>
    float Ending(float t) => _how.Lasts > 0 || Lasts <= 0 ? 1 : Math.Clamp((Lasts - t) / EndingSeconds, 0, 1);

    /// <summary>0 in a spared box, 1 well away from all of them.</summary>
    float SeenAt(float x, float y)
    {
        var nearest = float.MaxValue;
        foreach (var box in Spared)
        {
            var beside = MathF.Max(box.Left - x, x - box.Right);
            var above = MathF.Max(box.Top - y, y - box.Bottom);
            nearest = MathF.Min(nearest, MathF.Max(beside, above));
        }
        return Math.Clamp((nearest - SparedRim) / SparedFade, 0, 1);
    }

    /// <summary>All pictures of an effect on one sheet, each also in eight steps on its way to its edge.</summary>
    sealed class Atlas
    {
        const int Steps = 8;
        static readonly Dictionary<(string, int), Atlas?> s_all = [];

        public required SKImage Image;
        SKRect[] _cells;
        float[] _longest;

        public SKRect Cell(int sprite, float tilt) =>
            _cells[sprite * Steps + Math.Clamp((int)(tilt * Steps), 0, Steps - 1)];

        public float Longest(int sprite) => _longest[sprite];

        public Stamper.Source Pixels => field ??= ReadPixels();

        Stamper.Source ReadPixels()
        {
            using var pixels = Image.PeekPixels();
            return new(pixels.GetPixelSpan<uint>().ToArray(), pixels.RowBytes / sizeof(uint));
        }

        /// <summary>Null while a worker makes it.</summary>
        public static Atlas? Of(string[] sprites, float dots)
        {
            var k = Math.Clamp((int)MathF.Ceiling(dots * 2), 1, 4);
            var key = (sprites.Length == 1 ? sprites[0] : string.Join(' ', sprites), k);
            if (s_all.TryGetValue(key, out var known) && (known != null || !Pictures.Exact))
                return known;
            var pictures = Array.ConvertAll(sprites, s => Pictures.Find(s));
            if (Pictures.Exact)
                return s_all[key] = Make(pictures, k / 2f);
            s_all[key] = null;
            Pictures.Work(() =>
            {
                var made = Make(pictures, k / 2f);
                return () => s_all[key] = made;
            });
            return null;
        }

        static Atlas Make(Picture?[] pictures, float scale)
        {
            const int gap = 2;
            var sizes = Array.ConvertAll(pictures, p => p?.Size ?? new(10, 10));
            var cells = new SKRect[pictures.Length * Steps];
            var width = sizes.Max(s => s.Width) * scale * Steps + gap * (Steps + 1);
            var height = sizes.Sum(s => s.Height * scale + gap) + gap;
            using var surface = SKSurface.Create(
                new SKImageInfo((int)width + 1, (int)height + 1, SKImageInfo.PlatformColorType, SKAlphaType.Premul)
            );
            var c = surface.Canvas;
            c.Clear(SKColors.Transparent);
            float y = gap;
            for (var i = 0; i < pictures.Length; i++)
            {
                float x = gap,
                    w = sizes[i].Width * scale,
                    h = sizes[i].Height * scale;
                using var flat = pictures[i]?.Make((int)MathF.Ceiling(w), (int)MathF.Ceiling(h));
                for (var s = 0; s < Steps; s++)
                {
                    var box = SKRect.Create(x, y, w * MathF.Max(.1f, MathF.Cos(s * MathF.PI / 2 / Steps)), h);
                    cells[i * Steps + s] = box;
                    if (flat != null)
                        c.DrawImage(flat, box, Pictures.Smooth);
                    x += w + gap;
                }
                y += h + gap;
            }
            return new()
            {
                Image = surface.Snapshot(),
                _cells = cells,
                _longest = Array.ConvertAll(sizes, s => MathF.Max(s.Width, s.Height) * scale),
            };
        }
    }
}

/// <summary>
/// Begins the effect when its object is shown, and takes the object away at its end if it is there for nothing else.
/// </summary>
sealed class EffectLife : Component
{
    /// <summary>So often an effect that spares words looks where they are.</summary>
    const float LookSeconds = .25f;

    public bool Leaves;
    public bool SparesWords;

    protected internal override void Shown()
    {
        if (Node.View is not Effect e)
            return;
        e.Restart();
        if (SparesWords)
        {
            Cancel(FindWords);
            Every(LookSeconds, FindWords, 0);
        }
        if (Leaves && e.Lasts > 0 && !e.Loops)
        {
            Cancel(Node.Remove);
            After(e.Lasts, Node.Remove);
        }
    }

    void FindWords()
    {
        if (Node is { Shown: true, View: Effect { Moves: true } effect })
            effect.Spared = [.. WordsInSight.All().Select(words => words.Box)];
        else
            Cancel(FindWords);
    }
}
