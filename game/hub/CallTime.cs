using System.Globalization;

namespace Lumora;

/// <summary>What time it really is, and whether a new day has begun.</summary>
public class CallTime : Component
{
    const string SavedTimeKey = "SavedTime";

    /// <summary>The time of the last check in a game that has had none.</summary>
    const string FirstTime = "1/1/2018 12:00:00 AM";
    const int DaysUntilWelcome = 3;

    static readonly string[] s_timeKeys = [SavedTimeKey, "Reset_1_GotTime", "Reset_2_GotTime"];

    public static string TIME_SERVER_URL = "pool.ntp.org";

    /// <summary>The local time as it was last found, and its text.</summary>
    public static DateTime local;
    public static string Local_st = "";

    /// <summary>When the check before the last one was.</summary>
    public static DateTime Savedtime_T;

    /// <summary>How that date compares with today's: 0 is the same day.</summary>
    public static int Compare_i;

    /// <summary>1 once the notice board has opened by itself.</summary>
    public static int start_i;

    /// <summary>The player was away for three days; the attendance board welcomes them back.</summary>
    public static bool TimeSpandMore3Days;

    /// <summary>How far the device clock is behind the time server, as far as known.</summary>
    static TimeSpan s_behind;

    protected override void FirstFrame()
    {
        if (Device.Now.Online)
        {
            // A new day clears the daily quests, so this start is counted after the check.
            CheckDay(then: CountStart);
            return;
        }

        // The title would hide the message.
        logo_controll.WhenEntered(() => notification_controll.Show(Notice.NoConnection));
        CountStart();
    }

    /// <summary>The daily quest for starting the game.</summary>
    void CountStart()
    {
        if (!Node.Removed)
            QUEST.CountUpTo(Quest.DailyStarts);
    }

    // ---------------------------------------------------------------- the time

    /// <summary>The local time, as well as it is known.</summary>
    public static DateTime Now => When(Device.Now.Clock);

    /// <summary>What time it is when the device clock shows this.</summary>
    public static DateTime When(DateTime clock) => clock + s_behind;

    /// <summary>Sets the local time at once, as well as it is known. The day is checked a moment later.</summary>
    public static void GetNetworkTime() => CheckDay(then: null);

    /// <summary>
    /// The same for who needs to know when the day has been checked. That is done once, by the time server's answer or
    /// by the clock when none comes: a new day that a wrong clock has begun could not be taken back.
    /// </summary>
    public static void CheckDay(Action? then)
    {
        SetTime(Now);
        Device.Now.AskTime(
            TIME_SERVER_URL,
            answer =>
            {
                TakeAnswer(answer);
                CompareGameTime();
                then?.Invoke();
            }
        );
    }

    static void TakeAnswer(DateTime? answer)
    {
        if (answer is { } time)
            s_behind = time - Device.Now.Clock;

        SetTime(answer ?? Now);
    }

    static void SetTime(DateTime time)
    {
        local = time;
        Local_st = Written(time);
    }

    /// <summary>In the device's own way, but with plain blanks.</summary>
    public static string Written(DateTime time) =>
        time.ToString(CultureInfo.CurrentCulture).Replace('\u202f', ' ').Replace('\u00a0', ' ');

    // ---------------------------------------------------------------- a new day

    /// <summary>Any other date than that of the last check is a new day, an earlier one too.</summary>
    public static void CompareGameTime()
    {
        Savedtime_T = LastCheck();
        Compare_i = Savedtime_T.Date.CompareTo(local.Date);
        if (Compare_i != 0)
            BeginDay();

        OpenNoticeBoardOnce();
        foreach (var key in s_timeKeys)
            Store.Set(key, Local_st);
    }

    static DateTime LastCheck()
    {
        var text = Store.Text(SavedTimeKey, FirstTime);
        if (DateTime.TryParse(text, CultureInfo.CurrentCulture, out var time))
            return time;

        Log.Write(nameof(CallTime), "the time of the last start cannot be read: " + text);
        return local;
    }

    static void BeginDay()
    {
        Review.TodayReview = 0;
        Main_controll.ResetDqQuest();

        // a game that has never looked at the clock has not been away
        var wasAway = Store.Has(SavedTimeKey) && (local - Savedtime_T).TotalDays >= DaysUntilWelcome;
        if (wasAway && !Tutorial_controll.Runs)
            TimeSpandMore3Days = true;
    }

    /// <summary>The tutorial lets no board open, and has used up the one of this start.</summary>
    static void OpenNoticeBoardOnce()
    {
        if (Language.Chosen.IsChinese || start_i != 0 || Main_controll.notice_int != 0)
            return;

        Main_controll.open_notice();
        start_i = 1;
    }
}
