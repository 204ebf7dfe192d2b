namespace Lumora.Stage;

/// <summary>What comes and what goes: panels, their pages, and what waits for the player.</summary>
public static partial class Movement
{
    /// <summary>
    /// What a template says about an object's own movements: opens="dialog", "screen", "fade", "veil", "toast",
    /// "reward" or "page", and waits="breathe" or "hop" for what waits for the player.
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
            else if (habit.Opens is not (null or "none") && !HasJustCome(n))
                s_closing.Add(n);
            return;
        }
        if (habit.Waits == "hop")
            Loop(n, static (s, t) => s.By.Y += 24 * MathF.Abs(MathF.Sin(t * MathF.Tau)));
        else if (habit.Waits != null)
            Loop(n, static (s, t) => s.Scale *= 1.04f - .04f * MathF.Cos(t * MathF.Tau));

        var followed = s_tweens.FindAll(gone => Follows(n, gone));
        if (!Pictures.Exact) // a single picture shows things as they will be
            Open(n, habit.Opens);
        foreach (var gone in followed)
            TakeOver(n, gone);
    }

    /// <summary>It has not been drawn yet: if it goes in the same frame, nobody has seen it.</summary>
    static bool HasJustCome(Node node) => node.ShownIn == Scene.Coming;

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
            case "fade" or "veil": // quick at first: what opens beneath a veil must not be seen bright
                Start(node, "open", .16f, static (sway, t) => sway.Alpha *= Out(t));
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

    // A screen that follows another must never show what lies beneath both: while the old one fades, the new one is
    // there at once. Nor may a veil that follows another make it darker or brighter for a moment.

    static string? CoverOf(Node node) =>
        node.Proto?.Habit?.Opens switch
        {
            "screen" or "fade" => "screen",
            "veil" => "veil",
            _ => null,
        };

    /// <summary>It comes beneath a picture of its kind that still fades.</summary>
    static bool Follows(Node node, Tween gone) =>
        gone.Inside != null
        && CoverOf(node) is { } cover
        && cover == CoverOf(gone.Node)
        && LiesBeneath(node, gone, gone.Inside);

    static bool LiesBeneath(Node node, Tween gone, Node place) =>
        PartOf(place, node) is { } part ? part.ShownIn >= Scene.Coming - gone.Frames : !node.IsOver(place);

    /// <summary>The child that is this object or holds it.</summary>
    static Node? PartOf(Node place, Node? node)
    {
        while (node != null && node.Parent != place)
            node = node.Parent;
        return node;
    }

    static void TakeOver(Node cover, Tween gone)
    {
        var place = gone.Inside!;
        Stop(cover, "open");

        // It may have waited, hidden, in front of the old one.
        if (PartOf(place, cover) is { } part && place.Leaving?.Find(gone.Node.IsIn) is { } old)
            old.Beneath = Math.Max(old.Beneath, part.Index + 1);

        if (CoverOf(cover) == "veil" && gone.Node != cover)
            Close(gone.Node, place, gone.Length, static (sway, _) => sway.Alpha = 0);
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
            if (Painter.Hides(n) && CoverOf(c) == null)
                continue;
            var how = c.Proto?.Habit?.Opens;
            var seconds = how == "screen" ? .16f : .14f;
            length = MathF.Max(length, seconds);
            var gone = Close(c, parent, seconds, Closing(how));
            gone.Waits = IsBeingCovered;
            foreach (var next in s_tweens.FindAll(t => t is { Kind: "open", Inside: null } && Follows(t.Node, gone)))
                if (!next.Node.IsIn(n))
                    TakeOver(next.Node, gone);
        }
        // What has closed in it a moment ago still fades.
        foreach (var fading in s_tweens)
            if (fading.Inside?.IsIn(n) == true)
                length = MathF.Max(length, fading.Length - fading.Time);
        if (length == 0 || !parent.Shown)
            return;
        KeepPlace(n, parent);
        var fade = Start(n, "leave", length, static (s, t) => s.Alpha *= 1 - In(t));
        fade.Inside = parent;
        fade.Waits = IsBeingCovered;
        fade.End = () => Forget(n, parent);

        // A screen opens over it: if both were faint, what lies beneath them would be seen.
        bool IsBeingCovered() =>
            s_tweens.Exists(tween =>
                tween is { Kind: "open", Inside: null }
                && CoverOf(tween.Node) == "screen"
                && (PartOf(parent, tween.Node) is { } part ? part.Index >= n.Beneath : tween.Node.IsOver(parent))
            );
    }

    static Action<Sway, float> Closing(string? how) =>
        how switch
        {
            "screen" => static (s, t) => s.By.Y -= 90 * In(t),
            "dialog" or "reward" => static (s, t) => s.Scale *= 1 - .05f * In(t),
            _ => static (_, _) => { },
        };

    static Tween Close(Node node, Node parent, float seconds, Action<Sway, float> step)
    {
        var closing = Start(node, "open", seconds, step);
        closing.Inside = parent;
        return closing;
    }

    /// <summary>What lay over it stays there; what comes in the same moment begins beneath it.</summary>
    static void KeepPlace(Node n, Node parent)
    {
        var index = n.Index;
        var leaving = parent.Leaving ??= [];
        var over = leaving.FindIndex(other => other.Beneath > index);
        leaving.Insert(over < 0 ? leaving.Count : over, n);

        n.Beneath = index + 1;
        while (n.Beneath < parent.Children.Count && HasJustCome(parent[n.Beneath]))
            n.Beneath++;
    }

    /// <summary>
    /// Something new comes under a parent: what it replaces in the same moment neither fades, nor does the new one
    /// grow.
    /// </summary>
    internal static void Enters(Node n, Node parent)
    {
        Stop(n, "leave");
        if (parent.Leaving?.Find(l => l.Name == n.Name && n.Name != "" && l.RemovedIn == Scene.Coming) is not { } old)
            return;
        Stop(old, "leave");
        for (var i = s_tweens.Count - 1; i >= 0; i--)
            if (s_tweens[i] is { Kind: "open", Frames: 0 } t && t.Node.IsIn(n))
                Stop(t.Node, "open");
    }

    /// <summary>It has gone, but its picture still fades.</summary>
    internal static bool IsLeaving(Node node) =>
        node.Sway != null && s_tweens.Exists(tween => tween.Kind == "leave" && tween.Node == node);

    /// <summary>It has gone with something whose picture still fades.</summary>
    static bool Fades(Node? node) => node != null && (IsLeaving(node) || Fades(node.Parent));

    static void Forget(Node n, Node parent)
    {
        parent.Leaving?.Remove(n);
        if (parent.Leaving?.Count == 0)
            parent.Leaving = null;
        Scene.Redraw = true;
    }
}
