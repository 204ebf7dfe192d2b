namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class MyClo
{
    public static string? Clo_Numbers => LastNumber(Catalogue.Clo);
    public static string? Clo_cool => LastValue(Catalogue.Clo, Stat.Cool);
    public static string? Clo_cute => LastValue(Catalogue.Clo, Stat.Cute);
    public static string? Clo_pretty => LastValue(Catalogue.Clo, Stat.Pretty);
    public static string? Clo_sexy => LastValue(Catalogue.Clo, Stat.Sexy);

    public void RealSelectClo() => RealSelect();
}
