using static Lumora.Seating;

namespace Lumora;

/// <summary>A university's festival.</summary>
public class pre_university_f : PerformanceScene
{
    /// <summary>1 in spring, 2 in autumn; both are played alike.</summary>
    public static int spring_fall;

    /// <summary>The festival is named after it, whatever the month.</summary>
    protected override string Season => spring_fall == schedule_controll_2.Autumn ? Autumn : Spring;

    public override SceneSettings Settings { get; } =
        new()
        {
            Seating = new([
                new(Front, -7, -114),
                .. Seat.Line(Front, y: -94, -219, 204),
                .. Seat.Line(Front, y: -74, -430, 415),
                .. Seat.Line(Back, y: -24, -2, -190, 176, -373, 346),
            ])
            {
                Shifts = TwoRows,
            },
            Waves = Waves.Live with { Left = -900, Right = 1000 },
            Audience = Audience.FanClub,
            Movement = StageMovement.Dance,
        };

    /// <summary>One member without strength is enough.</summary>
    protected override bool FailsOfExhaustion => schedule_controll.Idol_HP.Take(NumofIdols).Any(hp => hp <= 0);
}
