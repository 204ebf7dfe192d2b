namespace Lumora;

/// <summary>The atrium and its developments.</summary>
public partial class artrium_controll : Component
{
    /// <summary>Seconds left and gone of each development, and whether it runs.</summary>
    public static int dev_time1,
        dev_time2,
        dev_time3,
        dev_fill_int1,
        dev_fill_int2,
        dev_fill_int3,
        check_dev_time1,
        check_dev_time2,
        check_dev_time3;

    /// <summary>The level of the upgrade that brings gems to the city; 0: not bought.</summary>
    public static int ab_int
    {
        get => Store.Int("ab_int");
        set => Store.Set("ab_int", value);
    }
}
