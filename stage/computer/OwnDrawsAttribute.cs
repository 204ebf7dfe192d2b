namespace Lumora.Stage;

/// <summary>
/// This class draws for itself, whoever has called it: it never uses up what a play has scripted for its caller.
/// </summary>
[AttributeUsage(AttributeTargets.Class)]
public sealed class OwnDrawsAttribute : Attribute;
