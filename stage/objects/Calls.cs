namespace Lumora.Stage;

/// <summary>Delayed and repeating calls. All due at one moment run in the order they were armed.</summary>
static class Calls
{
    sealed class Call
    {
        public Component? Owner;
        public Action Action;
        public double Due;
        public float Every;
        public long Order,
            Frame;
    }

    static readonly List<Call> s_calls = [];
    static long s_order;

    public static void Arm(Component? owner, Action action, float seconds, float every) =>
        s_calls.Add(
            new()
            {
                Owner = owner,
                Action = action,
                Due = Moment(Scene.Time + MathF.Max(0, seconds)),
                Every = every,
                Order = ++s_order,
                Frame = Scene.Frame,
            }
        );

    /// <summary>Without the last digits, in which .3f and three times .1f differ.</summary>
    static double Moment(double time) => Math.Round(time, 5);

    public static void Cancel(Component? owner, Action? action) =>
        s_calls.RemoveAll(c => c.Owner == owner && (action == null || c.Action == action));

    public static bool Waits(Component? owner, Action action) =>
        s_calls.Exists(c => c.Owner == owner && c.Action == action);

    public static void Clear() => s_calls.Clear();

    /// <summary>When the next one is due.</summary>
    public static double Next => s_calls.Count == 0 ? double.MaxValue : s_calls.Min(c => c.Due);
    public static int Count => s_calls.Count;

    /// <summary>Runs what is due. A call armed in this frame waits for the next one; a removed object's calls end with its last frame.</summary>
    public static void Run()
    {
        for (var n = 0; n < 100_000; n++)
        {
            Call? next = null;
            foreach (var c in s_calls)
                if (
                    c.Frame < Scene.Frame
                    && c.Due <= Scene.Time + 1e-5
                    && (next == null || c.Due < next.Due || c.Due == next.Due && c.Order < next.Order)
                )
                    next = c;
            if (next == null)
                break;
            if (next.Owner is { } o && o.Node.RemovedIn is >= 0 and var gone && gone < Scene.Frame)
            {
                s_calls.Remove(next);
                continue;
            }
            if (next.Every > 0 && next.Owner?.Node.Removed != true)
            {
                next.Due = Moment(next.Due + next.Every);
                next.Order = ++s_order;
            }
            else
                s_calls.Remove(next);
            var before = s_order;
            Scene.Run(next.Action);
            if (next.Every > 0 && s_order != before)
                next.Order = ++s_order; // armed anew after its run
        }
        s_calls.RemoveAll(c => c.Owner?.Node.Removed == true);
    }
}
