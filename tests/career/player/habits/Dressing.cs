/*
 * Compares what each member wears with the best owned item of the same kind and sex, and dresses
 * those who would gain. Next works this out from the current state on each reading, both for IsDue
 * and for Do. One call of Do handles one item only; other racks wait until the habit is followed
 * again.
 */
namespace Lumora.Career;

/// <summary>Puts the best hair and the best clothes of the wardrobe on everybody whom they suit.</summary>
sealed class Dressing(Player player) : Habit(player)
{
    sealed record Rack(Catalogue Kind, string Tab, string Cell);

    sealed record Fitting(Rack Rack, Item Item, List<Character> Wearers);

    static readonly Rack[] s_racks = [new(Catalogue.Hair, "HairBtn", "MyHair"), new(Catalogue.Clo, "CloBtn", "MyClo")];
    static readonly string[] s_sexes = ["f", "m"];

    /// <summary>
    /// Hair comes before clothes, and "f" before "m". A missing item gives null, whose comparison
    /// with 0 is false, so it is passed over.
    /// </summary>
    static Fitting? Next =>
        s_racks
            .SelectMany(rack => s_sexes.Select(sex => BestOf(rack, sex)))
            .FirstOrDefault(fitting => fitting?.Wearers.Count > 0);

    public override bool IsDue => Next != null;

    public override void Do()
    {
        var (rack, item, wearers) = Next!;
        Hands.Tap("open_inventory", item.Gender == "f" ? "btn_SelectGirl" : "btn_SelectBoy", rack.Tab);
        Hands.Tap($"{item.Concept}Btn");
        Hands.TapObject($"{PlaceOf(item, rack)}/{rack.Cell}(Clone)");
        foreach (var (place, member) in Members.Index().Where(member => wearers.Contains(member.Item)))
            Hands.TapObject($"Idol_obj/{place}/{member}");

        // The wearers were listed before the taps and none had the item on, so the count starts at
        // 0 and must rise.
        Diary.Prove(Deed.Dressing, () => wearers.Count(item.IsWornBy), () => Hands.Tap("OKBtn"));
    }

    /// <summary>The list has a place for each thing; its cell is made when somebody scrolls there.</summary>
    static string PlaceOf(Item item, Rack rack) =>
        Scene
            .Root.Family()
            .First(node => node.Name.StartsWith(rack.Cell + "/") && node.NamedNumber == item.Number)
            .Name;

    static Fitting? BestOf(Rack rack, string sex)
    {
        if (rack.Kind.Owned.Where(item => item.Gender == sex).MaxBy(Worth) is not { } best)
            return null;

        // Only a strict gain counts: if the best is worth 12, a member wearing 9 or nothing
        // changes, one wearing another 12 does not.
        var gainers = Members.Where(member => member.Sex == sex && Worth(member.Worn(rack.Kind).Item) < Worth(best));
        return new(rack, best, [.. gainers.Where(member => !best.IsWornBy(member))]);
    }

    static long Worth(Item? item) => item == null ? 0 : Stat.Concepts.Sum(concept => item[concept]);
}
