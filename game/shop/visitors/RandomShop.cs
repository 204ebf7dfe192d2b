namespace Lumora;

/// <summary>The wandering merchant.</summary>
public partial class RandomShop : Component
{
    /// <summary>1 while there are new special things in the wardrobe.</summary>
    public static int S_InvenNotice
    {
        get => Store.Int("S_InvenNotice");
        set => Store.Set("S_InvenNotice", value);
    }

    /// <summary>Numbers of the special hair and clothes on offer.</summary>
    public static string[] RanHairN = [],
        RanCloN = [];

    /// <summary>The last special thing was new, not a better one of the same.</summary>
    public static bool GotoResultSHair,
        GotoResultSClo;
}
