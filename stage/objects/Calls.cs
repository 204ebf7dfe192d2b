namespace Lumora.Stage;

/// <summary>Delayed and repeating calls. All due at one moment run in the order they were armed.</summary>
static class Calls
{
    /// <summary>Ends a frame in which calls repeat without end.</summary>
    const int MostInAFrame = 100_000;

    /// <summary>Seconds by which a call may be early.</summary>
    const double Tolerance = 1e-5;

    sealed class Call
    {
        public Component? Owner;
        public Action Action;
        public double Due;
        public float Every;
        public long Order,
            Frame;

        public bool IsBefore(Call other) => Due < other.Due || Due == other.Due && Order < other.Order;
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

    public static void Cancel(Component owner, Action? action) =>
        s_calls.RemoveAll(c => c.Owner == owner && (action == null || c.Action == action));

    public static bool Waits(Component? owner, Action action) =>
        s_calls.Exists(c => c.Owner == owner && c.Action == action);

    public static void Clear() => s_calls.Clear();

    /// <summary>When the next one is due.</summary>
    public static double Next => s_calls.Count == 0 ? double.MaxValue : s_calls.Min(c => c.Due);

    /// <summary>
    /// Runs what is due. A call armed in this frame waits for the next one; a removed object's calls end with its last
    /// frame.
    /// </summary>
    public static void Run()
    {
        for (var i = 0; i < MostInAFrame && FirstDue() is { } call; i++)
        {
            var removedIn = call.Owner?.Node.RemovedIn ?? -1;
            if (removedIn >= 0 && removedIn < Scene.Frame)
                s_calls.Remove(call);
            else
                Make(call);
        }

        s_calls.RemoveAll(call => call.Owner?.Node.Removed == true);
    }

    static Call? FirstDue()
    {
        Call? first = null;
        foreach (var call in s_calls)
        {
            var isDue = call.Frame < Scene.Frame && call.Due <= Scene.Time + Tolerance;
            if (isDue && (first == null || call.IsBefore(first)))
                first = call;
        }

        return first;
    }

    static void Make(Call call)
    {
        if (call.Every > 0 && call.Owner?.Node.Removed != true)
        {
            call.Due = Moment(call.Due + call.Every);
            call.Order = ++s_order;
        }
        else
            s_calls.Remove(call);

        var before = s_order;
        Scene.Run(call.Action, call.Owner);

        // A repetition counts as armed after whatever its own run has armed.
        if (call.Every > 0 && s_order != before)
            call.Order = ++s_order;
    }
}
