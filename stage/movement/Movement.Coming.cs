namespace Lumora.Stage;

/// <summary>What comes and what goes: panels, their pages, and what waits for the player.</summary>
public static partial class Movement
{
    /// <summary>
    /// What a template says about an object's own movements: opens="dialog", "screen", "veil", "toast", "reward" or
    /// "page", and waits="breathe" or "hop" for what waits for the player.
    /// </summary>
    internal sealed record Habit(string? Opens, string? Waits)
    {
        public static Habit? Of(Proto p)
        {
            var habit = new Habit(p["opens"], p["waits"]);
            return habit == new Habit(null, null) ? null : habit;
        }
    }

    static readonly List<Node> s_closing = [];

    /// <summary>What has come since the last frame was drawn: if it goes before the next one, nobody has seen it.</summary>
    static readonly HashSet<Node> s_unseen = [];
    static (Node Page, long Frame) s_came,
        s_went;

    /// <summary>An object is shown, or no longer.</summary>
    internal static void Appears(Node n, Habit habit, bool shown)
    {
        if (habit.Opens == "dialog")
            DialogStack.Appears(n, shown);
        if (!shown)
        {
            if (habit.Waits != null)
                Stop(n, "wait");
            if (habit.Opens == "page")
            {
                s_went = (n, Scene.Coming);
                Turn();
            }
            else if (habit.Opens is not (null or "none") && !s_unseen.Contains(n))
                s_closing.Add(n);
            return;
        }
        s_unseen.Add(n);
        if (habit.Waits == "hop")
            Loop(n, static (s, t) => s.By.Y += 24 * MathF.Abs(MathF.Sin(t * MathF.Tau)));
        else if (habit.Waits != null)
            Loop(n, static (s, t) => s.Scale *= 1.04f - .04f * MathF.Cos(t * MathF.Tau));

        // A single picture shows things as they will be.
        var takesOver = IsCover(n) && Scene.Time < s_uncoveredUntil;
        if (!Pictures.Exact && !takesOver)
            Open(n, habit.Opens);
    }

    static void Open(Node node, string? how)
    {
        switch (how)
        {
            case "dialog":
                Start(node, "open", .22f, GrowIn);
                break;
            case "screen":
                Start(node, "open", .24f, static (sway, t) => RiseIn(sway, t, from: 150));
                break;
            case "veil":
                Start(node, "open", .16f, static (sway, t) => sway.Alpha *= t);
                break;
            case "toast":
                Start(node, "open", .18f, static (sway, t) => RiseIn(sway, t, from: 45));
                break;
            case "reward":
                Start(node, "open", .3f, PopUp);
                break;
            case "page":
                s_came = (node, Scene.Coming);
                Turn();
                break;
        }
    }

    static void GrowIn(Sway sway, float t)
    {
        sway.Scale *= .9f + .1f * BackOut(t, 2.6f);
        sway.Alpha *= MathF.Min(1, t * 2.5f);
    }

    static void RiseIn(Sway sway, float t, float from)
    {
        sway.By.Y -= from * (1 - Out(t));
        sway.Alpha *= Out(t);
    }

    static void PopUp(Sway sway, float t)
    {
        sway.Scale *= .3f + .7f * BackOut(t);
        sway.Alpha *= MathF.Min(1, t * 4);
    }

    // A panel that follows another must never show what lies beneath both: while the old one fades, the new one is
    // there at once.

    /// <summary>Until then the last screen or veil that has gone is still fading.</summary>
    static double s_uncoveredUntil = -1;

    static bool IsCover(Node node) => node.Proto?.Habit?.Opens is "screen" or "veil";

    /// <summary>A screen or a veil goes: those that are still fading in are whole from now on.</summary>
    static void HandOver(float seconds)
    {
        s_uncoveredUntil = Scene.Time + seconds;
        foreach (var opening in s_tweens.FindAll(t => t is { Kind: "open", Fades: false } && IsCover(t.Node)))
            End(opening);
    }

    static void Loop(Node n, Action<Sway, float> step) => Start(n, "wait", 1.2f, step).Loops = true;

    /// <summary>One tab went and another came: the new page slides in from its side.</summary>
    static void Turn()
    {
        var came = s_came.Page;
        var went = s_went.Page;
        if (came == null || went == null || came == went || s_came.Frame != s_went.Frame || came.Parent != went.Parent)
            return;
        var side = came.Index > went.Index ? 45 : -45;
        Start(came, "open", .16f, (s, t) => s.By.X += side * (1 - Out(t)));
        s_came = s_went = default;
    }

    /// <summary>
    /// An object has been hidden or removed. For the game it is gone; if a dialog or a screen was in it, its picture
    /// fades away.
    /// </summary>
    internal static void Leaves(Node n, Node parent)
    {
        var length = 0f;
        for (var i = s_closing.Count - 1; i >= 0; i--)
        {
            var c = s_closing[i];
            if (!c.IsIn(n))
                continue;
            s_closing.RemoveAt(i);
            // Nobody would see it fade, and the screen above would have to be drawn meanwhile.
            if (Painter.Hides(parent) && !IsCover(c))
                continue;
            var screen = c.Proto?.Habit?.Opens == "screen";
            length = MathF.Max(length, screen ? .16f : .14f);
            if (IsCover(c))
                HandOver(length);
            if (screen)
                Start(c, "open", .16f, static (s, t) => s.By.Y -= 90 * In(t)).Fades = true;
            else if (c.Proto?.Habit?.Opens is "dialog" or "reward")
                Start(c, "open", .14f, static (s, t) => s.Scale *= 1 - .05f * In(t)).Fades = true;
        }
        if (length == 0 || !parent.Shown)
            return;
        (parent.Leaving ??= []).Add(n);
        var fade = Start(n, "leave", length, static (s, t) => s.Alpha *= 1 - In(t));
        fade.Fades = true;
        fade.End = () => Forget(n, parent);
    }

    /// <summary>
    /// Something new comes under a parent: what it replaces in the same moment neither fades, nor does the new one
    /// grow.
    /// </summary>
    internal static void Enters(Node n, Node parent)
    {
        if (
            parent.Leaving?.Find(l => l == n || l.Name == n.Name && n.Name != "" && l.RemovedIn == Scene.Coming)
            is not { } old
        )
            return;
        Stop(old, "leave");
        if (old == n)
            return;
        for (var i = s_tweens.Count - 1; i >= 0; i--)
            if (s_tweens[i] is { Kind: "open", Frames: 0 } t && t.Node.IsIn(n))
                Stop(t.Node, "open");
    }

    /// <summary>It has gone, but its picture still fades.</summary>
    internal static bool IsLeaving(Node node) =>
        node.Sway != null && s_tweens.Exists(tween => tween.Kind == "leave" && tween.Node == node);

    static void Forget(Node n, Node parent)
    {
        parent.Leaving?.Remove(n);
        if (parent.Leaving?.Count == 0)
            parent.Leaving = null;
        Scene.Redraw = true;
    }
}
