using System.Diagnostics;

namespace Lumora.Stage;

/// <summary>All chance of the game comes from here, so that a play can repeat it.</summary>
public static class Draw
{
    static Random s_random = new();
    static readonly List<(string? Class, Queue<double> Numbers)> s_script = [];

    public static void Seed(int seed) { s_random = new(seed); s_script.Clear(); }

    /// <summary>The next draws in order; with a class name only those made while one of its methods is on the call stack.</summary>
    public static void Script(string? className, IEnumerable<double> numbers) => s_script.Add((className, new(numbers)));

    /// <summary>A whole number from low up to, but without, high. Bounds may run downwards.</summary>
    public static int Int(int low, int high)
    {
        if (Scripted() is { } n) return (int)n;
        if (low == high) return low;
        return low < high ? (int)s_random.NextInt64(low, high) : (int)(low - s_random.NextInt64(0, (long)low - high));
    }

    /// <summary>A number between both bounds, either of them included.</summary>
    public static float Float(float low, float high) => Scripted() is { } n ? (float)n : low + (high - low) * (float)(s_random.NextInt64(0, (1L << 24) + 1) / (double)(1 << 24));

    /// <summary>For what only looks different and must not use up the game's draws.</summary>
    public static Random Loose { get; } = new();

    static double? Scripted()
    {
        if (s_script.Count == 0) return null;
        s_script.RemoveAll(s => s.Numbers.Count == 0);
        if (s_script.Count == 0) return null;
        string[]? stack = null;
        foreach (var (name, numbers) in s_script)
        {
            if (name != null && !(stack ??= Callers()).Contains(name)) continue;
            return numbers.Dequeue();
        }
        return null;
    }

    static string[] Callers()
    {
        var names = new List<string>();
        foreach (var f in new StackTrace(2, false).GetFrames())
        {
            var t = f.GetMethod()?.DeclaringType; while (t?.DeclaringType != null) t = t.DeclaringType;
            if (t != null) names.Add(t.Name);
        }
        return [.. names];
    }
}
