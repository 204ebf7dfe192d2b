namespace Lumora;

/// <summary>A row of figures that shows some people.</summary>
public static class LineUp
{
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
}
