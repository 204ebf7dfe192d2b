using System.Numerics;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>Draws objects: a plain shape or a picture, words, what a view shows, then the children.</summary>
public static partial class Painter
{
    /// <summary>
    /// Draws an object and all below it. The canvas has its origin at the object's middle and the units of the scene, y
    /// downwards.
    /// </summary>
    public static void Draw(SKCanvas canvas, Node root)
    {
        Layout.Update(root);
        Pictures.Tidy();
        Figures.Tidy();
        NativeHeap.Tidy();
        canvas.GetLocalClipBounds(out var seen);
        if (!root.Active)
            return;
        Cover(canvas, root, seen);
        if (root == Scene.Root)
        {
            Moves = false;
            Drawings++;
            LastFrame = Scene.Frame;
            Troupe.Rehearse(canvas);
        }
        Body(canvas, root, 0, 0, seen, Dots(canvas), root.Alpha);
        s_cover.Clear();
    }

    // ---------------------------------------------------------------- the tree

    static readonly SKPaint s_layer = new();

    /// <summary>The paint of a layer that is mixed with what is beneath once all of it has been drawn.</summary>
    static SKPaint Layer(float alpha = 1, SKColorFilter? filter = null)
    {
        s_layer.Color = SKColors.White.Faded(alpha);
        s_layer.ColorFilter = filter;
        return s_layer;
    }

    /// <summary>How many pixels a unit has on this canvas.</summary>
    public static float Dots(SKCanvas canvas)
    {
        var m = canvas.TotalMatrix;
        return MathF.Sqrt(MathF.Abs(m.ScaleX * m.ScaleY - m.SkewX * m.SkewY));
    }

    /// <summary>Something that is seen moves by itself: the next frame has to be drawn as well.</summary>
    public static bool Moves
    {
        get => field || Pictures.Waiting;
        private set;
    }

    /// <summary>Counts the drawings of the scene.</summary>
    internal static long Drawings { get; private set; }

    /// <summary>The frame that was last drawn: a play draws hardly any.</summary>
    internal static long LastFrame { get; private set; }

    /// <summary>The scene has gone, and with it whatever moved in it.</summary>
    internal static void Forget() => Moves = false;

    static void Node(SKCanvas c, Node n, float x, float y, SKRect seen, float dots)
    {
        if (n.Covered)
            return;
        var (at, scale, turn, alpha) = AsSeen(n);
        if (alpha <= 0 || n.Worn && n.Children.Count == 0)
            return; // the person shows a layer's picture, but not what the game has put on it
        x += at.X;
        y -= at.Y;
        if (s_lists > 0 && Rests(n, x, y, seen))
            return;
        if (scale == Vector2.One && turn == 0 && !n.Mirrored)
        {
            Body(c, n, x, y, seen, dots, alpha);
            return;
        }
        if (scale.X == 0 || scale.Y == 0)
            return;
        c.Save();
        c.Translate(x, y);
        if (turn != 0)
            c.RotateDegrees(-turn);
        c.Scale(n.Mirrored ? -scale.X : scale.X, scale.Y);
        c.GetLocalClipBounds(out seen);
        Body(c, n, 0, 0, seen, dots * MathF.Sqrt(MathF.Abs(n._scale.X * n._scale.Y)), alpha);
        c.Restore(); // pictures are made for its size at rest
    }

    /// <summary>How an object stands at this moment, with what its animation and its movements add.</summary>
    static (Vector2 At, Vector2 Scale, float Turn, float Alpha) AsSeen(Node n)
    {
        var at = n._at;
        var scale = n._scale;
        var turn = n._turn;
        var alpha = n._alpha;
        n.Played?.Move(ref at, ref scale, ref turn, ref alpha);
        n.Sway?.Move(ref at, ref scale, ref turn, ref alpha);
        return (at, scale, turn, alpha);
    }

    /// <summary>How many lists we are in.</summary>
    static int s_lists;

    /// <summary>A cell far out of sight in its list, with everything in it.</summary>
    static bool Rests(Node n, float x, float y, SKRect seen)
    {
        if (n._size.X <= 0 || n._size.Y <= 0)
            return false;
        var b = n.Box;
        var more = 60 + MathF.Max(b.Width, b.Height) / 2;
        var k = MathF.Max(1, MathF.Max(MathF.Abs(n._scale.X), MathF.Abs(n._scale.Y)));
        return y + b.Bottom * k + more < seen.Top
            || y + b.Top * k - more > seen.Bottom
            || x + b.Right * k + more < seen.Left
            || x + b.Left * k - more > seen.Right;
    }

    /// <summary>
    /// One step of 255 is not seen, but a layer is felt: what begins to fade has none in the frame of the tap.
    /// </summary>
    const float AlmostWhole = 254 / 255f;

