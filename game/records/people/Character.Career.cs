namespace Lumora;

/// <summary>A mark that an ability can pass, by the tens of thousands with which its keys name it.</summary>
public enum AbilityMark
{
    TenThousand = 1,
    Million = 100,
}

/// <summary>What a character has achieved.</summary>
public sealed partial record Character
{
    /// <summary>It has been on the member page, and got the social accounts that its fame brought along.</summary>
    public bool WasWelcomed
    {
        get => Store.Int("ImNew" + Id) != 0;
        set => Store.Set("ImNew" + Id, value ? 1 : 0);
    }

    /// <summary>Season and place of its best survival show, like "3/2", or "".</summary>
    public string BestRank
    {
        get => Store.Text("BEST_Rank_" + Id);
        set => Store.Set("BEST_Rank_" + Id, value);
    }

    /// <summary>How often it has won among the masked singers.</summary>
    public int MaskCrowns
    {
        get => Store.Int("KingOfMask" + Id);
        set => Store.Set("KingOfMask" + Id, value);
    }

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

    /// <summary>True the first time that it is asked for a room and a mark, and never again.</summary>
    public bool CheckMarkOnce(Studio studio, AbilityMark mark)
    {
        var key = $"{studio.Name.ToLowerInvariant()}{(int)mark}man_{Id}";
        var isFirst = Store.Int(key) == 0;
        Store.Set(key, 1);
        return isFirst;
    }
}
