namespace Lumora;

/// <summary>
/// The clocks behind the panels, one tick a second. A panel that shows a clock runs it itself while it is open.
/// </summary>
public partial class Main_controll
{
    const int SecondsUntilPet = 100 * 60 * 60;

    /// <summary>After so many ticks a clock is written to the store.</summary>
    const int HOT_TIMER_SAVE_INTERVAL = 10;
    const int PET_POINT_SAVE_INTERVAL = 30;

    /// <summary>Seconds that the game has been played.</summary>
    public static int PetPoint_9;

    readonly SaveTick fancySaveTick = new();
    readonly SaveTick petPointSaveTick = new(every: PET_POINT_SAVE_INTERVAL);
    readonly SaveTick questPlayTimeSaveTick = new();
    readonly SaveTick[] cashSaveTick = [new(), new(), new()];

    /// <summary>Counts a clock's seconds, since it is not written to the store at every one.</summary>
    sealed class SaveTick(int every = HOT_TIMER_SAVE_INTERVAL)
    {
        int _ticks;

        /// <summary>One more second; true when it is time to write.</summary>
        public bool Tick()
        {
            _ticks = (_ticks + 1) % every;
            return _ticks == 0;
        }

        public void Reset() => _ticks = 0;
    }

    void StartClocks()
    {
        GetFancySHOP_Time();
        Get_CASH_1_Time();
        Get_CASH_2_Time();
        Get_CASH_3_Time();
        foreach (var offer in GemOffer.All.Where(offer => offer.IsResting))
            RepeatOffer(offer);

        RepeatCountFancyTime();
        RepeatDQTime();

        PetPoint_9 = PetGoal.SecondsPlayed;
        Every(1, Count100hours, first: 0);
    }

    // ---------------------------------------------------------------- the fashion shop's featured products

    static void GetFancySHOP_Time()
    {
        foreach (var offer in FeaturedOffer.All)
            offer.Resume();
    }

    /// <summary>A clock that runs already is not started again.</summary>
    public void RepeatCountFancyTime()
    {
        if (!IsArmed(CountFancyTime))
            Every(1, CountFancyTime, first: 0);
    }

    /// <summary>The fashion shop counts by itself while it is there.</summary>
    public void StopCountFancyTime() => Cancel(CountFancyTime);

    void CountFancyTime()
    {
        var mustSave = fancySaveTick.Tick();
        foreach (var offer in FeaturedOffer.All)
        {
            offer.SecondsLeft--;
            if (offer.SecondsLeft > 0)
                continue;

            offer.SecondsLeft = FeaturedOffer.Seconds;
            offer.IsDrawn = false;
            mustSave = true;
        }

        if (!mustSave)
            return;

        fancySaveTick.Reset();
        SaveProductTimes();
    }

    static void SaveProductTimes()
    {
        foreach (var offer in FeaturedOffer.All)
            offer.SaveTime();
    }

    // ---------------------------------------------------------------- the cash shop's gem offers

    static void Get_CASH_1_Time() => GemOffer.Small.LoadTime();

    static void Get_CASH_2_Time() => GemOffer.Middle.LoadTime();

    static void Get_CASH_3_Time() => GemOffer.Large.LoadTime();

    /// <summary>A clock that runs already is not started again.</summary>
    public void RepeatOffer(GemOffer offer)
    {
        if (!IsArmed(OfferClock(offer)))
            Every(1, OfferClock(offer), first: 0);
    }

    Action OfferClock(GemOffer offer) =>
        offer.Number switch
        {
            1 => Count_CASH_1_Time,
            2 => Count_CASH_2_Time,
            _ => Count_CASH_3_Time,
        };

    void Count_CASH_1_Time() => CountOffer(GemOffer.Small);

    void Count_CASH_2_Time() => CountOffer(GemOffer.Middle);

    void Count_CASH_3_Time() => CountOffer(GemOffer.Large);

    void CountOffer(GemOffer offer)
    {
        offer.CountSecond();
        if (cashSaveTick[offer.Number - 1].Tick())
            offer.SaveTime();

        if (offer.SecondsLeft <= 0)
            Cancel(OfferClock(offer));
    }

    // ---------------------------------------------------------------- quests and play time

    public void RepeatDQTime()
    {
        StopDQTime();
        Every(1, CountDQTime, first: 0);
    }

    /// <summary>The quest window counts by itself.</summary>
    public void StopDQTime() => Cancel(CountDQTime);

    static void CountDQTime() => QUEST.DQ_LimitTime_Sec--;

    /// <summary>After a hundred hours a pet moves in.</summary>
    void Count100hours()
    {
        PetPoint_9++;
        var isReached = PetPoint_9 >= SecondsUntilPet;
        if (isReached || petPointSaveTick.Tick())
            PetGoal.SecondsPlayed = PetPoint_9;

        if (isReached)
            Cancel(Count100hours);
    }

    public void Invoke_QuestPlayTime() => After(1, QuestPlayTime);

    /// <summary>The daily quest of an hour's play. An open quest window shows QUEST.DQ_4_playtime_pt.</summary>
    void QuestPlayTime()
    {
        var isClaimed = QUEST.DQ_4_playtime_i != 0;
        if (isClaimed)
            return;

        if (QUEST.DQ_4_playtime_pt <= 0)
            QUEST.DQ_4_playtime_pt = Quest.DailyPlayTime.Progress;

        if (QUEST.DQ_4_playtime_pt < Quest.DailyPlayTime.FirstTarget)
            CountPlayedSecond();

        if (QUEST.DQ_4_playtime_pt >= Quest.DailyPlayTime.FirstTarget)
            CompletePlayQuest();

        Scene.Find<QUEST>("QUEST(Clone)")?.SetPlaytimeQuestData();
    }

    void CountPlayedSecond()
    {
        QUEST.DQ_4_playtime_pt++;
        if (questPlayTimeSaveTick.Tick())
            SavePlayTime();

        Invoke_QuestPlayTime();
    }

    void CompletePlayQuest()
    {
        SavePlayTime();
        Quest_Dq = 1;
        SetQuestNotice();
        Cancel(QuestPlayTime);
    }

    /// <summary>A clock that has not begun yet, or runs no more today, takes nothing from what the store has.</summary>
    static void SavePlayTime() => QUEST.GetPrefs_DQData();

    /// <summary>A new day: yesterday's daily quests are cleared.</summary>
    public static void ResetDqQuest()
    {
        Quest_Dq = 0;
        foreach (var quest in Quest.Daily.Append(Quest.DailyMain))
        {
            quest.Progress = 0;
            quest.IsClaimed = false;
        }

        QUEST.DQ_4_playtime_pt = 0; // or the running clock would write yesterday's time back
        if (_Main_controll2 is not { Node.Removed: false } hub)
            return;

        hub.Cancel(hub.QuestPlayTime);
        hub.Invoke_QuestPlayTime();
        hub.SetQuestNotice();
    }
}
