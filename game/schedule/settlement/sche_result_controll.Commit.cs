namespace Lumora;

/// <summary>Closing the report settles the month, in one go and only once.</summary>
public partial class sche_result_controll : IOutlastsTutorial
{
    const int BuffedExpFactor = 3;
    internal const int AutographsForTopic = 100;
    const string KeptTrophiesKey = "TrophiesDue";

    /// <summary>So many months are worth an achievement.</summary>
    static readonly int[] s_achievements = [10, 30, 60, 100];

    const int FlyingCoins = 6;
    const float SecondsBetweenCoins = .06f;

    /// <summary>Holds the figures of the place that is on view.</summary>
    public Node? ParentObj;

    /// <summary>Tells how far the settlement has come.</summary>
    Node _dg;

    bool _isSettled;

    static List<string> TrophiesDue =>
        [
            .. Store.Text(KeptTrophiesKey).Split('\n', StringSplitOptions.RemoveEmptyEntries).Except(PrizeInfo),
            .. PrizeInfo,
        ];

    bool IOutlastsTutorial.IsUnderWay => !_isSettled;

    /// <summary>Whoever closes the game over the report has played the month to its end.</summary>
    protected override void Created() => App.Ending += SettleAtTheEnd;

    protected override void Removed() => App.Ending -= SettleAtTheEnd;

    void SettleAtTheEnd()
    {
        if (!Tutorial_controll.Runs)
            btn_exit();
    }

    public void btn_exit()
    {
        if (_isSettled)
            return;

        _isSettled = true;
        Settle("2", LeaveMonth);
        Settle("4", ShelveTrophies);
        Settle("6", schedule_controll.CountPlayedJobs);
        Settle("7", PayProfit);
        Settle("10", CountMonth);
        Settle("14", ForgetMonth);
        Settle("15", MonthEnd.TurnCalendar);
        Settle("19", GainExperience);
        Settle("22", MonthStories.Try);
        Settle("23", WriteMembers);
        Settle("23_2", FindLateStories);
        Settle("23_4", RefreshFigures);
        Settle("25", Close);
        Settle("26", Random_Review);

        // the report is closed and settled; now television has its say
        Guard(MonthEnd.OpenShowNews);
        Guard(MonthEnd.PayDebut);
        Guard(MonthEnd.CloseMaskedShow);
    }

    /// <summary>Asks for a kind word, unless an event has the player's attention.</summary>
    public void Random_Review()
    {
        var mayAsk = !Tutorial_controll.Runs && !Review.WasShared && Review.TodayReview == 0;
        if (mayAsk && !Event_controller.NowEvent)
            Main_controll.Open("Prefab/Review", "Money_panel");
    }

    /// <summary>
    /// Leaving the awards spends the album's rank, so their trophies must outlive a game that is closed at the report.
    /// </summary>
    public static void KeepTrophies() => Store.Set(KeptTrophiesKey, string.Join('\n', TrophiesDue));

    /// <summary>Whatever fails, the other steps are done: a month half booked could never be closed.</summary>
    void Settle(string marker, Action step)
    {
        Guard(step, step.Method.Name);
        _dg.Text = marker;
    }

    /// <summary>From here on events may come again.</summary>
    void LeaveMonth()
    {
        audio_controll.btn_1();
        audio_controll.main_song();
        Event_controller.NoEventFalse();
        Panels.Leave(Node);
        if (schedule_controll.Planner is { } planner)
            Panels.Leave(planner.Node);
    }

    static void ShelveTrophies()
    {
        foreach (var trophy in TrophiesDue)
            TrophyRecord.Add(trophy);

        office_controll.Building?.SetTrophy();
        PrizeInfo.Clear();
        Store.Set(KeptTrophiesKey, "");
    }

    void PayProfit()
    {
        Money_controll.GiveMoney(realreal_profit_2);
        Company.BookProfit(Group.Current, realreal_profit_2);

        if (realreal_profit_2 <= 0 || Scene.Find("bbtn_money") is not { } purse)
            return;

        for (var i = 0; i < FlyingCoins; i++)
            Movement.Fly("icon_14", total_profitT_text, purse, wait: i * SecondsBetweenCoins);
    }

    /// <summary>For the quests, the bingo card, the pets and the achievements.</summary>
    static void CountMonth()
    {
        QUEST.Reach(Quest.Profit, Company.RoundedProfit);
        QUEST.Count(Quest.Months);
        QUEST.CountUpTo(Quest.DailyMonths);
        event_binggo2.b_sche++;
        PetGoal.CountMonth();

        GPGS_controll.GPGS_Achieve_2++;
        if (s_achievements.Contains(GPGS_controll.GPGS_Achieve_2))
            GPGS_controll.Achieve_schedule();
    }

    /// <summary>The next month begins with nothing of this one.</summary>
    internal static void ForgetMonth()
    {
        schedule_controll.ForgetStoredWeeks();
        MonthEnd.ClearOffer();
        income_controll.ForgetWeek();
        schedule_controll_2.award_check = AwardState.Invited;
        talk_box_talk_controll.award_int = 0;
        talk_box_talk_controll.prize_get_int = 0;
        bad_controll.random_minus_fan = 0;
        sche_member_N = 0;
    }

    static void GainExperience() =>
        Company_controll.Earn(Experience * (shop_controll.BUFF_EXP == 1 ? BuffedExpFactor : 1));

    void WriteMembers()
    {
        foreach (var (place, member) in schedule_controll.Ranking.Index())
        {
            member.Passion = MathF.Max(0, member.Passion - 1);
            member.Fans = WithGifts(Math.Max(0, Stored.Sum(member.Fans, test2)));
            if (place < schedule_controll.Idol_HP.Length)
                member.HP = schedule_controll.Idol_HP[place];
        }

        test2 = 0;
        gift_pref.fan_plus_gift = 0;
    }

    /// <summary>Each advertisement that the fans have paid for adds one in a hundred.</summary>
    static long WithGifts(long fans) =>
        (long)Int128.Min(fans + (Int128)fans * gift_pref.fan_plus_gift / 100, Stored.Most);

    static void FindLateStories()
    {
        if (Company.AutographSessions >= AutographsForTopic && !Event_controller.NowEvent)
        {
            var isNews = !Topics.IsFound(Topic.LoveLetter);
            NewTopic.Find(Topic.LoveLetter);
            if (isNews)
                Event_controller.HoldForPanel();
        }

        if (!MonthStories.IsSportsMonth)
            Scene.Get<Event_controller>()?.InvokeRandomTimeFromSche();
    }

    void RefreshFigures()
    {
        ParentObj = Scene.Find("Idols_grp") ?? Scene.Find("CAFETERIAIdols_grp") ?? Scene.Find("HOMEIdols_grp");
        foreach (var figure in ParentObj?.Below<Select_IdolInOffice>() ?? [])
            figure.SettingHPrefs();

        if (Main_controll.OFFICE_OBj is { Shown: true } office)
            office.Get<setIdolsinOffice>()?.Refill();
    }

    void Close()
    {
        Node.Remove();
        schedule_controll.Planner?.Node.Remove();
        Tutorial_controll.Advance();
    }
}
