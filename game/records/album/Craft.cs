namespace Lumora;

/// <summary>One of the four things that make an album, with the ability that it takes.</summary>
/// <param name="Number">Its place in <see cref="All"/>.</param>
/// <param name="Studio">Its teachers' studio, as their pictures are named.</param>
public sealed record Craft(int Number, Stat Stat, string Studio, string SumKey, string AverageKey)
{
    public static readonly Craft Vocal = new(0, Stat.Sing, "reco", "vocal_Sco", "vocal_Sco_av");
    public static readonly Craft Dance = new(1, Stat.Dance, "prac", "dance_Sco", "Dance_p");
    public static readonly Craft Lyrics = new(2, Stat.Write, "write", "lyr_Sco", "Vera_p");
    public static readonly Craft Composing = new(3, Stat.Comp, "comp", "com_Sco", "com_Sco_av");

    public static readonly IReadOnlyList<Craft> All = [Vocal, Dance, Lyrics, Composing];
}
