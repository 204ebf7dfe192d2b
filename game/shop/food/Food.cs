namespace Lumora;

/// <summary>Something that the shop sells for idols to eat.</summary>
/// <param name="Type">Its number.</param>
/// <param name="Slot">Its place in the list of prices, which also holds the drink.</param>
/// <param name="Step">By so much the small buttons change its amount; the large ones by ten times that.</param>
/// <param name="Most">The greatest amount.</param>
/// <param name="Style">The concept that it raises, if any.</param>
public sealed record Food(int Type, int Slot, string Picture, int Step = 10, int Most = 1000, Stat? Style = null)
{
    public const int PassionOfPill = 30;

    public static readonly Food Cool = new(Type: 0, Slot: 0, "icon_72", Style: Stat.Cool);
    public static readonly Food Cute = new(Type: 1, Slot: 1, "icon_71", Style: Stat.Cute);
    public static readonly Food Pretty = new(Type: 2, Slot: 2, "icon_75", Style: Stat.Pretty);
    public static readonly Food Sexy = new(Type: 3, Slot: 3, "icon_73", Style: Stat.Sexy);
    public static readonly Food Strength = new(Type: 4, Slot: 4, "icon_74");
    public static readonly Food Passion = new(Type: 5, Slot: 6, "icon_88");
    public static readonly Food Youth = new(Type: 6, Slot: 7, "icon_88_1", Step: 1, Most: 100);

    public static readonly IReadOnlyList<Food> All = [Cool, Cute, Pretty, Sexy, Strength, Passion, Youth];

    /// <summary>The word for what it changes.</summary>
    public string Word
    {
        get
        {
            if (Style is { } concept)
                return concept.Key.ToUpperInvariant();

            if (this == Strength)
                return "HP MAX";

            return Texts.Get(this == Passion ? "138" : "123");
        }
    }

    /// <summary>What somebody has of that.</summary>
    public long Of(Character who)
    {
        if (Style is { } concept)
            return Math.Max(0, who[concept]);

        if (this == Strength)
            return (long)who.MaxHP;

        return this == Passion ? (long)who.Passion : who.Age;
    }

    /// <summary>Why somebody cannot eat so much of it; null when nothing is against it.</summary>
    public Notice? Refusal(Character who, int amount)
    {
        if (this == Passion && who.Passion >= Character.FullPassion)
            return Notice.PassionFull;

        if (this == Youth && who.Age - amount < Character.YoungestAge)
            return Notice.CannotGetYounger;

        return null;
    }

    public void Feed(Character who, int amount)
    {
        if (Style is { } concept)
            who[concept] = Stored.Sum(Of(who), amount);
        else if (this == Strength)
            who.MaxHP += amount;
        else if (this == Passion)
            who.Passion = Math.Min(Character.FullPassion, who.Passion + PassionOfPill);
        else
            who.Age -= amount;
    }
}
