namespace Lumora;

/// <summary>The weekly chart: what an album sold last week decides its place.</summary>
public static class Chart
{
    /// <summary>Whoever comes after this place is out.</summary>
    public const int LastPlace = 100;

    /// <param name="Share">Of <see cref="SalesGrade.FullRecords"/>, at least.</param>
    sealed record Band(float Share, DiceRange Places);

    static readonly Band[] s_bands =
    [
        new(.95f, new(2, 5)),
        new(.90f, new(5, 10)),
        new(.85f, new(10, 15)),
        new(.80f, new(15, 20)),
        new(.75f, new(20, 25)),
        new(.70f, new(25, 30)),
        new(.65f, new(30, 35)),
        new(.60f, new(35, 40)),
        new(.55f, new(40, 45)),
        new(.50f, new(45, 50)),
        new(.45f, new(50, 55)),
        new(.40f, new(55, 60)),
        new(.35f, new(60, 65)),
        new(.30f, new(80, 85)),
        new(.25f, new(85, 100)),
        new(float.MinValue, new(100, 200)),
    ];

    public static int DrawPlace(long records)
    {
        var share = records / SalesGrade.FullRecords;
        return share >= 1 ? 1 : s_bands.First(band => share >= band.Share).Places.Roll();
    }
}
