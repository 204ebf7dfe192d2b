namespace Lumora;

/// <summary>
/// The red dot of one tab of the wardrobe. Special things have one tab for all concepts and both sexes.
/// </summary>
public sealed record NewMark(Catalogue Kind, Stat? Concept = null, string Gender = "")
{
    /// <summary>Those that were set when they were last looked up or raised, since the game started.</summary>
    static readonly HashSet<NewMark> s_known = [];

    /// <summary>The four tabs of the hair or the clothes for one sex.</summary>
    public static IEnumerable<NewMark> Tabs(Catalogue kind, string gender) =>
        Stat.Concepts.Select(concept => new NewMark(kind, concept, gender));

    /// <summary>It was set at the last look. The store may know more.</summary>
    public bool IsKnown => s_known.Contains(this);

    string Key => Kind.IsSpecial ? "New" + Kind.WornName : $"New{Kind.Name}_{Concept}_{Gender}";

    public void Raise()
    {
        Store.Set(Key, 1);
        s_known.Add(this);
    }

    public void Clear()
    {
        Store.Set(Key, 0);
        s_known.Remove(this);
    }

    /// <summary>Asks the store whether it is set, and remembers the answer.</summary>
    public bool LookUp()
    {
        if (Store.Int(Key) == 1)
            s_known.Add(this);
        else
            s_known.Remove(this);

        return IsKnown;
    }
}
