using System.Numerics;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>How an object looks away from what it is: a pressed button, a dialog that grows, a card that shines.</summary>
public sealed class Sway
{
    /// <summary>Units beside its place; degrees; parts of its size.</summary>
    public Vector2 By, Scale = Vector2.One;
    public float Turn, Alpha = 1, Dark;
    public SKColorF Tint = White;
    /// <summary>A picture in place of its own.</summary>
    public string? Sprite;

    internal static readonly SKColorF White = new(1, 1, 1, 1);

    internal void Rest() { By = default; Scale = Vector2.One; Turn = Dark = 0; Alpha = 1; Tint = White; Sprite = null; }
}

public sealed partial class Node
{
    /// <summary>What movements do to it for the eye alone; taps and the game find it where it stands. Null while it rests.</summary>
    public Sway? Sway { get; internal set; }
}

/// <summary>The small movements of the kit. Each belongs to an object, ends by itself and never holds up a tap.</summary>
public static class Movement
{
    internal sealed class Tween(Node node, string kind, float length, Action<Sway, float> step)
    {
        public readonly Node Node = node;
        public readonly string Kind = kind;
        public readonly float Length = length;
        public readonly Action<Sway, float> Step = step;
        public Action? End;
        public float Time = -1;
        /// <summary>Stays as it is at its end until another movement of its kind takes over.</summary>
        public bool Stays;
        public bool Loops;
        public bool Done => !Loops && Time >= Length;
    }

    static readonly List<Tween> s_tweens = [];

    /// <summary>Starts a movement; an earlier one of the same kind on the same object ends.</summary>
    internal static Tween Start(Node node, string kind, float length, Action<Sway, float> step)
    {
        Stop(node, kind); var t = new Tween(node, kind, length, step); s_tweens.Add(t); node.Sway ??= new(); Scene.Redraw = true;
        return t;
    }

    internal static void Stop(Node node, string kind)
    {
        for (var i = s_tweens.Count - 1; i >= 0; i--) if (s_tweens[i] is var t && t.Node == node && t.Kind == kind) { s_tweens.RemoveAt(i); t.End?.Invoke(); }
    }

    internal static void Clear() => s_tweens.Clear();

    /// <summary>One frame of all movements. What a frame took to build a panel does not count for the movements that begin with it.</summary>
    internal static void Advance(float seconds)
    {
        if (s_tweens.Count == 0) return;
        foreach (var t in s_tweens) t.Node.Sway?.Rest();
        for (var i = 0; i < s_tweens.Count; i++)
        {
            var t = s_tweens[i]; var still = t.Stays && t.Done;
            t.Time = t.Time < 0 ? MathF.Min(seconds, Scene.Step) : t.Time + seconds;
            t.Step(t.Node.Sway!, t.Loops ? t.Time / t.Length % 1 : MathF.Min(1, t.Time / t.Length));
            if (!still && t.Node.Shown) Scene.Redraw = true;
        }
        for (var i = 0; i < s_tweens.Count; i++)
        {
            var t = s_tweens[i]; if (!t.Node.Removed && (t.Stays || !t.Done)) continue;
            s_tweens.RemoveAt(i--); if (!s_tweens.Exists(o => o.Node == t.Node)) t.Node.Sway = null;
            t.End?.Invoke();
        }
    }

    // ---------------------------------------------------------------- easing: 0 to 1 becomes 0 to 1

    public static float In(float t) => t * t * t;
    public static float Out(float t) => 1 - (1 - t) * (1 - t) * (1 - t);
    public static float InOut(float t) => t < .5f ? 4 * t * t * t : 1 - MathF.Pow(2 - 2 * t, 3) / 2;
    /// <summary>Goes past its end and comes back: by a tenth, or more with a greater swing.</summary>
    public static float BackOut(float t, float swing = 1.7f) => 1 + (swing + 1) * MathF.Pow(t - 1, 3) + swing * (t - 1) * (t - 1);

    // ---------------------------------------------------------------- buttons

    /// <summary>The finger lies on it.</summary>
    internal static void Press(Node node) => Start(node, "press", .06f, static (p, t) => Sink(p, Out(t))).Stays = true;
    internal static void Release(Node node) => Start(node, "press", .16f, static (p, t) => Sink(p, 1 - BackOut(t, 6.7f)));

    static void Sink(Sway p, float deep) { p.Scale *= 1 - .04f * deep; p.By.Y -= 6 * MathF.Max(0, deep); p.Dark += .07f * MathF.Max(0, deep); }

    /// <summary>Shakes its head.</summary>
    public static void Refuse(Node node) => Start(node, "refuse", .24f, static (p, t) => p.By.X += 12 * MathF.Sin(t * 6 * MathF.PI));
}
