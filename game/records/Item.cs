namespace Lumora;

/// <summary>Something to wear, by its number in its catalogue.</summary>
public sealed partial record Item(Catalogue Kind, int Number)
{
    /// <summary>The id of its picture, like "fc_co_12".</summary>
    public string Picture
    {
        get => Store.Text($"{Kind.Current}{Number}{Kind.IdEnd}");
        set => Store.Set($"{Kind.Current}{Number}{Kind.IdEnd}", value);
    }

    /// <summary>What it adds to a style concept of its wearer today.</summary>
    public long this[Stat concept]
    {
        get => Stored.Number($"{Kind.Current}{Number}_{concept.Key}");
        set => Stored.SetNumber($"{Kind.Current}{Number}_{concept.Key}", value);
    }

    /// <summary>What it added when it was new.</summary>
    public long Base(Stat concept) => Stored.Number($"{Kind.Base}{Number}_{concept.Key}");

    public bool IsOwned => Kind.Owned.Contains(this);
}
