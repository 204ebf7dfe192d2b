using System.Numerics;

namespace Lumora.Stage;

/// <summary>
/// A named object of the scene: a place, what it shows there, the components that give it life, and its children, which
/// are drawn in their order. The unit is that of the canvas, 1,733 wide and 3,750 high, origin in the middle, y up.
/// </summary>
public sealed partial class Node
{
    const float WorldHeight = 10;

    static long s_count;

    /// <summary>Later made objects have the higher number.</summary>
    public readonly long Number = ++s_count;

    readonly List<Node> _children = [];
    readonly List<Component> _components = [];
    string _name;
    bool _active = true;
    internal bool InScene;

    /// <summary>The frame in which it was removed, or -1.</summary>
    internal long RemovedIn = -1;

    /// <summary>The frame in which it has come into sight, or -1.</summary>
    internal long ShownIn = -1;

    public Node(string name = "") => _name = name;

    // ---------------------------------------------------------------- names and family

    /// <summary>By which it is found; several objects may share one.</summary>
    public string Name
    {
        get => _name;
        set
        {
            if (value == _name)
                return;
            Scene.Index(this, false);
            _name = value;
            Scene.Index(this, true);
        }
    }

    public Node? Parent { get; private set; }
    public IReadOnlyList<Node> Children => _children;
    public IReadOnlyList<Component> Components => _components;
    public Node this[int child] => _children[child];

    /// <summary>Its own switch. It is only seen when all its parents are on as well.</summary>
    public bool Active
    {
        get => _active;
        set
        {
            if (value == _active)
                return;
            var was = Shown;
            _active = value;
            Changed(true);
            if (InScene)
                Tell(Shown);
            if (was == Shown || Parent == null)
                return;

            if (was)
                Movement.Leaves(this, Parent);
            else
                Movement.Enters(this, Parent);
        }
    }

    /// <summary>In the scene, and on with all its parents.</summary>
    public bool Shown
    {
        get
        {
            if (!InScene)
                return false;
            for (var n = this; n != null; n = n.Parent)
                if (!n._active)
                    return false;
            return true;
        }
    }

    /// <summary>Taken away for good.</summary>
    public bool Removed => RemovedIn >= 0;

    /// <summary>Puts a child at the end, drawn last.</summary>
    public Node Add(Node child)
    {
        child.MoveTo(this);
        return child;
    }

    /// <summary>Gives it another parent. With keep it stays where it is on the screen.</summary>
    public void MoveTo(Node parent, bool keep = false, int index = -1)
    {
        if (parent.IsIn(this))
            throw new InvalidOperationException($"{Name} cannot lie inside itself");
        var was = Shown;
        var place = keep ? Matrix : default;
        Parent?.Take(this);
        Parent?.Changed(true);
        Parent = parent;
        if (index < 0 || index > parent._children.Count)
            index = parent._children.Count;
        parent._children.Insert(index, this);
        if (keep && Matrix3x2.Invert(parent.Inside, out var back))
            Local = place * back;
        if (parent.InScene != InScene)
            Scene.Register(this, parent.InScene);
        if (Removed)
            foreach (var node in Family())
                node.RemovedIn = -1;
        Changed(true);
        if (was || IsTold || InScene)
            Tell(Shown);
        if (!was && Shown)
            Movement.Enters(this, parent);
    }

    /// <summary>Gone at once from look-ups and lists; calls that are due in this frame still run.</summary>
    public void Remove()
    {
        if (Removed)
            return;
        var was = Shown;
        Tell(false);
        if (was && Parent != null)
            Movement.Leaves(this, Parent);
        Parent?.Take(this);
        Parent?.Changed(true);
        Parent = null;
        Scene.Register(this, false);
        End(Scene.Coming);
    }

    void End(long frame)
    {
        RemovedIn = frame;
        foreach (var c in _components.ToArray())
            Scene.End(c);
        foreach (var c in _children.ToArray())
            c.End(frame);
    }

    /// <summary>Removes all children.</summary>
    public void Clear()
    {
        foreach (var c in _children.ToArray())
            c.Remove();
    }

    /// <summary>Its place among its brothers: 0 is drawn first.</summary>
    public int Index
    {
        get => Parent?._children.IndexOf(this) ?? 0;
        set
        {
            if (Parent is not { } p)
                return;
            value = Math.Clamp(value, 0, p._children.Count - 1);
            if (value == Index)
                return;
            p.Take(this);
            p._children.Insert(value, this);
            p.Changed(true);
        }
    }

