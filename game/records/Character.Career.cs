namespace Lumora;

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
}
