using static Lumora.Seating;

namespace Lumora;

/// <summary>An open-air stage before a crowd of strangers, who wait a while before they give up on a group.</summary>
public abstract class FestivalScene : PerformanceScene
{
    protected static readonly SceneSettings Grand = new()
    {
        Seating = new([
            .. Seat.Line(Front, y: -163, -7, -228, 213, -435, 438),
            .. Seat.Line(Back, y: -24, -2, -190, 176, -373, 346),
        ])
        {
            Shifts = TwoRows,
        },
        Waves = Waves.Live with { Left = -875, Right = 875, FullAt = [8, 15, 30, 40, 50, 60, 70] },
        Audience = Audience.Fans,
        OutOfStrength = 5,
        Movement = StageMovement.Dance,
    };

    protected override void CountWeek() => WeekCounts.Festival();
}

/// <summary>The grand festival in the harbour.</summary>
public class pre_festival_l : FestivalScene
{
    public override SceneSettings Settings => Grand;
}

/// <summary>The city festival, where the crowd stands closer.</summary>
public class pre_festival_m : FestivalScene
{
    public override SceneSettings Settings { get; } =
        Grand with
        {
            Waves = Grand.Waves with { Rows = [-200, -270, -340, -410, -480, -550, -600] },
        };
}

/// <summary>The village fair.</summary>
public class pre_festival_s : FestivalScene
{
    public override SceneSettings Settings { get; } =
        Grand with
        {
            Seating = Grand.Seating with
            {
                Seats =
                [
                    .. Seat.Line(Front, y: -114, -7, -219, 204, -430, 415),
                    .. Seat.Line(Back, y: 9, -7, -190, 176, -373, 346),
                ],
            },
            Waves = Waves.Live,
        };
}
