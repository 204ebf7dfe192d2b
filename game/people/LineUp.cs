namespace Lumora;

/// <summary>A row of figures that shows some people.</summary>
public static class LineUp
{
    /// <summary>The figures named "portrait" below a node; the last, who stands in front, is the first one.</summary>
    public static void ShowPortraits(Node figures, IReadOnlyList<Character> people)
    {
        var portraits = figures.Family().Where(node => node.Name == "portrait").Reverse().ToList();
        Show(portraits, people);
        if (people.Count > 0 && figures.Find("choir") is { } choir)
            StandInTheMiddle(choir, portraits.Where(figure => figure.Active).Select(figure => figure.X).ToList());
    }

    /// <summary>However many they are, there is as much room at the left as at the right.</summary>
    static void StandInTheMiddle(Node choir, IReadOnlyList<float> places) =>
        choir.X = -(places.Min() + places.Max()) / 2;

    /// <summary>As many as there are figures for; the figures left over are hidden.</summary>
    public static void Show(IReadOnlyList<Node> figures, IReadOnlyList<Character> people)
    {
        foreach (var (i, figure) in figures.Index())
        {
            figure.Active = i < people.Count;
            if (figure.Active)
                Wardrobe.Dress(figure, people[i]);
        }
    }

    /// <summary>The group's center has changed places with whoever would stand in the middle.</summary>
    public static IReadOnlyList<Character> AroundCenter(IReadOnlyList<Character> people, int middle)
    {
        var order = people.ToList();
        var place = order.FindIndex(one => one == Group.Current.Center);
        if (place >= 0)
            (order[place], order[middle]) = (order[middle], order[place]);

        return order;
    }
}
