using System.Numerics;
using SkiaSharp;

namespace Lumora;

/// <summary>
/// The far spectators of a show: rows of small shadows, each with a light in the colour of the group's stick. Their
/// seats fill with the hall, and the house lights go down as they do.
/// </summary>
public sealed class LightSea : Component
{
    /// <summary>Where on the screen it begins, at the foot of the stage.</summary>
    const float FarEdge = -660;

    /// <summary>How wide somebody of the farthest row is in the smallest and the largest hall, and of the nearest.</summary>
    const float FarSizeInSmallest = 120;
    const float FarSizeInLargest = 30;
    const float NearSize = 130;

    /// <summary>From one row to the next, and from neighbour to neighbour, in widths of a spectator.</summary>
    const float RowStep = .62f;
    const float SeatStep = .95f;

    /// <summary>The count jumps with every tick; the seats follow it in about this time.</summary>
    const float FollowSeconds = .6f;

    /// <summary>A spectator fades in while the hall fills by this share.</summary>
    const float Arrival = .02f;

    /// <summary>The lights swing once in two beats, in a wave that runs across the hall.</summary>
    const float SwingPace = MathF.PI * 2;
    const float WaveLength = 420;

    static readonly SKColor s_farShadow = new(92, 66, 160);
    static readonly SKColor s_nearShadow = new(44, 28, 96);

    Node shadows,
        lights,
        dusk;

    readonly List<Seat> _seats = [];
    SKColor _colour;
    float _shownFullness;

    /// <summary>Taken once the hall is fuller than its share.</summary>
    /// <param name="Nearness">0 at the stage, 1 next to the figures.</param>
    readonly record struct Seat(Vector2 At, float Size, float Nearness, float Share);

    /// <summary>0 to 1.</summary>
    public float Fullness { get; set; }

    /// <summary>Lays out the seats of a hall of this size, 0 to 1, from the stage to the near edge.</summary>
    public void Spread(float hallSize, float nearEdge)
    {
        _colour = (SKColor)Styles.Colour(GroupStick.Colour is { } colour ? $"stick-{colour}" : "stick-10");
        var farSize = FarSizeInSmallest * MathF.Pow(FarSizeInLargest / FarSizeInSmallest, hallSize);
        _seats.Clear();
        for (var y = FarEdge; y > nearEdge; )
        {
            var nearness = (FarEdge - y) / (FarEdge - nearEdge);
            var size = float.Lerp(farSize, NearSize, nearness);
            AddRow(y, size, nearness);
            y -= size * RowStep;
        }

        shadows.View = Make("concert/far_fan", PlaceShadow);
        lights.View = Make("concert/far_light", PlaceLight);
    }

    /// <summary>The seats at the stage tend to be taken first.</summary>
    void AddRow(float y, float size, float nearness)
    {
        var step = size * SeatStep;
        for (var x = -Scene.Width / 2 + step * Loose; x < Scene.Width / 2; x += step)
        {
            var aside = new Vector2(Loose - .5f, Loose - .5f) * size / 3;
            var share = (1 - Arrival) * (2 * Loose + nearness) / 3;
            _seats.Add(new(new Vector2(x, y) + aside, size, nearness, share));
        }
    }

    static float Loose => Draw.Loose.NextSingle();

    Effect Make(string sprite, EffectKind.Path path) => new("sea", new([sprite], _seats.Count, Lasts: 0, path));

    protected override void EveryFrame()
    {
        var step = (Fullness - _shownFullness + Arrival) * Scene.Delta / FollowSeconds;
        _shownFullness = MathF.Min(Fullness, _shownFullness + step);
        dusk.Alpha = MathF.Sqrt(_shownFullness);
    }

    float Presence(Seat seat) => (_shownFullness - seat.Share) / Arrival;

    void PlaceShadow(ref Grain grain, in EffectKind.Field field, int i, float time)
    {
        var seat = _seats[i];
        grain.X = seat.At.X;
        grain.Y = seat.At.Y;
        grain.Size = seat.Size * 1.3f;
        grain.Alpha = Presence(seat);
        grain.Colour = Mix(s_farShadow, s_nearShadow, (seat.Nearness + field.Any(i, 0)) / 2);
    }

    void PlaceLight(ref Grain grain, in EffectKind.Field field, int i, float time)
    {
        var seat = _seats[i];
        var swing = MathF.Sin(time * SwingPace - seat.At.X / WaveLength + field.Any(i, 1));
        grain.X = seat.At.X + seat.Size * (.3f + .22f * swing);
        grain.Y = seat.At.Y + seat.Size * (.62f - .08f * swing * swing);
        grain.Turn = -24 * swing;
        grain.Size = seat.Size * 1.1f;
        grain.Alpha = Presence(seat);
        grain.Colour = Mix(_colour, SKColors.White, .45f * field.Any(i, 2));
    }

    static SKColor Mix(SKColor one, SKColor other, float share) =>
        new(
            (byte)float.Lerp(one.Red, other.Red, share),
            (byte)float.Lerp(one.Green, other.Green, share),
            (byte)float.Lerp(one.Blue, other.Blue, share)
        );
}
