namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class SpMyHair
{
    public static string? Hair_Numbers => LastNumber(Catalogue.SpHair);
    public static string? Hair_cool => LastValue(Catalogue.SpHair, Stat.Cool);
    public static string? Hair_cute => LastValue(Catalogue.SpHair, Stat.Cute);
    public static string? Hair_pretty => LastValue(Catalogue.SpHair, Stat.Pretty);
    public static string? Hair_sexy => LastValue(Catalogue.SpHair, Stat.Sexy);

    public void RealSelectHair() => RealSelect();
}
