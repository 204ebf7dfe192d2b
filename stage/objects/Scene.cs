using System.Reflection;

namespace Lumora.Stage;

/// <summary>The tree of all objects, the clock, and the order in which things happen in a frame.</summary>
public static class Scene
{
    /// <summary>The canvas in units, and the seconds of a fixed step.</summary>
    public const float Width = 1733,
        Height = 3750,
        Step = .02f;

    static readonly Dictionary<string, List<Node>> s_names = new(StringComparer.Ordinal);
    static readonly Dictionary<Type, List<Component>> s_components = [];
    static readonly List<Component> s_waiting = [];
    static readonly List<Component?> s_moving = [],
        s_stepping = [];
    static readonly Dictionary<Type, (bool Frame, bool Fixed)> s_kinds = [];
    static readonly Queue<Action> s_later = new();
    static double s_fixed;
    static bool s_settling;

    /// <summary>Everything lies in it.</summary>
    public static Node Root { get; private set; } = New();

    /// <summary>Seconds of game time since the process began.</summary>
    public static double Time { get; private set; }

    /// <summary>Counts the frames.</summary>
    public static long Frame { get; private set; }

    /// <summary>The frame that what happens now belongs to: a tap between two frames counts for the second.</summary>
    internal static long Coming { get; private set; } = 1;

    /// <summary>How long this frame is.</summary>
    public static float Delta { get; private set; }

    /// <summary>Something looks different since the last drawing.</summary>
    public static bool Redraw { get; set; } = true;

    /// <summary>What is seen where nothing is drawn.</summary>
    public static Colour Background
    {
        get;
        set
        {
            if (value == field)
                return;
            field = value;
            Redraw = true;
        }
    } = Colour.Black;

    static Node New() =>
        new("Canvas")
        {
            InScene = true,
            ShownIn = 0,
            Size = new(Width, Height),
        };

    // ---------------------------------------------------------------- finding

    /// <summary>
    /// The shown object of this name, the newest of several. A name with "/" is looked up whole; if nothing has it, the
    /// longest first piece is the parent and the rest is looked for below it.
    /// </summary>
    public static Node? Find(string name)
    {
        if (Newest(name, null) is { } whole)
            return whole;
        return Split(name, null);
    }

    static Node? Split(string name, Node? below)
    {
        for (var cut = name.LastIndexOf('/'); cut > 0; cut = name.LastIndexOf('/', cut - 1))
        {
            if (
                Newest(name[..cut], below) is { } parent
                && (Newest(name[(cut + 1)..], parent) ?? Split(name[(cut + 1)..], parent)) is { } found
            )
                return found;
        }
        return null;
    }

    static Node? Newest(string name, Node? below)
    {
        if (!s_names.TryGetValue(name, out var all))
            return null;
        Node? best = null;
        foreach (var n in all)
            if ((best == null || n.Number > best.Number) && n.Shown && (below == null || n != below && n.IsIn(below)))
                best = n;
        return best;
    }

    /// <summary>Whether an object of one of these names is shown.</summary>
    public static bool ShowsAny(params ReadOnlySpan<string> names)
    {
        foreach (var name in names)
        {
            if (Find(name) != null)
                return true;
        }

        return false;
    }

    /// <summary>All shown objects of this name, the oldest first.</summary>
    public static IEnumerable<Node> FindAll(string name) =>
        s_names.TryGetValue(name, out var all) ? all.Where(n => n.Shown).OrderBy(n => n.Number) : [];

    /// <summary>The component of this kind on the shown object of this name.</summary>
    public static T? Find<T>(string name)
        where T : class => Find(name)?.Get<T>();

    /// <summary>The newest shown component of this kind.</summary>
    public static T? Get<T>()
        where T : Component => (T?)Get(typeof(T));

    public static Component? Get(Type kind)
    {
        Component? best = null;
        foreach (var (type, all) in s_components)
        {
            if (!kind.IsAssignableFrom(type))
                continue;

            foreach (var component in all)
            {
                if ((best == null || component.Node.Number > best.Node.Number) && component.Node.Shown)
                    best = component;
            }
        }

        return best;
    }

    internal static void Index(Node node, bool add)
    {
        if (!node.InScene)
            return;
        if (add)
        {
            if (!s_names.TryGetValue(node.Name, out var all))
                s_names[node.Name] = all = [];
            all.Add(node);
        }
        else if (s_names.TryGetValue(node.Name, out var all))
        {
            all.Remove(node);
            if (all.Count == 0)
                s_names.Remove(node.Name);
        }
    }

    internal static void Register(Node node, bool add)
    {
        if (node.InScene != add)
        {
            if (add)
            {
                node.InScene = true;
                Index(node, true);
            }
            else
            {
                Index(node, false);
                node.InScene = false;
            }
        }
        foreach (var c in node.Components)
            Register(c, add);
        foreach (var c in node.Children)
            Register(c, add);
    }

    internal static void Register(Component c, bool add)
    {
        if (!s_components.TryGetValue(c.GetType(), out var all))
            s_components[c.GetType()] = all = [];
        if (!add)
            all.Remove(c);
        else if (!all.Contains(c))
            all.Add(c);
    }

    // ---------------------------------------------------------------- the life of components

    /// <summary>Its object is shown, for the first time or again, or no longer; nobody is told twice.</summary>
    internal static void Tell(Component c, bool shown)
    {
        if (shown && !c.IsCreated)
        {
            c.IsCreated = true;
            s_waiting.Add(c);
            c.Guard(c.Created);
            shown = c.Node.Shown;
        }
        if (c.KnowsShown == shown)
            return;
        c.KnowsShown = shown;
        if (shown)
            c.Guard(c.Shown);
        else
            c.Guard(c.Hidden);
    }

