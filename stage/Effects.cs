/*
 * Draws effects made of many small pictures, such as confetti, snow or rays, each effect in one
 * call on the canvas. A kind pairs its pictures with a path function, and that function works out
 * a grain's place, size, turn and alpha from its index, a seed and the seconds since the
 * beginning. On each drawing the view fills three parallel arrays from the path and hands them to
 * DrawAtlas with a shared sheet of the pictures. The sheet may still be in the making on a worker,
 * and until it is there nothing is drawn. Templates and code get their effects by name from one
 * table, and a small component restarts an effect when its object is shown and can remove the
 * object at the end.
 */
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>One small picture of an effect at one moment. The box of the effect has its middle at 0 0, y upwards.</summary>
public struct Grain
{
    /// <summary>
    /// Turn is in degrees, counter-clockwise on the screen, since Draw negates it along with Y.
    /// Alpha may leave 0 to 1, because Draw clamps it after multiplying in the object's own.
    /// </summary>
    public float X, Y, Turn, Alpha;
    /// <summary>Units across, on its longer side.</summary>
    public float Size;
    /// <summary>Which of the pictures; how far it is turned on edge, 0 to 1.</summary>
    public int Sprite; public float Tilt;
    /// <summary>
    /// Multiplied into the picture, so white leaves it as it is. Its own alpha is not read; only
    /// the field Alpha counts.
    /// </summary>
    public SKColor Colour;
}

/// <summary>
/// A kind of effect: pictures, how many, how long it lasts (0: for ever), and where each of them is at a time. The path knows
/// nothing of the moment before, so an effect costs one drawing and no memory.
/// </summary>
public sealed record EffectKind(string[] Sprites, int Count, float Lasts, EffectKind.Path Where)
{
    /// <summary>
    /// Draw calls this for each grain with t in seconds since the beginning. The grain arrives with
    /// alpha 1, white, size 50 and sprite i modulo the number of pictures, so a path sets only what
    /// differs.
    /// </summary>
    public delegate void Path(ref Grain g, in Field f, int i, float t);

    /// <summary>The box, and a number from 0 to 1 that belongs to a grain and to what it is asked for.</summary>
    public readonly record struct Field(float Width, float Height, int Count, int Seed)
    {
        /// <summary>
        /// A hash and not a draw: the same grain, question and seed give the same number on every
        /// frame, which is what keeps a grain on its path. A path that adds its cycle to the
        /// question gets a new number each time round.
        /// </summary>
        public float Any(int i, int what)
        {
            var h = (uint)i * 0x9E3779B1 ^ (uint)what * 0x85EBCA6B ^ (uint)Seed * 0xC2B2AE35; h = (h ^ h >> 16) * 0x85EBCA6B;
            h = (h ^ h >> 13) * 0xC2B2AE35; h ^= h >> 16;
            // The upper 24 bits fit a float exactly, so the result reaches 0 but never 1.
            return (h >> 8) / (float)(1 << 24);
        }
        public float Any(int i, int what, float low, float high) => low + (high - low) * Any(i, what);
    }

    /// <summary>Adds its light to what is beneath.</summary>
    public bool Light { get; init; }
    /// <summary>Seen only where the object's picture is.</summary>
    public bool Inside { get; init; }
    /// <summary>Stays inside the box, whose corners are this round; below 0 it flies where it likes.</summary>
    public float Round { get; init; } = -1;
}

/// <summary>Shows an effect on an object, all over the screen if that has no size.</summary>
public sealed class Effect(string kind, EffectKind how, string[]? sprites = null, int count = 0, int seed = 0) : View
{
    readonly EffectKind _how = how; readonly string[] _sprites = sprites ?? how.Sprites; readonly int _seed = seed;
    /// <summary>
    /// The three arrays run parallel, one entry for each grain, because DrawAtlas needs them
    /// equally long. They are refilled on each drawing instead of being allocated anew. A count of
    /// 0 or less takes the kind's own.
    /// </summary>
    readonly SKRect[] _cells = new SKRect[count > 0 ? count : how.Count];
    readonly SKRotationScaleMatrix[] _places = new SKRotationScaleMatrix[count > 0 ? count : how.Count];
    readonly SKColor[] _colours = new SKColor[count > 0 ? count : how.Count];

