namespace Lumora;

/// <summary>
/// What the hair of a released idol gains. It is kept beside the style with which the idol has left its group, and
/// becomes part of it in the next one.
/// </summary>
public sealed partial record Character
{
    /// <summary>A style concept with everything that is worn, also while the character is in no group.</summary>
    public long Style(Stat concept) => Stored.Sum(this[concept], Stored.Number(GainedStyle(concept)));

    /// <summary>What it wears has become better.</summary>
    public void GainStyle(Stat concept, long gain)
    {
        if (Group == null)
            Stored.Add(GainedStyle(concept), gain);
        else
            Add(concept, gain);
    }

    /// <summary>It has joined a group.</summary>
    public void KeepGainedStyle()
    {
        foreach (var concept in Stat.Concepts.Where(concept => Store.Has(GainedStyle(concept))))
            this[concept] = Style(concept);

        ForgetGainedStyle();
    }

    void ForgetGainedStyle()
    {
        foreach (var concept in Stat.Concepts)
            Store.Delete(GainedStyle(concept));
    }

    string GainedStyle(Stat concept) => $"GainedStyle_{Id}_{concept.Key}";
}
