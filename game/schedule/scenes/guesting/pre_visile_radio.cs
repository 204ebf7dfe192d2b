namespace Lumora;

/// <summary>A radio show in an open studio, whose listeners gather behind the window.</summary>
public partial class pre_visile_radio : PerformanceScene
{
    const string FarSide = "Idol_folder_1";
    const string NearSide = "Idol_folder_2";

    public override SceneSettings Settings { get; } =
        new()
        {
            Seating = new([
                new(FarSide, 426, -140),
                .. Seat.Line(FarSide, y: -94, 191, -57),
                new(FarSide, -304, -98),
                new(FarSide, -539, -149),
                Seat.TurnedAway(new(NearSide, 428, -630)),
                .. Seat.Line(NearSide, y: -710, 192, -55, -304).Select(Seat.TurnedAway),
                Seat.TurnedAway(new(NearSide, -540, -630)),
            ])
            {
                SwapsCentre = false,
            },
            Waves = Waves.Stands with { Left = -700, Right = 700 },
            Audience = Audience.Stands,
            Odds = Odds.Easy,
            Talk = SceneTalk.Radio,
            MovementFromBehind = StageMovement.Talk,
            Story = SceneStory.Radio,
        };
}