    void Take(Node child)
    {
        var index = _children.IndexOf(child);
        _children.RemoveAt(index);
        if (Leaving != null)
            foreach (var gone in Leaving)
                if (gone.Next == child)
                    gone.Next = _children.ElementAtOrDefault(index);
    }

    /// <summary>Drawn last among its brothers, or first.</summary>
    public void ToFront()
    {
        if (Parent != null)
            Index = int.MaxValue;
    }

    public void ToBack() => Index = 0;

    /// <summary>It is the other or lies somewhere below it.</summary>
    public bool IsIn(Node other)
    {
        for (var n = this; n != null; n = n.Parent)
            if (n == other)
                return true;
        return false;
    }

    /// <summary>Drawn later than the other, which it may cover; inner objects lie over outer ones.</summary>
    public bool IsOver(Node other)
    {
        List<Node> mine = [],
            its = [];
        for (var n = this; n != null; n = n.Parent)
            mine.Insert(0, n);
        for (var n = other; n != null; n = n.Parent)
            its.Insert(0, n);
        for (var i = 0; i < mine.Count && i < its.Count; i++)
            if (mine[i] != its[i])
                return mine[i].Index > its[i].Index;
        return mine.Count > its.Count;
    }

    /// <summary>The first object of this name below it, shown or not, at any depth.</summary>
    public Node? Find(string name)
    {
        foreach (var c in _children)
            if (c.Name == name)
                return c;
        foreach (var c in _children)
            if (c.Find(name) is { } found)
                return found;
        return null;
    }

    /// <summary>It and everything below it, parents first.</summary>
    public IEnumerable<Node> Family()
    {
        var waiting = new Stack<Node>([this]);
        while (waiting.TryPop(out var node))
        {
            yield return node;
            for (var i = node._children.Count - 1; i >= 0; i--)
                waiting.Push(node._children[i]);
        }
    }

    // ---------------------------------------------------------------- components

    /// <summary>Gives it a component, which begins when the object is shown.</summary>
    public T Add<T>()
        where T : Component, new() => (T)Add(new T());

    public Component Add(Component component)
    {
        component.Node = this;
        _components.Add(component);
        if (InScene)
            Scene.Register(component, true);
        if (Shown)
            Scene.Tell(component, true);
        return component;
    }

    /// <summary>Its component of this kind, or null.</summary>
    public T? Get<T>()
        where T : class
    {
        foreach (var c in _components)
            if (c is T t)
                return t;
        return null;
    }

    /// <summary>The nearest component of this kind on itself or a parent.</summary>
    public T? Above<T>()
        where T : class
    {
        for (var n = this; n != null; n = n.Parent)
            if (n.Get<T>() is { } t)
                return t;
        return null;
    }

    /// <summary>All components of this kind on it and below, shown or not.</summary>
    public IEnumerable<T> Below<T>()
        where T : class => Family().SelectMany(n => n._components).OfType<T>();

    /// <summary>
    /// Tells all in it that they have come or gone. Whoever is told may switch, move or remove others, and this one too:
    /// that tells them at once, and nobody twice.
    /// </summary>
    void Tell(bool shown)
    {
        if (shown != IsTold)
            Appear(shown);
        foreach (var c in _components.ToArray())
            if (shown == IsTold)
                Scene.Tell(c, shown);
        foreach (var c in _children.ToArray())
            if (shown == IsTold && c._active && c.Parent == this)
                c.Tell(shown);
    }

    bool IsTold => ShownIn >= 0;

    void Appear(bool shown)
    {
        if (shown)
            ShownIn = Scene.Coming;
        if (Playing != null)
            Animations.Appears(this, shown);
        if (Proto?.Habit is { } habit)
            Movement.Appears(this, habit, shown);
        if (!shown)
            ShownIn = -1;
    }

    // ---------------------------------------------------------------- place

    internal Vector2 _at,
        _scale = Vector2.One,
        _size;
    internal float _turn,
        _alpha = 1;

    /// <summary>
    /// Its middle, seen from the middle of its parent. Once the game sets it, the layout leaves it alone.
    /// </summary>
    public Vector2 At
    {
        get
        {
            if (!_placed)
                Layout.Reach(this);
            return _at;
        }
        set
        {
            _placed = true;
            if (value == _at)
                return;
            _at = value;
            Changed();
        }
    }
    public float X
    {
        get => At.X;
        set => At = At with { X = value };
    }
    public float Y
    {
        get => At.Y;
        set => At = At with { Y = value };
    }

