namespace Lumora;

/// <summary>Where the player's team of the survival show is dressed. Nothing of it is stored.</summary>
public partial class pdu_dressroom : Component
{
    /// <summary>Which of the three is being dressed.</summary>
    public static int SelectedPdu_N;

    readonly Dictionary<(int Member, Catalogue Kind), Item> _worn = [];

    /// <summary>What the things of the whole team add to a concept.</summary>
    public long Bonus(Stat concept) => _worn.Values.Sum(item => item[concept]);

    /// <summary>It takes the place of what the selected member wore of its kind.</summary>
    public void Wear(Item item) => _worn[(SelectedPdu_N, item.Kind)] = item;
}
