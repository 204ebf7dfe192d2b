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
    /// So many different ones in the order in which they were drawn; all of them, if there are no more.
    /// </summary>
    public static List<T> Some<T>(IEnumerable<T> all, int count = int.MaxValue)
    {
        List<T> left = [.. all];
        List<T> drawn = [];
        while (drawn.Count < count && left.Count > 0)
        {
            var place = Dice.Int(0, left.Count);
            drawn.Add(left[place]);
            left.RemoveAt(place);
        }

        return drawn;
    }

    /// <summary>The best grade first; within a grade as their entries sort.</summary>
    public static List<Contestant> ByGrade(this IEnumerable<Contestant> contestants) =>
        [.. contestants.OrderBy(contestant => contestant.ToString(), StringComparer.Ordinal)];
}