    internal static void End(Component c)
    {
        Register(c, false);
        s_waiting.Remove(c);
        LeaveGap(s_moving, c);
        LeaveGap(s_stepping, c);
        Tell(c, false); // or another one has shown it again while its panel went
        if (c.IsCreated)
            c.Guard(c.Removed);
    }

    static void LeaveGap(List<Component?> list, Component gone)
    {
        var place = list.IndexOf(gone);
        if (place >= 0)
            list[place] = null;
    }

    /// <summary>
    /// Starts the components whose creator has finished, in the order of their creation, each before the next.
    /// </summary>
    public static void Settle()
    {
        if (s_settling)
            return;
        s_settling = true;
        try
        {
            for (var i = 0; i < s_waiting.Count; )
            {
                var c = s_waiting[i];
                if (!c.Enabled || !c.Node.Shown)
                {
                    i++;
                    continue;
                }
                s_waiting.RemoveAt(i);
                c.Guard(c.FirstFrame);
                i = 0;
                if (c.Node.Removed)
                    continue;
                var kind = Kind(c.GetType());
                if (kind.Frame)
                    s_moving.Add(c);
                if (kind.Fixed)
                    s_stepping.Add(c);
            }
        }
        finally
        {
            s_settling = false;
        }
    }

    static (bool Frame, bool Fixed) Kind(Type type)
    {
        if (s_kinds.TryGetValue(type, out var kind))
            return kind;
        bool Own(string name) =>
            type.GetMethod(
                name,
                BindingFlags.Instance | BindingFlags.NonPublic | BindingFlags.Public,
                []
            )!.DeclaringType != typeof(Component);
        return s_kinds[type] = (Own(nameof(Component.EveryFrame)), Own(nameof(Component.FixedStep)));
    }

    // ---------------------------------------------------------------- time

    /// <summary>A call that belongs to the scene and outlives every panel.</summary>
    public static void After(float seconds, Action call) => Calls.Arm(null, call, seconds, 0);

    /// <summary>Again and again, first after one interval or after a time of its own.</summary>
    public static void Every(float seconds, Action call, float first = -1) =>
        Calls.Arm(null, call, first < 0 ? seconds : first, seconds);

    /// <summary>Seconds until the next of all delayed calls.</summary>
    public static double NextCall => Math.Max(0, Calls.Next - Time);

    /// <summary>From any thread: runs on the game's own at the beginning of the next frame.</summary>
    public static void Later(Action call)
    {
        lock (s_later)
            s_later.Enqueue(call);
    }

    /// <summary>
    /// What comes while it runs waits for the next frame, or somebody who asks again and again would hold up the game.
    /// </summary>
    static void Answer()
    {
        int count;
        lock (s_later)
            count = s_later.Count;
        for (; count > 0; count--)
        {
            Action? call;
            lock (s_later)
                if (!s_later.TryDequeue(out call))
                    return;
            Run(call);
        }
    }

    /// <summary>
    /// Runs something the player or a clock caused, then starts what it created. A failure is told and the game goes
    /// on. The owner need only be named when the call is not one of its own methods.
    /// </summary>
    public static void Run(Action call, Component? owner = null)
    {
        try
        {
            using var turn = new Turn(call.Target as Component ?? owner);
            call();
        }
        catch (Exception e)
        {
            Log.Error(
                (call.Target?.GetType() ?? call.Method.DeclaringType)?.Name ?? "Scene",
                $"{call.Method.Name}: {e}"
            );
        }
        Settle();
    }

    /// <summary>One frame: what waited, starts, fixed steps, calls, every frame, then movements and layout.</summary>
    public static void Advance(float seconds)
    {
        Delta = seconds;
        Time += seconds;
        Frame = Coming;
        Answer();
        Settle();
        for (s_fixed += seconds; s_fixed >= Step - 1e-6; s_fixed -= Step)
            All(s_stepping, static c => c.FixedStep());
        Calls.Run();
        All(s_moving, static c => c.EveryFrame());
        Animations.Advance(seconds);
        Movement.Advance(seconds);
        Layout.Update();
        Scroll.FitAll();
        InSight.FitAll();
        if (Painter.Moves)
            Redraw = true;
        Store.FrameEnds();
        Coming = Frame + 1;
    }

    /// <summary>Whoever is removed meanwhile leaves a gap, so that nobody is left out.</summary>
    static void All(List<Component?> list, Action<Component> step)
    {
        for (var i = 0; i < list.Count; i++)
        {
            if (list[i] is not { Enabled: true, Node.Shown: true } c)
                continue;
            try
            {
                using var turn = new Turn(c);
                step(c);
            }
            catch (Exception e)
            {
                Log.Error(c.GetType().Name, e.ToString());
            }
            Settle();
        }
        list.RemoveAll(static c => c == null);
    }

    /// <summary>The clock begins anew with a new device: for tests.</summary>
    internal static void Rewind()
    {
        Clear();
        Time = s_fixed = 0;
    }

    /// <summary>Takes everything away, for a reload or the next test. Shared fields stay as they are.</summary>
    public static void Clear()
    {
        Root.Remove();
        Calls.Clear();
        Panels.Clear();
        Movement.Clear();
        Touch.Clear();
        Painter.Forget();
        s_names.Clear();
        s_components.Clear();
        s_waiting.Clear();
        s_moving.Clear();
        s_stepping.Clear();
        lock (s_later)
            s_later.Clear();
        Root = New();
        Index(Root, true);
        Background = Colour.Black;
        Redraw = true;
    }
}
