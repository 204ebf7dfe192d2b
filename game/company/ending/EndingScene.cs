namespace Lumora;

/// <summary>What goes on in an ending by itself.</summary>
public enum EndingLife
{
    None,
    PassersBy,
    Fans,
    Flashes,
}

/// <summary>One of the 22 endings. Its picture, its extras and its words stand in its template.</summary>
/// <param name="Lineup">Where the members stand; null when they are not there in person.</param>
public sealed record EndingScene(EndingLineup? Lineup, EndingLife Life = EndingLife.None)
{
    static readonly EndingScene s_others = new(Lineup: null);
    static readonly EndingScene s_smallStage = new(EndingLineup.TwoRows, EndingLife.Fans);

    /// <summary>By the number of the title.</summary>
    public static readonly IReadOnlyList<EndingScene> All =
    [
        new(EndingLineup.TwoRows, EndingLife.PassersBy),
        new(EndingLineup.BesideScreen),
        new(EndingLineup.BesideScreen),
        s_others, // 3 to 5: their song is heard in the street
        s_others,
        s_others,
        s_smallStage, // 6 to 8
        s_smallStage,
        s_smallStage,
        new(EndingLineup.TwoRows),
        new(EndingLineup.TwoRows),
        new(EndingLineup.TwoRows),
        s_others, // 12: a trainee speaks of them
        s_others, // 13: the line at the record shop
        new(EndingLineup.BelowChart),
        s_others, // 15: a fan speaks of them
        s_others, // 16: the ocean of lights
        new(EndingLineup.FiveInFront, EndingLife.Fans),
        new(EndingLineup.OneRow, EndingLife.Flashes),
        new(EndingLineup.FiveInFront, EndingLife.Flashes),
        new(EndingLineup.FarAway),
        s_others, // 21: their monument
    ];
}
