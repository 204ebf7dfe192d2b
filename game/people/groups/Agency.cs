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

        notification_controll.Show(Notice.AgencyBusy);
        return true;
    }
}
