namespace Lumora;

/// <summary>The switch in a show by which the owner of that boost lets bubbles collect themselves.</summary>
public class auto_controll : Component
{
    const int On = 0;
    const int Off = 1;

    /// <summary>Without the switch the two tallies beside it take the middle.</summary>
    const float HalfAPlace = 230;

    Node on_off,
        btn_on,
        btn_off,
        text_btn;

    /// <summary>0: bubbles collect themselves, 1: the player has switched that off.</summary>
    public static int auto_on_off
    {
        get => Store.Int("auto_on_off");
        set => Store.Set("auto_on_off", value);
    }

    /// <summary>1 once the switch has been seen in a show.</summary>
    public static int on_off_int
    {
        get => Store.Int("on_off_int");
        set => Store.Set("on_off_int", value);
    }

    /// <summary>The boost is owned, and not switched off.</summary>
    public static bool Collects => shop_controll.BUFF_AUTO == 1 && auto_on_off != Off;

    protected override void FirstFrame()
    {
        if (shop_controll.BUFF_AUTO != 1)
        {
            Node.Parent!.X = HalfAPlace;
            return;
        }

        text_btn.Active = true;
        if (concert_notifi.concert_chcek_int != concert_notifi.Showing)
            return;

        if (on_off_int == 0)
        {
            on_off_int = 1;
            Show("Click", isOn: true);
        }
        else
            ShowMode();
    }

    public void _btn_on() => Switch(On);

    public void _btn_off() => Switch(Off);

    void Switch(int mode)
    {
        auto_on_off = mode;
        ShowMode();
    }

    void ShowMode() => Show(auto_on_off == Off ? "OFF" : "ON", auto_on_off != Off);

    void Show(string word, bool isOn)
    {
        on_off.Text = word;
        on_off.On = isOn;
        btn_on.Active = isOn;
        btn_off.Active = !isOn;
    }
}
