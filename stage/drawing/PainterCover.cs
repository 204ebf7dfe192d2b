using System.Numerics;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>What lies beneath a solid ground is not drawn, and what it does there asks for no drawing.</summary>
public static partial class Painter
{
    /// <summary>
    /// A ground that has stayed for so many drawings is settled: there is time for what lies beneath.
    /// </summary>
    const int SettledAfter = 10;

    /// <summary>A solid ground over the whole canvas, then its parents. Empty without one.</summary>
    static readonly List<Node> s_cover = [];
    static Node? s_lastGround;
    static int s_drawingsOnGround;

    /// <summary>What the last drawing of the scene left out, each with all that is in it.</summary>
    static readonly HashSet<Node> s_beneath = [];

    /// <summary>Nobody waits for what is drawn now, so workers make its pictures.</summary>
    static bool s_drawsCovered;

    /// <summary>Whatever this object does, the screen stays as it was last drawn.</summary>
    internal static bool Hides(Node node)
    {
        for (var inner = node; inner.Parent is { } parent; inner = parent)
        {
            if (s_beneath.Contains(inner) || parent.Covered || !parent.Active)
                return true;
        }
        return false;
    }

    /// <summary>Whether the drawing that begins will reach this object, which may have gone and only fade.</summary>
    internal static bool Shows(Node node)
    {
        for (var inner = node; ; inner = inner.Parent)
        {
            if (Movement.IsLeaving(inner))
                return true;
            if (!inner.Active || inner.Covered)
                return false;
            if (inner.Parent == null)
                return inner == Scene.Root;

            var wayToGround = s_cover.IndexOf(inner.Parent) - 1;
            if (wayToGround >= 0 && inner.Index < s_cover[wayToGround].Index)
                return false;
        }
    }

    /// <summary>Before a drawing: finds the ground, and notes what lies beneath it.</summary>
    static void Cover(SKCanvas canvas, Node root, SKRect seen)
    {
        var isScene = root == Scene.Root;
        if (isScene)
            s_beneath.Clear();

        // The canvas tells its bounds a little too large.
        var whole = root.Box;
        whole.Intersect(seen);
        if (!FindCover(root, 0, 0, whole))
            return;

        var ground = s_cover[0];
        s_drawingsOnGround = ground == s_lastGround ? s_drawingsOnGround + 1 : 0;
        s_lastGround = ground;
        if (s_drawingsOnGround == SettledAfter)
            Prepare(canvas, root, seen);
        if (isScene && s_drawingsOnGround >= SettledAfter)
            NoteBeneath(ground);
    }

    /// <summary>
    /// On the way down to the ground, an object itself and the children before that way lie beneath it.
    /// </summary>
    static int FirstSeenChild(Node node, out bool isBeneath)
    {
        isBeneath = false;
        if (s_cover.Count == 0 || s_cover[^1] != node)
            return 0;
        s_cover.RemoveAt(s_cover.Count - 1);
        isBeneath = s_cover.Count > 0;
        return isBeneath ? s_cover[^1].Index : 0;
    }

    static void NoteBeneath(Node ground)
    {
        for (var over = ground; over.Parent is { } parent; over = parent)
        {
            for (var i = 0; parent.Children[i] != over; i++)
                s_beneath.Add(parent.Children[i]);
        }
    }

    /// <summary>Looks for the ground from the front. The object's point is at x, y.</summary>
    static bool FindCover(Node node, float x, float y, SKRect seen)
    {
        var coat = node.Proto?.Coat ?? Coat.None;
        if (coat.Filter != null || coat.Clip >= 0 || node.Clips || !node.CanTap)
            return false;

        for (var i = node.Children.Count - 1; i >= 0; i--)
        {
            var child = node.Children[i];
            if (!IsPlainlySeen(child))
                continue;

            var childX = x + node.Slide.X + child._at.X;
            var childY = y - node.Slide.Y - child._at.Y;
            var box = child.Box;
            box.Offset(childX, childY);
            var fillsAll = box.Contains(seen);
            if (!fillsAll && child._size != default)
                continue;

            if (FindCover(child, childX, childY, seen))
            {
                s_cover.Add(node);
                return true;
            }
            if (fillsAll && IsSolid(child))
            {
                s_cover.Add(child);
                s_cover.Add(node);
                return true;
            }
        }
        return false;
    }

    /// <summary>It is drawn where it stands and as it is: not faint, turned or moving.</summary>
    static bool IsPlainlySeen(Node node) =>
        node is { Active: true, Covered: false, Worn: false, Played: null, Sway: null, _alpha: >= 1 }
        && IsUpright(node);

    static bool IsSolid(Node node)
    {
        var coat = node.Proto?.Coat ?? Coat.None;
        if (coat.Filter != null || coat.Radius > 0 || !node.CanTap)
            return false;
        if (coat.Fill?.All(colour => colour.Alpha == byte.MaxValue) == true)
            return true;
        return coat.Fit == "stretch"
            && node.Hue == White
            && node.Fill == 1
            && node.Shows is { Length: > 0 }
            && node.Picture is { } picture
            && (!coat.IsLate || picture.IsThere)
            && picture.IsSolid;
    }

    internal static bool IsUpright(Node node) => node._scale == Vector2.One && node._turn == 0 && !node.Mirrored;

    /// <summary>Draws into nothing what is covered, so that its pictures are there when it comes to light.</summary>
    static void Prepare(SKCanvas canvas, Node root, SKRect seen)
    {
        var cover = s_cover.ToArray();
        s_cover.Clear();

        using var recorder = new SKPictureRecorder();
        canvas.GetDeviceClipBounds(out var pixels);
        var nowhere = recorder.BeginRecording(pixels);
        nowhere.SetMatrix(canvas.TotalMatrix);
        s_drawsCovered = true;
        Body(nowhere, root, 0, 0, seen, Dots(canvas), root.Alpha);
        s_drawsCovered = false;
        recorder.EndRecording().Dispose();

        s_cover.AddRange(cover);
    }
}
