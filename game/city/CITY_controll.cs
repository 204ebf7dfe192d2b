namespace Lumora;

/// <summary>The city quarter.</summary>
public partial class CITY_controll : Component
{
    /// <summary>How far the new office building is, 0 to 4.</summary>
    public static int up_step
    {
        get => Store.Int("up_step");
        set => Store.Set("up_step", value);
    }

    /// <summary>Seconds until gems can be picked up in the city.</summary>
    public static int ab_time;
}
