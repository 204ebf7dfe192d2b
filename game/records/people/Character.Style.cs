namespace Lumora;

/// <summary>What a released idol's hair gains while nobody sees it.</summary>
public sealed partial record Character
{
    /// <summary>What it wears has become better. A trainee shows that only in the next group.</summary>
    public void GainStyle(Stat concept, long gain)
    {
        if (Group == null)
            Stored.Add(GainedStyle(concept), gain);
        else
            Add(concept, gain);
    }

    /// <summary>It has joined a group.</summary>
    public void ShowGainedStyle()
    {
        foreach (var concept in Stat.Concepts.Where(concept => Store.Has(GainedStyle(concept))))
            Add(concept, Stored.Number(GainedStyle(concept)));

        ForgetGainedStyle();
    }

    void ForgetGainedStyle()
    {
        foreach (var concept in Stat.Concepts)
            Store.Delete(GainedStyle(concept));
    }

    string GainedStyle(Stat concept) => $"GainedStyle_{Id}_{concept.Key}";
}
