namespace Lumora;

/// <summary>
/// How the current group's month ends, be it with a schedule, a concert or a joint concert. Each of them turns the
/// calendar; the first two go on with the other steps, in the order in which they stand here.
/// </summary>
public static class MonthEnd
{
    const int January = 1;
    const int December = 12;

    /// <summary>The chance in a hundred that the masked singers' writer calls.</summary>
    const int MaskedShowChance = 50;

    /// <summary>A debut from the survival show is paid for so many months.</summary>
    const int DebutMonths = 6;

    /// <summary>The next month begins: new cards, the new date and what it brings, its weather, its birthdays.</summary>
    public static void TurnCalendar()
    {
        var group = Group.Current;
        ClearOffer(group);

        group.Month++;
        Company.Month++;
        group[GroupKeys.MerchantCame] = 0;
        group[GroupKeys.SportsDayCame] = 0;

        date_controll.date_update();
        Scene.Find<date_controll>("Text_cont")?.weather_controll();
        date_controll.HappyBirthday();
    }

    /// <summary>The survival show goes on, or a writer may invite to a show. December begins a new season.</summary>
    public static void OpenShowNews()
    {
        if (broa_opening.pdu_month_int >= 1)
            Main_controll.Open("Prefab/broa_opening", "dress_room_panel");
        else if (!Tutorial_controll.Runs)
            LetWriterCall();

        var isNewSeason = Company.Month == December;
        broadcasting.produ_static_int += isNewSeason ? 1 : 0;
    }

    /// <summary>An idol who made a debut through the survival show brings this month's money.</summary>
    public static void PayDebut()
    {
        var monthsLeft = Store.Int("Pdu_NowDebut");
        if (monthsLeft is < 1 or > DebutMonths)
            return;

        Store.Set("Pdu_NowDebut", monthsLeft - 1);
        Main_controll.Open("Prefab/pdu_money_get", "dress_room_panel");
    }

    /// <summary>The masked singers' show is over for the old month, and can be entered again.</summary>
    public static void CloseMaskedShow() => Store.Set("Kmask_end", 0);

    /// <summary>Every card is dealt and its pay is rolled anew, by the fans that the group has then.</summary>
    static void ClearOffer(Group group)
    {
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
            Writer_Noti.Announce(Writer_Noti.SurvivalShow);
        else if (Draw.Int(0, 100) < MaskedShowChance)
            Writer_Noti.Announce(Writer_Noti.MaskedShow);
    }
}
