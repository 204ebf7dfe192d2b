namespace Lumora;

/// <summary>Putting things on, with what they do to a style.</summary>
static class Dresser
{
    /// <summary>
    /// A style is what one was born with, what food and the like have added, and the four things worn.
    /// </summary>
    /// <param name="counted">What a stored value counts for.</param>
    public static void Wear(Character who, Catalogue kind, Item? item, Func<long, long> counted)
    {
        who.KeepGainedStyle();
        var earned = StyleValues.Of(concept => Earned(who, concept, counted));
        who.Worn(kind).Change(item);
        foreach (var concept in Stat.Concepts)
            who[concept] = Math.Max(0, Stored.Sum(Given(who, concept, counted), earned[concept], long.MaxValue));
    }

    public static long Positive(long value) => Math.Max(0, value);

    /// <summary>Nobody keeps count of it: it is what birth and things do not explain.</summary>
    static long Earned(Character who, Stat concept, Func<long, long> counted) =>
        Math.Max(0, Stored.Sum(counted(who[concept]), -Given(who, concept, counted), long.MaxValue));

    static long Given(Character who, Stat concept, Func<long, long> counted) =>
        Catalogue
            .All.Select(kind => counted(who.Worn(kind).Counted?[concept] ?? 0))
            .Aggregate(who.Base(concept), (sum, value) => Stored.Sum(sum, value));

    /// <summary>Also the figures of places that are hidden at the moment.</summary>
    public static void RedrawPlaces()
    {
        foreach (var figure in Scene.Root.Below<Me_Idol_controll>().Where(figure => figure.Node.Active))
            figure.GetHairCloID();

        foreach (var place in Scene.Root.Below<IShowsOutfits>())
            place.OutfitsChanged();
    }
}