    public string Kind { get; } = kind;
    /// <summary>Game time of its beginning.</summary>
    public double Began { get; private set; } = Scene.Time;
    /// <summary>Begins anew after a while.</summary>
    public bool Loops { get; init; }
    public float Lasts => _how.Lasts;

    /// <summary>
    /// Moving the beginning is enough, since the paths depend on nothing but the time passed.
    /// </summary>
    public void Restart() => Began = Scene.Time;

    /// <summary>
    /// Ends at the same moment at which Draw stops drawing; a looping or endless effect has no such
    /// moment.
    /// </summary>
    public override bool Moves => Loops || _how.Lasts <= 0 || Scene.Time - Began < _how.Lasts;
    public bool Inside => _how.Inside;
    /// <summary>
    /// With a round of 0 or more Draw clips to the box, so nothing reaches beyond it.
    /// </summary>
    public override float Reach => _how.Round >= 0 ? 0 : 1500;
    public override bool Tints => true;

    /// <summary>
    /// Shared by all effects, so Draw must set the blend mode each time before using it.
    /// </summary>
    static readonly SKPaint s_paint = new() { IsAntialias = true };

    /// <summary>
    /// The sheet in use, null until it is ready, and the resolution it was asked for.
    /// </summary>
    Atlas? _atlas; float _dots;

    public override void Draw(SKCanvas c, Node node)
    {
        // A looping effect of 5 seconds stands at 2 after 12. Endless kinds are not wrapped; their
        // paths repeat by themselves.
        var t = (float)(Scene.Time - Began); if (Loops && _how.Lasts > 0) t %= _how.Lasts;
        if (t < 0 || _how.Lasts > 0 && t >= _how.Lasts) return;
        var size = node.Size == default ? new(Scene.Width, Scene.Height) : node.Size;
        var f = new EffectKind.Field(size.X, size.Y, _cells.Length, _seed);
        // Asked again on each drawing while the sheet is null, and once more when the resolution
        // changes. Time runs on meanwhile, so an effect that had to wait does not start at its
        // first moment.
        var dots = Painter.Dots(c); if (_atlas == null || dots != _dots) { _atlas = Atlas.Of(_sprites, dots); _dots = dots; }
        if (_atlas is not { } atlas) return;
        var tint = node.Hue; var strength = Painter.Strength;
        for (var i = 0; i < _cells.Length; i++)
        {
            var g = new Grain { Alpha = 1, Colour = SKColors.White, Sprite = i % _sprites.Length, Size = 50 }; _how.Where(ref g, f, i, t);
            var alpha = Math.Clamp(g.Alpha * tint.Alpha * strength, 0, 1); var cell = _cells[i] = atlas.Cell(g.Sprite, g.Tilt);
            // The sheet's pixels become units here: a picture 150 pixels long with size 50 gets
            // the scale 1/3. An unseen grain gets 0 but keeps its entry, as the arrays have a
            // fixed length.
            var k = alpha <= 0 ? 0 : g.Size / atlas.Longest(g.Sprite);
            // The anchor is the middle of the cell, so a tilted, narrower cell still turns about
            // its centre. Y and turn change sign because the canvas counts y downwards.
            _places[i] = SKRotationScaleMatrix.CreateDegrees(k, -g.Turn, g.X, -g.Y, cell.Width / 2, cell.Height / 2);
            // A tint above 1 is cut to 1, otherwise the product could pass 255 and wrap in the
            // byte.
            _colours[i] = new((byte)(g.Colour.Red * MathF.Min(1, tint.Red)), (byte)(g.Colour.Green * MathF.Min(1, tint.Green)), (byte)(g.Colour.Blue * MathF.Min(1, tint.Blue)), (byte)(alpha * 255));
        }
        // Plus adds light, and SrcATop paints only where something is already drawn beneath. If a
        // kind sets both, Light wins. Save and Restore keep the clip of the next line from
        // outlasting this effect.
        s_paint.BlendMode = _how.Light ? SKBlendMode.Plus : _how.Inside ? SKBlendMode.SrcATop : SKBlendMode.SrcOver; c.Save();
        if (_how.Round >= 0) { using var box = new SKRoundRect(SKRect.Inflate(node.Box, -9, -9), _how.Round, _how.Round); c.ClipRoundRect(box, SKClipOperation.Intersect, true); }
        // Modulate multiplies each picture by its colour. Grains are painted in the order of their
        // index, so later ones cover earlier ones.
        c.DrawAtlas(atlas.Image, _cells, _places, _colours, SKBlendMode.Modulate, Pictures.Smooth, s_paint); c.Restore();
    }

