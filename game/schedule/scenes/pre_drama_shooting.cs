namespace Lumora;

/// <summary>The drama set: a living room, played in three depths.</summary>
public class pre_drama_shooting : PerformanceScene
{
    const string Middle = "Idol_folder";
    const string Near = "Idol_folder_2";
    const string Far = "Idol_folder_3";

    public override SceneSettings Settings { get; } =
        new()
        {
            Seating = new([
                .. Seat.Line(Middle, y: -65, -163, -364, 43),
                new(Near, 13, -263),
                .. Seat.Line(Near, y: -262, -178, 216),
                new(Far, -164, 90),
                .. Seat.Line(Far, y: 91, -386, 52, -597),
            ])
            {
                Shifts =
                [
                    new(Middle, 106, 201, [1, 3]),
                    new(Middle, 201, 201, [2]),
                    new(Near, -72, 201, [4, 6]),
                    new(Near, 12, 201, [5]),
                    new(Far, 106, 201, [7, 9]),
                    new(Far, 205, 201, [8, 10]),
                ],
                FigureScale = .85f,
            },
            Talk = SceneTalk.Shooting,
            IsOnSet = true,
            BannerAfterDecorations = 3,
            Reacting = ["main_team"],
            Story = SceneStory.Shooting,
        };
}
