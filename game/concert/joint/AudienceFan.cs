namespace Lumora;

/// <summary>A fan of the joint concert who is seen from behind.</summary>
public class allcon_fan_back() : AudienceFan(Facing.Back, unitPause: new(5, 7));

/// <summary>A fan of the joint concert who is seen from the front.</summary>
public class allcon_fan_front() : AudienceFan(Facing.Front, unitPause: new(5, 10));

/// <summary>Somebody in the audience of the joint concert: a fan of one group, with that group's light stick.</summary>
/// <param name="unitPause">Seconds between two chances of a heart while a unit performs.</param>
[OwnDraws]
public abstract partial class AudienceFan(Facing facing, DiceRange unitPause) : Component
{
    /// <summary>Nobody moves quite like the next one: by up to this share.</summary>
    const float PaceSpread = .15f;

    /// <summary>The costume is so bulky that it would hide its neighbours.</summary>
    const float CostumeScale = .82f;

    /// <summary>The slot of its group.</summary>
    public int My_idol_N;

    /// <summary>That group's gender.</summary>
    public string gender = "";

    protected Node head_img,
        clo_img,
        leg_1_img,
        leg_2_img,
        arm_1_img,
        arm_2_img;
    protected Node stick_img,
        art_stick_img,
        art_light_img,
        art_deco_img;
    protected Node heart_obj,
        paper_obj,
        talk_box,
        talk_Text;

    Node[] StickParts => [stick_img, art_stick_img, art_light_img, art_deco_img];

    protected override void FirstFrame()
    {
        setting_fan();
        Node.Animation = "schedule/Animation/sche_fan_3";
        Node.AnimationSpeed = 1 + PaceSpread * (2 * Dice.Loose.NextSingle() - 1);
    }

    // ---------------------------------------------------------------- whose fan it is

    /// <summary>Every percent of the hall is a lot. Who draws the one before them all stays as before.</summary>
    public void setting_fan()
    {
        var shares = allcon_2.group_list;
        var lot = Dice.Int(0, shares.LastOrDefault() + 1);
        if (lot > 0)
        {
            My_idol_N = shares.SkipLast(1).Count(upTo => lot > upTo);
            gender = new Group(My_idol_N).Gender;
            Dress();
        }

        setting_light_stick();
    }

    void Dress()
    {
        var isMale = gender == "x" ? Dice.Int(0, 2) == 1 : gender == "m";
        if (isMale)
            img_setting_m();
        else if (gender is "f" or "x")
            img_setting_f();
    }

    public void img_setting_f() => Wear(FanLook.OrCostume("f"));

    public void img_setting_m()
    {
        var look = FanLook.OrCostume("m");
        Wear(look);
        if (!look.IsCostume)
            return;

        arm_1_img.Tint = FanLook.CostumeColour;
        arm_2_img.Tint = FanLook.CostumeColour;
    }

    void Wear(FanLook look)
    {
        var seen = facing == Facing.Back ? look.FromBehind : look;
        head_img.Parent!.Scale = new(look.IsCostume ? CostumeScale : 1);
        head_img.Sprite = seen.Head;
        clo_img.Sprite = seen.Clothes;
        leg_1_img.Sprite = seen.Legs;
        leg_2_img.Sprite = seen.Legs;
    }

    public void setting_light_stick()
    {
        paper_obj.Active = false;
        heart_obj.Active = false;
        GroupStick.Show(new Group(My_idol_N), stick_img, art_stick_img, art_light_img, art_deco_img);
    }

    void TintStick(Colour colour)
    {
        foreach (var part in StickParts)
            part.Tint = colour;
    }

    void PutStickAway()
    {
        foreach (var part in StickParts)
            part.Active = false;
    }

    // ---------------------------------------------------------------- during a stage

    /// <summary>A group is cheered by its own fans alone, a unit by all.</summary>
    public void light_trun_off()
    {
        if (Act.Current is not { } act)
            return;

        if (act.Unit != null)
        {
            React(UnitReactions, act.Fans, unitPause);
            return;
        }

        var isOwn = act.Group?.Slot == My_idol_N;
        TintStick(Styles.Colour(isOwn ? "white" : "stick-off"));
        if (isOwn)
            React(GroupReactions, act.Fans, s_groupPause);
    }

    public void Cheer() => Node.Animation = "delete/fan_motion_1";

    public void Applaud()
    {
        cancle_invoke();
        Node.Animation = "delete/allcon_adu";
    }
}
