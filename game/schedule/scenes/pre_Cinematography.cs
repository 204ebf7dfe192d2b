using static Lumora.Seating;

namespace Lumora;

/// <summary>The film set: the members stand on their marks all over a town square, among the extras.</summary>
public class pre_Cinematography : PerformanceScene
{
    public override SceneSettings Settings { get; } =
        new()
        {
            Seating = new([
                new(Front, 162, -221),
                new(Front, -147, 198),
                new(Front, 138, 190),
                new(Front, 323, 242),
                new(Front, 696, -4),
                new(Front, 655, 133),
                new(Front, -1, 252),
                new(Front, -365, 139),
                new(Front, 495, 249),
                new(Front, -145, 159),
            ])
            {
                FigureScale = .85f,
            },
            Talk = SceneTalk.Shooting,
            IsOnSet = true,
            BannerAfterDecorations = 2,
            Reacting = ["main_team"],
            Story = SceneStory.Shooting,
        };

    /// <summary>The extras don't learn why a shoot is broken off.</summary>
    protected override void React(WeekOutcome outcome, bool isExhausted)
    {
        base.React(outcome, isExhausted);
        if (!isExhausted)
            Node.Animate(["extra"], Gestures.After(outcome));
    }
}
