namespace Lumora;

/// <summary>
/// What a fan in a week's scene feels about each member: mostly nothing that shows, now and then a pickup.
/// </summary>
static class FanFeelings
{
    /// <summary>The lots below this one, and above those of the row before, bring the pickup.</summary>
    sealed record Feeling(int Below, Pickup Pickup);

    /// <summary>Seconds to a fan's first roll, and between two.</summary>
    public const float FirstRoll = 1;
    public const float RollSeconds = 3;

    const int Lots = 6000;

    /// <summary>One in so many rolls for an exhausted member brings a bad mood.</summary>
    const int ExhaustedLots = 13;

    static readonly Feeling[] s_feelings =
    [
        new(50, Pickup.Heart),
        new(100, Pickup.Note),
        new(125, Pickup.Bad),
        new(126, Pickup.Gem),
    ];

    /// <summary>The scene is one where the whole crowd has the group's light stick.</summary>
    public static bool AmongFanClub => PerformanceScene.Running?.Audience is Audience.Crowd { HasLightSticks: true };

    /// <summary>One roll for each member.</summary>
    /// <param name="motionFor">How the fan moves with a pickup. In the queue for autographs it keeps calm.</param>
    public static void Roll(Node fan, Func<Pickup, string> motionFor)
    {
        foreach (var hp in schedule_controll.Idol_HP)
        {
            var isExhausted = hp <= 0;
            if ((isExhausted ? DrawPity() : DrawFeeling()) is not { } pickup)
                continue;

            if (isExhausted || PerformanceScene.Running is not { HasQueue: true })
                fan.Animation = motionFor(pickup);

            Pickup.DropOver(pickup, fan);
        }
    }

    static Pickup? DrawPity() => Dice.Int(0, ExhaustedLots) == 0 ? Pickup.Bad : null;

    static Pickup? DrawFeeling()
    {
        var lot = Dice.Int(0, Lots);
        return s_feelings.FirstOrDefault(feeling => lot < feeling.Below)?.Pickup;
    }
}
