namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class MyHair
{
    public static string? Hair_Numbers => LastNumber(Catalogue.Hair);
    public static string? Hair_cool => LastValue(Catalogue.Hair, Stat.Cool);
    public static string? Hair_cute => LastValue(Catalogue.Hair, Stat.Cute);
    public static string? Hair_pretty => LastValue(Catalogue.Hair, Stat.Pretty);
    public static string? Hair_sexy => LastValue(Catalogue.Hair, Stat.Sexy);

    public void RealSelectHair() => RealSelect();
}
