namespace Lumora;

/// <summary>What the end of a month asks about a character's solo career.</summary>
public sealed partial record Character
{
    /// <summary>So many variety shows it has played alone.</summary>
    public int SoloVarietyShows
    {
        get => Store.Int("EventVera_s" + Id);
        set => Store.Set("EventVera_s" + Id, value);
    }

    /// <summary>The story about its hundredth one has been told.</summary>
    public bool SoloVarietyTold
    {
        get => Store.Int("EventVera_s_b" + Id) != 0;
        set => Store.Set("EventVera_s_b" + Id, value ? 1 : 0);
    }
}
