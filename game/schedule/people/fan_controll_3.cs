namespace Lumora;

/// <summary>
/// A fan who faces the player, may hold a light stick, and now and then shows a feeling to be tapped.
/// </summary>
public class fan_controll_3 : fan_controll_2
{
    /// <summary>One in so many fans has a light stick.</summary>
    const int StickLots = 5;

    /// <summary>That of the group.</summary>
    public string gender = "";

    Node stick;

    static bool IsAtAwards => Scene.Find("pre_award(Clone)") != null;

    protected override void FirstFrame()
    {
        if (!IsAtAwards)
            Hurry();

        Every(FanFeelings.RollSeconds, love_get, FanFeelings.FirstRoll);
        gender = Group.Current.Gender;
        if (FanLook.Of(gender) is { } look)
            Wear(look);

        stick.Active = Dice.Int(0, StickLots) == 0;
        if (stick.Active)
            stick.Sprite = Dice.Int(0, 2) == 0 ? "icon_152_2" : "icon_152_3";
    }

    /// <summary>One roll for each member.</summary>
    public void love_get()
    {
        if (schedule_controll.paper_destory_int == 1)
        {
            Cancel(love_get);
            return;
        }

        if (!IsAtAwards)
            FanFeelings.Roll(Node, MotionFor);
    }

    static string MotionFor(Pickup pickup) =>
        pickup == Pickup.Gem && FanFeelings.AmongFanClub ? Gestures.WaveStick : Gestures.Cheer;
}
