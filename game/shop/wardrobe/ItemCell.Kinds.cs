namespace Lumora;

/// <summary>The cell of owned hair.</summary>
public class MyHair() : ItemCell(Catalogue.Hair)
{
    public static string? Hair_Numbers => LastNumber(Catalogue.Hair);
    public static string? Hair_cool => LastValue(Catalogue.Hair, Stat.Cool);
    public static string? Hair_cute => LastValue(Catalogue.Hair, Stat.Cute);
    public static string? Hair_pretty => LastValue(Catalogue.Hair, Stat.Pretty);
    public static string? Hair_sexy => LastValue(Catalogue.Hair, Stat.Sexy);

    public void SelectHair() => Select();

    public void RealSelectHair() => RealSelect();
}

/// <summary>The cell of owned clothes.</summary>
public class MyClo() : ItemCell(Catalogue.Clo)
{
    public static string? Clo_Numbers => LastNumber(Catalogue.Clo);
    public static string? Clo_cool => LastValue(Catalogue.Clo, Stat.Cool);
    public static string? Clo_cute => LastValue(Catalogue.Clo, Stat.Cute);
    public static string? Clo_pretty => LastValue(Catalogue.Clo, Stat.Pretty);
    public static string? Clo_sexy => LastValue(Catalogue.Clo, Stat.Sexy);

    public void SelectClo() => Select();

    public void RealSelectClo() => RealSelect();
}

/// <summary>The cell of owned special hair.</summary>
public class SpMyHair() : ItemCell(Catalogue.SpHair)
{
    public static string? Hair_Numbers => LastNumber(Catalogue.SpHair);
    public static string? Hair_cool => LastValue(Catalogue.SpHair, Stat.Cool);
    public static string? Hair_cute => LastValue(Catalogue.SpHair, Stat.Cute);
    public static string? Hair_pretty => LastValue(Catalogue.SpHair, Stat.Pretty);
    public static string? Hair_sexy => LastValue(Catalogue.SpHair, Stat.Sexy);

    public void SelectHair() => Select();

    public void RealSelectHair() => RealSelect();
}

/// <summary>The cell of owned special clothes.</summary>
public class SpMyClo() : ItemCell(Catalogue.SpClo)
{
    public static string? Clo_Numbers => LastNumber(Catalogue.SpClo);
    public static string? Clo_cool => LastValue(Catalogue.SpClo, Stat.Cool);
    public static string? Clo_cute => LastValue(Catalogue.SpClo, Stat.Cute);
    public static string? Clo_pretty => LastValue(Catalogue.SpClo, Stat.Pretty);
    public static string? Clo_sexy => LastValue(Catalogue.SpClo, Stat.Sexy);

    public void SelectClo() => Select();

    public void RealSelectClo() => RealSelect();
}
