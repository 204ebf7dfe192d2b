namespace Lumora;

/// <summary>The tab of the seasonal points.</summary>
public partial class event_get_gem_3 : Component
{
    public static int spring_point
    {
        get => Store.Int("spring_point");
        set => Store.Set("spring_point", value);
    }

    /// <summary>The one way to give seasonal points.</summary>
    public static void AddPoints(int points) => Stored.Count("spring_point", points);
}

/// <summary>The tab of the costume event.</summary>
public partial class evnet_getclo : Component
{
    public static int evnet_getclo_int
    {
        get => Store.Int("evnet_getclo_int");
        set => Store.Set("evnet_getclo_int", value);
    }
}
