namespace Lumora.Stage;

/// <summary>What comes and what goes: panels, their pages, and what waits for the player.</summary>
public static partial class Movement
{
    /// <summary>
    /// What a template says about an object's own movements: opens="dialog", "screen", "fade", "veil", "toast",
    /// "reward", "page" or "still", and waits="breathe" or "hop" for what waits for the player.
    /// </summary>
    internal sealed record Habit(string? Opens, string? Waits)
    {
        public static Habit? Of(Proto p)
        {
            var habit = new Habit(p["opens"], p["waits"]);
            return habit == new Habit(null, null) ? null : habit;
        }
    }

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
                s_closed.Add(n);
            return;
        }
        if (habit.Waits == "hop")
            Loop(n, static (s, t) => s.By.Y += 24 * MathF.Abs(MathF.Sin(t * MathF.Tau)));
        else if (habit.Waits != null)
            Loop(n, static (s, t) => s.Scale *= 1.04f - .04f * MathF.Cos(t * MathF.Tau));

        if (!Pictures.Exact) // a single picture shows things as they will be
            Open(n, habit.Opens);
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
}
