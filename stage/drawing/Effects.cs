using SkiaSharp;

namespace Lumora.Stage;

/// <summary>Confetti, snow, petals and light: many small pictures that fly, in one drawing.</summary>
public static class Effects
{
    const float Tau = MathF.Tau;

    /// <summary>Hearts and other kinds that would rise for ever.</summary>
    const float BurstSeconds = 1.8f;

    /// <summary>Shows an effect in the middle of an object, above all in it, and takes it away at its end.</summary>
    public static Node Burst(string kind, Node over, params string[] sprites)
    {
        var n = new Node
        {
            Size = System.Numerics.Vector2.Max(over.Size, new(300, 300)),
            View = Make(kind, sprites.Length > 0 ? sprites : null, seconds: BurstSeconds),
        };
        n.Add(new EffectLife { Leaves = true });
        return over.Add(n);
    }

    /// <summary>To be set as the view of an object; null when there is no such kind.</summary>
    /// <param name="seconds">When a kind without an end ends all the same; 0: never.</param>
    public static Effect? Make(
        string kind,
        string[]? sprites = null,
        int count = 0,
        int seed = 0,
        bool loops = false,
        float seconds = 0
    ) =>
        Kinds.TryGetValue(kind, out var how)
            ? new(how, sprites, count, seed == 0 ? Dice.Loose.Next(1, 9999) : seed)
            {
                Loops = loops,
                Lasts = how.Lasts > 0 ? how.Lasts : seconds,
            }
            : null;

    /// <summary>
    /// &lt;effect kind="snow"/&gt;, with sprites, count, seed and loop if they differ; leaves="1" removes the object at
    /// the end.
    /// </summary>
    internal static View Make(Proto p)
    {
        var kind = p["kind"] ?? "";
        if (
            Make(kind, p["sprites"]?.Split(' '), (int)p.Number("count"), (int)p.Number("seed"), p["loop"] != null) is
            { } e
        )
            return e;
        Templates.Fault($"{p.Place}: no effect {kind}");
        return new Effect(new([], 0, .01f, static (ref _, in _, _, _) => { }));
    }

    /// <summary>All kinds by their names: pictures, how many, seconds, and where they fly.</summary>
    public static readonly Dictionary<string, EffectKind> Kinds = new()
    {
        ["confetti"] = new(
            ["ui/confetti_0", "ui/confetti_1", "ui/confetti_2", "ui/confetti_3", "ui/confetti_4"],
            130,
            5,
            Confetti
        ),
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
        ["fireworks"] = new(["ui/snow_1"], 320, 0, Fireworks),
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
        g.Tilt = MathF.Abs((turns % 1 + 1) % 1 * 2 - 1);
        var light = (byte)(255 - 50 * g.Tilt);
        g.Colour = new(light, light, light);
    }

    /// <summary>Two cannons shoot from the sides, then paper drifts down.</summary>
    static void Confetti(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        var side = i % 2 * 2 - 1;
        t -= f.Any(i, 1) * .25f;
        if (t < 0)
        {
            g.Alpha = 0;
            return;
        }
        const float drag = 2.2f;
        var gone = (1 - MathF.Exp(-drag * t)) / drag;
        var falls = f.Any(i, 2, 380, 820);
        var sway = f.Any(i, 3, 40, 110) * MathF.Min(1, t);
        g.X =
            side * f.Width * .52f
            - side * f.Any(i, 4, .1f, 1.05f) * f.Width * drag * gone
            + sway * MathF.Sin(t * f.Any(i, 5, 2, 4) + i);
        g.Y = -f.Height * .12f + (f.Any(i, 6, .12f, .62f) * f.Height * drag + falls) * gone - falls * t;
        g.Size = f.Any(i, 7, 46, 92);
        g.Turn = f.Any(i, 8) * 360 + t * f.Any(i, 9, -200, 200);
        Tumble(ref g, f.Any(i, 10) + t * f.Any(i, 11, .5f, 1.6f));
        g.Alpha = Math.Clamp((4.6f - t) * 1.4f, 0, 1);
    }

    static void Falling(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        var speed = f.Any(i, 1, .1f, .2f);
        var way = (t * speed + Even(i)) % 1;
        var cycle = (int)(t * speed + Even(i));
        g.Y = f.Height * (.54f - 1.08f * way);
        g.X = f.Width * (f.Any(i, 3 + cycle) * 1.2f - .6f) + 70 * MathF.Sin(t * f.Any(i, 4, .8f, 1.7f) + i) - way * 160;
        g.Size = f.Any(i, 5, 46, 84);
        g.Turn = 40 * MathF.Sin(t * .9f + i) + f.Any(i, 6) * 360;
        Tumble(ref g, f.Any(i, 7) + t * f.Any(i, 8, .2f, .6f));
        g.Alpha = Fade(way, .06f);
    }

