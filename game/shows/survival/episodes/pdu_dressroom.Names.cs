namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class pdu_dressroom
{
    public static int Cool_p => Total(Stat.Cool);
    public static int Cute_p => Total(Stat.Cute);
    public static int Pretty_p => Total(Stat.Pretty);
    public static int Sexy_p => Total(Stat.Sexy);

    /// <summary>What each member's thing of a kind adds to a concept.</summary>
    public static int[] Clo_Cool_p => Values(Catalogue.Clo, Stat.Cool);
    public static int[] Clo_Cute_p => Values(Catalogue.Clo, Stat.Cute);
    public static int[] Clo_Pretty_p => Values(Catalogue.Clo, Stat.Pretty);
    public static int[] Clo_Sexy_p => Values(Catalogue.Clo, Stat.Sexy);
    public static int[] spHair_Cool_p => Values(Catalogue.SpHair, Stat.Cool);
    public static int[] spHair_Cute_p => Values(Catalogue.SpHair, Stat.Cute);
    public static int[] spHair_Pretty_p => Values(Catalogue.SpHair, Stat.Pretty);
    public static int[] spHair_Sexy_p => Values(Catalogue.SpHair, Stat.Sexy);
    public static int[] spClo_Cool_p => Values(Catalogue.SpClo, Stat.Cool);
    public static int[] spClo_Cute_p => Values(Catalogue.SpClo, Stat.Cute);
    public static int[] spClo_Pretty_p => Values(Catalogue.SpClo, Stat.Pretty);
    public static int[] spClo_Sexy_p => Values(Catalogue.SpClo, Stat.Sexy);
}
