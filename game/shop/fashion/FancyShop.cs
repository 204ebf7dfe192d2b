namespace Lumora;

/// <summary>The page of the shop for hair and clothes: draws, featured things and colour packs.</summary>
public partial class FancyShop : Component
{
    /// <summary>The numbers of what is given next, or was given last.</summary>
    public static int ResultHair_N;
    public static int ResultClo_N;

    /// <summary>"m" or "f": whose wardrobe gets a red dot for it.</summary>
    public static string ProductGender = "";

    /// <summary>It was new, not a second copy.</summary>
    public static bool GotoResultHair;
    public static bool GotoResultClo;

    /// <summary>The next result card is about hair.</summary>
    public static bool ResultHairOrClo;

    /// <summary>What has no use without a connection, and what stands in its place.</summary>
    Node[] online_buttons = [];
    Node CheckInternet_obj;

    protected override void FirstFrame()
    {
        OpenOffers();
        SetPackText();
    }

    protected override void Removed() => Main_controll._Main_controll2?.RepeatCountFancyTime();

    public static void CheckHair() => GotoResultHair = ItemGrant.Give(Catalogue.Hair, ResultHair_N, ProductGender);

    public static void CheckClo() => GotoResultClo = ItemGrant.Give(Catalogue.Clo, ResultClo_N, ProductGender);

    /// <summary>Buttons that were hidden for want of a connection stay so until the shop is opened again.</summary>
    public void SetBtns()
    {
        CheckInternet_obj.Active = !Tutorial_controll.Runs && !Device.Now.Online;
        if (!CheckInternet_obj.Active)
            return;

        foreach (var button in online_buttons.Concat([Hair_0_Btn, Clo_0_Btn]))
            button.Active = false;
    }
}
