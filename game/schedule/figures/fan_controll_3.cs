namespace Lumora;

/// <summary>A fan who faces the player, may hold a light stick, and now and then shows a feeling to be tapped.</summary>
public class fan_controll_3 : fan_controll_2
{
    /// <summary>The lots below this one, and above those of the row before, bring the pickup.</summary>
    sealed record Feeling(int Below, Pickup Pickup);

    const string Cheering = "schedule/Animation/sche_fan_1";
    const string Waving = "schedule/Animation/sche_fan_1_1";

    const float FirstRoll = 1;
    const float RollSeconds = 3;
    const int Lots = 6000;

    /// <summary>One in so many rolls for an exhausted member brings a bad mood.</summary>
    const int ExhaustedLots = 13;

    /// <summary>One in so many fans has a light stick.</summary>
    const int StickLots = 5;

    static readonly Feeling[] s_feelings =
    [
        new(50, Pickup.Heart),
        new(100, Pickup.Note),
        new(125, Pickup.Bad),
        new(126, Pickup.Gem),
    ];

    /// <summary>Where a gem stone makes its fan wave.</summary>
    static readonly string[] s_halls = ["pre_fan_meeting(Clone)", "pre_F_count_down(Clone)", "pre_university(Clone)"];

    /// <summary>That of the group.</summary>
    public string gender = "";

    Node stick;

    static bool IsAtAwards => Scene.Find("pre_award(Clone)") != null;

    protected override void FirstFrame()
    {
        if (!IsAtAwards)
            Hurry();

        Every(RollSeconds, love_get, FirstRoll);
        gender = Group.Current.Gender;
        if (FanLook.Of(gender) is { } look)
            Wear(look);

        stick.Active = Draw.Int(0, StickLots) == 0;
        if (stick.Active)
            stick.Sprite = Draw.Int(0, 2) == 0 ? "icon_152_2" : "icon_152_3";
    }

    /// <summary>One roll for each member.</summary>
    public void love_get()
    {
        if (schedule_controll.paper_destory_int == 1)
        {
            Cancel(love_get);
            return;
        }

        if (IsAtAwards)
            return;

        foreach (var hp in schedule_controll.Idol_HP)
        {
            if (hp > 0)
                RollFeeling();
            else if (Draw.Int(0, ExhaustedLots) == 0)
                Show(Pickup.Bad, Cheering);
        }
    }

    void RollFeeling()
    {
        var lot = Draw.Int(0, Lots);
        if (s_feelings.FirstOrDefault(feeling => lot < feeling.Below)?.Pickup is not { } pickup)
            return;

        if (Scene.Find("pre_Autograph_session(Clone)") != null)
        {
            Pickup.DropOver(pickup, Node);
            return;
        }

        var waves = pickup == Pickup.Gem && s_halls.Any(hall => Scene.Find(hall) != null);
        Show(pickup, waves ? Waving : Cheering);
    }

    void Show(Pickup pickup, string motion)
    {
        Body.Animation = motion;
        Pickup.DropOver(pickup, Node);
    }
}
