namespace Lumora;

/// <summary>Who shows things that nobody wears yet.</summary>
public static class Models
{
    /// <summary>The cast begins with so many men, and goes on with as many women.</summary>
    const int OfOneSex = 15;

    static readonly Character s_forSpecials = new(18);

    /// <summary>Always the same one for a thing, and another for the next.</summary>
    public static Character For(Item item)
    {
        if (item.Kind.IsSpecial)
            return s_forSpecials;

        var first = item.Gender == "m" ? 0 : OfOneSex;
        return new(first + Math.Abs(item.Number % OfOneSex));
    }

    /// <summary>A prize is shown on one of the player's own idols, if it fits any.</summary>
    public static Character ForPrize(Item item)
    {
        var fitting = Group.Current.Members.Where(member => member.Sex == item.Gender).ToList();
        return fitting.Count == 0 ? For(item) : fitting[item.Number % fitting.Count];
    }
}
