namespace Lumora;

/// <summary>
/// One of the four windows of the fashion shop: a hair and clothes for gems, new ones every half hour.
/// </summary>
/// <param name="Rank">1 draws from everything, 2 from a few of the best.</param>
/// <param name="Gender">"m" or "f".</param>
public sealed record FeaturedOffer(int Rank, string Gender)
{
    public const int Seconds = 30 * 60;

    const int GemsForEachRank = 500;

    public static readonly FeaturedOffer FirstForMen = new(1, "m");
    public static readonly FeaturedOffer SecondForMen = new(2, "m");
    public static readonly FeaturedOffer FirstForWomen = new(1, "f");
    public static readonly FeaturedOffer SecondForWomen = new(2, "f");

    public static readonly IReadOnlyList<FeaturedOffer> All =
    [
        FirstForMen,
        SecondForMen,
        FirstForWomen,
        SecondForWomen,
    ];

    /// <summary>The one whose cards lie in the object of this name.</summary>
    public static FeaturedOffer? In(string holder) => All.FirstOrDefault(offer => offer.Holder == holder);

    public int Gems => Rank * GemsForEachRank;

    public string Holder => "Product_" + Ending;

    /// <summary>It counts on ahead of the store.</summary>
    public ref int SecondsLeft
    {
        get
        {
            if (Gender == "m")
                return ref Rank == 1 ? ref FancyShop.event_time_product_1_M : ref FancyShop.event_time_product_2_M;

            return ref Rank == 1 ? ref FancyShop.event_time_product_1_W : ref FancyShop.event_time_product_2_W;
        }
    }

    /// <summary>False: its things are drawn when the shop opens next.</summary>
    public bool IsDrawn
    {
        get => Store.Int("RanProduct_" + Ending) != 0;
        set => Store.Set("RanProduct_" + Ending, value ? 1 : 0);
    }

    /// <summary>1 once its clock has been started.</summary>
    public int ClockStarted
    {
        get => Store.Int("time_first_check_product_" + Ending);
        set => Store.Set("time_first_check_product_" + Ending, value);
    }

    public Item this[Catalogue kind]
    {
        get => kind[Store.Int(ThingKey(kind))];
        set => Store.Set(ThingKey(kind), value.Number);
    }

    public string Letter => Gender == "m" ? "M" : "W";

    string Ending => $"{Rank}_{Letter}";

    public string CardName(Catalogue kind) => $"Product_{Rank}_{kind}_{Letter}";

    public void LoadTime() => SecondsLeft = Store.Int("event_time_product_" + Ending);

    public void SaveTime() => Store.Set("event_time_product_" + Ending, SecondsLeft);

    /// <summary>
    /// At the game's start its clock goes on where it was; in a new game it begins with the whole time.
    /// </summary>
    public void Resume()
    {
        LoadTime();
        if (ClockStarted != 0)
            return;

        SecondsLeft = Seconds;
        SaveTime();
        ClockStarted = 1;
    }

    string ThingKey(Catalogue kind) => $"Product{kind}_N_{Rank}_{Gender}";
}