    /// <summary>All pictures of an effect on one sheet, each also in eight steps on its way to its edge.</summary>
    sealed class Atlas
    {
        const int Steps = 8;
        /// <summary>
        /// One sheet for each set of pictures and resolution, shared by all effects that use them.
        /// A null entry means that the sheet has been ordered but is not there yet.
        /// </summary>
        static readonly Dictionary<(string, int), Atlas?> s_all = [];

        public required SKImage Image;
        SKRect[] _cells; float[] _longest;

        /// <summary>
        /// Cells lie picture by picture, eight to each: picture 2 at tilt .5 is cell 2 * 8 + 4 =
        /// 20. Tilt 1 would give step 8 and is held at 7.
        /// </summary>
        public SKRect Cell(int sprite, float tilt) => _cells[sprite * Steps + Math.Clamp((int)(tilt * Steps), 0, Steps - 1)];
        public float Longest(int sprite) => _longest[sprite];

        /// <summary>Null while a worker makes it.</summary>
        public static Atlas? Of(string[] sprites, float dots)
        {
            // Resolution in half steps, so that similar ones share a sheet: 1.2 dots give k = 3
            // and a scale of 1.5. The scale stays within .5 and 2.
            var k = Math.Clamp((int)MathF.Ceiling(dots * 2), 1, 4);
            var key = (sprites.Length == 1 ? sprites[0] : string.Join(' ', sprites), k);
            // A null entry is normally returned as it is, so the caller waits. With Pictures.Exact
            // it is not accepted, and the sheet is made on the spot.
            if (s_all.TryGetValue(key, out var known) && (known != null || !Pictures.Exact)) return known;
            var pictures = Array.ConvertAll(sprites, s => Pictures.Find(s)); if (Pictures.Exact) return s_all[key] = Make(pictures, k / 2f);
            // The null goes in before the work starts, so the next drawing finds it and does not
            // order the sheet a second time. The worker only builds; the entry is written by the
            // function it hands back.
            s_all[key] = null; Pictures.Work(() => { var made = Make(pictures, k / 2f); return () => s_all[key] = made; }); return null;
        }

