namespace Lumora;

/// <summary>One of the four books of things to collect. Each holds the hundred basic things of its kind.</summary>
/// <param name="Name">How the keys of its cells begin.</param>
/// <param name="First">The number of its first thing.</param>
public sealed record ItemBook(int Number, string Name, Catalogue Kind, int First)
{
    public static readonly ItemBook WomensHair = new(0, "W_HAIR", Catalogue.Hair, 100);
    public static readonly ItemBook MensHair = new(1, "M_HAIR", Catalogue.Hair, 0);
    public static readonly ItemBook WomensClothes = new(2, "W_CLO", Catalogue.Clo, 100);
    public static readonly ItemBook MensClothes = new(3, "M_CLO", Catalogue.Clo, 0);
    public static readonly IReadOnlyList<ItemBook> All = [WomensHair, MensHair, WomensClothes, MensClothes];

    public IEnumerable<BookPage> Pages => Stat.Concepts.Select(concept => new BookPage(this, concept));
}

/// <summary>The things of one concept in a book, five by five.</summary>
public sealed record BookPage(ItemBook Book, Stat Concept)
{
    public const int Cells = 25;

    /// <summary>"W_HAIR_COOL".</summary>
    public string Name => $"{Book.Name}_{Concept.Key.ToUpperInvariant()}";

    /// <summary>Its place in the book.</summary>
    public int Number => Concept - Stat.Cool;

    public Item this[int cell] => Book.Kind[Book.First + Number * Cells + cell];

    public string PictureOf(int cell) =>
        Book.Kind == Catalogue.Hair
            ? $"Character/Idols/Idol_Hair/{this[cell].Picture}_b"
            : $"Character/Idols/Idol_Clo/{this[cell].Picture}_a";

    /// <summary>The gem that a cell gets when it first turns bright has been picked up.</summary>
    public bool HasPaid(int cell) => Store.Int(Name + cell) == 1;
}
