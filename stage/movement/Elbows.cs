using System.Numerics;

namespace Lumora.Stage;

/// <summary>
/// Faces, numbers, bubbles and banners of a show never lie over each other. What says apart="stays" keeps its place;
/// "leads" takes the nearest one that is free of these and its like, and "yields" one that is free of everything.
/// </summary>
static class Elbows
{
    /// <summary>From what gives way to everything to what never moves.</summary>
    public enum Rank
    {
        Yields,
        Leads,
        Stays,
    }

    /// <summary>Between two of them.</summary>
    const float GapAcross = 24;
    const float GapDown = 9;

    /// <summary>They would rather lie above each other than side by side.</summary>
    const float Detour = 2;

    /// <summary>Farther away nobody could tell any more what it belongs to.</summary>
    const float Reach = 900;

    /// <summary>Boxes that only touch each other may overlap by a rounding.</summary>
    const float Rounding = .5f;

    static readonly List<Node> s_shown = [];
    static readonly List<Node> s_came = [];

    public static void Appears(Node node, bool shown)
    {
        s_shown.Remove(node);
        s_came.Remove(node);
        if (shown)
            s_came.Add(node);
    }

    public static void Clear()
    {
        s_shown.Clear();
        s_came.Clear();
    }

    /// <summary>Once a frame, when all places are known.</summary>
    public static void Follow()
    {
        if (s_came.Count == 0)
            return;

        foreach (var node in s_came.OrderByDescending(RankOf).ToList())
        {
            s_shown.Add(node);
            node.At += WayOut(node);
            MakeRoom(node);
        }

        s_came.Clear();
    }

    static Rank RankOf(Node node) => node.Proto!.Habit!.Apart!.Value;

    /// <summary>Whatever has to give way to what has come moves aside.</summary>
    static void MakeRoom(Node comer)
    {
        var rank = RankOf(comer);
        if (rank == Rank.Yields)
            return;

        var taken = Pieces(comer).ToList();
        foreach (var node in s_shown.FindAll(other => RankOf(other) < rank))
        {
            if (taken.Exists(Whole(node).Overlaps))
                Movement.Glide(node, node.At + WayOut(node));
        }
    }

    /// <summary>The shortest way to a place of its own, in the units of its parent.</summary>
    static Vector2 WayOut(Node node)
    {
        var rank = RankOf(node);
        if (rank == Rank.Stays)
            return default;

        var room = RoomOf(node);
        var before = Whole(node);
        var back = new Vector2(
            Into(room.Left, room.Right, before.Left, before.Right),
            Into(room.Top, room.Bottom, before.Top, before.Bottom)
        );
        var own = before.Moved(back.X, back.Y);
        var near = own.Grown(Reach, Reach);
        var taken = s_shown
            .Where(other => RankOf(other) >= rank && !other.IsIn(node))
            .SelectMany(other => Pieces(other, without: node))
            .Where(near.Overlaps)
            .Select(piece => piece.Grown(GapAcross, GapDown))
            .ToList();
        var way = new Vector2(back.X, -back.Y);
        if (taken.Exists(own.Overlaps))
            way += Way(own, taken, room);

        return way != default && Matrix3x2.Invert(AtRest(node.Parent), out var toParent)
            ? Vector2.TransformNormal(way, toParent)
            : default;
    }

    /// <summary>From beyond an edge back to it; what is larger than the room stays.</summary>
    static float Into(float low, float high, float from, float to) =>
        to - from > high - low ? 0 : MathF.Max(0, low - from) - MathF.Max(0, to - high);

    /// <summary>On the canvas. Where there is no room it stays.</summary>
    static Vector2 Way(Rect own, List<Rect> taken, Rect room)
    {
        var best = Vector2.Zero;
        var length = float.MaxValue;
        foreach (var x in Columns(own, taken))
        {
            foreach (var goesUp in (ReadOnlySpan<bool>)[true, false])
            {
                var y = Down(own.Moved(x, 0), taken, goesUp);
                var way = Detour * MathF.Abs(x) + MathF.Abs(y);
                var isNear = x * x + y * y <= Reach * Reach;
                if (!isNear || way >= length || !room.Contains(own.Moved(x, y).Grown(-Rounding, -Rounding)))
                    continue;

                best = new(x, -y);
                length = way;
            }
        }

        return best;
    }

    /// <summary>How far it may go sideways: not at all, or just past one of the others.</summary>
    static IEnumerable<float> Columns(Rect own, List<Rect> taken) =>
        taken.SelectMany(piece => (float[])[piece.Left - own.Right, piece.Right - own.Left]).Prepend(0);

    /// <summary>From here up or down, past one after the other, until nothing is in the way.</summary>
    static float Down(Rect from, List<Rect> taken, bool goesUp)
    {
        var y = 0f;
        while (MathF.Abs(y) <= Reach)
        {
            var place = from.Moved(0, y).Grown(-Rounding, -Rounding);
            var obstacle = taken.FindIndex(place.Overlaps);
            if (obstacle < 0)
                break;

            y = goesUp ? taken[obstacle].Top - from.Bottom : taken[obstacle].Bottom - from.Top;
        }

        return y;
    }

    /// <summary>What is seen of the canvas where it lies.</summary>
    static Rect RoomOf(Node node)
    {
        var room = Rect.OfSize(-Scene.Width / 2, -Scene.Height / 2, Scene.Width, Scene.Height);
        for (var frame = node.Parent; frame != null; frame = frame.Parent)
        {
            if (frame.Cuts)
                room = room.Within(WordsInSight.BoxOf(frame));
        }

        return room;
    }

    static Rect Whole(Node node)
    {
        var pieces = Pieces(node).ToList();
        return pieces.Count == 0
            ? Rect.Empty
            : new(
                pieces.Min(piece => piece.Left),
                pieces.Min(piece => piece.Top),
                pieces.Max(piece => piece.Right),
                pieces.Max(piece => piece.Bottom)
            );
    }

    /// <summary>The boxes of what it shows, on the canvas. An empty object just keeps its room free.</summary>
    static IEnumerable<Rect> Pieces(Node node, Node? without = null) => Pieces(node, AtRest(node.Parent), without);

    static IEnumerable<Rect> Pieces(Node node, Matrix3x2 parent, Node? without)
    {
        if (!node.Active || node == without)
            return [];

        var matrix = Placing(node) * parent;
        if (WordsInSight.LettersOf(node) is { } letters)
            return [WordsInSight.OnCanvas(matrix, letters)];

        var isGround = node.Sprite != null || node.Proto is { Coat.Plain: false };
        if (isGround || node.Children.Count == 0)
            return [WordsInSight.OnCanvas(matrix, WordsInSight.FrameOf(node))];

        return node.Children.SelectMany(child => Pieces(child, matrix, without));
    }

    /// <summary>From its own coordinates to those of the canvas, whatever animation brings it in.</summary>
    static Matrix3x2 AtRest(Node? node) =>
        node == null
            ? Matrix3x2.Identity
            : Matrix3x2.CreateTranslation(node.Slide) * Placing(node) * AtRest(node.Parent);

    static Matrix3x2 Placing(Node node) =>
        Matrix3x2.CreateScale(node.Scale * new Vector2(node.Mirrored ? -1 : 1, 1))
        * Matrix3x2.CreateTranslation(node.At);
}