        static Atlas Make(Picture?[] pictures, float scale)
        {
            // A picture that was not found keeps an empty place of 10 by 10, so the indices of the
            // others stay right. The gap keeps smoothing at a cell's edge from picking up its
            // neighbour.
            const int gap = 2; var sizes = Array.ConvertAll(pictures, p => p?.Size ?? new(10, 10)); var cells = new SKRect[pictures.Length * Steps];
            // Room for eight cells of the widest picture at full width: 40 units at scale 1 need
            // 40 * 8 + 2 * 9 = 338 pixels.
            var width = sizes.Max(s => s.Width) * scale * Steps + gap * (Steps + 1); var height = sizes.Sum(s => s.Height * scale + gap) + gap;
            using var surface = SKSurface.Create(new SKImageInfo((int)width + 1, (int)height + 1, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
            var c = surface.Canvas; c.Clear(SKColors.Transparent); float y = gap;
            for (var i = 0; i < pictures.Length; i++)
            {
                float x = gap, w = sizes[i].Width * scale, h = sizes[i].Height * scale;
                using var flat = pictures[i]?.Make((int)MathF.Ceiling(w), (int)MathF.Ceiling(h));
                for (var s = 0; s < Steps; s++)
                {
                    // The width shrinks with the cosine of the tilt: step 0 is full, step 4 about
                    // .71 and step 7 about .2 of it.
                    var box = SKRect.Create(x, y, w * MathF.Max(.1f, MathF.Cos(s * MathF.PI / 2 / Steps)), h); cells[i * Steps + s] = box;
                    if (flat != null) c.DrawImage(flat, box, Pictures.Smooth); x += w + gap;
                }
                y += h + gap;
            }
            return new() { Image = surface.Snapshot(), _cells = cells, _longest = Array.ConvertAll(sizes, s => MathF.Max(s.Width, s.Height) * scale) };
        }
    }
}

/// <summary>Begins the effect when its object is shown, and takes the object away at its end if it is there for nothing else.</summary>
sealed class EffectLife : Component
{
    /// <summary>
    /// Whether the object goes when its effect ends; looping and endless effects have no end and
    /// keep it.
    /// </summary>
    public bool Leaves;
    protected internal override void Shown()
    {
        if (Node.View is not Effect e) return;
        // The old timer is cancelled first. Otherwise an object shown again would be removed at
        // the end of its earlier run, in the middle of the new one.
        e.Restart(); if (Leaves && e.Lasts > 0 && !e.Loops) { Cancel(Node.Remove); After(e.Lasts, Node.Remove); }
    }
}

/// <summary>Confetti, snow, petals and light: many small pictures that fly, in one drawing.</summary>
public static class Effects
{
    const float Tau = MathF.Tau;

    /// <summary>Shows an effect in the middle of an object, above all in it, and takes it away at its end.</summary>
    public static Node Burst(string kind, Node over, params string[] sprites)
    {
        // Small objects still get a box of 300 by 300, since many paths measure their flight by
        // it. With no sprites given, null lets the kind use its own.
        var n = new Node { Size = System.Numerics.Vector2.Max(over.Size, new(300, 300)), View = Make(kind, sprites.Length > 0 ? sprites : null) };
        n.Add(new EffectLife { Leaves = true }); return over.Add(n);
    }

    /// <summary>
    /// Null for an unknown kind. Seed 0 stands for a random one from 1 to 9998, taken from
    /// Draw.Loose so that the game's own draws stay the same.
    /// </summary>
    public static Effect? Make(string kind, string[]? sprites = null, int count = 0, int seed = 0, bool loops = false) =>
        Kinds.TryGetValue(kind, out var how) ? new(kind, how, sprites, count, seed == 0 ? Draw.Loose.Next(1, 9999) : seed) { Loops = loops } : null;

    /// <summary>&lt;effect kind="snow"/&gt;, with sprites, count, seed and loop if they differ; leaves="1" removes the object at the end.</summary>
    internal static View Make(Proto p)
    {
        var kind = p["kind"] ?? "";
        if (Make(kind, p["sprites"]?.Split(' '), (int)p.Number("count"), (int)p.Number("seed"), p["loop"] != null) is { } e) return e;
        Templates.Fault($"{p.Place}: no effect {kind}"); return new Effect(kind, new([], 0, .01f, static (ref _, in _, _, _) => { }));
    }

