using System.Numerics;
using System.Reflection;
using System.Xml;
using System.Xml.Linq;
using SkiaSharp;

namespace Lumora.Stage;

public sealed partial class Node
{
    /// <summary>
    /// Path of the animation that plays on it, like "Animation/S_mark"; null: none, its plain picture shows. Setting it
    /// begins it anew, also with the same path.
    /// </summary>
    public string? Animation
    {
        get;
        set
        {
            field = value;
            Animations.Set(this, value);
        }
    }

    /// <summary>Off: the plain picture shows, and the animation waits to begin anew.</summary>
    public bool Animated
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            Animations.Set(this, Animation);
        }
    } = true;

    public float AnimationSpeed { get; set; } = 1;

    /// <summary>Plays a state of its animation from the start. False: there is no such state.</summary>
    public bool PlayState(string name)
    {
        if (Playing == null || !Playing.Begin(name))
        {
            Log.Once("Animation", $"{Name}: {Animation ?? "no animation"} has no state {name}");
            return false;
        }
        Playing.Slept = false;
        Changed();
        return true;
    }

    public Playing? Playing { get; internal set; }

    /// <summary>What its animation does to it; taps follow it.</summary>
    public Sway? Played { get; internal set; }

    /// <summary>Its tint with that of its animation.</summary>
    internal SKColorF Hue =>
        Played is { } p && p.Tint != Sway.White
            ? new(Tint.Red * p.Tint.Red, Tint.Green * p.Tint.Green, Tint.Blue * p.Tint.Blue, Tint.Alpha * p.Tint.Alpha)
            : Tint.Parts;

    /// <summary>The picture that is seen: its own or that of its animation.</summary>
    public string? Shows => Played?.Sprite ?? Sprite;
}

/// <summary>Something that plays on an object: keyframes from a file, or a person's movement.</summary>
public abstract class Playing
{
    public Node Node { get; internal set; }

    /// <summary>Its object was hidden: when it appears again, the first state begins.</summary>
    internal bool Slept;

    /// <summary>Begins a state; null is the first one. False: there is none of that name.</summary>
    public abstract bool Begin(string? state);
    public abstract void Advance(float seconds);

    /// <summary>It looks different in the next frame.</summary>
    public virtual bool Moves => true;

    /// <summary>Another animation takes over, or none.</summary>
    public virtual void End() { }
}

/// <summary>All animations that play. Only shown objects advance; one that is shown again begins anew.</summary>
public static class Animations
{
    static readonly List<Node> s_nodes = [];
    static readonly Dictionary<string, Movie?> s_movies = new(StringComparer.OrdinalIgnoreCase);

    /// <summary>Asked for paths that are no file, in their order: people's movements. Null: not known here.</summary>
    public static readonly List<Func<Node, string, Playing?>> Sources = [Dance.For, Pet.Walk];

    internal static void Set(Node node, string? path)
    {
        node.Playing?.End();
        node.Playing = null;
        s_nodes.Remove(node);
        node.Changed();
        if (string.IsNullOrEmpty(path) || !node.Animated)
            return;
        if (Make(node, path) is not { } playing)
        {
            Log.Once("Animation", $"no animation {path} for {node.Name}");
            return;
        }
        node.Playing = playing;
        playing.Node = node;
        playing.Begin(null);
        if (node.Shown)
            s_nodes.Add(node);
    }

    static Playing? Make(Node node, string path)
    {
        if (Find(path) is { } movie)
            return new Keyframes(movie);
        foreach (var s in Sources)
            if (s(node, path) is { } playing)
                return playing;
        return null;
    }

    internal static Movie? Find(string path)
    {
        lock (s_movies)
        {
            if (s_movies.TryGetValue(path, out var known))
                return known;
            try
            {
                return s_movies[path] = Resources.Text(path, ".xml") is { } text ? Movie.Read(text, path) : null;
            }
            catch (Exception e) when (Templates.IsUnreadable(e))
            {
                Templates.Tell(path, e);
                return s_movies[path] = null;
            }
        }
    }

    /// <summary>An animation that is no file of its own, for tests.</summary>
    public static void Define(string path, string text) => s_movies[path] = Movie.Read(text, path);

    internal static void Appears(Node node, bool shown)
    {
        var p = node.Playing!;
        if (!shown)
        {
            s_nodes.Remove(node);
            p.Slept = true;
            return;
        } // and stays as it is while its panel fades
        if (p.Slept)
            p.Begin(null);
        p.Slept = false;
        if (!s_nodes.Contains(node))
            s_nodes.Add(node);
    }

    internal static void Advance(float seconds)
    {
        for (var i = 0; i < s_nodes.Count; i++)
        {
            var n = s_nodes[i];
            n.Playing!.Advance(seconds * n.AnimationSpeed); // a call in it may remove objects
            if (i < s_nodes.Count && s_nodes[i] != n)
                i--;
        }
    }
}

