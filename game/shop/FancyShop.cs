namespace Lumora;

/// <summary>The shop for hair and clothes.</summary>
public partial class FancyShop : Component
{
    /// <summary>Seconds until a featured product is rolled again; 0 below: never started.</summary>
    public static int event_time_product_1_M,
        event_time_product_2_M,
        event_time_product_1_W,
        event_time_product_2_W;
    public static int time_first_check_product_1_M,
        time_first_check_product_2_M,
        time_first_check_product_1_W,
        time_first_check_product_2_W;
    public static int time_first_check_Hair_M,
        time_first_check_clo_M,
        time_first_check_Hair_W,
        time_first_check_clo_W;

    /// <summary>1 while there are new things for men or women in the wardrobe.</summary>
    public static int InvenNotice_m,
        InvenNotice_f;
}
