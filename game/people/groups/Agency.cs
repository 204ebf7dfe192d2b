namespace Lumora;

/// <summary>While an album is made or sold, or a concert is on, nobody joins, leaves or changes the group.</summary>
public static class Agency
{
    public static bool Works => Producing_controll.ProducingNow > 0 || concert_notifi.concert_chcek_int > 0;

    /// <summary>The ticket sale on the screen counts too when asked for.</summary>
    public static bool IsBusy(bool sale = false) => Works || (sale && Scene.Find("Concert_sell(Clone)") != null);

    /// <summary>Tells the player why nothing can be changed now; false when it can.</summary>
    public static bool Refuses(bool sale = false)
    {
        if (!IsBusy(sale))
            return false;

        TellBusy();
        return true;
    }

    /// <summary>With how long it takes, where that is known.</summary>
    public static void TellBusy() => notification_controll.Show(Notice.AgencyBusy, TimeLeft);

    static IEnumerable<string> TimeLeft =>
        Album.State switch
        {
            AlbumState.InProduction => [UntilSold(Main_controll.Producing_Sec)],
            AlbumState.Ready => [UntilSold()],
            AlbumState.OnSale when album_sell_controll.CanOpenDoors =>
            [
                InMinutes("busy_doors", album_sell_controll.SecondsLeft),
            ],
            AlbumState.OnSale when AlbumSale.Phase == SalePhase.Over => [Texts.Get("album.busy_bill")],
            AlbumState.OnSale when AlbumSale.Phase is SalePhase.PreOrder or SalePhase.Selling =>
            [
                InWords("busy_selling", album_sell_controll.SecondsLeft),
            ],
            AlbumState.OnSale => [Texts.Get("album.busy_first")],
            _ => [],
        };

    /// <summary>A finished album frees nobody: it has to be sold, too.</summary>
    static string UntilSold(int secondsBefore = 0) =>
        InMinutes("busy_until_sold", secondsBefore + album_sell_controll.SecondsOfSale);

    static string InMinutes(string text, int seconds) =>
        string.Format(Texts.Get("album." + text), (seconds + ClockText.Minute - 1) / ClockText.Minute);

    public static string AlbumTimeLeft => InWords("busy_making", Main_controll.Producing_Sec);

    static string InWords(string text, int seconds) =>
        string.Format(Texts.Get("album." + text), ClockText.Minutes(seconds));
}
