using static Lumora.Seating;

namespace Lumora;

/// <summary>The fan meeting: a small hall that fills with the group's own fans.</summary>
public class pre_fanmeeting : PerformanceScene
{
    public override SceneSettings Settings { get; } =
        new()
        {
            Seating = new([
                .. Seat.Line(Front, y: -50, -7, -219, 204, -430, 415),
                .. Seat.Line(Back, y: 224, -2, -190, 176, -373, 346),
            ])
            {
                Shifts = TwoRows,
            },
            Waves = Waves.Live with { Left = -900, Right = 1000, Rows = [-150, -220, -290, -360, -430, -500, -570] },
            Audience = Audience.FanClub,
            Odds = Odds.Forgiving,
            Movement = StageMovement.Dance,
        };

    protected override string NextPanel => "Prefab/SCHE_NOTIFI";
}
