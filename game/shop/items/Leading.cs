namespace Lumora;

/// <summary>The two concepts that a card names for a thing. Each kind of card chooses them in its own way.</summary>
public sealed record Leading(Stat First, Stat? Second)
{
    /// <summary>For each first concept, the order in which the second is looked for.</summary>
    static readonly Dictionary<Stat, Stat[]> s_seconds = new()
    {
        [Stat.Cool] = [Stat.Sexy, Stat.Pretty, Stat.Cute],
        [Stat.Cute] = [Stat.Sexy, Stat.Pretty, Stat.Cool],
        [Stat.Pretty] = [Stat.Sexy, Stat.Cool, Stat.Cute],
        [Stat.Sexy] = [Stat.Cool, Stat.Pretty, Stat.Cute],
    };

    /// <summary>The highest, the later one of equals; then the first in its order that is not 0.</summary>
    public static Leading Of(StyleValues values) => Under(Stat.Concepts.Reverse().MaxBy(each => values[each]), values);

    /// <summary>The same for a thing whose first concept is given, like that of a tab.</summary>
    public static Leading Under(Stat first, StyleValues values) =>
        new(first, s_seconds[first].Where(other => values[other] != 0).Cast<Stat?>().FirstOrDefault());

    /// <summary>The two highest, the earlier one of equals: how the things of a draw are listed.</summary>
    public static Leading Highest(StyleValues values)
    {
        var ranked = Stat.Concepts.OrderByDescending(concept => values[concept]).ToList();
        return new(ranked[0], values[ranked[1]] >= 1 ? ranked[1] : null);
    }
}
