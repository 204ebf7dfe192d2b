namespace Lumora;

/// <summary>What the fashion shop keeps between visits.</summary>
public partial class FancyShop
{
    /// <summary>Seconds until a featured product is rolled again; 0 below: never started.</summary>
    public static int event_time_product_1_M,
        event_time_product_2_M,
        event_time_product_1_W,
        event_time_product_2_W;

    /// <summary>1 while there are new things for men in the wardrobe.</summary>
    public static int InvenNotice_m
    {
        get => Store.Int("InvenNotice_m");
        set => Store.Set("InvenNotice_m", value);
    }

    /// <summary>1 while there are new things for women in the wardrobe.</summary>
    public static int InvenNotice_f
    {
        get => Store.Int("InvenNotice_f");
        set => Store.Set("InvenNotice_f", value);
    }
}
