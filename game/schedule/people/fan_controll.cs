namespace Lumora;

/// <summary>
/// A fan in a crowd, seen from behind. It finds out by itself where it stands, and dresses, moves and takes a light
/// stick to suit the place.
/// </summary>
public partial class fan_controll : fan_controll_2
{
    const string Nothing = "blank";

    /// <summary>Nobody moves quite like the next one, or is quite as tall: by up to this share.</summary>
    const float PaceSpread = .15f;
    const float HeightSpread = .06f;

    /// <summary>Where no stick is the rule, one of so many lots is the group's stick and one a plain one.</summary>
    const int StickLots = 5;
    const int GroupStickLot = 0;
    const int PlainStickLot = 1;
    const int StickShapes = 6;
    const int StickColours = 10;

    /// <summary>On the title the fans only dance.</summary>
    public bool nowlogoscene;

    /// <summary>Whose fans it looks like: "m" or "f".</summary>
    public string gender = "";

    /// <summary>Shape and colour of the group's ready-made stick, or "".</summary>
    public string LightStick_ID = "";

    Node arm_1_img,
        arm_2_img,
        stick_img,
        art_stick_img,
        art_light_img,
        art_deco_img;

    static bool IsAtConcert => concert_notifi.concert_chcek_int is concert_notifi.Selling or concert_notifi.Showing;

    protected override void FirstFrame()
    {
        SetPace();
        if (!nowlogoscene)
            BeginGiving();

        gender = Group.Current.Gender is "m" or "f" ? Group.Current.Gender : FanLook.AnyGender();
        LightStick_ID = Group.Current[GroupKeys.LightStick];
        Dress();
        SuitThePlace();
    }

    /// <summary>Plays a movement of the crowd, like "fan_motion_10"; now all together.</summary>
    public void Move(string state)
    {
        Node.AnimationSpeed = 1;
        Node.PlayState(state);
    }

    void SetPace()
    {
        Node.AnimationSpeed += Spread(PaceSpread);
        if (!Scene.ShowsAny("pre_award(Clone)", "fan_box"))
            Hurry();
    }

    static float Spread(float most) => most * (2 * Dice.Loose.NextSingle() - 1);

    // ---------------------------------------------------------------- the look

    void Dress()
    {
        var figure = head_img.Parent!;
        if (figure.Person.Who != null)
            return; // the template has cast somebody for this place

        figure.Y *= 1 + Spread(HeightSpread);
        if (FanLook.IsCostumeHall)
            PutOnCostume();
        else
            Wear(FanLook.For(gender).FromBehind);
    }

    void PutOnCostume()
    {
        Wear(FanLook.Costume.FromBehind);
        if (gender != "m")
            return;

        arm_1_img.Tint = FanLook.CostumeColour;
        arm_2_img.Tint = FanLook.CostumeColour;
    }

    // ---------------------------------------------------------------- the movement and the light stick

    void SuitThePlace()
    {
        if (Scene.ShowsAny("ending_9(Clone)", "ending_13(Clone)"))
            Node.Animation = Gestures.Droop;
        else if (IsAtConcert || Scene.ShowsAny("fan_box", "DRESSROOM(Clone)"))
            JoinTheSeaOfLights();
        else if (FanFeelings.AmongFanClub)
            TakeGroupStick();
        else
            TakeStickByChance();
    }

    void JoinTheSeaOfLights()
    {
        Node.Animation = Gestures.WaveStick;
        TakeGroupStick();
        var lacksStick = LightStick_ID == "" && manage_light_stick.art_light_stick_on != 1;
        if (Scene.ShowsAny("DRESSROOM(Clone)") || lacksStick && Scene.ShowsAny("fan_box"))
            Hold(ReadyMade($"{Dice.Int(0, StickShapes)}_{Dice.Int(1, StickColours + 1)}"));
    }

    void TakeStickByChance()
    {
        var lot = Dice.Int(0, StickLots);
        if (lot == PlainStickLot)
            Hold("icon_152_1");
        else if (lot == GroupStickLot && LightStick_ID != "")
            TakeGroupStick();
    }

    void TakeGroupStick()
    {
        if (manage_light_stick.art_light_stick_on == 1)
        {
            ShowPart(art_stick_img, GroupKeys.OwnStickHandle);
            ShowPart(art_light_img, GroupKeys.OwnStickLight);
            ShowPart(art_deco_img, GroupKeys.OwnStickDeco);
        }
        else if (LightStick_ID != "")
            Hold(ReadyMade(LightStick_ID));
    }

    void Hold(string stick)
    {
        stick_img.Sprite = stick;
        stick_img.Active = true;
        art_stick_img.Active = false;
        art_light_img.Active = false;
        art_deco_img.Active = false;
    }

    static void ShowPart(Node part, GroupKey<string> key)
    {
        part.Sprite = Packaged("Light_Stick/" + manage_light_stick.StoredPicture(key));
        part.Active = true;
    }

    static string ReadyMade(string id) => Packaged("Light_Stick/lightstick_" + id);

    /// <summary>The name of a stick is stored, and a save file may have brought any.</summary>
    static string Packaged(string picture) => Resources.Find(picture, ".svg") != null ? picture : Nothing;
}
