using System.Numerics;

namespace Lumora;

/// <summary>
/// Hair or clothes of a new costume for every two hours of play. What there is can be looked at meanwhile.
/// </summary>
public class Event_get_hair() : TimedTab(new("time_first_check_pickhair", "event_time_pickhair", "fill_int_pickhair"))
{
    /// <summary>The wait is over.</summary>
    public static bool BtnON;

    /// <summary>The open panel, whose button shows the countdown.</summary>
    public static EVENTHAIR_SELECT? EVENTHAIR_SELECT_;

    Node text_1,
        text_2,
        time_text;

    protected override int Wait => 7200;
    protected override Vector2 ClosedAt => new(-484, 1155);
    protected override Vector2 OpenAt => new(353, 1155);

    public override void text_cont()
    {
        text_1.Text = text_controll.data[event_get_gem.NextGiftRow] + " : ";
        text_2.Row = "events.view_items";
    }

    protected override void Keep(bool isOver)
    {
        base.Keep(isOver);
        KeepSecondsLeft();
    }

    protected override void ShowTime(int secondsLeft)
    {
        time_text.Text = ClockText.Hours(secondsLeft);
        BtnON = secondsLeft == 0;
        TellPanel();
    }

    void TellPanel() => EVENTHAIR_SELECT_?.OkBtnT.Text = BtnON ? "OK" : time_text.Text;

    protected override void ShowWaiting()
    {
        panel!.Sprite = "_128_4";
        BtnON = false;
    }

    public override void btn_on()
    {
        panel!.Sprite = "_128_5";
        AnnounceReward();
    }

    public void btn_click()
    {
        evnet_popup!.Active = false;
        audio_controll.btn_1();
        EVENTHAIR_SELECT_ = Main_controll.Open("Prefab/EVENTHAIR_SELECT", "Money_panel").Get<EVENTHAIR_SELECT>();
        TellPanel();
    }

    /// <summary>The player has picked something.</summary>
    public void GiftTaken()
    {
        evnet_popup!.Active = false;
        Spend();
        start_2();
    }
}
