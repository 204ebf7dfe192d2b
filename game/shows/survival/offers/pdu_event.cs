namespace Lumora;

/// <summary>The manager's offer after the first meeting.</summary>
public partial class pdu_event
{
    /// <summary>What the offer that was accepted in this episode costs. It is paid when the episode ends.</summary>
    public static long article_price;

    public static void PayOffer()
    {
        Money_controll.living -= article_price;
        Money_controll.G_controll();
    }
}
