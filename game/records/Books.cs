namespace Lumora;

/// <summary>
/// What must hold in the store at any moment. The players who tap at random check it after every act.
/// </summary>
public static class Books
{
    /// <summary>One line for each thing that is wrong.</summary>
    public static IEnumerable<string> Faults() => [.. People(), .. Counts(), .. Purse(), .. Outfits()];

    static IEnumerable<Character> Everybody => Group.AllMembers.Concat(Roster.Trainees);

    static IEnumerable<string> People() =>
        Everybody.CountBy(who => who).Where(times => times.Value > 1).Select(times => $"{times.Key} is here twice");

    static IEnumerable<string> Counts()
    {
        foreach (var group in Group.All.Where(group => group.MemberCount != group.Members.Count))
            yield return $"group {group} counts {group.MemberCount} members and lists {group.Members.Count}";

        if (Roster.Count != Roster.Trainees.Count)
            yield return $"the roster counts {Roster.Count} trainees and lists {Roster.Trainees.Count}";

        foreach (var kind in Catalogue.All.Where(kind => kind.OwnedCount != kind.Owned.Distinct().Count()))
            yield return $"{kind.OwnedCount} of {kind} are counted and {kind.Owned.Distinct().Count()} listed";

        if (Topics.Found.Distinct().Count() != Topics.Count)
            yield return "a topic is listed twice";
    }

    static IEnumerable<string> Purse()
    {
        (string Name, int Amount)[] balances =
        [
            ("gems", Money_controll.alone),
            ("love gems", Money_controll.idol),
            ("emeralds", event_x_mas.x_mas_point),
            .. Material.All.Select(material => (material.Key, material.Stock)),
        ];
        return balances.Where(balance => balance.Amount < 0).Select(balance => $"{balance.Name}: {balance.Amount}");
    }

    static IEnumerable<string> Outfits()
    {
        foreach (var kind in Catalogue.All)
        {
            var worn = Everybody.Select(who => who.Worn(kind).Counted).OfType<Item>();
            foreach (var item in worn.Except(kind.Owned))
                yield return $"{kind} {item.Number} is worn but not owned";
        }
    }
}
