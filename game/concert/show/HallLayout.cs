using System.Numerics;

namespace Lumora;

/// <summary>What hangs around the stage in the halls from this number on.</summary>
/// <param name="SpeakersAt">The right loudspeakers, and mirrored the left ones; null: there are none.</param>
/// <param name="SteelAt">The steel frame; null: there is none.</param>
/// <param name="FloorGlowAt">Null leaves the glow of the floor where it is.</param>
sealed record HallLayout(int From, Vector2? SpeakersAt, bool SecondLamps, Vector2? SteelAt, Vector2? FloorGlowAt = null)
{
    static readonly HallLayout[] s_all =
    [
        new(From: 1, SpeakersAt: new(769, 155), SecondLamps: false, SteelAt: new(0, 367)),
        new(From: 4, SpeakersAt: new(842, 155), SecondLamps: true, SteelAt: null),
        new(From: 6, SpeakersAt: null, SecondLamps: true, SteelAt: new(0, 367), FloorGlowAt: new(0, -92)),
    ];

    public static HallLayout Of(int hall) => s_all.Last(layout => hall >= layout.From);
}
