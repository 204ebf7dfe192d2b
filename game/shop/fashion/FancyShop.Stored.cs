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

    // ---------------------------------------------------------------- 1 once the clock of an offer has been started

    public static int time_first_check_product_1_M
    {
        get => FeaturedOffer.FirstForMen.ClockStarted;
        set => FeaturedOffer.FirstForMen.ClockStarted = value;
    }

    public static int time_first_check_product_2_M
    {
        get => FeaturedOffer.SecondForMen.ClockStarted;
        set => FeaturedOffer.SecondForMen.ClockStarted = value;
    }

    public static int time_first_check_product_1_W
    {
        get => FeaturedOffer.FirstForWomen.ClockStarted;
        set => FeaturedOffer.FirstForWomen.ClockStarted = value;
    }

    public static int time_first_check_product_2_W
    {
        get => FeaturedOffer.SecondForWomen.ClockStarted;
        set => FeaturedOffer.SecondForWomen.ClockStarted = value;
    }

    public static int time_first_check_Hair_M
    {
        get => Store.Int("time_first_check_Hair_M");
        set => Store.Set("time_first_check_Hair_M", value);
    }

    public static int time_first_check_Hair_W
    {
        get => Store.Int("time_first_check_Hair_W");
        set => Store.Set("time_first_check_Hair_W", value);
    }

    public static int time_first_check_clo_M
    {
        get => Store.Int("time_first_check_Clo_M");
        set => Store.Set("time_first_check_Clo_M", value);
    }

    public static int time_first_check_clo_W
    {
        get => Store.Int("time_first_check_Clo_W");
        set => Store.Set("time_first_check_Clo_W", value);
    }

    // ---------------------------------------------------------------- the numbers of the featured things

    public static int ProductHair_N_1_m => FeaturedOffer.FirstForMen[Catalogue.Hair].Number;
    public static int ProductClo_N_1_m => FeaturedOffer.FirstForMen[Catalogue.Clo].Number;
    public static int ProductHair_N_2_m => FeaturedOffer.SecondForMen[Catalogue.Hair].Number;
    public static int ProductClo_N_2_m => FeaturedOffer.SecondForMen[Catalogue.Clo].Number;
    public static int ProductHair_N_1_f => FeaturedOffer.FirstForWomen[Catalogue.Hair].Number;
    public static int ProductClo_N_1_f => FeaturedOffer.FirstForWomen[Catalogue.Clo].Number;
    public static int ProductHair_N_2_f => FeaturedOffer.SecondForWomen[Catalogue.Hair].Number;
    public static int ProductClo_N_2_f => FeaturedOffer.SecondForWomen[Catalogue.Clo].Number;

    // ---------------------------------------------------------------- 1 while a tab of the wardrobe has something new

    public static int NewHair_Cool_m => Mark(Catalogue.Hair, Stat.Cool, "m");
    public static int NewHair_Cute_m => Mark(Catalogue.Hair, Stat.Cute, "m");
    public static int NewHair_Pretty_m => Mark(Catalogue.Hair, Stat.Pretty, "m");
    public static int NewHair_Sexy_m => Mark(Catalogue.Hair, Stat.Sexy, "m");
    public static int NewHair_Cool_f => Mark(Catalogue.Hair, Stat.Cool, "f");
    public static int NewHair_Cute_f => Mark(Catalogue.Hair, Stat.Cute, "f");
    public static int NewHair_Pretty_f => Mark(Catalogue.Hair, Stat.Pretty, "f");
    public static int NewHair_Sexy_f => Mark(Catalogue.Hair, Stat.Sexy, "f");
    public static int NewClo_Cool_m => Mark(Catalogue.Clo, Stat.Cool, "m");
    public static int NewClo_Cute_m => Mark(Catalogue.Clo, Stat.Cute, "m");
    public static int NewClo_Pretty_m => Mark(Catalogue.Clo, Stat.Pretty, "m");
    public static int NewClo_Sexy_m => Mark(Catalogue.Clo, Stat.Sexy, "m");
    public static int NewClo_Cool_f => Mark(Catalogue.Clo, Stat.Cool, "f");
    public static int NewClo_Cute_f => Mark(Catalogue.Clo, Stat.Cute, "f");
    public static int NewClo_Pretty_f => Mark(Catalogue.Clo, Stat.Pretty, "f");
    public static int NewClo_Sexy_f => Mark(Catalogue.Clo, Stat.Sexy, "f");

    static int Mark(Catalogue kind, Stat concept, string gender) => new NewMark(kind, concept, gender).IsKnown ? 1 : 0;
}