    static void Body(SKCanvas c, Node n, float x, float y, SKRect seen, float dots, float alpha)
    {
        var b = n.Box;
        b.Offset(x, y);
        var coat = n.Proto?.Coat ?? Coat.None;
        var view = n.View;
        var clips = coat.Clip >= 0 || n.Clips;
        var apart = b.Right < seen.Left || b.Left > seen.Right || b.Bottom < seen.Top || b.Top > seen.Bottom;
        if (apart && clips)
            return;
        if (n.Playing is { Moves: true } || n.Sway is { Loops: true })
            Moves = true;
        var filter = coat.Filter ?? StateFilter(n);
        var many = n.Children.Count > 0 || view != null && !view.Tints || !coat.Plain && n.Sprite != null;
        var layer = filter != null || alpha < AlmostWhole && many;
        if (layer)
        {
            var all = Extent(n);
            all.Offset(x, y);
            c.SaveLayer(all, Layer(alpha, filter));
            alpha = 1;
        }
        var first = FirstSeenChild(n, out var isBeneath);
        if (!apart && !isBeneath)
            Own(c, n, coat, x, y, b, seen, dots, alpha);
        if (n.Played?.Effect is { Inside: false } light)
            Show(c, n, light, x, y, b, seen, apart, alpha);
        if (view != null)
            Show(c, n, view, x, y, b, seen, apart, alpha);
        if (n.Children.Count > 0 || n.Leaving != null)
        {
            if (!clips)
                Inside(c, n, x, y, seen, dots, first);
            else
                Clipped(c, n, coat, x, y, b, seen, dots);
        }
        if (layer)
            c.Restore();
    }

    /// <summary>
    /// What is unknown is a dark shape, what cannot be tapped loses its colours, what is pressed gets a little darker.
    /// </summary>
    static SKColorFilter? StateFilter(Node n)
    {
        if (n.IsUnknown)
            return s_unknown;
        if (!n.CanTap)
            return s_off;
        return n.Sway is { Dark: > 0 } sway ? Dark(sway.Dark) : null;
    }

    /// <summary>What the object itself shows: its ground, its picture, its words and its ring.</summary>
    static void Own(SKCanvas c, Node n, Coat coat, float x, float y, SKRect b, SKRect seen, float dots, float alpha)
    {
        if (!coat.Plain)
            Back(c, coat, n, b, alpha);
        if (!n.Worn && n.Shows is { Length: > 0 } && n.Picture is { } picture)
        {
            var inner = n.Played?.Effect is { Inside: true } e ? e : null;
            if (inner != null)
                c.SaveLayer(SKRect.Inflate(b, b.Width / 4, b.Height / 4), Layer());
            Sprite(c, n, coat, picture, b, dots, alpha);
            if (inner != null)
            {
                Show(c, n, inner, x, y, b, seen, false, alpha);
                c.Restore();
            }
        }
        if (n.IsLabel && n.Words is { } words)
            Letters.Draw(
                c,
                words,
                n.Style,
                n.TextColour?.Bytes ?? coat.Colour ?? n.Style.Colour,
                b,
                n.Align is { Length: > 0 } a ? a[0] : coat.Align,
                alpha
            );
        if (coat.Arc != null)
            Arc(c, coat, n, b, alpha);
    }

    /// <summary>Children are seen only within the box; those of a list fade at its ends.</summary>
    static void Clipped(SKCanvas c, Node n, Coat coat, float x, float y, SKRect b, SKRect seen, float dots)
    {
        c.Save();
        seen.Intersect(b);
        if (coat.Clip > 0)
            Round(c, b, coat.Clip);
        else
            c.ClipRect(b);

        var list = n.Get<Scroll>();
        if (list != null)
            s_lists++;
        if (list != null && coat.Fade is { } most && list.Fade(most) is { } fade)
            Faded(c, n, x, y, seen, dots, fade, b, list.Lies);
        else
            Inside(c, n, x, y, seen, dots);
        if (list != null)
            s_lists--;
        c.Restore();
    }

    /// <summary>
    /// All that an object may cover with what lies in it, seen from its point: as large as a layer must be.
    /// </summary>
    static SKRect Extent(Node n)
    {
        var coat = n.Proto?.Coat ?? Coat.None;
        var beyond = Overhang + coat.Shadow * 2;
        var longest = MathF.Max(n._size.X, n._size.Y);
        if (n.View != null || n.Played?.Effect != null)
            beyond += MathF.Max(n.View?.Reach ?? LightReach, longest / 2);
        else if (!n.Worn && n.Shows is { Length: > 0 } && n.Picture is { } picture)
            beyond += picture.Rim * longest;
        var all = SKRect.Inflate(n.Box, beyond, beyond);
        if (coat.Clip >= 0 || n.Clips)
            return all;

        foreach (var child in n.Children)
        {
            if (child.Active)
                all.Union(Placing(child, n.Slide).MapRect(Extent(child)));
        }
        if (n.Leaving != null)
            foreach (var gone in n.Leaving)
                all.Union(Placing(gone.Node, n.Slide).MapRect(Extent(gone.Node)));
        return all;
    }

    /// <summary>Room for what reaches over an object's box, like the outline of its words.</summary>
    const float Overhang = 45;

    /// <summary>The least room for the light that an animation puts around its object.</summary>
    const float LightReach = 90;

