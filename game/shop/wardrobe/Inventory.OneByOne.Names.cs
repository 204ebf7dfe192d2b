namespace Lumora;

/// <summary>
/// Dressing and undressing one member at once, by adding or taking away a thing's values. The window does not use it:
/// its OK counts everything anew.
/// </summary>
public partial class Inventory
{
    long SafeMinusStat(long current, long minus) => Math.Max(0, Stored.Sum(Counted(current), -Counted(minus)));

    void Strip(Worn worn)
    {
        if (worn.Picture == worn.OwnPicture)
            return;

        worn.Picture = worn.OwnPicture;
        Subtract(worn.Wearer, worn.Item);
    }

    void Subtract(Character member, Item? item)
    {
        if (item == null)
            return;

        foreach (var concept in Stat.Concepts)
            member[concept] = SafeMinusStat(member[concept], item[concept]);

        if (IsProduction)
            SetProduceDataMinus(item.Values);
    }

    /// <summary>A thing has been taken off.</summary>
    static void SetProduceDataMinus(StyleValues values)
    {
        var totals = AlbumTotals;
        AlbumTotals = StyleValues.Of(concept => totals[concept] - SafeParseStatInt(values[concept]));
    }
}
