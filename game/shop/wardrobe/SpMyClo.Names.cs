namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class SpMyClo
{
    public static string? Clo_Numbers => LastNumber(Catalogue.SpClo);
    public static string? Clo_cool => LastValue(Catalogue.SpClo, Stat.Cool);
    public static string? Clo_cute => LastValue(Catalogue.SpClo, Stat.Cute);
    public static string? Clo_pretty => LastValue(Catalogue.SpClo, Stat.Pretty);
    public static string? Clo_sexy => LastValue(Catalogue.SpClo, Stat.Sexy);

    public void RealSelectClo() => RealSelect();
}
