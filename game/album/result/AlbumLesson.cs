namespace Lumora;

/// <summary>What the manager has learned from an album's bill, so that the next one is no guess.</summary>
static class AlbumLesson
{
    public static string Of(AlbumBill bill) => "album." + RowOf(bill);

    static string RowOf(AlbumBill bill)
    {
        if (Album.FitBonus == TopicFit.Flop)
            return "lesson_topic";

        if (bill.Profit < 0)
            return "lesson_staff";

        return BuyerChance.GainsByWatching(AlbumSale.JournalScore) ? "lesson_street" : "lesson_reviews";
    }
}
