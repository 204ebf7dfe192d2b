using System.Numerics;

namespace Lumora.Stage;

/// <summary>
/// The content of a scroll area that may hold hundreds of cells. Each has an empty place with its name; the cell itself
/// is made in there when the place comes into sight, and goes when it is far away again.
/// </summary>
public sealed class CellList : Component
{
    /// <summary>Cells are made when they are so many cells from sight, and kept up to so many.</summary>
    const float Ahead = 1;
    const float Kept = 3;

    string _template = "";
    Vector2 _cell;

    /// <summary>Where the area stood when nothing was left to make.</summary>
    Vector2? _doneAt;

    /// <summary>What a cell is called and where it stands.</summary>
    public sealed record Place(string Name, Vector2 At);

    /// <summary>
    /// Replaces all cells and goes back to the beginning. A cell reads what it shows from its parent.
    /// </summary>
    public void Show(string template, Vector2 cell, IEnumerable<Place> places)
    {
        _template = template;
        _cell = cell;
        _doneAt = null;

        Node.Clear();
        foreach (var place in places)
            Node.Add(new Node(place.Name) { At = place.At, Size = cell });

        if (Node.Above<Scroll>() is not { } area)
            return;

        area.Position = default;
        Follow(area);
    }

    protected internal override void EveryFrame()
    {
        if (Node.Above<Scroll>() is { } area && area.Node.Slide != _doneAt)
            Follow(area);
    }

    /// <summary>Makes the cell of one place wherever that is, as for a play that looks for something in it.</summary>
    internal void Make(Node place)
    {
        if (place.Children.Count == 0)
            Templates.Place(_template, place);
    }

    /// <summary>
    /// What is in sight is made at once; of what comes next only one in a frame, so that none is long.
    /// </summary>
    void Follow(Scroll area)
    {
        Matrix3x2.Invert(area.Node.Matrix, out var back);
        var toArea = Node.Inside * back;
        var mayWorkAhead = true;

        foreach (var place in Node.Children)
        {
            var distance = CellsFromSight(Vector2.Transform(place.At, toArea), area.Node.Size);
            var isMade = place.Children.Count > 0;
            if (isMade && distance > Kept)
                place.Clear();

            if (isMade || distance > Ahead || distance > 0 && !mayWorkAhead)
                continue;

            Templates.Place(_template, place);
            mayWorkAhead = false;
        }

        _doneAt = mayWorkAhead ? area.Node.Slide : null;
    }

    float CellsFromSight(Vector2 at, Vector2 sight)
    {
        var outside = (Vector2.Abs(at) - (sight + _cell) / 2) / _cell;
        return MathF.Max(outside.X, outside.Y);
    }
}
