namespace Lumora;

/// <summary>Something to wear, by its number in its catalogue.</summary>
public sealed record Item(Catalogue Kind, int Number)
{
    /// <summary>The gift of the news. It is kept with the special hair.</summary>
    public static readonly Item Mask = Catalogue.SpHair[83];

    /// <summary>How the ids of pictures spell COOL to SEXY.</summary>
    static readonly string[] s_codes = ["co", "ct", "p", "s"];

    /// <summary>The id of its picture, like "fc_co_12".</summary>
    public string Picture
    {
        get => Store.Text(PictureKey);
        set => Store.Set(PictureKey, value);
    }

    /// <summary>What it adds to a style concept of its wearer today.</summary>
    public long this[Stat concept]
    {
        get => Stored.Number(Key(concept));
        set => Stored.SetNumber(Key(concept), value);
    }

    /// <summary>What it adds now; a record that is missing or cannot be read counts as that of a new one.</summary>
    public long ReadSavedStat(Stat concept) =>
        long.TryParse(Store.Text(Key(concept)), out var value) ? value : Base(concept);

    /// <summary>What it added when it was new.</summary>
    public long Base(Stat concept) => Stored.Number(BaseKey(concept));

    public bool IsOwned => Kind.Owned.Contains(this);

    /// <summary>
    /// The concept under which the wardrobe shows it, by its picture's id; null when that names none.
    /// </summary>
    public Stat? Concept
    {
        get
        {
            var place = Array.IndexOf(s_codes, Picture.Split('_').ElementAtOrDefault(1));
            return place < 0 ? null : Stat.Concepts[place];
        }
    }

    public static string Code(Stat concept) => s_codes[concept - Stat.Cool];

    /// <summary>"m" or "f": for whom it is cut. Special things fit everybody and have "".</summary>
    public string Gender => Picture is ['m' or 'f', ..] ? Picture[..1] : "";

    /// <summary>Its catalogue has such a number.</summary>
    public bool Exists => Number >= 0 && Number < Kind.Size;

    public StyleValues Values => StyleValues.Of(concept => this[concept]);

    public StyleValues BaseValues => StyleValues.Of(Base);

    /// <summary>All who have it on: members of groups, and trainees who have kept their hair.</summary>
    public IReadOnlyList<Character> Wearers => [.. Group.AllMembers.Concat(Roster.Trainees).Where(IsWornBy)];

    /// <summary>Puts the red dot on its tab of the wardrobe. Special things have one tab for both sexes.</summary>
    public void MarkAsNew(string gender)
    {
        if (Kind.IsSpecial)
            new NewMark(Kind).Raise();
        else if (Concept is { } concept)
            new NewMark(Kind, concept, gender).Raise();
    }

    public bool IsWornBy(Character who) => Picture != "" && who.Worn(Kind).Picture == Picture;

    // ---------------------------------------------------------------- its keys, which master data and save file fill

    public string PictureKey => $"{Kind.Current}{Number}{Kind.IdEnd}";

    public string Key(Stat concept) => $"{Kind.Current}{Number}_{concept.Key}";

    public string BaseKey(Stat concept) => $"{Kind.Base}{Number}_{concept.Key}";
}
