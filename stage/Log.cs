namespace Lumora.Stage;

/// <summary>What the game tells about itself: "[where] what". Errors are counted, so that tests and the random player notice them.</summary>
public static class Log
{
    static readonly HashSet<string> s_once = [];

    /// <summary>Receives every line; the desktop writes them to a file, tests look at them.</summary>
    public static Action<string>? Written;
    public static int Errors { get; private set; }
    public static string? LastError { get; private set; }

    public static void Write(string where, string what) => Put($"[{where}] {what}");

    public static void Error(string where, string what)
    {
        Errors++; LastError = $"[{where}] {what}"; Put("ERROR " + LastError);
    }

    /// <summary>The same trouble every frame is told only once.</summary>
    public static void Once(string where, string what) { lock (s_once) if (!s_once.Add(where + what)) return; Write(where, what); }

    /// <summary>Tells everything anew, like a program that has just been started.</summary>
    internal static void Anew() { lock (s_once) s_once.Clear(); }

    static void Put(string line) { if (Written != null) Written(line); else Console.Error.WriteLine(line); }
}
