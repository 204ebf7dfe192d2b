namespace Lumora;

/// <summary>The city quarter.</summary>
public partial class CITY_controll : Component
{
    public static int up_step;

    /// <summary>Seconds until gems can be picked up in the city.</summary>
    public static int ab_time;
}
