using System.Numerics;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// How an object looks away from what it is: a pressed button, a dialog that grows, a card that shines.
/// </summary>
public sealed class Sway
{
    /// <summary>Units beside its place; degrees; parts of its size.</summary>
    public Vector2 By,
        Scale = Vector2.One;
    public float Turn,
        Alpha = 1,
        Dark;
    public SKColorF Tint = White;

    /// <summary>A picture in place of its own.</summary>
    public string? Sprite;

    internal static readonly SKColorF White = new(1, 1, 1, 1);

    /// <summary>An effect over its picture, beneath its children.</summary>
    public Effect? Effect;

    /// <summary>How much of a bar is seen; below 0: as much as it says.</summary>
    public float Fill = -1;

    /// <summary>It goes on for ever, as long as somebody sees it.</summary>
    internal bool Loops;

    internal void Move(ref Vector2 at, ref Vector2 scale, ref float turn, ref float alpha)
    {
        at += By;
        scale *= Scale;
        turn += Turn;
        alpha *= Alpha;
    }

    internal void Rest()
    {
        By = default;
        Scale = Vector2.One;
        Turn = Dark = 0;
        Alpha = 1;
        Tint = White;
        Sprite = null;
        Fill = -1;
        Loops = false;
    }
}

public sealed partial class Node
{
    /// <summary>
    /// What movements do to it for the eye alone; taps and the game find it where it stands. Null while it rests.
    /// </summary>
    public Sway? Sway { get; internal set; }

    /// <summary>What a label shows in place of its text while a number counts to it.</summary>
    internal string? Seen;

    /// <summary>So wide it has been meanwhile: a plate that followed every digit would tremble.</summary>
    internal float Widest;

    /// <summary>Children that have gone but still fade away, the lower ones first.</summary>
    internal List<Movement.Fading>? Leaving;

    /// <summary>Its text is the new number at once; for the eye it counts there from the old one.</summary>
    public void Count(long from, long to, Func<long, string> format)
    {
        Text = format(to);
        if (from == to || Label is not { Shown: true } l)
            return;
        Movement.Start(l, "count", .5f, Show).End = () => l.Seen = null;
        void Show(Sway _, float t)
        {
            l.Seen = t < 1 ? format(from + (long)((double)(to - from) * Movement.Out(t))) : null;
            l.Changed(true);
        }
    }
}

/// <summary>
/// The small movements of the kit. Each belongs to an object, ends by itself and never holds up a tap.
/// </summary>
public static partial class Movement
{
    internal sealed class Tween(Node node, string kind, float length, Action<Sway, float> step)
    {
        public readonly Node Node = node;
        public readonly string Kind = kind;
        public readonly float Length = length;
        public Action<Sway, float> Step = step;
        public Action? End;
        public float Time;
        public int Frames;

        /// <summary>Stays as it is at its end until another movement of its kind takes over.</summary>
        public bool Stays;
        public bool Loops;

        /// <summary>What it belongs to, if that has gone.</summary>
        public Fading? Fading;
        public bool Opens => Kind == "open" && Fading == null && Node.Shown;
        public bool Done => !Loops && Time >= Length;

        /// <summary>How far it has come, from 0 to 1.</summary>
        public float Part => MathF.Min(1, Time / Length);

        public void Move() => Step(Node.Sway!, Part);

        public void Pass(float seconds)
        {
            if (Stays && Done)
                return;
            // what opens was only just made: it is first drawn in the next frame
            Time += Frames++ switch
            {
                0 when Kind == "open" => 0,
                < 2 => MathF.Min(seconds, Scene.Step),
                _ => seconds,
            };
            if (Loops)
                Time %= Length;
            else
                Show(this);
            if (Opens)
                Follow(this);
        }
    }

    static readonly List<Tween> s_tweens = [];

    /// <summary>Starts a movement; an earlier one of the same kind on the same object ends.</summary>
    internal static Tween Start(Node node, string kind, float length, Action<Sway, float> step)
    {
        Stop(node, kind);
        var t = new Tween(node, kind, length, step);
        s_tweens.Add(t);
        node.Sway ??= new();
        node.Changed();
        return t;
    }

