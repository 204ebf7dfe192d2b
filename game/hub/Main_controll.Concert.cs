namespace Lumora;

/// <summary>The concert button: the rest between two concerts, and the ticket sale that others wait for.</summary>
public partial class Main_controll
{
    const string ConcertRestKey = "time_int";
    const int ShortRestSeconds = 3 * 60;
    const string ConcertRow = "6";

    /// <summary>Seconds until the next concert.</summary>
    int time_int;
    readonly SaveTick concertSaveTick = new();

    Node? concertbtnbtn,
        btn_concert,
        concert_cool_time,
        schedulebtnbtn,
        schedule_img;

    public void concert_time_start() => BeginConcertRest(ShortRestSeconds);

    void ResumeConcertRest()
    {
        var secondsLeft = Store.Int(ConcertRestKey);
        if (secondsLeft > 0)
            BeginConcertRest(secondsLeft);
    }

    void BeginConcertRest(int seconds)
    {
        time_int = seconds;
        Every(1, concert_time_check, first: 0);
    }

    void concert_time_check()
    {
        time_int--;
        if (time_int <= 0)
        {
            EndConcertRest();
            return;
        }

        SetButton(concertbtnbtn, false);
        concert_cool_time?.Text = ClockText.Minutes(time_int);
        if (concertSaveTick.Tick())
            SaveConcertRest();
    }

    void SaveConcertRest() => Store.Set(ConcertRestKey, time_int);

    void EndConcertRest()
    {
        time_int = 0;
        SaveConcertRest();
        Cancel(concert_time_check);

        SetButton(concertbtnbtn, true);
        concert_cool_time?.Row = ConcertRow;
    }

    public static void SetButton(Node? button, bool on)
    {
        button?.CanTap = on;
        button?.Tint = Styles.Colour(on ? "white" : "dimmed");
    }

    /// <summary>Brings back the ticket sale, or frees the buttons that wait for its end.</summary>
    public void concert_respwan()
    {
        if (concert_notifi.concert_chcek_int == concert_notifi.Selling)
        {
            Open("Prefab/Concert_sell", "_Concert_sell");
            SetButton(schedulebtnbtn, false);
            return;
        }

        SetButton(concertbtnbtn, true);
        SetButton(schedulebtnbtn, true);
        schedule_img?.Tint = Styles.Colour("white");
        btn_concert?.Active = true;
    }

    /// <summary>The bars of running sales make way for a panel.</summary>
    public static void produ_concert_sell_controll()
    {
        MakeWay("Concert_sell(Clone)");
        MakeWay("Album_sell(Clone)");
    }

    static void MakeWay(string bar) => Scene.Find<IMakesWay>(bar)?.MakeWay();
}
