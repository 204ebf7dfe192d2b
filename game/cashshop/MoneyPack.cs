namespace Lumora;

/// <summary>Money that the cash shop sells for gems.</summary>
/// <param name="Pile">How high the pile in its picture is, 0 to 3.</param>
sealed record MoneyPack(int Gems, long Money, int Pile)
{
    public static readonly IReadOnlyList<MoneyPack> All =
    [
        new(Gems: 50, Money: 5_000_000, Pile: 0),
        new(Gems: 100, Money: 10_000_000, Pile: 0),
        new(Gems: 200, Money: 20_000_000, Pile: 0),
        new(Gems: 400, Money: 50_000_000, Pile: 1),
        new(Gems: 800, Money: 110_000_000, Pile: 1),
        new(Gems: 8_000, Money: 1_100_000_000, Pile: 1),
        new(Gems: 15_000, Money: 10_000_000_000, Pile: 2),
        new(Gems: 30_000, Money: 100_000_000_000, Pile: 2),
        new(Gems: 50_000, Money: 100_000_000_000_000, Pile: 2),
        new(Gems: 100_000, Money: 10_000_000_000_000_000, Pile: 3),
    ];
}
