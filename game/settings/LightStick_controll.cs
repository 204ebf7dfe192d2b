namespace Lumora;

/// <summary>
/// The light-stick window. Everything that is tried shows at once on a waving stick. Here are the finished ones, six designs in ten
/// colours; the other page, manage_light_stick, puts one together from parts.
/// </summary>
public partial class LightStick_controll : Component
{
    const int Price = 200;

    Node ready,
        own,
        preset,
        own_stick,
        own_light,
        own_deco,
        glow,
        hint,
        price,
        LightStick_alone_t,
        btn_ready,
        btn_own;
    Node[] design = [],
        colour = [];
    int _design,
        _colour = 1;

    /// <summary>A group's first light stick costs nothing.</summary>
    static bool IsFree => manage_controll.NewGroup || Tutorial_controll.Runs;

    protected override void Created()
    {
        for (var i = 0; i < design.Length; i++)
        {
            var n = i;
            design[i].Tapped = () =>
            {
                audio_controll.btn_1();
                _design = n;
                ChangeImg();
            };
        }
        for (var i = 0; i < colour.Length; i++)
        {
            var n = i + 1;
            colour[i].Tapped = () =>
            {
                audio_controll.btn_1();
                _colour = n;
                ChangeImg();
            };
        }
    }

    /// <summary>Begins with the first design in the first colour; a group with a design of its own sees that one.</summary>
    public void SetStart()
    {
        (_design, _colour) = (0, 1);
        ChangeImg();
        price.Active = !IsFree;
        LightStick_alone_t.Text = IsFree ? "0" : $"{Price}";
        btn_own.Active = !Tutorial_controll.Runs;
        Turn(btn_own.Active && manage_light_stick.art_light_stick_on != 0);
    }

    protected override void Shown() => SetStart();

    public void btn_ready_P()
    {
        audio_controll.btn_1();
        Turn(false);
    }

    public void btn_own_P()
    {
        audio_controll.btn_1();
        Turn(true);
    }

    void Turn(bool toOwn)
    {
        btn_ready.On = preset.Active = ready.Active = !toOwn;
        btn_own.On = own.Active = own_stick.Active = own_light.Active = own_deco.Active = toOwn;
        if (toOwn)
            own.Get<manage_light_stick>()!.ChangeImg();
        else
            ChangeImg();
    }

    void ChangeImg()
    {
        preset.Sprite = $"Light_Stick/lightstick_{_design}_{_colour}";
        Glow(_colour - 1);
        hint.Active = false;
        for (var i = 0; i < design.Length; i++)
        {
            design[i].On = i == _design;
            design[i].Find("picture")!.Sprite = $"Light_Stick/lightstick_{i}_{_colour}";
        }
        for (var i = 0; i < colour.Length; i++)
            colour[i].On = i == _colour - 1;
    }

    void Glow(int colour) => glow.Tint = Styles.Colour(manage_light_stick.Colours[colour]);

    /// <summary>The parts of an own design on the waving stick; "" shows none.</summary>
    internal void Show(string stick, string light, string deco, int colour)
    {
        own_stick.Sprite = Picture(stick);
        own_light.Sprite = Picture(light);
        own_deco.Sprite = Picture(deco);
        Glow(colour);
        hint.Active = stick + light + deco == "";
        static string Picture(string part) => part == "" ? "" : "Light_Stick/" + part;
    }

    // ---------------------------------------------------------------- the choice

    public void btn_ok()
    {
        if (own.Active)
            own.Get<manage_light_stick>()!.OKbtn();
        else
            OKbtn();
    }

    public void OKbtn()
    {
        if (!Pay())
            return;
        var group = IdolGroup.NowGroup_N;
        Store.Set("art_light_stick_on" + group, manage_light_stick.art_light_stick_on = 0);
        Store.Set("ResultStick_ID_" + group, $"{_design}_{_colour}");
        Stored();
    }

    /// <summary>Takes the price, or says that there are too few gems. Nothing is changed before it is paid.</summary>
    internal bool Pay()
    {
        if (IsFree)
            return true;
        if (Money_controll.alone < Price)
        {
            cashshop_controll.notifi_1();
            return false;
        }
        Money_controll.alone -= Price;
        Money_controll.G_controll();
        audio_controll.cha_ching();
        return true;
    }

    internal void Stored()
    {
        Scene.Find<concert_sell>("Concert_sell(Clone)")?._light_stick();
        if (Tutorial_controll.Runs)
            Tutorial_controll.TutorialObj?.NextBtn();
        manage_controll.NewGroup = false;
        if (Node.Above<manage_controll>() is { } manage)
        {
            manage.SetLightStickImg();
            manage.OKBtn_LightStick();
        }
    }

    public void btn_exit() => Node.Above<manage_controll>()?.ExitLightSelect();
}
