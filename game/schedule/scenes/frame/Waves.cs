namespace Lumora;

/// <summary>
/// How a scene's audience comes: in up to seven waves, as far as the group's fame reaches. Each list has one entry for
/// each wave.
/// </summary>
public sealed record Waves
{
    /// <summary>The fans per member that it takes for the second wave, the third, and so on.</summary>
    static readonly long[] s_thresholds = [500, 10_000, 100_000, 1_000_000, 10_000_000, 100_000_000];

    /// <summary>A recording, which is soon over.</summary>
    public static readonly Waves Studio = new();

    /// <summary>A show before a crowd, where even an unknown group plays for a while.</summary>
    public static readonly Waves Live = Studio with { Endings = [12, 9, 6, 3, 3, 3, 3] };

    /// <summary>The same before stands that fill from below.</summary>
    public static readonly Waves Stands = Live with { Rows = [200, 260, 320, 380, 440, 500, 560] };

    /// <summary>Between these two every spawn draws its place.</summary>
    public float Left { get; init; } = -690;
    public float Right { get; init; } = 730;

    /// <summary>The spawns of the whole show with which a wave is full.</summary>
    public IReadOnlyList<int> FullAt { get; init; } = [8, 15, 22, 29, 36, 43, 50];

    /// <summary>How high its fans stand.</summary>
    public IReadOnlyList<float> Rows { get; init; } = [-300, -370, -440, -510, -580, -650, -700];

    /// <summary>From one spawn to the next.</summary>
    public IReadOnlyList<Delay> Periods { get; init; } = [.5f, .5f, .4f, .3f, .2f, .1f, .1f];

    /// <summary>From the end of a wave to the next one; the last has none.</summary>
    public IReadOnlyList<Delay> HandOns { get; init; } = [.5f, .5f, .4f, .3f, .2f, .1f];

    /// <summary>From the end of a wave to the end of the show, when no other follows.</summary>
    public IReadOnlyList<Delay> Endings { get; init; } = [6, 6, 6, 3, 3, 3, 3];

    /// <summary>From the second wave on every spawn brings a stream of its own, so they come ever faster.</summary>
    public bool Snowballs { get; init; }

    /// <summary>How many waves come for the running group, 1 to 7.</summary>
    public static int Reached => 1 + s_thresholds.Count(fans => schedule_controll.test_tatal_rank >= fans);
}
