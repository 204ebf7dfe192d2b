using System.Numerics;

namespace Lumora.Stage;

public sealed partial class Node
{
    /// <summary>Where scrolling has pushed its children.</summary>
    public Vector2 Slide
    {
        get;
        internal set
        {
            if (value == field)
                return;
            field = value;
            Changed();
        }
    }
}

/// <summary>
/// An area whose content is larger than itself. It follows the finger, coasts and comes softly to rest at its ends. The
/// size of the content is that of its children, whether the layout or the game gave it.
/// </summary>
public sealed class Scroll : Component
{
    /// <summary>Share of the speed lost in a second of coasting, as an exponent; how stiff the ends are.</summary>
    const float Loss = 2.2f,
        Ends = 13;

    /// <summary>
    /// A picture that moves both ways has buttons over its sides; what is brought into view stays clear of them.
    /// </summary>
    const float SideRoom = 210;

    /// <summary>May it go sideways, up and down?</summary>
    public bool Across,
        Down = true;

    /// <summary>It stops dead at its ends: a picture that has nothing beyond its edges.</summary>
    public bool Firm;

    internal Scroll Ways(string? ways)
    {
        if (ways != null)
        {
            Across = ways.Contains('x');
            Down = ways.Contains('y');
        }
        return this;
    }

    Vector2 _at,
        _speed,
        _moved,
        _range,
        _start;
    Vector2? _goal;
    bool _held,
        _coasts;

    /// <summary>
    /// How far it has gone from the left and from the top; kept within its range once the content is laid out.
    /// </summary>
    public Vector2 Position
    {
        get => _at;
        set
        {
            Halt();
            _at = value;
            Place();
        }
    }

    /// <summary>The furthest position.</summary>
    public Vector2 Range
    {
        get
        {
            Measure();
            return _range;
        }
    }
    public bool Moves => _held || _coasts || _goal != null;

    internal Scroll? Outer => Node.Parent?.Above<Scroll>();

    /// <summary>Whether there is anywhere to go in this direction.</summary>
    internal bool Goes(bool across)
    {
        if (!Enabled)
            return false;
        Measure();
        return across ? Across && _range.X > .5f : Down && _range.Y > .5f;
    }

    void Halt()
    {
        _speed = _moved = default;
        _goal = null;
        _coasts = false;
    }

    // ---------------------------------------------------------------- what the finger does

    /// <summary>A finger comes down: a list that rushes by stops, and that is all this touch does.</summary>
    internal bool Catch()
    {
        var fast = _coasts && _speed.Length() > 600;
        Halt();
        _coasts = Clamp(_at) != _at;
        return fast;
    }

    internal void Hold()
    {
        Halt();
        _held = true;
    }

    internal void Drag(Vector2 by)
    {
        by = new(Goes(true) ? -by.X : 0, Goes(false) ? by.Y : 0);
        _moved += by;
        var over = _at - Clamp(_at);
        var size = Node.Size; // the further past an end, the heavier
        if (over.X * by.X > 0)
            by.X *= .5f * MathF.Max(0, 1 - MathF.Abs(over.X) * 3 / size.X);
        if (over.Y * by.Y > 0)
            by.Y *= .5f * MathF.Max(0, 1 - MathF.Abs(over.Y) * 3 / size.Y);
        _at = Firm ? Clamp(_at + by) : _at + by;
        Place();
    }

    internal void Let()
    {
        _held = false;
        _coasts = true;
        _moved = default;
        if (_speed.Length() < 150)
            _speed = default;
    }

    /// <summary>False when it is at its end already.</summary>
    internal bool Wheel(Vector2 by)
    {
        var from = _goal ?? _at;
        var to = Clamp(from + new Vector2(by.X, -by.Y));
        if (to == from)
            return false;
        Halt();
        _goal = to;
        return true;
    }

    // ---------------------------------------------------------------- what it does by itself

    protected internal override void EveryFrame()
    {
        var seconds = Scene.Delta;
        if (seconds <= 0)
            return;
        if (_held)
        {
            _speed = Vector2.Lerp(_moved / seconds, _speed, MathF.Exp(-seconds / .04f));
            _moved = default;
            return;
        }
        if (_goal is { } goal)
        {
            _at = Vector2.Lerp(goal, _at, MathF.Exp(-seconds / .07f));
            if (Vector2.Distance(_at, goal) < .5f)
            {
                _at = goal;
                _goal = null;
            }
            Place();
        }
        if (!_coasts)
            return;
        for (var left = seconds; left > 0; left -= .005f)
            Coast(MathF.Min(left, .005f));
        if (_speed.Length() < 12 && Vector2.Distance(_at, Clamp(_at)) < .5f)
        {
            _at = Clamp(_at);
            Halt();
        }
        Place();
    }

