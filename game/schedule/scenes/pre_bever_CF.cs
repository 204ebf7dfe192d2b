using static Lumora.Seating;

namespace Lumora;

/// <summary>The commercial for a drink.</summary>
public class pre_bever_CF : PerformanceScene
{
    Node back_light;

    public override SceneSettings Settings { get; } =
        new()
        {
            Seating = new([
                .. Seat.Line(Front, y: -382, -7, -171, 158, -334, 322),
                .. Seat.Line(Back, y: -236, -1, -160, 163, -329, 326),
            ])
            {
                Shifts = TwoRows,
                FigureScale = .8f,
            },
            Waves = Waves.Studio with { HandOns = [.5f, .5f, .4f, new(Scaled: .3f, Unscaled: .01f), .2f, .1f] },
            Talk = SceneTalk.Shooting,
            IsOnSet = true,
            HasDrinks = true,
            BannerAfterDecorations = 3,
            Reacting = ["main_team"],
            Story = SceneStory.Shooting,
        };

    protected override void CloseShow(bool isExhausted)
    {
        back_light.Active = false;
        base.CloseShow(isExhausted);
    }
}
