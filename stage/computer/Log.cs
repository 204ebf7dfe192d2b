namespace Lumora.Stage;

/// <summary>
/// What the game tells about itself: "[where] what". Errors are counted, so that tests and the random player notice
/// them.
/// </summary>
public static class Log
{
    /// <summary>An error that comes in every frame would fill the disk: so often the same one is written.</summary>
    const int Most = 20;

    static readonly HashSet<string> s_once = [];
    static readonly Dictionary<string, int> s_errors = [];

    /// <summary>Receives every line; the desktop writes them to a file, tests look at them.</summary>
    public static Action<string>? Written;

    /// <summary>How many there were since the program began.</summary>
    public static int Errors { get; private set; }
    public static string? LastError { get; private set; }

    /// <summary>A line that tells where it comes from.</summary>
    public static void Write(string where, string what) => Put($"[{where}] {what}");

    /// <summary>Something went wrong, and the game goes on.</summary>
    public static void Error(string where, string what)
    {
        Errors++;
        var text = LastError = $"[{where}] {what}";
        int times;
        lock (s_errors)
            s_errors[text] = times = s_errors.GetValueOrDefault(text) + 1;
        if (times <= Most)
            Put("ERROR " + text + (times == Most ? "\n(from here on this is not written any more)" : ""));
    }

    /// <summary>The same trouble every frame is told only once.</summary>
    public static void Once(string where, string what)
    {
        lock (s_once)
            if (!s_once.Add(where + what))
                return;
        Write(where, what);
    }

    /// <summary>Tells everything anew, like a program that has just been started.</summary>
    internal static void Anew()
    {
        lock (s_once)
            s_once.Clear();
        lock (s_errors)
            s_errors.Clear();
    }

    static void Put(string line)
    {
        if (Written != null)
            Written(line);
        else
            Terminal.WriteError(line);
    }
}
