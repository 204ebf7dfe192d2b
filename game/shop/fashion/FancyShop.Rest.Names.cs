namespace Lumora;

/// <summary>
/// A free draw can be made to rest for five minutes, though no button of the game does. A page that is opened anew knows
/// nothing of it.
/// </summary>
public partial class FancyShop
{
    const int RestSeconds = 5 * 60;

    /// <summary>The seconds that each draw still rests.</summary>
    public int event_time_Hair;
    public int event_time_Clo;

    Node Hair_1_Btn;
    Node Clo_1_Btn;
    Node Hair_1_timeT;
    Node Clo_1_timeT;

    public void Btn_Hair_1() => BeginRest(ref event_time_Hair, Set_Hair_1_timer);

    public void Btn_Clo_1() => BeginRest(ref event_time_Clo, Set_Clo_1_timer);

    public void Set_Hair_1_timer() => CountRest(ref event_time_Hair, Hair_1_Btn, Hair_1_timeT, Set_Hair_1_timer);

    public void Set_Clo_1_timer() => CountRest(ref event_time_Clo, Clo_1_Btn, Clo_1_timeT, Set_Clo_1_timer);

    void BeginRest(ref int seconds, Action tick)
    {
        event_binggo2.b_hair++;
        audio_controll.btn_1();
        seconds = RestSeconds;
        Cancel(tick);
        Every(1, tick, first: 0);
    }

    void CountRest(ref int seconds, Node button, Node clock, Action tick)
    {
        seconds--;
        clock.Text = ClockText.Minutes(seconds);
        clock.Active = seconds > 0;
        button.CanTap = seconds <= 0;
        if (seconds > 0)
            return;

        seconds = RestSeconds;
        Cancel(tick);
    }
}
