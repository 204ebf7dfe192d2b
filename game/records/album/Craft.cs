namespace Lumora;

/// <summary>One of the four things that make an album, with the ability that it takes.</summary>
/// <param name="Number">Its place in <see cref="All"/>.</param>
/// <param name="NameRow">What players call it, a row of the texts.</param>
/// <param name="Studio">Its teachers' studio, as their pictures are named.</param>
public sealed record Craft(int Number, Stat Stat, int NameRow, string Studio, string SumKey, string AverageKey)
{
    public static readonly Craft Vocal = new(0, Stat.Sing, NameRow: 125, "reco", "vocal_Sco", "vocal_Sco_av");
    public static readonly Craft Dance = new(1, Stat.Dance, NameRow: 126, "prac", "dance_Sco", "Dance_p");
    public static readonly Craft Lyrics = new(2, Stat.Write, NameRow: 129, "write", "lyr_Sco", "Vera_p");
    public static readonly Craft Composing = new(3, Stat.Comp, NameRow: 130, "comp", "com_Sco", "com_Sco_av");

    public string Name => Texts.Get($"{NameRow}");

    public static readonly IReadOnlyList<Craft> All = [Vocal, Dance, Lyrics, Composing];
}