    static void Snow(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        var near = f.Any(i, 1);
        var way = (t * (.05f + .09f * near) + Even(i)) % 1;
        g.Y = f.Height * (.52f - 1.04f * way);
        g.X =
            f.Width * ((f.Any(i, 3) + t * .008f) % 1 * 1.1f - .55f)
            + (20 + 45 * near) * MathF.Sin(t * f.Any(i, 4, .5f, 1.1f) + i);
        g.Size = 18 + 40 * near * near + (g.Sprite == 0 ? 12 : 0);
        g.Turn = t * f.Any(i, 5, -30, 30);
        g.Alpha = (.5f + .5f * near) * Fade(way, .05f);
    }

    static void Rain(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        var near = f.Any(i, 1);
        var speed = .9f + .7f * near;
        var way = (t * speed + Even(i)) % 1;
        var cycle = (int)(t * speed + Even(i));
        g.Y = f.Height * (.52f - 1.04f * way);
        g.X = f.Width * (f.Any(i, 3 + cycle) * 1.2f - .5f) - way * f.Height * .17f;
        g.Size = 50 + 60 * near;
        g.Alpha = .35f + .4f * near;
    }

    /// <summary>Drops fall from the top of the box and splash at its foot.</summary>
    static void Water(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        var falls = g.Sprite == 0;
        var way = (t * (falls ? 1.5f : 2) + f.Any(i, 1)) % 1;
        var cycle = (int)(t * (falls ? 1.5f : 2) + f.Any(i, 1));
        var x = (f.Any(i, 2 + cycle) - .5f) * f.Width;
        if (falls)
        {
            g.X = x * (.5f + .5f * way);
            g.Y = f.Height * (.5f - way * (.4f + .6f * way));
            g.Size = f.Any(i, 3, 24, 46);
            g.Alpha = .9f * Fade(way, .1f);
            return;
        }
        var up = f.Any(i, 4, .12f, .3f) * f.Height;
        g.X = x + (f.Any(i, 5) - .5f) * 160 * way;
        g.Y = -f.Height / 2 + up * 4 * way * (1 - way);
        g.Size = f.Any(i, 6, 16, 34);
        g.Alpha = 1 - way;
    }

    /// <summary>Each eye wells up, and the drop runs down the cheek.</summary>
    static void Tears(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        var side = i % 2 * 2 - 1;
        var way = (t * .8f + i / 2 * 2f / f.Count + (side > 0 ? .1f : 0)) % 1;
        var runs = MathF.Max(0, way - .25f) / .75f;
        g.X = side * f.Width * (.34f + .07f * runs);
        g.Y = f.Height * (.1f - 1.5f * runs * runs);
        g.Size = f.Width * .24f * MathF.Min(1, way * 4);
        g.Turn = side * 8;
        g.Alpha = Fade(way, .15f);
    }

    /// <summary>Stars light up, each time somewhere else.</summary>
    static void Twinkle(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        var pace = f.Any(i, 1, .5f, 1);
        var at = t * pace + Even(i);
        var way = at % 1;
        var cycle = (int)at;
        var swell = MathF.Sin(way * MathF.PI);
        g.X = (f.Any(i, 3 + cycle) - .5f) * f.Width;
        g.Y = (f.Any(i, 103 + cycle) - .5f) * f.Height;
        g.Size = f.Any(i, 203 + cycle, 30, 90) * swell;
        g.Turn = 30 * way;
        g.Alpha = swell;
    }

    static void Flash(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        var way = t / .3f;
        g.Size = MathF.Max(f.Width, 120) * (.4f + 1.1f * Movement.Out(way));
        g.Turn = 25 * way;
        g.Alpha = 1 - way * way;
    }

    static void Glow(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        var way = t / .9f;
        g.Size = MathF.Max(f.Width, f.Height) * (.5f + .7f * Movement.Out(way));
        g.Turn = 40 * way;
        g.Alpha = MathF.Min(1, 3 * MathF.Min(way * 2, 1 - way));
    }

    static void Rising(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        var pace = f.Any(i, 1, .28f, .5f);
        var at = t * pace + Even(i);
        var way = at % 1;
        var cycle = (int)at;
        g.X = (f.Any(i, 3 + cycle) - .5f) * f.Width + 34 * MathF.Sin(way * 7 + i);
        g.Y = f.Height * (way - .5f);
        g.Size = f.Any(i, 4, 44, 84) * MathF.Min(1, way * 6) * (1 + .12f * MathF.Sin(t * 6 + i));
        g.Turn = 14 * MathF.Sin(way * 7 + i + 1);
        g.Alpha = Math.Clamp((1 - way) * 3, 0, 1);
    }

