using System.Numerics;

namespace Lumora.Stage;

/// <summary>Where the player reads something: for whatever floats over a screen and must not hide its words.</summary>
public static class WordsInSight
{
    /// <summary>A label with the box of its letters, in units from the middle of the canvas, y running down.</summary>
    public readonly record struct Place(Node Label, Rect Box);

    /// <summary>Every label that says something and lies neither beneath a panel nor outside its list.</summary>
    public static List<Place> All()
    {
        Layout.Update();
        var places = new List<Place>();
        var canvas = new Rect(-Scene.Width / 2, -Scene.Height / 2, Scene.Width / 2, Scene.Height / 2);
        Gather(Scene.Root, canvas, places);
        return places;
    }

    /// <summary>The box of an object in the same units.</summary>
    public static Rect BoxOf(Node node)
    {
        var box = node.Box;
        return OnCanvas(node, new(box.Left, box.Top, box.Right, box.Bottom));
    }

    static void Gather(Node node, Rect seen, List<Place> places)
    {
        if (!node.Active || node.Alpha <= 0)
            return;

        if (node.Solid)
        {
            var covered = BoxOf(node);
            places.RemoveAll(place => covered.Contains(place.Box.MidX, place.Box.MidY));
        }

        if (node is { IsLabel: true, Words: { Width: > 0 } words } && seen.Overlaps(LettersOf(node, words)))
            places.Add(new(node, seen.Within(LettersOf(node, words))));

        var inside = node.Cuts ? seen.Within(BoxOf(node)) : seen;
        foreach (var child in node.Children)
            Gather(child, inside, places);
    }

    /// <summary>How far the middle of what a label says lies beside that of its box; 0 for anything else.</summary>
    internal static float ShiftOf(Node node) =>
        node is { IsLabel: true, Words: { Width: > 0 } words }
            ? LeftOf(node, words) + words.Width / 2 - node.Box.MidX
            : 0;

    static float LeftOf(Node label, Block words)
    {
        var align = label.Align ?? label.Proto?["align"] ?? "left";
        return align.FirstOrDefault() switch
        {
            'l' or 's' => label.Box.Left,
            'r' or 'e' => label.Box.Right - words.Width,
            _ => label.Box.MidX - words.Width / 2,
        };
    }

    static Rect LettersOf(Node label, Block words)
    {
        var height = words.Height - words.Step + words.Size;
        var top = label.Box.MidY - height / 2;
        return OnCanvas(label, Rect.OfSize(LeftOf(label, words), top, words.Width, height));
    }

    static Rect OnCanvas(Node node, Rect box)
    {
        var matrix = node.Matrix;
        var first = Vector2.Transform(new(box.Left, -box.Top), matrix);
        var last = Vector2.Transform(new(box.Right, -box.Bottom), matrix);
        var least = Vector2.Min(first, last);
        var most = Vector2.Max(first, last);
        return new(least.X, -most.Y, most.X, -least.Y);
    }
}