    internal static void Stop(Node node, string kind)
    {
        for (var i = s_tweens.Count - 1; i >= 0; i--)
        {
            // The end of one movement may end others.
            if (i < s_tweens.Count && s_tweens[i].Node == node && s_tweens[i].Kind == kind)
                End(s_tweens[i]);
        }
    }

    static Tween? Find(Node node, string kind) => s_tweens.Find(t => t.Node == node && t.Kind == kind);

    static void End(Tween t)
    {
        s_tweens.Remove(t);
        if (!s_tweens.Exists(o => o.Node == t.Node))
            t.Node.Sway = null;
        Show(t);
        t.End?.Invoke();
    }

    /// <summary>What fades away has left the scene, but is still drawn.</summary>
    static void Show(Tween tween)
    {
        if (tween.Fading != null)
            Scene.Redraw = true;
        else
            tween.Node.Changed();
    }

    internal static void Clear()
    {
        foreach (var tween in s_tweens)
            tween.Fading?.End();
        s_tweens.Clear();
        DialogStack.Clear();
    }

    /// <summary>
    /// One frame of all movements. What a frame took to build a panel does not count for the movements that begin with
    /// it.
    /// </summary>
    internal static void Advance(float seconds)
    {
        s_closed.Clear();
        DialogStack.Follow();
        if (s_tweens.Count == 0)
            return;
        foreach (var t in s_tweens) // all of them before the first step: a veil goes by the time of another
        {
            t.Node.Sway?.Rest();
            t.Pass(seconds);
        }
        for (var i = 0; i < s_tweens.Count; i++)
        {
            var t = s_tweens[i];
            t.Move();
            t.Node.Sway!.Loops |= t.Loops;
        }
        for (var i = s_tweens.Count - 1; i >= 0; i--)
        {
            if (i >= s_tweens.Count)
                continue;
            var t = s_tweens[i];
            if (t.Stays && (t.Node.Shown || Fades(t.Node)) || !t.Done && (t.Fading != null || !t.Node.Removed))
                continue;
            End(t);
        }
    }

    // ---------------------------------------------------------------- easing: 0 to 1 becomes 0 to 1

    /// <summary>Slow at first, fast at the end, soft at both ends.</summary>
    public static float In(float t) => t * t * t;

    public static float Out(float t) => 1 - (1 - t) * (1 - t) * (1 - t);

    public static float InOut(float t) => t < .5f ? 4 * t * t * t : 1 - MathF.Pow(2 - 2 * t, 3) / 2;

    /// <summary>Goes past its end and comes back: by a tenth, or more with a greater swing.</summary>
    public static float BackOut(float t, float swing = 1.7f) =>
        1 + (swing + 1) * MathF.Pow(t - 1, 3) + swing * (t - 1) * (t - 1);

    /// <summary>Small steps show at once: a clock that runs needs no help.</summary>
    internal static void Fill(Node n, float old)
    {
        if (!n.Shown || MathF.Abs(old - n.Filled) < .02f || Pictures.Exact)
            return;
        var from = n.Sway is { Fill: >= 0 } filling ? filling.Fill : old;
        Start(n, "fill", .5f, (s, t) => s.Fill = from + (n.Filled - from) * Out(t));
        n.Sway!.Fill = from;
    }

    // ---------------------------------------------------------------- buttons

    /// <summary>The finger lies on it.</summary>
    internal static void Press(Node node)
    {
        if (!Large(node))
            Start(node, "press", .06f, static (p, t) => Sink(p, Out(t))).Stays = true;
    }

    internal static void Release(Node node)
    {
        if (!Large(node))
            Start(node, "press", .16f, static (p, t) => Sink(p, 1 - BackOut(t, 6.7f)));
    }

    /// <summary>A whole page that takes taps does not sink under the finger.</summary>
    internal static bool Large(Node n) => n.Size.X > 1300 && n.Size.Y > 900;

