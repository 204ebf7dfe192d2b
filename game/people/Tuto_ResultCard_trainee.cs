namespace Lumora;

/// <summary>Shows six who were cast at once.</summary>
public partial class Tuto_ResultCard_trainee : Component
{
    /// <summary>1: this one was here already.</summary>
    public static int[] New_I = new int[6];
}
