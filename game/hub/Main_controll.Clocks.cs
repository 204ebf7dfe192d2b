namespace Lumora;

/// <summary>The clocks behind the panels, one tick a second. A panel that shows a clock runs it itself while it is open.</summary>
public partial class Main_controll
{
    static readonly string[] s_products = ["1_M", "2_M", "1_W", "2_W"];

    /// <summary>Seconds that the game has been played.</summary>
    public static int PetPoint_9;

    /// <summary>Seconds until the next concert.</summary>
    int time_int;

    /// <summary>Most clocks are written every tenth second only.</summary>
    int fancySaveTick,
        petPointSaveTick,
        questPlayTimeSaveTick,
        concertSaveTick;
    readonly int[] cashSaveTick = new int[4];

    Node? concertbtnbtn,
        concert_cool_time,
        schedulebtnbtn,
        schedule_img;

    static readonly SkiaSharp.SKColorF White = new(1, 1, 1),
        Dark = new(120 / 255f, 120 / 255f, 120 / 255f);

    static bool Tenth(ref int tick)
    {
        if (++tick <= 9)
            return false;
        tick = 0;
        return true;
    }

    void StartClocks()
    {
        GetFancySHOP_Time();
        foreach (var slot in s_products)
            if (Store.Int("time_first_check_product_" + slot) == 0)
            {
                Product(slot) = 1800;
                Store.Set("time_first_check_product_" + slot, 1);
            }
        for (var n = 1; n <= 3; n++)
        {
            var state = cashshop_controll.State(n) = Store.Int("time_first_check_Cash_" + n);
            cashshop_controll.Left(n) = state == 0 ? 180 : Store.Int("event_time_Cash_" + n);
            if (state == 1)
                RepeatOffer(n);
        }
        RepeatCountFancyTime();
        RepeatDQTime();
    }

    // ---------------------------------------------------------------- the fashion shop's products of the hour

    static ref int Product(string slot)
    {
        switch (slot)
        {
            case "1_M":
                return ref FancyShop.event_time_product_1_M;
            case "2_M":
                return ref FancyShop.event_time_product_2_M;
            case "1_W":
                return ref FancyShop.event_time_product_1_W;
            default:
                return ref FancyShop.event_time_product_2_W;
        }
    }

    static void GetFancySHOP_Time()
    {
        foreach (var slot in s_products)
            Product(slot) = Store.Int("event_time_product_" + slot);
        FancyShop.time_first_check_product_1_M = Store.Int("time_first_check_product_1_M");
        FancyShop.time_first_check_product_2_M = Store.Int("time_first_check_product_2_M");
        FancyShop.time_first_check_product_1_W = Store.Int("time_first_check_product_1_W");
        FancyShop.time_first_check_product_2_W = Store.Int("time_first_check_product_2_W");
        FancyShop.time_first_check_Hair_M = Store.Int("time_first_check_Hair_M");
        FancyShop.time_first_check_clo_M = Store.Int("time_first_check_Clo_M");
        FancyShop.time_first_check_Hair_W = Store.Int("time_first_check_Hair_W");
        FancyShop.time_first_check_clo_W = Store.Int("time_first_check_Clo_W");
    }

    public void RepeatCountFancyTime() => Every(1, CountFancyTime, 0);

    void CountFancyTime()
    {
        var rolled = false;
        foreach (var slot in s_products)
        {
            if (--Product(slot) != 0)
                continue;
            Product(slot) = 1800;
            Store.Set("RanProduct_" + slot, 0);
            rolled = true;
        }
        if (!Tenth(ref fancySaveTick) && !rolled)
            return;
        fancySaveTick = 0;
        foreach (var slot in s_products)
            Store.Set("event_time_product_" + slot, Product(slot));
    }

    // ---------------------------------------------------------------- the cash shop's gem offers

    public void RepeatCount_CASH_1_Time() => RepeatOffer(1);

    public void RepeatCount_CASH_2_Time() => RepeatOffer(2);

    public void RepeatCount_CASH_3_Time() => RepeatOffer(3);

    /// <summary>A clock that runs already is not started again.</summary>
    public void RepeatOffer(int n)
    {
        Action clock =
            n == 1 ? Count_CASH_1_Time
            : n == 2 ? Count_CASH_2_Time
            : Count_CASH_3_Time;
        if (!IsArmed(clock))
            Every(1, clock, 0);
    }

    void Count_CASH_1_Time() => CountOffer(1, Count_CASH_1_Time);

    void Count_CASH_2_Time() => CountOffer(2, Count_CASH_2_Time);

    void Count_CASH_3_Time() => CountOffer(3, Count_CASH_3_Time);

