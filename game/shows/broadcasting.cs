namespace Lumora;

/// <summary>The months of the survival show.</summary>
public partial class broadcasting : Component
{
    /// <summary>The running season.</summary>
    public static int produ_static_int
    {
        get => Store.Int("produ_static_int", 1);
        set => Store.Set("produ_static_int", value);
    }
}
