using System.Globalization;

namespace Lumora;

/// <summary>What time it really is, and whether a new day has begun.</summary>
public partial class CallTime : Component
{
    public static string TIME_SERVER_URL = "pool.ntp.org";

    /// <summary>Local time of the last check, and its text.</summary>
    public static DateTime local;
    public static string Local_st = "";

    /// <summary>When the check before it was.</summary>
    public static DateTime Savedtime_T;
    public static int Compare_i;

    /// <summary>1 once the notice board has opened by itself.</summary>
    public static int start_i;

    /// <summary>The player was away for three days; the attendance board welcomes them back.</summary>
    public static bool TimeSpandMore3Days;

    /// <summary>How far the device clock is behind the time server, as far as known.</summary>
    static TimeSpan s_behind;
    static bool s_counted;

    protected override void FirstFrame()
    {
        Main_controll.notice_int = Store.Int("notice_int_72");
        s_counted = false;
        if (Device.Now.Online)
            GetNetworkTime();
        else
            logo_controll.WhenEntered(() => notification_controll.Show(Notice.NoConnection)); // the title would hide it
        CountStart();
    }

    /// <summary>The daily quest for starting the game.</summary>
    static void CountStart()
    {
        s_counted = true;
        QUEST.DQ_3_acess_i = Store.Int("DQ_3_acess_i");
        if (QUEST.DQ_3_acess_i != 0)
            return;
        QUEST.DQ_3_acess_pt = Store.Float("DQ_3_acess_pt");
        QUEST.DQ_3_acess_max = Store.Float("DQ_3_acess_max", 3);
        if (QUEST.DQ_3_acess_pt < QUEST.DQ_3_acess_max)
            Store.Set("DQ_3_acess_pt", ++QUEST.DQ_3_acess_pt);
        if (QUEST.DQ_3_acess_max <= QUEST.DQ_3_acess_pt)
        {
            Store.Set("Quest_Dq", 1);
            Scene.Find<Main_controll>("Main_panel")?.SetQuestNotice();
        }
    }

    /// <summary>Sets the local time at once and looks whether a new day has begun. A later answer of the time server corrects both.</summary>
    public static void GetNetworkTime()
    {
        var before = Store.Text("SavedTime", FirstTime);
        SetTime(Device.Now.Clock + s_behind);
        CompareGameTime();
        Device.Now.AskTime(
            TIME_SERVER_URL,
            answer =>
            {
                if (answer is { } time)
                    Correct(time, before);
            }
        );
    }

    static void Correct(DateTime time, string before)
    {
        var day = local.Date;
        s_behind = time - Device.Now.Clock;
        SetTime(time);
        if (local.Date == day)
        {
            SaveTime();
            return;
        }
        Store.Set("SavedTime", before);
        CompareGameTime();
        if (Compare_i != 0 && s_counted)
            CountStart();
    }

    // ---------------------------------------------------------------- a new day

    const string FirstTime = "1/1/2018 12:00:00 AM";

    static void SetTime(DateTime time)
    {
        local = time;
        Local_st = Written(time);
    }

    /// <summary>In the device's own way, but with plain blanks.</summary>
    static string Written(DateTime time) =>
        time.ToString(CultureInfo.CurrentCulture).Replace('\u202f', ' ').Replace('\u00a0', ' ');

    static void SaveTime()
    {
        foreach (var key in new[] { "SavedTime", "Reset_1_GotTime", "Reset_2_GotTime" })
            Store.Set(key, Local_st);
    }

    public static void CompareGameTime()
    {
        var text = Store.Text("SavedTime", FirstTime);
        if (!DateTime.TryParse(text, CultureInfo.CurrentCulture, out Savedtime_T))
        {
            Log.Write(nameof(CallTime), "the time of the last start cannot be read: " + text);
            Savedtime_T = local;
        }
        Compare_i = Savedtime_T.Date.CompareTo(local.Date);
        if (Compare_i != 0)
        {
            Store.Set("TodayReview", 0);
            Main_controll.ResetDqQuest();
            if (!Tutorial_controll.Runs && (local - Savedtime_T).TotalDays >= 3)
                TimeSpandMore3Days = true;
        }
        if (setting_controll.lang_int is not ("5" or "6") && start_i == 0 && Main_controll.notice_int == 0)
        {
            Main_controll.open_notice();
            start_i = 1;
        }
        SaveTime();
    }
}