/// <summary>
/// An animation as its file tells it: states with keys of move, scale, turn, alpha, tint and sprite, all seen from
/// where the object stands; an effect over it; calls of a method or bursts of an effect; and parts, which do the same
/// to objects of that name below.
/// </summary>
sealed class Movie
{
    public enum Channel
    {
        Move,
        Scale,
        Turn,
        Alpha,
        Tint,
    }

    public sealed record Curve(Channel Channel, float[] Times, Vector4[] Values, Func<float, float>[] Eases);

    public sealed record Part(
        string? Name,
        Curve[] Curves,
        (float Time, string Sprite)[] Sprites,
        (float Time, string? Method, string? Burst)[] Calls
    );

    public sealed record State(string Name, float Length, bool Loops, string? Next, string? Effect, Part[] Parts)
    {
        public readonly bool Rests = !Loops && Length == 0;
    }

    public readonly List<State> States = [];

    static readonly Dictionary<string, Func<float, float>> s_eases = new()
    {
        ["line"] = t => t,
        ["sine"] = t => .5f - MathF.Cos(t * MathF.PI) / 2,
        ["in"] = Movement.In,
        ["out"] = Movement.Out,
        ["both"] = Movement.InOut,
        ["back"] = t => Movement.BackOut(t),
        ["hold"] = _ => 0,
        ["bounce"] = Bounce,
    };

    /// <summary>Falls, then hops twice, each time lower.</summary>
    static float Bounce(float t) =>
        t switch
        {
            < .5f => 4 * t * t,
            < .8f => 1 - .25f * (1 - MathF.Pow((t - .65f) / .15f, 2)),
            _ => 1 - .06f * (1 - MathF.Pow((t - .9f) / .1f, 2)),
        };

    public static Movie Read(string text, string path)
    {
        var movie = new Movie();
        var root = XDocument.Parse(text, LoadOptions.SetLineInfo).Root!;
        foreach (var s in root.Elements("state"))
        {
            var parts = new List<Part> { Read(s, null, path) };
            foreach (var p in s.Elements("part"))
                parts.Add(Read(p, (string?)p.Attribute("name"), path));
            var last = s.Descendants().Select(k => Number((string?)k.Attribute("at") ?? "0")).DefaultIfEmpty().Max();
            var length = s.Attribute("length") is { } l ? Number(l.Value) : last;
            var loops = s.Attribute("loop") != null && length > 0;
            movie.States.Add(
                new(
                    (string?)s.Attribute("name") ?? "",
                    length,
                    loops,
                    (string?)s.Attribute("next"),
                    (string?)s.Attribute("effect"),
                    [.. parts]
                )
            );
        }
        if (movie.States.Count == 0)
            Templates.Fault($"{path}: an animation without a state");
        return movie;
    }

    static Part Read(XElement e, string? name, string path)
    {
        var keys = e.Elements("key").Select(k => (Time: Number((string?)k.Attribute("at") ?? "0"), Key: k)).ToArray();
        var curves = new List<Curve>();
        foreach (var c in Enum.GetValues<Channel>())
        {
            var attribute = c.ToString().ToLowerInvariant();
            var own = keys.Where(k => k.Key.Attribute(attribute) != null).ToArray();
            if (own.Length == 0)
                continue;
            curves.Add(
                new(
                    c,
                    [.. own.Select(k => k.Time)],
                    [.. own.Select(k => Value(c, k.Key.Attribute(attribute)!.Value))],
                    [.. own.Select(k => Ease(k.Key, path))]
                )
            );
        }
        return new(
            name,
            [.. curves],
            [
                .. keys.Where(k => k.Key.Attribute("sprite") != null)
                    .Select(k => (k.Time, k.Key.Attribute("sprite")!.Value)),
            ],
            [
                .. e.Elements("call")
                    .Select(c =>
                        (
                            Number((string?)c.Attribute("at") ?? "0"),
                            (string?)c.Attribute("method"),
                            (string?)c.Attribute("burst")
                        )
                    ),
            ]
        );
    }

    static Func<float, float> Ease(XElement key, string path)
    {
        var name = (string?)key.Attribute("ease") ?? (string?)key.Parent!.Attribute("ease") ?? "sine";
        if (s_eases.TryGetValue(name, out var ease))
            return ease;
        Templates.Fault($"{path}:{((IXmlLineInfo)key).LineNumber}: no easing {name}");
        return s_eases["line"];
    }

    static float Number(string text) => float.Parse(text, System.Globalization.CultureInfo.InvariantCulture);

    static Vector4 Value(Channel channel, string text)
    {
        if (channel == Channel.Tint)
        {
            var c = (SKColorF)Styles.Bytes(text);
            return new(c.Red, c.Green, c.Blue, c.Alpha);
        }
        var numbers = text.Split(' ').Select(Number).ToArray();
        if (numbers.Length > 1)
            return new(numbers[0], numbers[1], 0, 0);

        // One number scales both ways.
        return new(numbers[0], channel == Channel.Scale ? numbers[0] : 0, 0, 0);
    }
}

