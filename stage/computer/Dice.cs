using System.Diagnostics;
using System.Runtime.CompilerServices;

namespace Lumora.Stage;

/// <summary>All chance of the game comes from here, so that a play can repeat it.</summary>
public static class Dice
{
    /// <summary>So many equal steps between 0 and 1 can a float tell apart.</summary>
    const long FloatSteps = 1 << 24;

    static Random s_random = new();
    static readonly List<(string? Class, Queue<double> Numbers)> s_script = [];

    /// <summary>
    /// The same seed gives the same draws, also the loose ones: they decide who walks in front of a button.
    /// </summary>
    public static void Seed(int seed)
    {
        s_random = new(seed);
        Loose = new(seed);
    }

    /// <summary>Drops what is left of scripted draws.</summary>
    public static void Forget() => s_script.Clear();

    /// <summary>The next draws in order; with a class name only those made while that class is at work.</summary>
    public static void Script(string? className, IEnumerable<double> numbers) =>
        s_script.Add((className, new(numbers)));

    /// <summary>A whole number from low up to, but without, high. Bounds may run downwards.</summary>
    /// <param name="file">Filled in by the compiler; it tells whose draw this is.</param>
    public static int Int(int low, int high, [CallerFilePath] string file = "")
    {
        if (Scripted(file) is { } scripted)
            return (int)scripted;
        if (low == high)
            return low;
        return low < high ? (int)s_random.NextInt64(low, high) : (int)(low - s_random.NextInt64(0, (long)low - high));
    }

    /// <summary>One of them, each as likely as the others; of none, without a draw, nothing.</summary>
    public static T? PickOne<T>(this IReadOnlyList<T> choices, [CallerFilePath] string file = "") =>
        choices.Count == 0 ? default : choices[Int(0, choices.Count, file)];

    /// <summary>A number between both bounds, either of them included.</summary>
    public static float Float(float low, float high, [CallerFilePath] string file = "")
    {
        if (Scripted(file) is { } scripted)
            return (float)scripted;

        var share = s_random.NextInt64(0, FloatSteps + 1) / (double)FloatSteps;
        return low + (high - low) * (float)share;
    }

    /// <summary>For what only looks different and must not use up the game's draws.</summary>
    public static Random Loose { get; private set; } = new();

    /// <summary>What is meant for a class goes before what is meant for anybody.</summary>
    static double? Scripted(string file)
    {
        if (s_script.Count == 0)
            return null;

        s_script.RemoveAll(script => script.Numbers.Count == 0);
        if (s_script.Exists(script => script.Class != null))
        {
            var callers = Callers(file);
            if (s_script.Find(script => script.Class != null && callers.Contains(script.Class)).Numbers is { } own)
                return own.Dequeue();
        }

        return s_script.Find(script => script.Class == null).Numbers?.Dequeue();
    }

    /// <summary>
    /// The classes that are at work: those on the call stack, and those for which a base class acts. The optimiser takes
    /// some methods off the stack; the file that draws and the component whose turn it is are known all the same.
    /// </summary>
    static HashSet<string> Callers(string file)
    {
        var names = new HashSet<string> { ClassOf(file) };
        var isWithinOwnDraws = false;
        foreach (var frame in new StackTrace(false).GetFrames())
        {
            if (frame.GetMethod() is not { DeclaringType: { } type } method)
                continue;

            // Lambdas stand in classes that the compiler nests in their own.
            while (type.DeclaringType != null)
                type = type.DeclaringType;

            var drawsForItself = type.IsDefined(typeof(OwnDrawsAttribute), inherit: true);
            if (isWithinOwnDraws && !drawsForItself)
                return names;

            isWithinOwnDraws = drawsForItself;
            names.Add(type.Name);
            if (!method.IsStatic && type.IsSubclassOf(typeof(Component)))
                names.UnionWith(Classes(Turn.Running(type) ?? Scene.Get(type), type));
        }

        names.UnionWith(Classes(Turn.Running(typeof(Component)), typeof(Component)));
        return names;
    }

    /// <summary>"game/shop/shop_controll.Packs.cs" holds shop_controll.</summary>
    static string ClassOf(string file) => file.Split('/', '\\')[^1].Split('.')[0];

    /// <summary>
    /// The classes between a base class and the component for which its code runs. The call stack does not tell which
    /// one that is: it is the one whose turn it is or, when another one has called, the shown one.
    /// </summary>
    static IEnumerable<string> Classes(Component? component, Type baseClass)
    {
        for (var type = component?.GetType(); type != null && type != baseClass; type = type.BaseType)
            yield return type.Name;
    }
}
