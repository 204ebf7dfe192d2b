namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public partial class pdu_Inventory
{
    public static bool SpecialPart;

    /// <summary>Contestants keep their own hair.</summary>
    public static bool HairPart => false;

    /// <summary>Here only the dress room's reset takes things off.</summary>
    public void ItemTakeOff() => audio_controll.btn_1();

    public static int NumOfClo => Catalogue.Clo.OwnedCount;
    public static int NumOfSHair => Catalogue.SpHair.OwnedCount;
    public static int NumOfSClo => Catalogue.SpClo.OwnedCount;
}