    void CountOffer(int n, Action clock)
    {
        var left = --cashshop_controll.Left(n);
        var tenth = Tenth(ref cashSaveTick[n]);
        if (left <= 0)
        {
            Store.Set("time_first_check_Cash_" + n, cashshop_controll.State(n) = 2);
            Cancel(clock);
        }
        if (left <= 0 || tenth)
            Store.Set("event_time_Cash_" + n, left);
    }

    // ---------------------------------------------------------------- quests and play time

    public void RepeatDQTime() => Every(1, CountDQTime, 0);

    static void CountDQTime() => QUEST.DQ_LimitTime_Sec--;

    /// <summary>After a hundred hours a pet moves in.</summary>
    void Count100hours()
    {
        PetPoint_9++;
        if (PetPoint_9 >= 360_000)
        {
            Store.Set("PetPoint_9", PetPoint_9);
            Cancel(Count100hours);
        }
        else if (++petPointSaveTick >= 30)
        {
            petPointSaveTick = 0;
            Store.Set("PetPoint_9", PetPoint_9);
        }
    }

    public void Invoke_QuestPlayTime() => After(1, QuestPlayTime);

    /// <summary>The daily quest of an hour's play. An open quest window shows it from QUEST.DQ_4_playtime_pt.</summary>
    void QuestPlayTime()
    {
        QUEST.DQ_4_playtime_i = Store.Int("DQ_4_playtime_i");
        if (QUEST.DQ_4_playtime_i == 0)
        {
            if (QUEST.DQ_4_playtime_pt <= 0)
                QUEST.DQ_4_playtime_pt = Store.Float("DQ_4_playtime_pt");
            if (QUEST.DQ_4_playtime_pt < 3600)
            {
                QUEST.DQ_4_playtime_pt++;
                if (Tenth(ref questPlayTimeSaveTick))
                    Store.Set("DQ_4_playtime_pt", QUEST.DQ_4_playtime_pt);
                Invoke_QuestPlayTime();
            }
            if (QUEST.DQ_4_playtime_pt >= 3600)
            {
                Store.Set("DQ_4_playtime_pt", QUEST.DQ_4_playtime_pt);
                Store.Set("Quest_Dq", 1);
                SetQuestNotice();
                Cancel(QuestPlayTime);
            }
        }
    }

    /// <summary>A new day: yesterday's daily quests are cleared.</summary>
    public static void ResetDqQuest()
    {
        Store.Set("Quest_Dq", 0);
        foreach (
            var quest in new[] { "0_main", "0_schedule", "1_adWatch", "2_luckybox", "3_acess", "4_playtime", "5_Share" }
        )
        {
            Store.Set($"DQ_{quest}_pt", 0f);
            Store.Set($"DQ_{quest}_i", 0);
        }
        QUEST.DQ_4_playtime_pt = 0; // or the running clock would write yesterday's time back
        if (_Main_controll2 is { Node.Removed: false } hub)
        {
            hub.Cancel(hub.QuestPlayTime);
            hub.Invoke_QuestPlayTime();
            hub.SetQuestNotice();
        }
    }

    // ---------------------------------------------------------------- the rest between two concerts

    public void concert_time_start()
    {
        time_int = 180;
        Every(1, concert_time_check, 0);
    }

    public void concert_time_start_2()
    {
        time_int = 300;
        Every(1, concert_time_check, 0);
    }

    void concert_time_check()
    {
        if (time_int > 0)
        {
            time_int--;
            SetButton(concertbtnbtn, false);
            if (concert_cool_time != null)
                concert_cool_time.Text = $"0{time_int / 60}:{time_int % 60:00}";
            if (Tenth(ref concertSaveTick))
                Store.Set("time_int", time_int);
        }
        if (time_int > 0)
            return;
        Store.Set("time_int", 0);
        Cancel(concert_time_check);
        SetButton(concertbtnbtn, true);
        if (concert_cool_time != null)
            concert_cool_time.Row = "6";
    }

    static void SetButton(Node? button, bool on)
    {
        if (button == null)
            return;
        button.CanTap = on;
        button.Tint = on ? White : Dark;
    }

    /// <summary>Brings back the ticket sale, or frees the buttons that wait for its end.</summary>
    public void concert_respwan()
    {
        if (concert_notifi.concert_chcek_int == 1)
        {
            Open("Prefab/Concert_sell", "_Concert_sell");
            SetButton(schedulebtnbtn, false);
            return;
        }
        SetButton(concertbtnbtn, true);
        SetButton(schedulebtnbtn, true);
        if (schedule_img != null)
            schedule_img.Tint = White;
    }

    /// <summary>The bars of running sales make way for a panel.</summary>
    public static void produ_concert_sell_controll()
    {
        MakeWay("Concert_sell(Clone)");
        MakeWay("Album_sell(Clone)");
    }

    static void MakeWay(string bar) => Scene.Find<IMakesWay>(bar)?.MakeWay();
}
