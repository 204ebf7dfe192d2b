namespace Lumora;

/// <summary>A fan who only watches.</summary>
public class fan_controll_2 : Component
{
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
    }
}
