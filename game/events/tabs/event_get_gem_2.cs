using System.Numerics;

namespace Lumora;

/// <summary>Lets gift boxes appear on the main screen, and pays gems for fifty that were tapped.</summary>
public class event_get_gem_2 : SlidingTab
{
    const int Goal = 50;
    const int Gems = 100;
    const float BoxSeconds = 30;
    const float FirstBoxSeconds = 10;

    Node bar,
        bar_Text;

    public static int click_int
    {
        get => Store.Int("click_int");
        set => Store.Set("click_int", value);
    }

    protected override Vector2 ClosedAt => new(-1394, -776);
    protected override Vector2 OpenAt => new(-249, -776);

    protected override void FirstFrame()
    {
        base.FirstFrame();
        Collect();
        if (click_int >= Goal)
            btn_on();

        text_cont();
    }

    public void text_cont() => text_controll.CustomProcess_2();

    void Collect()
    {
        Every(BoxSeconds, time_check, FirstBoxSeconds);
        panel!.Sprite = "_128";
        LightButton(false);
        ShowCount();
    }

    void ShowCount()
    {
        bar.Fill = (float)click_int / Goal;
        bar_Text.Text = $"{click_int}/{Goal}";
    }

    public void time_check() => week_event_controll.Scatter("Prefab/click_event");

    public void plus_click()
    {
        click_int = Math.Min(click_int + 1, Goal);
        ShowCount();
        if (click_int < Goal)
            return;

        Cancel(time_check);
        btn_on();
    }

    public void btn_on()
    {
        panel!.Sprite = "_128_1";
        LightButton(true);
        AnnounceReward();
    }

    public void btn_click()
    {
        audio_controll.cha_ching();
        evnet_popup!.Active = false;
        Money_controll.GiveGems(Gems, btn_get!);
        start_2();
    }

    public void start_2()
    {
        click_int = 0;
        Collect();
    }
}
