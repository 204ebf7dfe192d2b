using static Lumora.Seating;

namespace Lumora;

/// <summary>The audition show. Who comes alone stands among three rivals.</summary>
public class pre_audio_star : PerformanceScene
{
    Node[] dummy_idol = [];

    public override SceneSettings Settings { get; } =
        new()
        {
            Seating = new([
                new(Front, 86, 60),
                .. Seat.Line(Front, y: 59, -109, 292, -312),
                .. Seat.Line(Back, y: 222, -196, -393, 2),
                new(Back, -581, 218),
                new(Back, 193, 222),
                new(Back, -767, 216),
            ])
            {
                Shifts = [new(Back, 181, 181, [5, 7, 9]), new(Back, 286, 181, [6, 8, 10])],
            },
            Waves = Waves.Studio with { HandOns = [1, 1, 1, 1, 1, 1], Snowballs = true },
            Talk = SceneTalk.Studio,
            IsOnSet = true,
            Guests =
            [
                new("idol1", Sex: "m", Style: "co"),
                new("idol1_1", Sex: "f", Style: "co"),
                new("idol1_2", Sex: "m", Style: "p"),
            ],
            BannerAfterDecorations = 2,
            Bowing = [Front],
            Reacting = ["main_team", "DJ_folder"],
            Story = SceneStory.Variety,
        };

    protected override void Prepare()
    {
        foreach (var rival in dummy_idol)
            rival.Active = IsSolo;
    }

    protected override void CountWeek() => WeekCounts.VarietyShow();
}
