namespace Lumora.Stage;

/// <summary>
/// What is open, the topmost last. A panel enters when it opens and leaves when it closes, is hidden or removed; so the
/// back key, and whatever else depends on the panel on top, always belongs to one that is really there.
/// </summary>
public static class Panels
{
    /// <summary>One of them.</summary>
    public sealed class Open(Node node, Action? back, bool holds, string? name)
    {
        public readonly Node Node = node;

        /// <summary>That of its object, unless it goes by another one.</summary>
        public string Name => name ?? Node.Name;

        /// <summary>What the back key does; null: nothing, and nothing beneath it either.</summary>
        public readonly Action? Back = back;

        /// <summary>Random events wait while it is open.</summary>
        public readonly bool Holds = holds;
    }

    /// <summary>The name of a panel that asks the player to wait while the game saves or loads.</summary>
    public const string Progress = "saving";

    static readonly List<Open> s_open = [];

    /// <summary>Enters the list on top; a panel that is in it already moves up.</summary>
    public static void Enter(Node node, Action? back, bool holds = false, string? name = null)
    {
        Leave(node);
        Tidy(); // or those that nobody asked about would stay for ever
        s_open.Add(new(node, back, holds, name));
    }

    /// <summary>Takes a panel off the list.</summary>
    public static void Leave(Node node) => s_open.RemoveAll(o => o.Node == node);

    static void Tidy() => s_open.RemoveAll(o => !o.Node.Shown);

    /// <summary>In the order in which they were opened.</summary>
    public static IReadOnlyList<Open> All
    {
        get
        {
            Tidy();
            return s_open;
        }
    }

    /// <summary>
    /// The one that is seen in front of the others: a message over the purse stays on top of a panel that opens beneath
    /// it.
    /// </summary>
    public static Open? Top => Front(static _ => true);

    /// <summary>The same among some of them.</summary>
    public static Open? Front(Func<Open, bool> counts)
    {
        Tidy();
        Open? top = null;
        foreach (var o in s_open)
            if (counts(o) && (top == null || !top.Node.IsOver(o.Node)))
                top = o;
        return top;
    }

    /// <summary>
    /// Adds what comes out of an object and flies on by itself: over all that lies around the object, but beneath the
    /// panels above it, also those that open later.
    /// </summary>
    internal static void AddOver(Node source, Node thing)
    {
        // The canvas consists of layers, in which panels open one over the other.
        var layer = source;
        while (layer.Parent?.Parent?.Parent != null)
            layer = layer.Parent;

        var above = layer.Children.FirstOrDefault(part => part.IsOver(source) && All.Any(open => open.Node.IsIn(part)));
        thing.MoveTo(layer, index: above?.Index ?? -1);
    }

    /// <summary>Name of the panel on top, or "".</summary>
    public static string TopName => Top?.Name ?? "";

    /// <summary>Random events have to wait.</summary>
    public static bool HoldEvents => All.Any(o => o.Holds);

    public static bool IsOpen(string name) => All.Any(o => o.Name == name);

    internal static void Clear() => s_open.Clear();
}
