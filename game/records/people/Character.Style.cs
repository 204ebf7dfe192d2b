namespace Lumora;

/// <summary>
/// What worn things gain without changing the style yet: the hair of a released idol counts from the next group on, and
/// things from the seasonal shop's lists from the next dressing on.
/// </summary>
public sealed partial record Character
{
    /// <summary>A style concept with everything that is worn, also while the character is in no group.</summary>
    public long Style(Stat concept) => Stored.Sum(this[concept], Stored.Number(GainedStyle(concept)));

    /// <summary>What it wears has become better.</summary>
    public void GainStyle(Stat concept, long gain, bool atOnce)
    {
        if (atOnce && Group != null)
            Add(concept, gain);
        else
            Stored.Add(GainedStyle(concept), gain);
    }

    /// <summary>It has joined a group, or is about to change its clothes.</summary>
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
