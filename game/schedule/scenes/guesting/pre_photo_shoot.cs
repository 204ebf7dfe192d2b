using static Lumora.Seating;

namespace Lumora;

/// <summary>Photos for a phone's advertisement.</summary>
public class pre_photo_shoot : PerformanceScene
{
    public override SceneSettings Settings { get; } =
        new()
        {
            Seating = new([
                .. Seat.Line(Front, y: -163, -7, -228, 213, -435, 438),
                .. Seat.Line(Back, y: -24, -2, -190, 176, -373, 379),
            ])
            {
                Shifts = TwoRows,
            },
            Talk = SceneTalk.Shooting,
            IsOnSet = true,
            Movement = StageMovement.Dance,
            BannerAfterDecorations = 3,
            Reacting = ["main_team"],
            Story = SceneStory.Shooting,
        };

    /// <summary>This crew has seen it all: only a collapse or a triumph moves it.</summary>
    protected override void React(WeekOutcome outcome, bool isExhausted)
    {
        if (isExhausted || outcome == WeekOutcome.Great)
            base.React(outcome, isExhausted);
    }
}
