namespace Lumora;

/// <summary>
/// An ability as it grows, in passing or in a lesson: by some per cent, the more the better its teacher is.
/// </summary>
sealed record Talent(Stat Stat, Studio Studio)
{
    /// <summary>The per cent that an ability adds of its own, from this value on.</summary>
    sealed record Band(long From, float Rate);

    static readonly Band[] s_bands =
    [
        new(0, 3),
        new(1_000, 2.5f),
        new(30_000, 1.5f),
        new(200_000, 1),
        new(3_000_000, .1f),
        new(20_000_000, .05f),
        new(200_000_000, .001f),
        new(2_000_000_000, .0005f),
        new(20_000_000_000, .0001f),
    ];

    public static Talent Of(Gain gain) =>
        gain switch
        {
            Gain.Practice => new(Stat.Dance, Studio.Dance),
            Gain.Recording => new(Stat.Sing, Studio.Vocal),
            Gain.Variety => new(Stat.Variety, Studio.Variety),
            Gain.Acting => new(Stat.Act, Studio.Acting),
            Gain.Writing => new(Stat.Write, Studio.Lyrics),
            _ => new(Stat.Comp, Studio.Composing),
        };

    /// <summary>Null below 0, where no band is.</summary>
    public static float? RateAt(long ability) => s_bands.LastOrDefault(band => ability >= band.From)?.Rate;

    public static bool IsInTopBand(long ability) => ability >= s_bands[^1].From;

    public float Growth(long ability, float rate) => (Studio.LessonPoints + rate) / 100 * ability;

    /// <summary>At least one.</summary>
    public long GainFrom(long ability) => Math.Max(1, (long)Growth(ability, RateAt(ability) ?? 0));
}
