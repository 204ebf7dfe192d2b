namespace Lumora;

/// <summary>What is around the models: backdrop, formation, pose, stage, flowers and a crowd.</summary>
public partial class Dress_room
{
    const int StageLayer = 0,
        FlowerLayer = 1,
        FanLayer = 2;

    public int NowPoseNumber;

    /// <summary>So many fans have come.</summary>
    public int FanN;

    /// <summary>Where the last fan stands.</summary>
    public float randomX,
        randomY;

    Node BGpanel,
        Down_fan,
        back_g_text_in,
        plament_text_in,
        pose_text_in;

    /// <summary>The choices of the three menus.</summary>
    Node[] swatches,
        formations,
        poses;

    /// <summary>For stage, flowers and fans: what is shown, its check box, and the buttons that switch it.</summary>
    Node[] layers,
        checks,
        layer_openers,
        layer_closers;

    static void WriteType(Node label, int choice) => label.Text = $"TYPE.{choice + 1}";

    static void Mark(Node[] choices, int chosen)
    {
        foreach (var (number, choice) in choices.Index())
            choice.On = number == chosen;
    }

    /// <param name="number">From 1.</param>
    void Paint(int number)
    {
        audio_controll.btn_1();
        var backdrop = new StudioPaper(number);
        BGpanel.Tint = backdrop.Colour;
        bg_panel.Tint = backdrop.Colour;
        back_g_text_in.Row = backdrop.NameRow;
        Mark(swatches, number - 1);
    }

    void LineUp(int number)
    {
        WriteType(plament_text_in, number);
        OpenMenu(NoMenu);
        Mark(formations, number);

        var formation = StudioFormation.All[number];
        foreach (var (slot, place) in MEMBER_Obj.Index())
            place.At = formation.Places[slot];

        foreach (var slot in formation.ToTheBack)
            MEMBER_Obj[slot].ToBack();
    }

    void ChoosePose(int number)
    {
        OpenMenu(NoMenu);
        NowPoseNumber = number;
        WriteType(pose_text_in, number);
        Mark(poses, number);
        foreach (var model in Trainee_Obj)
            Strike(model);
    }

    void Strike(Node model)
    {
        var pose = ModelPose.All[NowPoseNumber];
        model.Animation = pose.Variants > 1 ? pose.Animation + Dice.Int(1, pose.Variants + 1) : pose.Animation;
        if (pose.State != null)
            model.PlayState(pose.State);
    }

    // ---------------------------------------------------------------- stage, flowers and fans

    void Switch(int layer, bool isOn)
    {
        audio_controll.btn_1();
        layer_openers[layer].Active = !isOn;
        layer_closers[layer].Active = isOn;
        checks[layer].Sprite = TickBox.Picture(isOn);
        if (layer != FanLayer)
            layers[layer].Active = isOn;
    }

    public void check_img_3_on()
    {
        Switch(FanLayer, true);
        if (!IsArmed(fan_plus_check))
            Every(Gathering.StepSeconds, fan_plus_check, first: 0);
    }

    public void check_img_3_off()
    {
        Switch(FanLayer, false);
        Cancel(fan_plus_check);
        Down_fan.Clear();
        FanN = 0;
    }

    public void fan_plus_check()
    {
        foreach (var fan in Gathering.Newcomers(FanN))
        {
            FanN = fan;
            fan_position();
        }

        if (FanN < Gathering.Full)
            return;

        Cancel(fan_plus_check);

        // The last fan takes up its own movement in its first frame.
        Scene.Later(Cheer);
        Cheer();
    }

    void Cheer()
    {
        foreach (var fan in Down_fan.Children)
            fan.PlayState("fan_motion_10");
    }

    public void fan_position()
    {
        randomX = Dice.Float(-Gathering.HalfWidth, Gathering.HalfWidth);
        randomY = Gathering.RowY(FanN);
        Templates.Place(Gathering.FanTemplate, Down_fan).At = new(randomX, randomY);
    }
}
