using System.Numerics;

namespace Lumora;

/// <summary>Two emeralds for every ten minutes of play.</summary>
public class event_get_gem() : TimedTab(new("time_first_check_gem", "event_time", "fill_int"))
{
    public const int NextGiftRow = 1227;

    const int Emeralds = 2;

    Node text_1,
        time_text;

    protected override int Wait => 600;
    protected override Vector2 ClosedAt => new(-642, 1214);
    protected override Vector2 OpenAt => new(513, 1214);

    public override void text_cont() => text_1.Text = text_controll.data[NextGiftRow] + " : ";

    protected override void MendTime()
    {
        if (event_time <= 0)
            event_time = Wait;
    }

    protected override void ShowTime(int secondsLeft) => time_text.Text = ClockText.Minutes(secondsLeft);

    protected override void ShowWaiting()
    {
        panel!.Sprite = "_128";
        LightButton(false);
    }

    public override void btn_on()
    {
        panel!.Sprite = "_128_2";
        LightButton(true);
        AnnounceReward();
    }

    public void btn_click()
    {
        audio_controll.cha_ching();
        evnet_popup!.Active = false;
        Spend();
        Money_controll.GiveEmeralds(Emeralds, from: btn_get);
        start_2();
    }
}
