namespace Lumora;

/// <summary>What the episodes leave to chance.</summary>
public static class ShowDraws
{
    const string Moves = "schedule/Animation/sche_idol_";

    /// <summary>The numbers of the movements with which people stand about, greet and clap.</summary>
    const int FirstGesture = 1,
        LastGesture = 5;

    public static string Move(int number) => Moves + number;

    public static string Gesture() => Move(Between(FirstGesture, LastGesture));

    /// <summary>Both ends included.</summary>
    public static int Between(int first, int last) => Dice.Int(first, last + 1);

    /// <summary>
    /// So many different ones that fit, in the order in which they were drawn; all of them, if there are no more. The
    /// draws begin with the first one that fits, and whoever comes up again is passed over.
    /// </summary>
    public static List<Contestant> Some(List<Contestant> all, int count, Predicate<Contestant> fits)
    {
        var most = Math.Min(count, all.FindAll(fits).Distinct().Count());
        var first = all.FindIndex(fits);
        List<Contestant> drawn = [];
        while (drawn.Count < most)
        {
            var one = all[Dice.Int(first, all.Count)];
            if (fits(one) && !drawn.Contains(one))
                drawn.Add(one);
        }

        return drawn;
    }

    /// <summary>The best grade first; within a grade as their entries sort.</summary>
    public static List<Contestant> ByGrade(this IEnumerable<Contestant> contestants) =>
        [.. contestants.OrderBy(contestant => contestant.ToString(), StringComparer.Ordinal)];
}
