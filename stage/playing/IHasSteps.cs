namespace Lumora.Stage;

/// <summary>
/// A component whose steps stand in a table, not in methods. A play can call them by name all the same.
/// </summary>
public interface IHasSteps
{
    /// <summary>The step of this name, or null.</summary>
    Action? Step(string name);
}
