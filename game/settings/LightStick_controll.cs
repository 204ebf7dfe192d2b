namespace Lumora;

/// <summary>
/// The light-stick window. Everything that is tried shows at once on a waving stick. Here are the finished ones, six
/// designs in ten colours; the other page, manage_light_stick, puts one together from parts.
/// </summary>
public class LightStick_controll : Component
{
    static readonly Price s_price = new(Currency.Gems, 200);

    const string OkRow = "103";

    /// <summary>The parts of an own design, the hindmost first.</summary>
    static readonly GroupKey<string>[] s_ownParts =
    [
        GroupKeys.OwnStickHandle,
        GroupKeys.OwnStickLight,
        GroupKeys.OwnStickDeco,
    ];

    Node present;
    Node[] present_parts = [];
    Node ok_words;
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

    int _design;
    int _colour;

    /// <summary>A new group's first one, also when the game was closed before it had chosen.</summary>
    static bool IsFree =>
        manage_controll.NewGroup || Tutorial_controll.Runs || Group.Current[GroupKeys.FirstStickIsFree] == 1;

    manage_light_stick OwnPage => own.Get<manage_light_stick>()!;

    /// <summary>"2_5". Designs are counted from 0 there, but colours from 1.</summary>
    string IdOf(int number) => $"{number}_{_colour + 1}";

    string PictureOf(int number) => "Light_Stick/lightstick_" + IdOf(number);

    protected override void Created()
    {
        foreach (var (number, button) in design.Index())
            button.Tapped = () => Try(number, _colour);

        foreach (var (number, button) in colour.Index())
            button.Tapped = () => Try(_design, number);
    }

    protected override void Shown() => SetStart();

    /// <summary>Begins with the first design in the first colour, or with the group's own design.</summary>
    public void SetStart()
    {
        _design = 0;
        _colour = 0;
        ChangeImg();

        ShowPresentStick();
        ok_words.Row = present.Active ? "settings.stick_change" : OkRow;
        price.Active = !manage_controll.NewGroup;
        LightStick_alone_t.Text = IsFree ? "0" : $"{s_price.Amount}";
        btn_own.Active = !Tutorial_controll.Runs;
        Turn(toOwn: btn_own.Active && manage_light_stick.art_light_stick_on != 0);
    }

    /// <summary>What the group waves today, so that nobody pays for a change in the belief of keeping it.</summary>
    void ShowPresentStick()
    {
        var pictures = PresentPictures();
        present.Active = pictures.Length > 0 && !IsFree;
        foreach (var (layer, image) in present_parts.Index())
            image.Sprite = PartPicture(pictures.ElementAtOrDefault(layer) ?? "");
    }

    static string[] PresentPictures()
    {
        if (manage_light_stick.art_light_stick_on != 0)
            return [.. s_ownParts.Select(manage_light_stick.StoredPicture)];

        var finished = Group.Current[GroupKeys.LightStick];
        return finished == "" ? [] : ["lightstick_" + finished];
    }

    // ---------------------------------------------------------------- trying

    public void btn_ready_P()
    {
        audio_controll.btn_1();
        Turn(toOwn: false);
    }

    public void btn_own_P()
    {
        audio_controll.btn_1();
        Turn(toOwn: true);
    }

    void Turn(bool toOwn)
    {
        btn_ready.On = !toOwn;
        ready.Active = !toOwn;
        preset.Active = !toOwn;

        btn_own.On = toOwn;
        own_stick.Active = toOwn;
        own_light.Active = toOwn;
        own_deco.Active = toOwn;
        own.Active = toOwn;

        if (toOwn)
            OwnPage.ChangeImg();
        else
            ChangeImg();
    }

    void Try(int designNumber, int colourNumber)
    {
        audio_controll.btn_1();
        _design = designNumber;
        _colour = colourNumber;
        ChangeImg();
    }

    void ChangeImg()
    {
        preset.Sprite = PictureOf(_design);
        Glow(_colour);
        hint.Active = false;

        foreach (var (number, button) in design.Index())
        {
            button.On = number == _design;
            button.Find("picture")!.Sprite = PictureOf(number);
        }

        foreach (var (number, button) in colour.Index())
            button.On = number == _colour;
    }

    void Glow(int colourNumber) => glow.Tint = Styles.Colour($"stick-{colourNumber + 1}");

    /// <summary>The parts of an own design on the waving stick; "" shows none.</summary>
    internal void Show(string stick, string light, string deco, int lightColour)
    {
        own_stick.Sprite = PartPicture(stick);
        own_light.Sprite = PartPicture(light);
        own_deco.Sprite = PartPicture(deco);
        Glow(lightColour);
        hint.Active = stick == "" && light == "" && deco == "";
    }

    static string PartPicture(string part) => part == "" ? "" : "Light_Stick/" + part;

    // ---------------------------------------------------------------- the choice

    public void btn_ok()
    {
        if (own.Active)
            OwnPage.OKbtn();
        else
            OKbtn();
    }

    public void OKbtn()
    {
        if (!Pay())
            return;

        manage_light_stick.art_light_stick_on = 0;
        Group.Current[GroupKeys.LightStick] = IdOf(_design);
        Finish();
    }

    /// <summary>Takes the price, or says that there are too few gems. Nothing is changed before it is paid.</summary>
    internal static bool Pay()
    {
        if (IsFree)
            return true;

        if (!s_price.IsAffordable)
        {
            cashshop_controll.notifi_1();
            return false;
        }

        s_price.Pay();
        return true;
    }

    /// <summary>The choice has been stored: whoever shows the stick follows, and the window closes.</summary>
    internal void Finish()
    {
        var isPaid = !IsFree;
        Scene.Find<concert_sell>("Concert_sell(Clone)")?._light_stick();
        Tutorial_controll.Advance();

        Group.Current[GroupKeys.FirstStickIsFree] = 0;
        manage_controll.NewGroup = false;
        if (Node.Above<manage_controll>() is { } manage)
        {
            manage.SetLightStickImg();
            manage.OKBtn_LightStick();
        }

        if (isPaid)
            audio_controll.cha_ching();
    }

    public void btn_exit() => Node.Above<manage_controll>()?.ExitLightSelect();
}