    static void Fountain(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        t -= f.Any(i, 1) * .3f;
        if (t < 0)
        {
            g.Alpha = 0;
            return;
        }
        g.X = (f.Any(i, 2) - .5f) * 900 * t;
        g.Y = f.Any(i, 3, 900, 1500) * t - 1500 * t * t;
        g.Size = f.Any(i, 4, 60, 96);
        Tumble(ref g, f.Any(i, 5) + t * f.Any(i, 6, 1.2f, 2.4f));
        g.Turn = f.Any(i, 7, -25, 25);
        g.Alpha = Math.Clamp((1.2f - t) * 5, 0, 1);
    }

    static void Ring(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        var way = t / .9f;
        var far = Movement.Out(way) * f.Any(i, 1, .45f, .95f) * MathF.Max(f.Width, f.Height) * .75f;
        var angle = (i + f.Any(i, 2) * .7f) * Tau / f.Count;
        g.X = far * MathF.Cos(angle);
        g.Y = far * MathF.Sin(angle) - 90 * way * way;
        g.Size = f.Any(i, 3, 40, 84) * MathF.Min(1, 2.4f * (1 - way));
        g.Turn = 160 * way * (i % 2 * 2 - 1);
        g.Alpha = Math.Clamp((1 - way) * 3, 0, 1);
    }

    static readonly SKColor[] s_fires =
    [
        new(0xFF, 0x8F, 0xC6),
        new(0xFF, 0xD4, 0x6B),
        new(0x8F, 0xD6, 0xFF),
        new(0xC0, 0xA2, 0xFF),
        new(0x8C, 0xF0, 0xC4),
    ];

    /// <summary>Balls of light open one after another over the upper part of the box.</summary>
    static void Fireworks(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        const int each = 64;
        var ball = i / each;
        var balls = MathF.Max(1, f.Count / each);
        var at = t / 2.2f + ball / balls + .02f * ball;
        var way = at % 1 * 2.2f / 1.7f;
        var cycle = (int)at;
        if (way >= 1)
        {
            g.Alpha = 0;
            return;
        }
        float x = (f.Any(ball, 1 + cycle) - .5f) * .8f * f.Width,
            y = f.Height * f.Any(ball, 101 + cycle, .05f, .42f),
            wide = f.Any(ball, 201 + cycle, 260, 420);
        float far = wide * Movement.Out(MathF.Min(1, way * 1.3f)) * MathF.Sqrt(f.Any(i, 2, .06f, 1)),
            angle = f.Any(i, 3) * Tau;
        g.X = x + far * MathF.Cos(angle);
        g.Y = y + far * MathF.Sin(angle) - 190 * way * way;
        g.Colour = s_fires[(ball + cycle) % s_fires.Length];
        g.Size = f.Any(i, 4, 22, 48) * (1 - .5f * way);
        g.Alpha = Math.Clamp((1 - way) * 2, 0, 1) * (way > .5f ? .6f + .4f * MathF.Sin(t * 30 + i) : 1);
    }

    static void Rays(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        g.Size = MathF.Max(f.Width, f.Height) * (1.05f + .04f * MathF.Sin(t * 1.6f + i * 2));
        g.Turn = t * (i == 0 ? 12 : -8) + i * 11;
        g.Alpha = i == 0 ? .42f : .25f;
    }

    /// <summary>A band of light runs across.</summary>
    static void Gleam(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        var way = t % 3 / .8f;
        g.Size = f.Height * 1.6f;
        g.X = f.Width * (-.9f + 1.8f * way);
        g.Turn = -18;
        g.Alpha = way < 1 ? .9f : 0;
    }

    /// <summary>
    /// A card that is worth something: rays turn behind, a gleam runs across now and then, stars light up.
    /// </summary>
    static void Shine(ref Grain g, in EffectKind.Field f, int i, float t)
    {
        t += f.Seed % 100 * .037f;
        var high = f.Height;
        if (i == 0)
        {
            g.Y = high * .1f;
            g.Size = MathF.Max(f.Width, high) * 1.6f;
            g.Turn = t * 11;
            g.Alpha = .5f;
            return;
        }
        if (i == 1)
        {
            var way = t % 3.4f / .95f;
            g.Sprite = 1;
            g.Size = high * 1.5f;
            g.X = f.Width * (-1.1f + 2.2f * way);
            g.Turn = -18;
            g.Alpha = way < 1 ? .75f : 0;
            return;
        }
        Twinkle(ref g, f, i, t * .9f);
        g.Sprite = 2;
        g.Size *= MathF.Min(1, f.Width / 420);
        g.Alpha *= .9f;
    }
}
