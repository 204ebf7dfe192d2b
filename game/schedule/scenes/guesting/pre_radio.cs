namespace Lumora;

/// <summary>A radio show: five sit behind the round table, and five with their backs to the player.</summary>
public class pre_radio : PerformanceScene
{
    const string FarSide = "Idol_folder_2";
    const string NearSide = "Idol_folder_1";

    public override SceneSettings Settings { get; } =
        new()
        {
            Seating = new([
                .. Seat.Line(FarSide, y: -11, 143, -97, -337),
                new(FarSide, -587, -26),
                new(FarSide, -819, -60),
                .. Seat.Line(NearSide, y: -648, 428, 193, -47, -289).Select(Seat.TurnedAway),
                Seat.TurnedAway(new(NearSide, -531, -577)),
            ])
            {
                SwapsCentre = false,
            },
            Odds = Odds.Forgiving,
            Talk = SceneTalk.Radio,
            Story = SceneStory.Radio,
        };
}