    /// <summary>How many times as large it is drawn, with all in it.</summary>
    public Vector2 Scale
    {
        get => _scale;
        set
        {
            if (value == _scale)
                return;
            _scale = value;
            Changed();
        }
    }

    /// <summary>Degrees against the clock.</summary>
    public float Turn
    {
        get => _turn;
        set
        {
            if (value == _turn)
                return;
            _turn = value;
            Changed();
        }
    }

    /// <summary>Half a turn about the upright axis: left becomes right.</summary>
    public bool Mirrored
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            Changed();
        }
    }

    /// <summary>Width and height. Once the game sets them, the layout leaves them alone.</summary>
    public Vector2 Size
    {
        get
        {
            if (!_sized)
                Layout.Reach(this);
            return _size;
        }
        set
        {
            _sized = true;
            if (value == _size)
                return;
            _size = value;
            Changed(true);
        }
    }

    /// <summary>0 cannot be seen, 1 is solid; children fade with it.</summary>
    public float Alpha
    {
        get => _alpha;
        set
        {
            if (value == _alpha)
                return;
            _alpha = value;
            Changed();
        }
    }

    /// <summary>Wholly behind something else: it is there, but needs no drawing.</summary>
    public bool Covered
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            Changed();
        }
    }

    internal bool _placed,
        _sized;

    /// <summary>The layout's own way to set place and size.</summary>
    internal void Settle(Vector2 at, Vector2 size)
    {
        // A change that nobody sees may push aside what covers it.
        if (!_placed && _at != at || !_sized && _size != size)
            Changed();
        if (!_placed)
            _at = at;
        if (!_sized)
            _size = size;
    }

    /// <summary>From its own coordinates to those of its parent.</summary>
    public Matrix3x2 Local
    {
        get
        {
            var scale = _scale;
            var turn = _turn;
            var at = At;
            if (Played is { } p)
            {
                scale *= p.Scale;
                turn += p.Turn;
                at += p.By;
            }
            return Matrix3x2.CreateScale(Mirrored ? -scale.X : scale.X, scale.Y)
                * Matrix3x2.CreateRotation(turn * MathF.PI / 180)
                * Matrix3x2.CreateTranslation(at);
        }
        private set
        {
            var high = MathF.Sqrt(value.M21 * value.M21 + value.M22 * value.M22);
            var wide = high == 0 ? 0 : value.GetDeterminant() / high;
            Scale = new(MathF.Abs(wide), high);
            Mirrored = wide < 0;
            Turn = MathF.Atan2(-value.M21, value.M22) * 180 / MathF.PI;
            At = value.Translation;
        }
    }

    /// <summary>From its own coordinates to those of the canvas.</summary>
    public Matrix3x2 Matrix
    {
        get
        {
            var m = Local;
            for (var p = Parent; p != null; p = p.Parent)
                m *= Matrix3x2.CreateTranslation(p.Slide) * p.Local;
            return m;
        }
    }

    /// <summary>From the coordinates its children stand in to those of the canvas.</summary>
    public Matrix3x2 Inside => Matrix3x2.CreateTranslation(Slide) * Matrix;

    /// <summary>Its scale on the canvas.</summary>
    public Vector2 ScreenScale
    {
        get
        {
            var s = _scale;
            for (var p = Parent; p != null; p = p.Parent)
                s *= p._scale;
            return s;
        }
    }

    /// <summary>Its middle on the canvas.</summary>
    public Vector2 Screen
    {
        get => Vector2.Transform(Vector2.Zero, Matrix);
        set
        {
            if (Parent == null)
            {
                At = value;
                return;
            }
            Matrix3x2.Invert(Parent.Inside, out var back);
            At = Vector2.Transform(value, back);
        }
    }

    /// <summary>The same in world units: the screen is ten of them high.</summary>
    public Vector2 World
    {
        get => Screen * (WorldHeight / Scene.Height);
        set => Screen = value * (Scene.Height / WorldHeight);
    }

    // ---------------------------------------------------------------- change

    /// <summary>Something about it looks different now; with layout, its parents may have to arrange it anew.</summary>
    public void Changed(bool layout = false)
    {
        if (layout)
        {
            Dirty();
            for (var n = Parent; n != null && !n.NeedsLayout; n = n.Parent)
                n.Dirty();
        }
        if (InScene && !Scene.Redraw && !Painter.Hides(this))
            Scene.Redraw = true;
    }

    internal bool NeedsLayout = true;

    void Dirty()
    {
        NeedsLayout = true;
        _measured = 0;
    }

    public override string ToString() => Name;
}
