namespace Lumora.Stage;

/// <summary>Notes whose code the stage runs, until it is disposed. Turns lie within each other.</summary>
readonly ref struct Turn
{
    static readonly List<Component?> s_running = [];

    public Turn(Component? component) => s_running.Add(component);

    public void Dispose() => s_running.RemoveAt(s_running.Count - 1);

    /// <summary>The innermost running component of this class, or of one derived from it.</summary>
    public static Component? Running(Type kind) => s_running.FindLast(kind.IsInstanceOfType);
}