/// <summary>Plays a movie on an object.</summary>
sealed class Keyframes(Movie movie) : Playing
{
    Movie.State? _state;

    /// <summary>The objects that the parts move, in their order.</summary>
    Node?[] _who = [];
    float _time;
    bool _ended;

    public override bool Moves => !_ended;

    public override bool Begin(string? name)
    {
        var state =
            name == null ? movie.States.FirstOrDefault() : movie.States.Find(s => s.Name.Split('|').Contains(name));
        if (state == null)
            return false;
        Rest();
        _state = state;
        _time = 0;
        _ended = state.Rests;
        _who = new Node?[state.Parts.Length];
        _fresh = true;
        _effect = state.Effect == null ? null : Effects.Make(state.Effect);
        Look();
        return true;
    }

    bool _fresh;
    Effect? _effect;

    public override void End() => Rest();

    void Rest()
    {
        foreach (var n in _who)
            if (n != null)
                n.Played = null;
    }

    public override void Advance(float seconds)
    {
        if (_state is not { } s || _ended && !_fresh)
            return;
        var from = _fresh ? -1 : _time;
        _fresh = false;
        _time += seconds;
        var turns = s.Loops ? (int)(_time / s.Length) : 0;
        var to = _time;
        if (turns > 0)
            _time -= turns * s.Length;
        if (!s.Loops && _time >= s.Length)
        {
            _ended = true;
            _time = s.Length;
        }
        Look();
        if (_ended)
            Node.Changed(); // its last picture must still be drawn
        for (var i = 0; i <= turns && _state == s; i++)
            Calls(s, i == 0 ? from : -1, i < turns ? s.Length : to - turns * s.Length);
        if (_ended && _state == s && s.Next != null)
            Begin(s.Next);
    }

    void Calls(Movie.State s, float after, float until)
    {
        for (var i = 0; i < s.Parts.Length; i++)
        {
            foreach (var (time, method, burst) in s.Parts[i].Calls)
            {
                var isDue = time > after && time <= until && _state == s;
                if (!isDue || Who(i) is not { } node)
                    continue;
                if (burst != null)
                    Effects.Burst(burst, node);
                if (method != null)
                    Call(node, method);
            }
        }
    }

    /// <summary>The method is that of a component on the object, above it or below it.</summary>
    static void Call(Node node, string name)
    {
        const BindingFlags any =
            BindingFlags.Instance
            | BindingFlags.Static
            | BindingFlags.Public
            | BindingFlags.NonPublic
            | BindingFlags.FlattenHierarchy;
        var near = new List<Component>();
        for (var n = node; n != null; n = n.Parent)
            near.AddRange(n.Components);
        foreach (var c in near.Concat(node.Below<Component>()))
            if (c.GetType().GetMethod(name, any, []) is { } m)
            {
                Scene.Run(m.IsStatic ? m.CreateDelegate<Action>() : m.CreateDelegate<Action>(c));
                return;
            }
        Log.Once("Animation", $"{node.Name}: nobody near has a method {name}()");
    }

    Node? Who(int part)
    {
        if (_who[part] is { } n)
            return n;
        return _who[part] = _state!.Parts[part].Name is { } name ? Node.Find(name) : Node;
    }

    void Look()
    {
        for (var i = 0; i < _who.Length; i++)
        {
            var part = _state!.Parts[i];
            if (
                part.Curves.Length == 0 && part.Sprites.Length == 0 && (i > 0 || _effect == null)
                || Node == null
                || Who(i) is not { } n
            )
                continue;
            var p = n.Played ??= new();
            p.Rest();
            if (i == 0)
                p.Effect = _effect;
            foreach (var c in part.Curves)
                Set(p, c.Channel, At(c));
            foreach (var (time, sprite) in part.Sprites)
                if (time <= _time)
                    p.Sprite = sprite;
        }
    }

    Vector4 At(Movie.Curve c)
    {
        var i = 0;
        while (i < c.Times.Length && c.Times[i] <= _time)
            i++;
        if (i == 0)
            return c.Values[0];
        if (i == c.Times.Length)
            return c.Values[^1];
        return Vector4.Lerp(
            c.Values[i - 1],
            c.Values[i],
            c.Eases[i - 1]((_time - c.Times[i - 1]) / (c.Times[i] - c.Times[i - 1]))
        );
    }

    static void Set(Sway p, Movie.Channel channel, Vector4 v)
    {
        switch (channel)
        {
            case Movie.Channel.Move:
                p.By = new(v.X, v.Y);
                break;
            case Movie.Channel.Scale:
                p.Scale = new(v.X, v.Y);
                break;
            case Movie.Channel.Turn:
                p.Turn = v.X;
                break;
            case Movie.Channel.Alpha:
                p.Alpha = v.X;
                break;
            case Movie.Channel.Tint:
                p.Tint = new(v.X, v.Y, v.Z, v.W);
                break;
        }
    }
}
