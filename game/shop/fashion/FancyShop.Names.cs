namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class FancyShop
{
    public static void GatchaHairMulti(string groupGender, int count) => DrawMany(Catalogue.Hair, groupGender, count);

    public static void GatchaCloMulti(string groupGender, int count) => DrawMany(Catalogue.Clo, groupGender, count);

    public static void GatchaHair_M() => GatchaHairMulti("m", 1);

    public static void GatchaHair_W() => GatchaHairMulti("f", 1);

    public static void GatchaClo_M() => GatchaCloMulti("m", 1);

    public static void GatchaClo_W() => GatchaCloMulti("f", 1);

    public void SetPrevProduct() => InstantSpecialProduct();

    public static void SetProduct_1_Hair_N_M() => DrawProduct(FeaturedOffer.FirstForMen, Catalogue.Hair);

    public static void SetProduct_1_Clo_N_M() => DrawProduct(FeaturedOffer.FirstForMen, Catalogue.Clo);

    public static void SetProduct_1_Hair_N_W() => DrawProduct(FeaturedOffer.FirstForWomen, Catalogue.Hair);

    public static void SetProduct_1_Clo_N_W() => DrawProduct(FeaturedOffer.FirstForWomen, Catalogue.Clo);

    public static void SetProduct_2_Hair_N_M() => DrawProduct(FeaturedOffer.SecondForMen, Catalogue.Hair);

    public static void SetProduct_2_Clo_N_M() => DrawProduct(FeaturedOffer.SecondForMen, Catalogue.Clo);

    public static void SetProduct_2_Hair_N_W() => DrawProduct(FeaturedOffer.SecondForWomen, Catalogue.Hair);

    public static void SetProduct_2_Clo_N_W() => DrawProduct(FeaturedOffer.SecondForWomen, Catalogue.Clo);

    public void Real_ResetProduct1_M() => Renew(WindowOf(FeaturedOffer.FirstForMen));

    public void Real_ResetProduct1_W() => Renew(WindowOf(FeaturedOffer.FirstForWomen));

    public void RealResetProduct_2_M() => Renew(WindowOf(FeaturedOffer.SecondForMen));

    public void RealResetProduct_2_W() => Renew(WindowOf(FeaturedOffer.SecondForWomen));

    public void Buy_1_Hair_M() => HandOver(FeaturedOffer.FirstForMen, Catalogue.Hair);

    public void Buy_1_Clo_M() => HandOver(FeaturedOffer.FirstForMen, Catalogue.Clo);

    public void Buy_2_Hair_M() => HandOver(FeaturedOffer.SecondForMen, Catalogue.Hair);

    public void Buy_2_Clo_M() => HandOver(FeaturedOffer.SecondForMen, Catalogue.Clo);

    public void Buy_1_Hair_W() => HandOver(FeaturedOffer.FirstForWomen, Catalogue.Hair);

    public void Buy_1_Clo_W() => HandOver(FeaturedOffer.FirstForWomen, Catalogue.Clo);

    public void Buy_2_Hair_W() => HandOver(FeaturedOffer.SecondForWomen, Catalogue.Hair);

    public void Buy_2_Clo_W() => HandOver(FeaturedOffer.SecondForWomen, Catalogue.Clo);

    public static void RED_PackItem_Girl() => GivePack(ColourPack.Of("Red", "G")!);

    public static void RED_PackItem_Boy() => GivePack(ColourPack.Of("Red", "B")!);

    public static void BLACK_PackItem_Girl() => GivePack(ColourPack.Of("Black", "G")!);

    public static void BLACK_PackItem_Boy() => GivePack(ColourPack.Of("Black", "B")!);

    public static void YELLOW_PackItem_Girl() => GivePack(ColourPack.Of("Yellow", "G")!);

    public static void YELLOW_PackItem_Boy() => GivePack(ColourPack.Of("Yellow", "B")!);

    public static void BLUE_PackItem_Girl() => GivePack(ColourPack.Of("Blue", "G")!);

    public static void BLUE_PackItem_Boy() => GivePack(ColourPack.Of("Blue", "B")!);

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

    public static int ProductHair_N_1_m => FeaturedOffer.FirstForMen[Catalogue.Hair].Number;
    public static int ProductClo_N_1_m => FeaturedOffer.FirstForMen[Catalogue.Clo].Number;
    public static int ProductHair_N_2_m => FeaturedOffer.SecondForMen[Catalogue.Hair].Number;
    public static int ProductClo_N_2_m => FeaturedOffer.SecondForMen[Catalogue.Clo].Number;
    public static int ProductHair_N_1_f => FeaturedOffer.FirstForWomen[Catalogue.Hair].Number;
    public static int ProductClo_N_1_f => FeaturedOffer.FirstForWomen[Catalogue.Clo].Number;
    public static int ProductHair_N_2_f => FeaturedOffer.SecondForWomen[Catalogue.Hair].Number;
    public static int ProductClo_N_2_f => FeaturedOffer.SecondForWomen[Catalogue.Clo].Number;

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
