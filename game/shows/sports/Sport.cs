namespace Lumora;

/// <summary>
/// An event of the sports day. The rules are the same for all: the finger decides. Only the field differs, and how an
/// athlete moves.
/// </summary>
/// <param name="Motion">How an athlete moves after a try.</param>
/// <param name="Gear">What every lane shows for it, by name; "" for nothing.</param>
public sealed record Sport(int Number, string Motion, string Gear = "")
{
    const int FirstRow = 593;

    public static readonly Sport Sprint = new(0, "sport/run");
    public static readonly Sport Archery = new(1, "sport/archery", Gear: "bow") { Pause = "sport/aim" };
    public static readonly Sport Hurdles = new(2, "sport/run");
    public static readonly Sport Wrestling = new(3, "sport/wrestle", Gear: "opponent");

    public static readonly IReadOnlyList<Sport> All = [Sprint, Archery, Hurdles, Wrestling];

    /// <summary>What an athlete does between two tries.</summary>
    public string Pause { get; private init; } = "idle";

    /// <summary>Whoever is first behind the line wins.</summary>
    public bool IsRace => this == Sprint || this == Hurdles;

    public string Row => $"{FirstRow + Number}";

    public string Field => "sports_day/field_" + Number;
}

/// <summary>The bar over which the marker swings: green in its middle, yellow around that.</summary>
/// <param name="Passion">The athlete's, 0 to 100. It widens the green.</param>
public sealed record TimingBar(float Passion)
{
    public const int BestPoints = 3;
    public const int GoodPoints = 2;
    public const int LeastPoints = 1;

    const float LeastGreen = .08f;
    const float GreenOfFullPassion = .1f;
    const float YellowOnBothSides = .28f;

    /// <summary>Its share of the bar.</summary>
    public float Green => LeastGreen + GreenOfFullPassion * Math.Clamp(Passion / 100, 0, 1);

    /// <summary>The share that is yellow or green.</summary>
    public float Yellow => Green + YellowOnBothSides;

    /// <param name="marker">From -1 at the left end to 1 at the right one.</param>
    public int PointsAt(float marker) =>
        Math.Abs(marker) <= Green ? BestPoints
        : Math.Abs(marker) <= Yellow ? GoodPoints
        : LeastPoints;
}
