namespace Lumora;

/// <summary>What the manager has learned from an album's bill, so that the next one is no guess.</summary>
static class AlbumLesson
{
    public static string Of(AlbumBill bill) => string.Format(Texts.Get("album." + RowOf(bill)), Album.Concept);

    static string RowOf(AlbumBill bill)
    {
        if (Album.FitBonus == TopicFit.Flop)
            return "lesson_topic";

        if (bill.Profit < 0)
            return "lesson_staff";

        var wasInCharts = AlbumSale.Ranks.Any(rank => rank <= Chart.LastPlace);
        if (AlbumSale.IsDebut && wasInCharts)
            return "lesson_debut";

        if (IsStyleWeakest)
            return "lesson_style";

        if (Album.FitBonus == 0)
            return "lesson_match";

        return BuyerChance.GainsByWatching(AlbumSale.JournalScore) ? "lesson_street" : "lesson_reviews";
    }

    /// <summary>Voices and songs are better than what the idols wore for the album's concept.</summary>
    static bool IsStyleWeakest
    {
        get
        {
            var crafts = Craft.All.Average(craft => Grade.Step(Album.Average(craft)));
            var style = Stat.Concepts.Where(concept => Album.NameOf(concept) == Album.Concept).Sum(Album.Score);
            return AlbumGrades.ConceptStep(style) < crafts;
        }
    }
}
