namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class Money_controll
{
    // Words for 10^4 to 10^16, or for 10^3 to 10^15, as the language counts.
    public static string man_s => Language.Chosen.MoneyUnits[0];
    public static string eok_s => Language.Chosen.MoneyUnits[1];
    public static string jo_s => Language.Chosen.MoneyUnits[2];
    public static string geong_s => Language.Chosen.MoneyUnits[3];
    public static string Quadrillion_s => "Q";

    // Kept for old players; the backup carries them.
    public static string Goolgle_SecuritySystem => Store.Text("Goolgle_SecuritySystem.01.2018");
    public static string IOS_SecuritySystem => Store.Text("IOS_SecuritySystem.06.2018");
    public static string WINDOW_SecuritySystem => Store.Text("WINDOW_SecuritySystem.01.0.2015");
}
