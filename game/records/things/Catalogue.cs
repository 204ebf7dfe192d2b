namespace Lumora;

/// <summary>One of the four kinds of things to wear, and which of them the player owns.</summary>
public sealed record Catalogue
{
    const string HairRow = "171";
    const string ClothesRow = "172";
    const string SpecialRow = "781";

    public static readonly Catalogue Hair = new()
    {
        Name = "Hair",
        WornName = "Hair",
        Base = "BHD_N_",
        IdEnd = "_HairID",
        Counter = "SavedNumof_Hair",
        Old = 236,
        Xml = new("HairControll", "gotcha_hair", "Hnumber", "hair_num"),
    };

    public static readonly Catalogue Clo = new()
    {
        Name = "Clo",
        WornName = "Clo",
        Base = "BAD_N_",
        IdEnd = "_CloID",
        Counter = "SavedNumof_Clo",
        Old = 236,
        Xml = new("CloControll", "gotcha_clo", "Cnumber", "clo_num"),
    };

    public static readonly Catalogue SpHair = new()
    {
        Name = "SHair",
        WornName = "SpHair",
        Base = "BSHD_N_",
        IdEnd = "_HairID",
        Counter = "SavedNumof_SpHair",
        Old = 10,
        Xml = new("SpHairControll", "SpecialHair", "Shnumber", "s_num"),
    };

    public static readonly Catalogue SpClo = new()
    {
        Name = "SClo",
        WornName = "SpClo",
        Base = "BSAD_N_",
        IdEnd = "_CloID",
        Counter = "SavedNumof_SpClo",
        Old = 10,
        Xml = new("SpCloControll", "SpecialClo", "Scnumber", "s_num"),
    };

    public static readonly IReadOnlyList<Catalogue> All = [Hair, Clo, SpHair, SpClo];

    /// <summary>The names of its elements in the save file.</summary>
    public sealed record Elements(string Section, string Item, string Number, string Id);

    /// <summary>What the keys of its things and of the owned list call it.</summary>
    public required string Name { get; init; }

    /// <summary>What the keys of a wearer call it.</summary>
    public required string WornName { get; init; }

    /// <summary>How the keys of a thing's first values begin.</summary>
    public required string Base { get; init; }

    /// <summary>How the keys of a thing's present values begin.</summary>
    public string Current => Name + "_N_";

    /// <summary>How the key of a thing's picture ends.</summary>
    public required string IdEnd { get; init; }

    /// <summary>The key that says how many things the store knows.</summary>
    public required string Counter { get; init; }

    /// <summary>So many things are known to a store that is older than its counter.</summary>
    public required int Old { get; init; }

    public required Elements Xml { get; init; }

    public bool IsSpecial => this == SpHair || this == SpClo;

    public bool IsForHead => this == Hair || this == SpHair;

    /// <summary>What the player's language calls it: "Special Hair".</summary>
    public string Word => (IsSpecial ? Texts.Get(SpecialRow) : "") + Texts.Get(IsForHead ? HairRow : ClothesRow);

    public Item this[int number] => new(this, number);

    /// <summary>How many things there are of this kind, owned or not.</summary>
    public int Size => Store.Int(Counter);

    public IEnumerable<Item> Items => Enumerable.Range(0, Math.Max(0, Size)).Select(number => this[number]);

    public int OwnedCount => Store.Int(OwnedCountKey);

    /// <summary>What the player owns, in the order in which it came.</summary>
    public IReadOnlyList<Item> Owned =>
        [.. Enumerable.Range(0, Math.Max(0, OwnedCount)).Select(place => this[Store.Int(OwnedKey(place))])];

    /// <summary>Puts a thing at the end of the owned list. Gifts and purchases go through ItemGrant.</summary>
    public void Own(int number)
    {
        Store.Set(OwnedKey(OwnedCount), number);
        Store.Set(OwnedCountKey, OwnedCount + 1);
    }

    string OwnedCountKey => "NumOf" + Name;

    string OwnedKey(int place) => $"My{Name}_{place}";

    public override string ToString() => Name;
}
