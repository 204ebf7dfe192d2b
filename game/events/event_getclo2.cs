namespace Lumora;

/// <summary>The shop of the event in which clothes are collected.</summary>
public partial class event_getclo2 : Component
{
    /// <summary>The number of the thing that is picked there.</summary>
    public static int selectedNumber;
}