    /// <summary>
    /// Pictures are dealt out in turn, so naming one several times raises its share: one snowflake
    /// in four is snow_0. Snow, water and shine also go by a picture's position, so sprites given
    /// in their place must keep the order.
    /// </summary>
    public static readonly Dictionary<string, EffectKind> Kinds = new()
    {
        ["confetti"] = new(["ui/confetti_0", "ui/confetti_1", "ui/confetti_2", "ui/confetti_3", "ui/confetti_4"], 200, 5, Confetti),
        ["paper"] = new(["ui/confetti_0", "ui/confetti_1", "ui/confetti_2", "ui/confetti_3"], 90, 0, Falling),
        ["petals"] = new(["ui/petal_0", "ui/petal_1", "ui/petal_2"], 46, 0, Falling),
        ["leaves"] = new(["ui/leaf"], 24, 0, Falling),
        ["snow"] = new(["ui/snow_0", "ui/snow_1", "ui/snow_1", "ui/snow_1"], 110, 0, Snow),
        ["rain"] = new(["ui/rain"], 120, 0, Rain),
        ["water"] = new(["ui/tear", "ui/snow_1"], 90, 0, Water),
        ["tears"] = new(["ui/tear"], 8, 0, Tears),
        ["sparkles"] = new(["ui/sparkle"], 16, 0, Twinkle),
        ["flash"] = new(["ui/flash"], 1, .3f, Flash),
        ["glow"] = new(["ui/burst"], 1, .9f, Glow),
        ["hearts"] = new(["ui/love", "ui/love_small"], 18, 0, Rising),
        ["notes"] = new(["ui/note_0", "ui/note_1"], 10, 0, Rising),
        ["coins"] = new(["icon_14"], 26, 1.5f, Fountain),
        ["stars"] = new(["ui/star", "ui/sparkle"], 22, .9f, Ring),
        ["fireworks"] = new(["ui/snow_1"], 320, 0, Fireworks) { Light = true },
        ["rays"] = new(["ui/burst"], 2, 0, Rays) { Light = true },
        ["gleam"] = new(["ui/gleam"], 1, 0, Gleam) { Inside = true },
        ["shine"] = new(["ui/rays", "ui/gleam", "ui/sparkle"], 10, 0, Shine) { Round = 36 },
    };

    /// <summary>Spreads many over 0 to 1 without lumps.</summary>
    static float Even(int i) => i * .618034f % 1;

    /// <summary>0 at both ends of a life, 1 in between.</summary>
    static float Fade(float part, float end = .2f) => Math.Clamp(MathF.Min(part, 1 - part) / end, 0, 1);

    static void Tumble(ref Grain g, float turns)
    {
        // Turns of 0 show the edge (tilt 1), .25 half of it and .5 the full face (tilt 0). The
        // double remainder brings negative turns into range, -.25 to .75. The colour is
        // overwritten, down to 205 on edge.
        g.Tilt = MathF.Abs((turns % 1 + 1) % 1 * 2 - 1); var light = (byte)(255 - 50 * g.Tilt); g.Colour = new(light, light, light);
    }

    /// <summary>Two cannons shoot from the sides, then paper drifts down.</summary>
    static void Confetti(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        // Even grains start at the left, odd ones at the right, each up to a quarter of a second
        // late and unseen until then.
        var side = i % 2 * 2 - 1; t -= f.Any(i, 1) * .25f; if (t < 0) { g.Alpha = 0; return; }
        // The way covered under air drag, which nears 1 / drag. Multiplied by drag below, it nears
        // 1, so the random factors there are the full distances of the throw.
        const float drag = 2.2f; var gone = (1 - MathF.Exp(-drag * t)) / drag; var falls = f.Any(i, 2, 380, 820);
        var sway = f.Any(i, 3, 40, 110) * MathF.Min(1, t);
        g.X = side * f.Width * .52f - side * f.Any(i, 4, .1f, 1.05f) * f.Width * drag * gone + sway * MathF.Sin(t * f.Any(i, 5, 2, 4) + i);
        // Starts upwards and slows until the piece sinks steadily at falls units a second.
        g.Y = -f.Height * .12f + (f.Any(i, 6, .12f, .62f) * f.Height * drag + falls) * gone - falls * t;
        g.Size = f.Any(i, 7, 46, 92); g.Turn = f.Any(i, 8) * 360 + t * f.Any(i, 9, -200, 200);
        // Fading is over at 4.6 seconds of a grain's own time. With the longest delay that is
        // 4.85, just before the kind ends at 5.
        Tumble(ref g, f.Any(i, 10) + t * f.Any(i, 11, .5f, 1.6f)); g.Alpha = Math.Clamp((4.6f - t) * 1.4f, 0, 1);
    }

