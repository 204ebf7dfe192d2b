namespace Lumora.Stage;

/// <summary>The terminal may have been closed, or be a file on a full disk. The game goes on without it.</summary>
public static class Terminal
{
    public static void Write(string line) => Try(() => Console.WriteLine(line));

    /// <summary>For errors and the log.</summary>
    public static void WriteError(string line) => Try(() => Console.Error.WriteLine(line));

    static void Try(Action what)
    {
        try
        {
            what();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException) { }
    }
}
