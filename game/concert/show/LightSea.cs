using System.Numerics;

namespace Lumora;

/// <summary>Where a <see cref="LightSea"/> lies, and how wide somebody is at its far and at its near edge.</summary>
public sealed record Stands(float FarEdge, float NearEdge, float FarSize, float NearSize, float Width = Scene.Width);

/// <summary>The fans of one group sit side by side, on this share of the seats.</summary>
public sealed record FanBlock(Group Group, float Share = 1);

/// <summary>
/// The far spectators of a show: rows of small shadows, each with a light in the colour of its group's stick. Their
/// seats fill with the hall, and the house lights go down as they do.
/// </summary>
public sealed class LightSea : Component
{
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

    /// <summary>The light above a spectator, in widths of a spectator.</summary>
    const float LightSize = 1.1f;
    const float LightAside = .3f;
    const float LightHeight = .62f;
    const float SwingWidth = .22f;
    const float SwingDip = .08f;

    const float SwingDegrees = 24;

    /// <summary>A light is up to so much whiter than its group's colour.</summary>
    const float MostGlare = .45f;

    /// <summary>How bright a stick is while another group has the stage, and how long it takes to get there.</summary>
    const float Lowered = .22f;
    const float LoweringSeconds = 1.5f;

    /// <summary>Two blocks mingle over this share of the hall's width.</summary>
    const float Mingling = .14f;

    /// <summary>For each group slot, the colour of fans whose group has no stick.</summary>
    static readonly int[] s_plainColours = [1, 9, 7, 6, 4];

    static readonly Colour s_farShadow = Styles.Colour("far-fan");
    static readonly Colour s_nearShadow = Styles.Colour("near-fan");
    static readonly Colour s_glare = Styles.Colour("white");

    Node shadows,
        lights;
    Node? dusk;

    readonly List<Seat> _seats = [];
    Glow[] _glows = [];
    float _shownFullness;

    /// <summary>In a full hall nothing is seen below the shoulders.</summary>
    static readonly Shadow s_bust = new("concert/far_fan", Size: 1.3f, Drop: 0);
    static readonly Shadow s_standing = new("concert/far_fan_standing", Size: 2, Drop: .25f);

    Shadow _shadow = s_standing;

    /// <param name="Size">Like the drop, in widths of a spectator.</param>
    /// <param name="Drop">So far the middle of the picture is below the shoulders.</param>
    sealed record Shadow(string Picture, float Size, float Drop);

    /// <summary>Taken once the hall is fuller than its share.</summary>
    /// <param name="Nearness">0 at the stage, 1 next to the figures.</param>
    readonly record struct Seat(Vector2 At, float Size, float Nearness, float Share, Glow Glow);

    /// <summary>The light of one block.</summary>
    /// <param name="UpTo">The share of the hall's width at which the next block begins.</param>
    sealed record Glow(Group Group, Colour Colour, float UpTo)
    {
        public float Strength { get; set; } = 1;
    }

    /// <summary>0 to 1.</summary>
    public float Fullness { get; set; }

    /// <summary>The fans of all other groups lower their sticks; null: nobody does.</summary>
    public Group? Cheered { get; set; }

    public void Spread(Stands stands, params FanBlock[] blocks)
    {
        var upTo = 0f;
        _glows = [.. blocks.Select(block => new Glow(block.Group, ColourOf(block.Group), upTo += block.Share))];
        _shownFullness = Fullness;
        _seats.Clear();
        for (var y = stands.FarEdge; y > stands.NearEdge; )
        {
            var nearness = (stands.FarEdge - y) / (stands.FarEdge - stands.NearEdge);
            var size = float.Lerp(stands.FarSize, stands.NearSize, nearness);
            AddRow(stands.Width, y, size, nearness);
            y -= size * RowStep;
        }

        _shadow = Fullness == 1 ? s_bust : s_standing;
        shadows.View = Make(_shadow.Picture, PlaceShadow);
        lights.View = Make("concert/far_light", PlaceLight);
    }

    static Colour ColourOf(Group group) =>
        Styles.Colour($"stick-{GroupStick.ColourOf(group) ?? s_plainColours[group.Slot]}");

    /// <summary>The seats at the stage tend to be taken first.</summary>
    void AddRow(float width, float y, float size, float nearness)
    {
        var step = size * SeatStep;
        for (var x = -width / 2 + step * Loose; x < width / 2; x += step)
        {
            var aside = new Vector2(Loose - .5f, Loose - .5f) * size / 3;
            var share = (1 - Arrival) * (2 * Loose + nearness) / 3;
            _seats.Add(new(new Vector2(x, y) + aside, size, nearness, share, GlowAt(x)));
        }
    }

    /// <summary>All blocks are within the screen; beyond its edges they come again.</summary>
    Glow GlowAt(float x)
    {
        var across = x / Scene.Width + .5f + Mingling * (Loose - .5f);
        across -= MathF.Floor(across);
        return _glows.FirstOrDefault(glow => across < glow.UpTo) ?? _glows[^1];
    }

    static float Loose => Dice.Loose.NextSingle();

    Effect Make(string sprite, EffectKind.Path path) =>
        new(new([sprite], _seats.Count, Lasts: 0, path) { Dense = true });

    protected override void EveryFrame()
    {
        var step = (Fullness - _shownFullness + Arrival) * Scene.Delta / FollowSeconds;
        _shownFullness = MathF.Min(Fullness, _shownFullness + step);
        dusk?.Alpha = MathF.Sqrt(_shownFullness);

        foreach (var glow in _glows)
        {
            var way = Cheered == null || Cheered == glow.Group ? 1 : -1;
            glow.Strength = Math.Clamp(glow.Strength + way * Scene.Delta / LoweringSeconds, Lowered, 1);
        }
    }

    float Presence(Seat seat) => MathF.Min(1, (_shownFullness - seat.Share) / Arrival);

    void PlaceShadow(ref Grain grain, in EffectKind.Field field, int i, float time)
    {
        var seat = _seats[i];
        grain.X = seat.At.X;
        grain.Y = seat.At.Y - seat.Size * _shadow.Drop;
        grain.Size = seat.Size * _shadow.Size;
        grain.Alpha = Presence(seat);
        grain.Dye(s_farShadow.Towards(s_nearShadow, (seat.Nearness + field.Any(i, 0)) / 2));
    }

    void PlaceLight(ref Grain grain, in EffectKind.Field field, int i, float time)
    {
        var seat = _seats[i];
        var swing = MathF.Sin(time * SwingPace - seat.At.X / WaveLength + field.Any(i, 1));
        grain.X = seat.At.X + seat.Size * (LightAside + SwingWidth * swing);
        grain.Y = seat.At.Y + seat.Size * (LightHeight - SwingDip * swing * swing);
        grain.Turn = -SwingDegrees * swing;
        grain.Size = seat.Size * LightSize;
        grain.Alpha = Presence(seat) * seat.Glow.Strength;
        grain.Dye(seat.Glow.Colour.Towards(s_glare, MostGlare * field.Any(i, 2)));
    }
}