    static void Falling(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        // The fraction is the way from top to bottom, the whole part counts the falls and picks a
        // new column for each. Even spreads the grains, so the box is already full at the start.
        var speed = f.Any(i, 1, .1f, .2f); var way = (t * speed + Even(i)) % 1; var cycle = (int)(t * speed + Even(i));
        g.Y = f.Height * (.54f - 1.08f * way);
        g.X = f.Width * (f.Any(i, 3 + cycle) * 1.2f - .6f) + 70 * MathF.Sin(t * f.Any(i, 4, .8f, 1.7f) + i) - way * 160;
        g.Size = f.Any(i, 5, 46, 84); g.Turn = 40 * MathF.Sin(t * .9f + i) + f.Any(i, 6) * 360;
        // Faded out at both ends, which hides the jump from the foot back to the top.
        Tumble(ref g, f.Any(i, 7) + t * f.Any(i, 8, .2f, .6f)); g.Alpha = Fade(way, .06f);
    }

    static void Snow(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        // One number for nearness ties speed, size and alpha together: the farthest flakes take 20
        // seconds and measure 18, the nearest about 7 seconds and 58.
        var near = f.Any(i, 1); var way = (t * (.05f + .09f * near) + Even(i)) % 1;
        g.Y = f.Height * (.52f - 1.04f * way);
        g.X = f.Width * ((f.Any(i, 3) + t * .008f) % 1 * 1.1f - .55f) + (20 + 45 * near) * MathF.Sin(t * f.Any(i, 4, .5f, 1.1f) + i);
        g.Size = 18 + 40 * near * near + (g.Sprite == 0 ? 12 : 0); g.Turn = t * f.Any(i, 5, -30, 30); g.Alpha = (.5f + .5f * near) * Fade(way, .05f);
    }

    static void Rain(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        var near = f.Any(i, 1); var speed = .9f + .7f * near; var way = (t * speed + Even(i)) % 1; var cycle = (int)(t * speed + Even(i));
        // Drops drift left as they fall, so their columns reach farther out on the right, from -.5
        // to .7 of the width.
        g.Y = f.Height * (.52f - 1.04f * way); g.X = f.Width * (f.Any(i, 3 + cycle) * 1.2f - .5f) - way * f.Height * .17f;
        g.Size = 50 + 60 * near; g.Alpha = .35f + .4f * near;
    }

    /// <summary>Drops fall from the top of the box and splash at its foot.</summary>
    static void Water(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        var falls = g.Sprite == 0; var way = (t * (falls ? 1.5f : 2) + f.Any(i, 1)) % 1;
        var cycle = (int)(t * (falls ? 1.5f : 2) + f.Any(i, 1)); var x = (f.Any(i, 2 + cycle) - .5f) * f.Width;
        // The stream starts at half its width and spreads, and the drops gain speed: halfway
        // through the time they have covered only .35 of the height.
        if (falls) { g.X = x * (.5f + .5f * way); g.Y = f.Height * (.5f - way * (.4f + .6f * way)); g.Size = f.Any(i, 3, 24, 46); g.Alpha = .9f * Fade(way, .1f); return; }
        var up = f.Any(i, 4, .12f, .3f) * f.Height; g.X = x + (f.Any(i, 5) - .5f) * 160 * way;
        // 4 * way * (1 - way) is 1 at the middle, so up is the height of the splash's peak.
        g.Y = -f.Height / 2 + up * 4 * way * (1 - way); g.Size = f.Any(i, 6, 16, 34); g.Alpha = 1 - way;
    }

