using static Lumora.Seating;

namespace Lumora;

/// <summary>The group opens a ball game while the stands fill.</summary>
public class pre_first_pitch : PerformanceScene
{
    protected override SceneSettings Settings { get; } =
        new()
        {
            Seating = new([
                .. Seat.Line(Front, y: -550, -7, -219, 204, -430, 415),
                .. Seat.Line(Back, y: -339, -2, -190, 176, -373, 346),
            ])
            {
                Shifts = TwoRows,
            },
            Waves = Waves.Stands with { Left = -668, Right = 796 },
            Audience = Audience.Stands,
            Odds = Odds.Easy,
        };

    /// <summary>A sporting crowd cheers for those who gave all they had.</summary>
    protected override void React(WeekOutcome outcome, bool isExhausted) =>
        base.React(isExhausted ? WeekOutcome.Success : outcome, isExhausted);
}
