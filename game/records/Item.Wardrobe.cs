namespace Lumora;

public sealed partial record Item
{
    /// <summary>
    /// The concept under which the wardrobe shows it, by its picture's id; null when that names none.
    /// </summary>
    public Stat? Concept =>
        Picture.Split('_').ElementAtOrDefault(1) switch
        {
            "co" => Stat.Cool,
            "ct" => Stat.Cute,
            "p" => Stat.Pretty,
            "s" => Stat.Sexy,
            _ => null,
        };

    /// <summary>The members of all groups who have it on.</summary>
    public IReadOnlyList<Character> Wearers => [.. Group.All.SelectMany(group => group.Members).Where(IsWornBy)];

    /// <summary>Puts the red dot on its tab of the wardrobe. Special things have one tab for both sexes.</summary>
    public void MarkAsNew(string gender)
    {
        if (Kind.IsSpecial)
            Store.Set("New" + Kind.WornName, 1);
        else if (Concept is { } concept)
            Store.Set($"New{Kind.Name}_{concept}_{gender}", 1);
    }

    bool IsWornBy(Character who) => Picture != "" && who.Worn(Kind).Picture == Picture;
}
