using static Lumora.Seating;

namespace Lumora;

/// <summary>The weekly music show, on a stage of two levels.</summary>
public class pre_F_countdown : PerformanceScene
{
    internal static readonly SceneSettings MusicShow = new()
    {
        Seating = new([
            .. Seat.Line(Front, y: -172, -5, -214, 202, -410, 410),
            .. Seat.Line(Back, y: 151, -5, -232, 232, -464, 464),
        ])
        {
            Shifts = TwoRows,
            Order = [7, 8, 9, 5, 6, 0, 1, 2, 3, 4],
        },
        Waves = Waves.Live with { Left = -900, Right = 1000, Rows = [-340, -380, -420, -460, -500, -540, -580] },
        Audience = Audience.FanClub with { HasGaps = false },
        Odds = Odds.Forgiving,
        Movement = StageMovement.Dance,
        Story = SceneStory.Countdown,
    };

    public override SceneSettings Settings => MusicShow;
}