    void Coast(float t)
    {
        var end = Clamp(_at);
        _speed *= MathF.Exp(-Loss * t);
        if (_at.X != end.X)
            _speed.X += (Ends * Ends * (end.X - _at.X) - 2 * Ends * _speed.X) * t;
        if (_at.Y != end.Y)
            _speed.Y += (Ends * Ends * (end.Y - _at.Y) - 2 * Ends * _speed.Y) * t;
        _at = Firm ? Clamp(_at + _speed * t) : _at + _speed * t;
    }

    Vector2 Clamp(Vector2 at) => Vector2.Clamp(at, Vector2.Zero, _range);

    /// <summary>
    /// The box around its children, seen from its own edges. A small margin above the first is kept below the last.
    /// </summary>
    void Measure()
    {
        Vector2 low = new(float.MaxValue),
            high = new(float.MinValue);
        Around(Node, default, Vector2.One, ref low, ref high);
        if (low.X > high.X)
        {
            _range = _start = default;
            return;
        }
        var edge = Node.Size / 2;
        float left = low.X + edge.X,
            top = edge.Y - high.Y;
        _range = new(
            Across ? high.X - low.X + Margin(left) - Node.Size.X : 0,
            Down ? high.Y - low.Y + Margin(top) - Node.Size.Y : 0
        );
        _range = Vector2.Max(_range, Vector2.Zero);
        _start = new(_range.X > 0 ? -MathF.Min(0, left) : 0, _range.Y > 0 ? MathF.Min(0, top) : 0);
    }

    /// <summary>A child without a size of its own is a mere point that the game places others around.</summary>
    static void Around(Node parent, Vector2 from, Vector2 scale, ref Vector2 low, ref Vector2 high)
    {
        for (var i = 0; i < parent.Children.Count; i++)
        {
            var c = parent.Children[i];
            if (!c.Active)
                continue;
            var at = from + c.At * scale;
            if (c.Size == default)
            {
                Around(c, at, scale * c.Scale, ref low, ref high);
                continue;
            }
            var half = c.Size * c.Scale * scale / 2;
            low = Vector2.Min(low, at - half);
            high = Vector2.Max(high, at + half);
        }
    }

    static float Margin(float first) => MathF.Max(0, first) + Math.Clamp(first, 0, 60);

    void Place() => Node.Slide = new(_start.X - _at.X, _start.Y + _at.Y);

    static readonly List<Scroll> s_shown = [];

    protected internal override void Created() => Node.Clips = true;

    protected internal override void Shown() => s_shown.Add(this);

    protected internal override void Hidden() => s_shown.Remove(this);

    internal static void FitAll()
    {
        for (var i = 0; i < s_shown.Count; i++)
            s_shown[i].Fit();
    }

    /// <summary>After the layout: content may have grown or gone.</summary>
    internal void Fit()
    {
        Measure();
        if (!_held && !_coasts)
        {
            _at = Clamp(_at);
            if (_goal is { } g)
                _goal = Clamp(g);
        }
        Place();
    }

    // ---------------------------------------------------------------- sight

    /// <summary>It goes sideways only.</summary>
    internal bool Lies => Across && !Down;

    readonly float[] _fade = new float[2];

    /// <summary>
    /// How much of each end fades: as much as lies hidden there at most. Null: everything is in sight.
    /// </summary>
    internal float[]? Fade(float[] most)
    {
        var (at, end) = Lies ? (_at.X, _range.X) : (_at.Y, _range.Y);
        _fade[0] = Math.Clamp(at, 0, most[0]);
        _fade[1] = Math.Clamp(end - at, 0, most[1]);
        return _fade[0] + _fade[1] > .5f ? _fade : null;
    }

    /// <summary>Brings a place, seen from the middle of what is scrolled, as near to the middle as it goes.</summary>
    public void Centre(Vector2 place)
    {
        Layout.Update();
        Position = Range / 2 + new Vector2(place.X, -place.Y);
    }

    /// <summary>Brings an object into view in all lists it lies in, its middle clear of the fading edges.</summary>
    public static void Show(Node node)
    {
        for (var s = node.Parent?.Above<Scroll>(); s != null; s = s.Outer)
        {
            s.Fit();
            Matrix3x2.Invert(s.Node.Matrix, out var back);
            var at = Vector2.Transform(node.Screen, back);
            var room = Vector2.Max(
                Vector2.Zero,
                s.Node.Size / 2
                    - Vector2.Min(node.Size * node.Scale / 2, s.Node.Size / 4)
                    - new Vector2(s.Across && s.Down ? SideRoom : 0, s.Node.Size.Y > 600 ? 150 : 0)
            );
            var off = at - Vector2.Clamp(at, -room, room);
            if (off == default)
                continue;
            s.Position = s.Clamp(s._at + new Vector2(off.X, -off.Y));
        }
    }
}