    /// <summary>Each eye wells up, and the drop runs down the cheek.</summary>
    static void Tears(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        // Left and right eye alternate, and with 8 drops the pairs follow a quarter of a round
        // apart. For the first quarter of its life a drop only swells; runs stays 0 until then.
        var side = i % 2 * 2 - 1; var way = (t * .8f + i / 2 * 2f / f.Count + (side > 0 ? .1f : 0)) % 1; var runs = MathF.Max(0, way - .25f) / .75f;
        g.X = side * f.Width * (.34f + .07f * runs); g.Y = f.Height * (.1f - 1.5f * runs * runs);
        g.Size = f.Width * .24f * MathF.Min(1, way * 4); g.Turn = side * 8; g.Alpha = Fade(way, .15f);
    }

    /// <summary>Stars light up, each time somewhere else.</summary>
    static void Twinkle(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        var pace = f.Any(i, 1, .5f, 1); var at = t * pace + Even(i); var way = at % 1; var cycle = (int)at; var swell = MathF.Sin(way * MathF.PI);
        // The place changes with the cycle, just when swell is 0 and the star unseen. The offsets
        // 3, 103 and 203 keep x, y and size from sharing numbers for the first 100 cycles.
        g.X = (f.Any(i, 3 + cycle) - .5f) * f.Width; g.Y = (f.Any(i, 103 + cycle) - .5f) * f.Height;
        g.Size = f.Any(i, 203 + cycle, 30, 90) * swell; g.Turn = 30 * way; g.Alpha = swell;
    }

    static void Flash(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        // The .3 must equal the duration in Kinds, so that way runs from 0 to 1; Glow and Ring
        // depend on their .9 in the same way.
        var way = t / .3f; g.Size = MathF.Max(f.Width, 120) * (.4f + 1.1f * Movement.Out(way)); g.Turn = 25 * way; g.Alpha = 1 - way * way;
    }

    static void Glow(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        var way = t / .9f; g.Size = MathF.Max(f.Width, f.Height) * (.5f + .7f * Movement.Out(way)); g.Turn = 40 * way;
        // Fully bright from a sixth to two thirds of its life.
        g.Alpha = MathF.Min(1, 3 * MathF.Min(way * 2, 1 - way));
    }

    static void Rising(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        var pace = f.Any(i, 1, .28f, .5f); var at = t * pace + Even(i); var way = at % 1; var cycle = (int)at;
        g.X = (f.Any(i, 3 + cycle) - .5f) * f.Width + 34 * MathF.Sin(way * 7 + i); g.Y = f.Height * (way - .5f);
        // Grows from nothing in the first sixth of its way, so it needs no fading in, and then
        // pulses by 12 percent.
        g.Size = f.Any(i, 4, 44, 84) * MathF.Min(1, way * 6) * (1 + .12f * MathF.Sin(t * 6 + i)); g.Turn = 14 * MathF.Sin(way * 7 + i + 1);
        g.Alpha = Math.Clamp((1 - way) * 3, 0, 1);
    }

    static void Fountain(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        // The delay of up to .3 and the fading, done at 1.2, add up to the 1.5 seconds of the
        // kind.
        t -= f.Any(i, 1) * .3f; if (t < 0) { g.Alpha = 0; return; }
        g.X = (f.Any(i, 2) - .5f) * 900 * t; g.Y = f.Any(i, 3, 900, 1500) * t - 1500 * t * t; g.Size = f.Any(i, 4, 60, 96);
        Tumble(ref g, f.Any(i, 5) + t * f.Any(i, 6, 1.2f, 2.4f)); g.Turn = f.Any(i, 7, -25, 25); g.Alpha = Math.Clamp((1.2f - t) * 5, 0, 1);
    }

    static void Ring(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        var way = t / .9f; var far = Movement.Out(way) * f.Any(i, 1, .45f, .95f) * MathF.Max(f.Width, f.Height) * .75f;
        // Each star has its own slice of the circle and strays over at most .7 of it, so none
        // overtakes its neighbour.
        var angle = (i + f.Any(i, 2) * .7f) * Tau / f.Count;
        g.X = far * MathF.Cos(angle); g.Y = far * MathF.Sin(angle) - 90 * way * way;
        g.Size = f.Any(i, 3, 40, 84) * MathF.Min(1, 2.4f * (1 - way)); g.Turn = 160 * way * (i % 2 * 2 - 1);
        g.Alpha = Math.Clamp((1 - way) * 3, 0, 1);
    }

