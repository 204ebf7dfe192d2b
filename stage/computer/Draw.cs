using System.Diagnostics;

namespace Lumora.Stage;

/// <summary>All chance of the game comes from here, so that a play can repeat it.</summary>
public static class Draw
{
    static Random s_random = new();
    static readonly List<(string? Class, Queue<double> Numbers)> s_script = [];

    /// <summary>The same seed gives the same draws.</summary>
    public static void Seed(int seed) => s_random = new(seed);

    /// <summary>Drops what is left of scripted draws.</summary>
    public static void Forget() => s_script.Clear();

    /// <summary>The next draws in order; with a class name only those made while one of its methods is on the call stack.</summary>
    public static void Script(string? className, IEnumerable<double> numbers) =>
        s_script.Add((className, new(numbers)));

    /// <summary>A whole number from low up to, but without, high. Bounds may run downwards.</summary>
    public static int Int(int low, int high)
    {
        if (Scripted() is { } n)
            return (int)n;
        if (low == high)
            return low;
        return low < high ? (int)s_random.NextInt64(low, high) : (int)(low - s_random.NextInt64(0, (long)low - high));
    }

    /// <summary>A number between both bounds, either of them included.</summary>
    public static float Float(float low, float high) =>
        Scripted() is { } n
            ? (float)n
            : low + (high - low) * (float)(s_random.NextInt64(0, (1L << 24) + 1) / (double)(1 << 24));

    /// <summary>For what only looks different and must not use up the game's draws.</summary>
    public static Random Loose { get; } = new();

    /// <summary>What is meant for a class goes before what is meant for anybody.</summary>
    static double? Scripted()
    {
        if (s_script.Count == 0)
            return null;
        s_script.RemoveAll(s => s.Numbers.Count == 0);
        if (s_script.Exists(s => s.Class != null))
        {
            var callers = Callers();
            if (s_script.Find(s => callers.Contains(s.Class)).Numbers is { } own)
                return own.Dequeue();
        }
        return s_script.Find(s => s.Class == null).Numbers?.Dequeue();
    }

    static HashSet<string?> Callers()
    {
        var names = new HashSet<string?>();
        foreach (var f in new StackTrace(false).GetFrames())
        {
            var t = f.GetMethod()?.DeclaringType;
            while (t?.DeclaringType != null)
                t = t.DeclaringType;
            if (t != null)
                names.Add(t.Name);
        }
        return names;
    }
}
