using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// What goes. For the game it is gone at once; for the eye, if a panel was open in it, it fades away where it was.
/// </summary>
public static partial class Movement
{
    /// <summary>An object that has gone, as long as it is still seen.</summary>
    internal sealed class Fading(Node node, Node place)
    {
        public readonly Node Node = node;
        public readonly Node Place = place;

        /// <summary>The child of its place before which it is drawn; null if it is drawn last.</summary>
        public Node? Next;

        /// <summary>It is too full to be drawn beside what comes: only once more, and then it fades as a picture.</summary>
        public bool IsStill => Node.Proto?.Habit?.Opens == "still";

        /// <summary>What the canvas showed then, and the way from its pixels to the units of the place.</summary>
        public (SKImage Image, SKMatrix ToUnits)? Picture;

        /// <summary>What was seen over it stays there; whatever comes begins beneath it.</summary>
        public void Begin()
        {
            Next = Place
                .Children.Skip(Node.Index + 1)
                .FirstOrDefault(child => child.Active ? !HasJustCome(child) : IsLeaving(child));
            var all = Place.Leaving ??= [];
            var above = all.FindIndex(other => other.IsOver(Node));
            all.Insert(above < 0 ? all.Count : above, this);
        }

        public void End()
        {
            Place.Leaving?.Remove(this);
            if (Place.Leaving?.Count == 0)
                Place.Leaving = null;
            Picture?.Image.Dispose();
        }

        public bool IsOver(Node other) => Next?.IsOver(other) ?? (other.IsIn(Place) || Place.IsOver(other));

        public bool IsReplacedBy(Node other) =>
            Node.RemovedIn == Scene.Coming && Node.Name == other.Name && other.Name != "";
    }

    /// <summary>Panels that have closed in this frame, until it is known what went with them.</summary>
    static readonly List<Node> s_closed = [];

    /// <summary>An object has been hidden or removed.</summary>
    internal static void Leaves(Node n, Node place)
    {
        var fading = new Fading(n, place);
        if (n.Proto?.Habit?.Opens == "none")
            return;
        if (fading.IsStill && Painter.LastFrame != Scene.Frame) // nobody has seen it
            return;

        var length = 0f;
        for (var i = s_closed.Count - 1; i >= 0; i--)
        {
            var panel = s_closed[i];
            if (!panel.IsIn(n))
                continue;
            s_closed.RemoveAt(i);
            // Nobody would see it fade, and the screen above would have to be drawn meanwhile.
            if (!Painter.Hides(n))
                length = MathF.Max(length, Close(panel, fading).Length);
        }
        // What has closed in it a moment ago still fades.
        foreach (var earlier in s_tweens)
            if (earlier.Fading?.Place.IsIn(n) == true)
                length = MathF.Max(length, earlier.Length - earlier.Time);
        if (length == 0)
            return;
        var fade = Start(n, "leave", length, static (sway, t) => sway.Alpha *= 1 - In(t));
        fade.Fading = fading;
        fade.End = fading.End;
        fading.Begin();
    }

    static Tween Close(Node panel, Fading fading)
    {
        var how = panel.Proto?.Habit?.Opens;
        var opening = Find(panel, "open");
        var closing = Start(panel, "open", how == "screen" ? .16f : .14f, Step);
        closing.Fading = fading;
        return closing;

        void Step(Sway sway, float t)
        {
            opening?.Move(); // as far as it had come
            if (how == "screen")
                sway.By.Y -= 90 * In(t);
            else if (how is "dialog" or "reward")
                sway.Scale *= 1 - .05f * In(t);
        }
    }

    /// <summary>
    /// An object is shown. If it still fades, or takes the place of its like in the same moment, it is simply there with
    /// all in it.
    /// </summary>
    internal static void Enters(Node n, Node place)
    {
        var old = IsLeaving(n) ? n : place.Leaving?.Find(gone => gone.IsReplacedBy(n))?.Node;
        if (old == null)
            return;
        Stop(old, "leave");
        for (var i = s_tweens.Count - 1; i >= 0; i--)
            if (
                s_tweens[i] is { Opens: true, Frames: 0 } or { Kind: "leave", Node.Shown: true }
                && s_tweens[i].Node.IsIn(n)
            )
                End(s_tweens[i]);
    }

    /// <summary>It has gone, but its picture still fades.</summary>
    internal static bool IsLeaving(Node node) => node.Sway != null && Find(node, "leave") != null;

    /// <summary>It has gone with something whose picture still fades.</summary>
    static bool Fades(Node? node) => node != null && (IsLeaving(node) || Fades(node.Parent));

    // While one screen goes and another one comes, what lies beneath both must not be seen. Two veils are together as dark
    // as one.

    static string? CoverOf(Node node) =>
        node.Proto?.Habit?.Opens switch
        {
            "screen" or "fade" => "screen",
            "veil" => "veil",
            _ => null,
        };

    /// <summary>
    /// A screen that comes while another one fades is there at once, and so is a veil beneath the old one. A veil that
    /// fades makes up for what the one that comes still lacks.
    /// </summary>
    static void Follow(Tween opening)
    {
        var cover = CoverOf(opening.Node);
        if (cover == null || cover == "veil" && opening.Frames > 1) // of two veils that were seen together one just fades
            return;
        foreach (var gone in s_tweens)
        {
            if (gone is not { Kind: "open", Fading: { } fading } || CoverOf(gone.Node) != cover)
                continue;
            if (cover == "screen" || fading.IsOver(opening.Node))
                opening.Time = opening.Length;
            if (cover == "veil")
                gone.Step += (sway, _) => GiveWay(sway, opening);
        }
    }

    /// <summary>How dark a veil makes what lies beneath it.</summary>
    const float VeilStrength = .62f;

    static void GiveWay(Sway sway, Tween next)
    {
        var there = Out(next.Part);
        sway.Alpha *= (1 - there) / (1 - VeilStrength * there);
    }
}
