namespace Lumora;

/// <summary>The characters who come with one grade. Their ids follow each other.</summary>
/// <param name="BoyHeads">Of the grade's pictures of heads, so many at the beginning go with a boy's clothes.</param>
public sealed record CastingGrade(string Letter, int FirstId, int Count, int BoyHeads)
{
    public static readonly CastingGrade F = new("F", FirstId: 0, Count: 30, BoyHeads: 15);
    public static readonly CastingGrade D = new("D", FirstId: 30, Count: 30, BoyHeads: 15);
    public static readonly CastingGrade C = new("C", FirstId: 60, Count: 30, BoyHeads: 15);
    public static readonly CastingGrade B = new("B", FirstId: 90, Count: 20, BoyHeads: 12);
    public static readonly CastingGrade A = new("A", FirstId: 110, Count: 20, BoyHeads: 10);
    public static readonly CastingGrade S = new("S", FirstId: 130, Count: 10, BoyHeads: 5);
    public static readonly CastingGrade SS = new("SS", FirstId: 140, Count: 6, BoyHeads: 3);

    public static readonly IReadOnlyList<CastingGrade> All = [F, D, C, B, A, S, SS];

    /// <summary>The first id after its own.</summary>
    public int EndId => FirstId + Count;

    /// <summary>"f" to "ss", as the names of pictures have it.</summary>
    public string SmallLetter => Letter.ToLowerInvariant();

    public static CastingGrade Of(Character who) => All.First(grade => who.Id < grade.EndId);
}
