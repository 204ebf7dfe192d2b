using System.Runtime.CompilerServices;

namespace Lumora;

/// <summary>
/// Who is seen in a crowd. The game draws for a fan one of five looks; side by side those would be twins, so somebody
/// of the fans stands there in their place.
/// </summary>
public static class FanCast
{
    /// <summary>The people "fan/1" to "fan/24".</summary>
    const int Size = 24;

    /// <summary>For each place where fans gather: who came last stands at the end.</summary>
    [Cache]
    static readonly ConditionalWeakTable<Node, List<int>> s_queues = [];

    /// <summary>Within the mascot's costume it does not matter who it is.</summary>
    /// <param name="fan">The object that stands in the crowd.</param>
    public static void Dress(Node fan, Node figure, FanLook look) =>
        figure.Person.StandIn = look.IsCostume ? null : Next(fan.Parent!);

    /// <summary>Somebody unlike the last dozen who came there.</summary>
    static string Next(Node crowd)
    {
        var queue = s_queues.GetValue(crowd, _ => [.. Enumerable.Range(1, Size)]);
        var place = Dice.Loose.Next(Size / 2);
        var number = queue[place];
        queue.RemoveAt(place);
        queue.Add(number);
        return $"fan/{number}";
    }
}