    /// <summary>From an object's point to its parent's, as it is drawn at this moment.</summary>
    static SKMatrix Placing(Node n, Vector2 slide)
    {
        var (at, scale, turn, _) = AsSeen(n);
        var (sin, cos) = float.SinCosPi(-turn / 180);
        var wide = n.Mirrored ? -scale.X : scale.X;
        return new(cos * wide, -sin * scale.Y, at.X + slide.X, sin * wide, cos * scale.Y, -at.Y - slide.Y, 0, 0, 1);
    }

    /// <summary>Where the drawing that begins will show this object; null once it has gone and only fades.</summary>
    internal static SKMatrix? PlaceOf(Node node, in SKMatrix canvas)
    {
        if (node.Parent is not { } parent)
            return node == Scene.Root ? canvas : null;
        return PlaceOf(parent, canvas)?.PreConcat(Placing(node, parent.Slide));
    }

    static void Inside(SKCanvas c, Node n, float x, float y, SKRect seen, float dots, int first = 0)
    {
        x += n.Slide.X;
        y -= n.Slide.Y;
        var all = n.Children;
        for (var i = first; i <= all.Count; i++)
        {
            var child = i < all.Count ? all[i] : null;
            if (n.Leaving != null)
                foreach (var gone in n.Leaving)
                    if (gone.Next == child)
                        Gone(c, gone, x, y, seen, dots);
            if (child?.Active == true)
                Node(c, child, x, y, seen, dots);
        }
    }

    /// <summary>What has gone, but still fades.</summary>
    static void Gone(SKCanvas c, Movement.Fading gone, float x, float y, SKRect seen, float dots)
    {
        if (gone.Picture is { } picture)
        {
            c.Save();
            c.Concat(picture.ToUnits);
            c.DrawImage(picture.Image, 0, 0, default, Layer(AsSeen(gone.Node).Alpha));
            c.Restore();
            return;
        }

        Node(c, gone.Node, x, y, seen, dots);
        if (gone.IsStill && c.Surface is { } surface)
            gone.Picture = (surface.Snapshot(), c.TotalMatrix.Invert());
    }

    /// <summary>How solid the view is that is being drawn: for those that follow it themselves.</summary>
    internal static float Strength { get; private set; }

    static void Show(SKCanvas c, Node n, View view, float x, float y, SKRect b, SKRect seen, bool apart, float alpha)
    {
        if (apart && Far(b, seen, view.Reach))
            return;
        if (view.Moves)
            Moves = true;
        c.Save();
        c.Translate(x, y);
        var tinted = !view.Tints && n.Hue != White;
        if (tinted)
            c.SaveLayer(Layer(1, Tint(n.Hue)));
        Strength = alpha;
        view.Draw(c, n);
        if (tinted)
            c.Restore();
        c.Restore();
    }

    static bool Far(SKRect b, SKRect seen, float reach)
    {
        b.Inflate(reach, reach);
        return !b.IntersectsWith(seen);
    }

    /// <summary>
    /// What scrolls on fades at the edges, so that a cut row reads as "there is more". Only the edges need a layer.
    /// </summary>
    static void Faded(SKCanvas c, Node n, float x, float y, SKRect seen, float dots, float[] fade, SKRect b, bool lies)
    {
        if (lies)
        {
            float first = b.Left + fade[0],
                last = b.Right - fade[1];
            Part(new(first, b.Top, last, b.Bottom), null);
            Part(new(b.Left, b.Top, first, b.Bottom), s_in);
            Part(new(last, b.Top, b.Right, b.Bottom), s_out);
        }
        else
        {
            float first = b.Top + fade[0],
                last = b.Bottom - fade[1];
            Part(new(b.Left, first, b.Right, last), null);
            Part(new(b.Left, b.Top, b.Right, first), s_in);
            Part(new(b.Left, last, b.Right, b.Bottom), s_out);
        }

        void Part(SKRect part, SKColor[]? fades)
        {
            var here = SKRect.Intersect(seen, part);
            if (here.Width <= 0 || here.Height <= 0)
                return;
            c.Save();
            c.ClipRect(part);
            if (fades == null)
            {
                Inside(c, n, x, y, here, dots);
                c.Restore();
                return;
            }
            c.SaveLayer(part, Layer());
            Inside(c, n, x, y, here, dots);
            var end = lies ? new SKPoint(part.Right, part.Top) : new(part.Left, part.Bottom);
            using var shader = SKShader.CreateLinearGradient(part.Location, end, fades, SKShaderTileMode.Clamp);
            using var p = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = shader };
            c.DrawRect(SKRect.Inflate(part, 3, 3), p);
            c.Restore();
            c.Restore();
        }
    }

    static readonly SKColor[] s_in = [SKColors.Transparent, SKColors.Black],
        s_out = [SKColors.Black, SKColors.Transparent];

    /// <summary>From here on only what lies in the box with these round corners is seen.</summary>
    static void Round(SKCanvas c, SKRect box, float radius)
    {
        using var shape = new SKRoundRect(box, radius, radius);
        c.ClipRoundRect(shape, SKClipOperation.Intersect, true);
    }
}
