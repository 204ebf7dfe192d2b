using System.Numerics;
using static Lumora.Seating;

namespace Lumora;

/// <summary>The group opens a ball game while the stands fill: whoever stands in the middle throws.</summary>
public class pre_first_pitch : PerformanceScene
{
    /// <summary>From the start of the show to the ball that opens the game.</summary>
    static readonly Delay s_firstBall = 2;

    /// <summary>From the soles of the pitcher to the hands.</summary>
    static readonly Vector2 s_hands = new(0, 330);

    Node ball;

    public override SceneSettings Settings { get; } =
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
            Movement = StageMovement.Dance,
        };

    protected override void Prepare() => AfterScaled(s_firstBall, Throw);

    /// <summary>Another ball for each row of the stands that fills.</summary>
    protected override void WaveEnded(int number, bool anotherFollows) => Throw();

    void Throw()
    {
        var place = Settings.Seating.Seats[0].Place;
        if (Node.Folder(Front).Children.FirstOrDefault(figure => figure.At == place) is not { } pitcher)
            return;

        Interrupt(pitcher, Gestures.Pitch, pre_first_pitch_s.PitchLength);
        pitcher.PlayState("motion_10");
        ball.Active = true;
        ball.Screen = pitcher.Screen + s_hands;
        ball.PlayState("pitch");
    }

    protected override void CloseShow(bool isExhausted)
    {
        Cancel(Throw);
        ball.Active = false;
        base.CloseShow(isExhausted);
    }

    /// <summary>A sporting crowd cheers for those who gave all they had.</summary>
    protected override void React(WeekOutcome outcome, bool isExhausted) =>
        base.React(isExhausted ? WeekOutcome.Success : outcome, isExhausted);
}
