namespace Lumora;

/// <summary>The page of today's quests, and the time that is left for them.</summary>
public partial class QUEST
{
    const int Dq_main_Reward_Amount = 250;

    /// <summary>So many of the day's six claims earn its main reward.</summary>
    const int ClaimsForDailyMain = 5;

    const int TimeLeftRow = 514;
    const int HoursRow = 785;
    const int MinutesRow = 519;
    const int SecondsRow = 786;
    const int OfflineRow = 808;

    /// <summary>Seconds until the next day's quests.</summary>
    public static int DQ_LimitTime_Sec;

    QuestRow DailyMainRow;
    QuestRow[] DailyRows;
    Node Dq_Notice;
    Node Dq_Timelimit_t;

    /// <summary>Something on this page can be claimed.</summary>
    public static bool Dq_Notice_b => Quest.Daily.Append(Quest.DailyMain).Any(IsReady);

    /// <summary>The clock of the play time runs ahead of the store; here they meet.</summary>
    public static void GetPrefs_DQData()
    {
        DQ_4_playtime_pt = Math.Max(DQ_4_playtime_pt, Quest.DailyPlayTime.Progress);
        Quest.DailyPlayTime.Progress = DQ_4_playtime_pt;
    }

    public void SetDQData()
    {
        GetPrefs_DQData();
        ShowDaily(DailyMainRow, Quest.DailyMain, Dq_main_Reward_Amount);
        foreach (var (row, quest) in DailyRows.Zip(Quest.Daily))
            ShowDaily(row, quest, ClaimGems);
    }

    static void ShowDaily(QuestRow row, Quest quest, int gems)
    {
        var share = quest.Progress / quest.Target;
        if (quest == Quest.DailyPlayTime)
            row.Show(Task(quest, Minutes(quest.Target)), $"{Minutes(quest.Progress)}/{Minutes(quest.Target)}", share);
        else
            row.Show(Task(quest, Times(quest)), $"{quest.Progress}/{quest.Target}", share);

        row.ShowReward(gems, quest.IsClaimed);
    }

    static string Minutes(float seconds) => (int)seconds / ClockText.Minute + text_controll.data[MinutesRow];

    /// <summary>Another second has been played. The hour may be full with it.</summary>
    public void SetPlaytimeQuestData()
    {
        if (Daily_P.Active)
            RedrawDaily();
    }

    public void Set_Dq_BtnTF()
    {
        DailyMainRow.IsReady = IsReady(Quest.DailyMain);
        foreach (var (row, quest) in DailyRows.Zip(Quest.Daily))
            row.IsReady = IsReady(quest);

        Dq_Notice.Active = Dq_Notice_b;
        SetQuest_Dq();
    }

    public static void SetQuest_Dq()
    {
        Main_controll.Quest_Dq = Dq_Notice_b ? 1 : 0;
        ShowBadge();
    }

    void RedrawDaily()
    {
        SetDQData();
        Set_Dq_BtnTF();
    }

    // ---------------------------------------------------------------- claims

    public void Btn_Dq_0() => ClaimDaily(0);

    public void Btn_Dq_1() => ClaimDaily(1);

    public void Btn_Dq_2() => ClaimDaily(2);

    public void Btn_Dq_3() => ClaimDaily(3);

    public void Btn_Dq_4() => ClaimDaily(4);

    public void Btn_Dq_5() => ClaimDaily(5);

    void ClaimDaily(int number)
    {
        var quest = Quest.Daily[number];
        if (!IsReady(quest))
            return;

        audio_controll.cha_ching();
        quest.IsClaimed = true;
        Plus_DQ_mainpt();
        DailyRows[number].Pay(ClaimGems);
    }

    public void Plus_DQ_mainpt()
    {
        Quest.DailyMain.Progress++;
        RedrawDaily();
    }

    public void Btn_Dq_main()
    {
        if (!IsReady(Quest.DailyMain))
            return;

        audio_controll.cha_ching();
        Quest.DailyMain.IsClaimed = true;
        DailyMainRow.Pay(Dq_main_Reward_Amount);
        Scene.Find<Company_controll>("INFO")?.SetText();
        RedrawDaily();
    }

    // ---------------------------------------------------------------- until midnight

    /// <summary>Asks for the time. The answer may bring a new day, and with it an empty page.</summary>
    void CheckDay()
    {
        CallTime.CheckDay(then: FollowDay);
        SetTimeLeft();
    }

    void FollowDay()
    {
        if (!Node.Removed && (Daily_P.Active || Dq_Notice.Active))
            RedrawDaily();
    }

    static void SetTimeLeft() => DQ_LimitTime_Sec = (int)(CallTime.local.Date.AddDays(1) - CallTime.local).TotalSeconds;

    public void SetRemainTime()
    {
        if (!Device.Now.Online)
        {
            Dq_Timelimit_t.Text = text_controll.data[OfflineRow];
            return;
        }

        var left = Math.Max(0, --DQ_LimitTime_Sec);
        var hours = left / ClockText.Hour + text_controll.data[HoursRow];
        var seconds = $"{left % ClockText.Minute:00}{text_controll.data[SecondsRow]}";
        Dq_Timelimit_t.Text = $"{text_controll.data[TimeLeftRow]} : {hours} {Minutes(left % ClockText.Hour)} {seconds}";
        if (DQ_LimitTime_Sec <= 0)
            CheckDay();
    }
}
