namespace Lumora;

/// <summary>Where the player's team of the survival show is dressed. Nothing of it is stored.</summary>
public partial class pdu_dressroom : Episode
{
    /// <summary>Which of the three is being dressed.</summary>
    public static int SelectedPdu_N;

    /// <summary>What the player's team brings to the stage.</summary>
    public static int MyAllPoint;

    /// <summary>It outlives the room: the stage dresses the team by it.</summary>
    static readonly Dictionary<(int Member, Catalogue Kind), Item> s_worn = [];

    /// <summary>For each of the three the id of what is worn, or "".</summary>
    public static string[] CloID => PicturesOf(Catalogue.Clo);
    public static string[] SpHairID => PicturesOf(Catalogue.SpHair);
    public static string[] SpCloID => PicturesOf(Catalogue.SpClo);

    static string[] PicturesOf(Catalogue kind) =>
        [.. Enumerable.Range(0, Season.ColourTeamSize).Select(member => WornBy(member, kind)?.Picture ?? "")];

    public static Item? WornBy(int member, Catalogue kind) => s_worn.GetValueOrDefault((member, kind));

    /// <summary>What the things of the whole team add to a concept.</summary>
    public long Bonus(Stat concept) => s_worn.Values.Sum(item => item[concept]);

    /// <summary>It takes the place of what the selected member wore of its kind.</summary>
    public void Wear(Item item) => s_worn[(SelectedPdu_N, item.Kind)] = item;
}
