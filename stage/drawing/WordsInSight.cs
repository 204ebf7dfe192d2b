using System.Numerics;

namespace Lumora.Stage;

/// <summary>
/// Where the player reads something, or looks at somebody: for whatever floats over a screen and must not hide it.
/// </summary>
public static class WordsInSight
{
    /// <summary>A label with the box of its letters, in units from the middle of the canvas, y running down.</summary>
    public readonly record struct Place(Node Label, Rect Box);

    /// <summary>Of a figure's height: where its face begins and ends, seen from the soles, and half its width.</summary>
    const float Chin = .52f;
    const float Forehead = .86f;
    const float HalfFace = .17f;

    /// <summary>Every label that says something and lies neither beneath a panel nor outside its list.</summary>
    public static List<Place> All() => Gather(LettersOf);

    /// <summary>The same for the faces of people.</summary>
    public static List<Rect> Faces() => [.. Gather(FaceOf).Select(place => place.Box)];

    static List<Place> Gather(Func<Node, Rect?> part)
    {
        Layout.Update();
        var places = new List<Place>();
        var canvas = new Rect(-Scene.Width / 2, -Scene.Height / 2, Scene.Width / 2, Scene.Height / 2);
        Gather(Scene.Root, canvas, part, places);
        return places;
    }

    /// <summary>The box of an object in the same units.</summary>
    public static Rect BoxOf(Node node) => OnCanvas(node.Matrix, FrameOf(node));

    /// <summary>The same, seen from its own point.</summary>
    internal static Rect FrameOf(Node node)
    {
        var box = node.Box;
        return new(box.Left, box.Top, box.Right, box.Bottom);
    }

    static void Gather(Node node, Rect seen, Func<Node, Rect?> part, List<Place> places)
    {
        if (!node.Active || node.Alpha <= 0)
            return;

        if (node.Solid)
        {
            var covered = BoxOf(node);
            places.RemoveAll(place => covered.Contains(place.Box.MidX, place.Box.MidY));
        }

        if (part(node) is { } local && OnCanvas(node.Matrix, local) is var box && seen.Overlaps(box))
            places.Add(new(node, seen.Within(box)));

        var inside = node.Cuts ? seen.Within(BoxOf(node)) : seen;
        foreach (var child in node.Children)
            Gather(child, inside, part, places);
    }

    /// <summary>The box of a face, seen from the soles; null where there is none.</summary>
    static Rect? FaceOf(Node node)
    {
        if (node.View is not Person { Facing: Facing.Front } person)
            return null;

        var tall = person.Tall > 0 ? person.Tall : node.Size.Y;
        return new(-HalfFace * tall, -Forehead * tall, HalfFace * tall, -Chin * tall);
    }

    /// <summary>The box of a label's letters, seen from its own point; null where there are none.</summary>
    internal static Rect? LettersOf(Node label)
    {
        if (label is not { IsLabel: true, Words: { Width: > 0 } words })
            return null;

        var box = label.Box;
        var left = box.Left + Side(label) * (box.Width - words.Width);
        var height = words.Height - words.Step + words.Size;
        return Rect.OfSize(left, box.MidY - height / 2, words.Width, height);
    }

    /// <summary>How far the edge at which a label's words begin or end lies beside its middle; 0 for anything else.</summary>
    internal static float EdgeOf(Node node) => node.IsLabel ? (Side(node) - .5f) * node.Box.Width : 0;

    /// <summary>0 at the left edge, 1 at the right one.</summary>
    static float Side(Node label)
    {
        var align = label.Align ?? label.Proto?["align"] ?? "left";
        return align.FirstOrDefault() switch
        {
            'l' or 's' => 0,
            'r' or 'e' => 1,
            _ => .5f,
        };
    }

    internal static Rect OnCanvas(Matrix3x2 matrix, Rect box)
    {
        var first = Vector2.Transform(new(box.Left, -box.Top), matrix);
        var last = Vector2.Transform(new(box.Right, -box.Bottom), matrix);
        var least = Vector2.Min(first, last);
        var most = Vector2.Max(first, last);
        return new(least.X, -most.Y, most.X, -least.Y);
    }
}
