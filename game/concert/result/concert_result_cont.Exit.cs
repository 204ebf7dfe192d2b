namespace Lumora;

/// <summary>Closing the result pays the concert, counts it, and ends the month.</summary>
public partial class concert_result_cont
{
    /// <summary>The records of profits stop here.</summary>
    const long MostBooked = 9_000_000_000_000_000_000;

    const float RatioPanelY = 17;

    /// <summary>After so many concerts an achievement is reported.</summary>
    static readonly int[] s_achievements = [10, 30, 60, 100];

    public void exit()
    {
        // A tap and the back key may come in one frame.
        if (Node.Removed)
            return;

        audio_controll.btn_1();
        audio_controll.main_song();
        Tutorial_controll.Advance();
        if (concert_controll.IsHallFull)
            NewTopic.Find(Topic.StageLights);

        Main_controll._Main_controll2?.concert_time_start();

        // whatever fails, the other steps are done: nobody could come back to them
        Guard(Close);
        Guard(Pay);
        Guard(CountConcert);
        Guard(MonthEnd.TurnCalendarAfterConcert);
        Guard(MonthEnd.OpenShowNews);
        Guard(BookProfit);
        Guard(ShareOut);
        Guard(MonthEnd.CloseMaskedShow);
        Guard(ForgetConcert);
    }

    static void ShareOut()
    {
        if (concert_controll.idol_ratio == Split.Even)
            SendSingersHome();
        else
            Main_controll.Open("Prefab/CONCERT/CONCERT_RATIO").At = new(0, RatioPanelY);
    }

    /// <summary>The last thing after a concert: here, or when the idols have had their say about the split.</summary>
    public static void SendSingersHome()
    {
        ResetConcertData();
        Main_controll.OFFICE_OBj?.Get<setIdolsinOffice>()?.Refill();
        MonthEnd.PayDebut();
    }

    public static void ResetConcertData() => Concert.Dismiss();

    /// <summary>With the panels goes their hold on events, so that the new month may bring some.</summary>
    void Close()
    {
        concert_controll.Open?.Node.Remove();
        Scene.Find("Confetti(Clone)")?.Remove();
        Node.Remove();
        Event_controller.NoEventFalse();
    }

    void Pay()
    {
        if (IsRecord)
            StoredConcert.BestProfit = total_profit_ong;

        Money_controll.GiveLoveGems(concert_controll.concert_love_gem);
        Money_controll.GiveMoney(total_profit_ong);

        float exp = concert_controll.concert_exp;
        Company_controll.Earn(HasExpBoost ? exp + exp * (float)Settlement.Boost : exp);
    }

    static void CountConcert()
    {
        QUEST.Count(Quest.Concerts);
        PetGoal.CountConcert();
        event_binggo2.b_concert++;

        var group = Group.Current;
        group[GroupKeys.Concerts]++;
        manage_company.Remember($"{Names.Plain(group.Name)}  {group[GroupKeys.Concerts]}", HistoryEvent.Concert);

        GPGS_controll.GPGS_Achieve_3++;
        if (s_achievements.Contains(GPGS_controll.GPGS_Achieve_3))
            GPGS_controll.Achieve_concert();
    }

    /// <summary>When the last month's work has covered the rent, the books count the boost once more.</summary>
    void BookProfit()
    {
        var countsAgain = HasProfitBoost && income_controll.income_long >= spending_long;
        var booked = countsAgain ? Settlement.Boosted(total_profit_ong) : total_profit_ong;
        Company.BookProfit(Group.Current, booked, MostBooked);
    }

    static void ForgetConcert()
    {
        concert_notifi.concert_chcek_int = concert_notifi.NoConcert;
        concert_notifi.concert_chcek_int_ending = 0;

        concert_controll.con_time = 0;
        concert_controll.concert_spectator = 0;
        concert_controll.concert_income = 0;
        concert_controll.average_price = 0;
        concert_controll.avenu_check = 0;
        concert_controll.goods_profit = "0";
        sell_motion_concert.concert_sell_profit = 0;
        Concert.Fan_p = 0;

        StoredConcert.Venue = 0;
        StoredConcert.Exp = 0;
        StoredConcert.LoveGems = 0;
        StoredConcert.TicketPrice = 0;
        StoredConcert.ClearTotals();
    }
}
