namespace Lumora;

/// <summary>A fan who only watches.</summary>
public class fan_controll_2 : Component
{
    /// <summary>Few, for each look in each of them is printed by itself. Null is the look's own colour.</summary>
    static readonly string?[] s_dyes = [null, "brown", "blonde", "rose"];

    protected Node head_img,
        clo_img,
        leg_1_img,
        leg_2_img;

    /// <summary>What plays its motion, when that is not its own object.</summary>
    Node? fan_motion;

    protected Node Body => fan_motion ?? Node;

    protected override void FirstFrame()
    {
        Hurry();
        Wear(FanLook.Onlooker());
    }

    protected void Hurry()
    {
        schedule_controll.buff_check();
        Body.AnimationSpeed += schedule_controll.speed_buff_f;
    }

    protected void Wear(FanLook look)
    {
        head_img.Sprite = look.Head;
        clo_img.Sprite = look.Clothes;
        leg_1_img.Sprite = look.Legs;
        leg_2_img.Sprite = look.Legs;
        head_img.Parent!.Person.Dye = s_dyes[Dice.Loose.Next(s_dyes.Length)];
    }
}
