using static Lumora.WeekOutcome;

namespace Lumora;

/// <summary>How a week ends for performers who still have strength, by their passion.</summary>
public sealed record Odds(Odds.Band Eager, Odds.Band Willing, Odds.Band Listless)
{
    const float EagerFrom = 80;
    const float WillingFrom = 20;
    const int Lots = 10;

    /// <summary>So many lots in ten bring the rare outcome, the others the usual one.</summary>
    public sealed record Band(WeekOutcome Usual, WeekOutcome? Rare = null, int RareLots = 0);

    /// <summary>Before cameras and strangers: without passion it always fails.</summary>
    public static readonly Odds Strict = new(
        Eager: new(Success, Great, RareLots: 3),
        Willing: new(Failure, Success, RareLots: 3),
        Listless: new(Failure)
    );

    /// <summary>Among their own fans, who are touched when they come although they don't feel like it.</summary>
    public static readonly Odds Forgiving = Strict with { Listless = new(Success, Failure, RareLots: 3) };

    /// <summary>Games and guest appearances, where little can go wrong.</summary>
    public static readonly Odds Easy = Strict with
    {
        Willing = new(Success, Failure, RareLots: 2),
        Listless = new(Failure, Success, RareLots: 3),
    };

    public WeekOutcome Roll(float passion)
    {
        var band = passion switch
        {
            >= EagerFrom => Eager,
            >= WillingFrom => Willing,
            _ => Listless,
        };
        return band.Rare != null && Dice.Int(0, Lots) < band.RareLots ? band.Rare : band.Usual;
    }
}