    static void Sink(Sway p, float deep)
    {
        p.Scale *= 1 - .04f * deep;
        p.By.Y -= 6 * MathF.Max(0, deep);
        p.Dark += .07f * MathF.Max(0, deep);
    }

    /// <summary>Shakes its head.</summary>
    public static void Refuse(Node node) =>
        Start(node, "refuse", .24f, static (p, t) => p.By.X += 12 * MathF.Sin(t * 6 * MathF.PI));

    /// <summary>A reward that has popped up flies to the purse, which jumps when it arrives.</summary>
    public static void Fly(string sprite, Node from, Node purse, float size = 150, float wait = .6f)
    {
        var n = new Node
        {
            Sprite = sprite,
            Size = new(size, size),
            At = from.Screen,
        };
        Panels.AddOver(from, n);
        var way = purse.Screen - n.At;
        Start(n, "open", .3f, static (s, t) => s.Scale *= .3f + .7f * BackOut(t));
        Start(
            n,
            "fly",
            wait + .45f,
            (s, t) =>
            {
                // Nothing flies on to a purse that has gone.
                s.Alpha *= purse.Shown ? 1 : 0;
                t = InOut(MathF.Max(0, (t * (wait + .45f) - wait) / .45f));
                s.By += way * t + new Vector2(0, 260 * MathF.Sin(t * MathF.PI));
                s.Scale *= 1 - .45f * t;
            }
        ).End = () =>
        {
            n.Remove();
            if (purse.Shown)
                Jump(purse);
        };
    }

    /// <summary>It stands in its place at once; for the eye it rises there from a point of the canvas.</summary>
    public static void ComeFrom(Node node, Vector2 from)
    {
        var way = from - node.Screen;
        Start(node, "come", .45f, (s, t) => s.By += way * (1 - Out(t)));
    }

    /// <summary>It keeps its place; for the eye it begins so far to the left, in the units of its parent.</summary>
    public static void CatchUp(Node node, float way, float seconds) =>
        Start(node, "catch up", seconds, (s, t) => s.By.X -= way * (1 - t));

    /// <summary>A panel that has just opened is there at once: it takes the place of its like.</summary>
    public static void SkipOpening(Node node) => Stop(node, "open");

    /// <summary>It is there, but what it lies in still comes into sight.</summary>
    public static bool IsOpening(Node node) => s_tweens.Exists(tween => tween.Opens && node.IsIn(tween.Node));

    /// <summary>It stands at the new place at once; for the eye it moves there from the old one.</summary>
    public static void Glide(Node node, Vector2 place, float seconds = .3f)
    {
        var back = node.At - place;
        node.At = place;
        Start(node, "glide", seconds, (s, t) => s.By += back * (1 - Out(t)));
    }

    /// <summary>
    /// It keeps its place; for the eye it runs off at the right edge of the canvas and comes back from the left one, in
    /// a bow that takes it nearer.
    /// </summary>
    public static void Lap(Node node, float seconds, float nearer)
    {
        var parent = node.Parent!.ScreenScale;
        var edge = (Scene.Width / 2 + LapMargin) / parent.X;
        var home = node.Screen.X / parent.X;
        Start(
            node,
            "lap",
            seconds,
            (s, t) =>
            {
                var way = t * 2 * edge;
                s.By.X += home + way <= edge ? way : way - 2 * edge;
                s.By.Y -= nearer * MathF.Sin(t * MathF.PI);
            }
        );
    }

    /// <summary>So far beyond the edge of the canvas nobody is seen any more.</summary>
    const float LapMargin = 300;

    /// <summary>The way of a lap, on the canvas.</summary>
    public const float LapLength = Scene.Width + 2 * LapMargin;

    /// <summary>
    /// Up to a tenth larger and back: look here. Words stay at their edge, beside which something may stand.
    /// </summary>
    public static void Jump(Node node) =>
        Start(
            node,
            "jump",
            .3f,
            (s, t) =>
            {
                var more = .12f * MathF.Sin(t * MathF.PI);
                s.Scale *= 1 + more;
                s.By.X -= WordsInSight.EdgeOf(node) * more;
            }
        );
}
