namespace Lumora;

/// <summary>
/// How the current group's month ends, be it with a schedule, a concert or a joint concert. Each of them turns the
/// calendar, and then television has its say.
/// </summary>
public static class MonthEnd
{
    const int January = 1;

    /// <summary>The chance in a hundred that the masked singers' writer calls.</summary>
    const int MaskedShowChance = 50;

    /// <summary>The next month begins: the new date and what it brings, its weather, its birthdays.</summary>
    public static void TurnCalendar()
    {
        CountMonth();
        date_controll.date_update();
        date_controll.ShowWeather();
        date_controll.HappyBirthday();
    }

    /// <summary>
    /// After a concert the date comes last. So weather and birthdays know a thirteenth month: nobody is born in it.
    /// </summary>
    public static void TurnCalendarAfterConcert()
    {
        CountMonth();
        date_controll.ShowWeather();
        date_controll.HappyBirthday();
        date_controll.date_update();
    }

    static void CountMonth()
    {
        var group = Group.Current;
        group.Month++;
        Company.Month++;
        group[GroupKeys.MerchantCame] = 0;
        group[GroupKeys.SportsDayCame] = 0;
        Main_controll.Main_Panel.Get<SponsorCall>()?.MonthBegins();
        Store.SaveSoon();
    }

    /// <summary>The survival show goes on, or a writer may invite to a show. December begins a new season.</summary>
    public static void OpenShowNews()
    {
        if (Season.Month > Season.OpeningMonth)
            Episode.Open(nameof(broa_opening));
        else if (!Tutorial_controll.Runs)
            LetWriterCall();

        var isNewSeason = Company.Month == date_controll.December;
        Season.Number += isNewSeason ? 1 : 0;
    }

    /// <summary>An idol who made a debut through the survival show brings this month's money.</summary>
    public static void PayDebut()
    {
        if (Season.DebutMonthsLeft is < 1 or > Season.DebutMonths)
            return;

        Season.DebutMonthsLeft--;
        Episode.Open(nameof(pdu_money_get));
    }

    /// <summary>The masked singers' show is over for the old month, and can be entered again.</summary>
    public static void CloseMaskedShow() => Programme.MaskedShowIsOver = false;

    /// <summary>
    /// After a month of work every card is dealt and its pay is rolled anew, by the fans that the group has then.
    /// </summary>
    public static void ClearOffer()
    {
        var group = Group.Current;
        group.ForgetOffer();
        foreach (var place in GroupKeys.GroupOffers.Concat(GroupKeys.SoloOffers))
            group[place] = 0;

        foreach (var pay in GroupKeys.CardPay)
            group[pay] = "0";

        Array.Clear(schedule_controll.sche_month_G);
        Array.Clear(schedule_controll.sche_month_S);
    }

    static void LetWriterCall()
    {
        if (Company.Month == January)
            Writer_Noti.Announce(Programme.Survival);
        else if (Dice.Int(0, 100) < MaskedShowChance)
            Writer_Noti.Announce(Programme.Masked);
    }
}