    static readonly SKColor[] s_fires = [new(0xFF, 0x8F, 0xC6), new(0xFF, 0xD4, 0x6B), new(0x8F, 0xD6, 0xFF), new(0xC0, 0xA2, 0xFF), new(0x8C, 0xF0, 0xC4)];

    /// <summary>Balls of light open one after another over the upper part of the box.</summary>
    static void Fireworks(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        // 64 grains make a ball, so 320 make five, which open in turn within 2.2 seconds. The
        // lower limit of 1 prevents a division by 0 with fewer than 64 grains.
        const int each = 64; var ball = i / each; var balls = MathF.Max(1, f.Count / each); var at = t / 2.2f + ball / balls + .02f * ball;
        // A ball burns for 1.7 of its 2.2 seconds and is dark for the rest. The next cycle gives
        // it another place and colour.
        var way = at % 1 * 2.2f / 1.7f; var cycle = (int)at; if (way >= 1) { g.Alpha = 0; return; }
        // Place and width are asked for by ball, so its grains share them; distance and angle by
        // grain. The square root spreads the grains evenly over the disc instead of crowding its
        // middle.
        float x = (f.Any(ball, 1 + cycle) - .5f) * .8f * f.Width, y = f.Height * f.Any(ball, 101 + cycle, .05f, .42f), wide = f.Any(ball, 201 + cycle, 260, 420), far = wide * Movement.Out(MathF.Min(1, way * 1.3f)) * MathF.Sqrt(f.Any(i, 2, .06f, 1)), angle = f.Any(i, 3) * Tau;
        g.X = x + far * MathF.Cos(angle); g.Y = y + far * MathF.Sin(angle) - 190 * way * way;
        g.Colour = s_fires[(ball + cycle) % s_fires.Length]; g.Size = f.Any(i, 4, 26, 60) * (1 - .5f * way);
        g.Alpha = Math.Clamp((1 - way) * 2, 0, 1) * (way > .5f ? .6f + .4f * MathF.Sin(t * 30 + i) : 1);
    }

    static void Rays(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        g.Size = MathF.Max(f.Width, f.Height) * (1.05f + .04f * MathF.Sin(t * 1.6f + i * 2)); g.Turn = t * (i == 0 ? 12 : -8) + i * 11;
        g.Alpha = i == 0 ? .42f : .25f;
    }

    /// <summary>A band of light runs across.</summary>
    static void Gleam(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        // The band crosses in .8 seconds and stays hidden until the 3 are over.
        var way = t % 3 / .8f; g.Size = f.Height * 1.6f; g.X = f.Width * (-.9f + 1.8f * way); g.Turn = -18; g.Alpha = way < 1 ? .9f : 0;
    }

    /// <summary>A card that is worth something: rays turn behind, a gleam runs across now and then, stars light up.</summary>
    static void Shine(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        // The seed shifts the time by up to 3.66 seconds, so that cards with different seeds need
        // not gleam together.
        t += f.Seed % 100 * .037f; var high = f.Height;
        if (i == 0) { g.Y = high * .1f; g.Size = MathF.Max(f.Width, high) * 1.6f; g.Turn = t * 11; g.Alpha = .5f; return; }
        if (i == 1) { var way = t % 3.4f / .95f; g.Sprite = 1; g.Size = high * 1.5f; g.X = f.Width * (-1.1f + 2.2f * way); g.Turn = -18; g.Alpha = way < 1 ? .75f : 0; return; }
        // All further grains are stars. The sprite is set by hand because the usual dealing would
        // give some of them the rays or the gleam. Below a width of 420 they shrink along, to half
        // at 210.
        Twinkle(ref g, f, i, t * .9f); g.Sprite = 2; g.Size *= MathF.Min(1, f.Width / 420); g.Alpha *= .9f;
    }
}
