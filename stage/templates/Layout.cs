using System.Numerics;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>One direction of size="W H": as the content needs, a number, all the room, or a part of it.</summary>
readonly record struct Length(char Way, float Value)
{
    public static readonly Length Content = new('-', 0);

    public float Of(float room) =>
        Way switch
        {
            '-' => -1,
            '*' => room,
            '%' => room * Value / 100,
            _ => Value,
        };

    public bool Fixed => Way is '%' or 'n';

    public static Length Read(string? text) =>
        text is null or "-" ? Content
        : text == "*" ? new('*', 0)
        : text.EndsWith('%') ? new('%', Proto.Float(text[..^1]))
        : new('n', Proto.Float(text));
}

/// <summary>What a template says about an object's place, size and the order of its children, read once.</summary>
sealed class Rules
{
    public static readonly Rules None = new(new("panel", [], ""));

    public readonly string Tag,
        Align,
        Spread;
    public readonly string? Side;
    public readonly Length Wide,
        High;
    public readonly float? Left,
        Right,
        Top,
        Bottom;
    public readonly Vector2? At;
    public readonly Vector2 Nudge;
    public readonly SKRect Pad;
    public readonly float GapX,
        GapY,
        Grow,
        Cell,
        Letters,
        Tall,
        Least;
    public readonly int Columns,
        Lines;

    /// <summary>lines="1 2": one line as long as it fits, however small, and only then two.</summary>
    public readonly bool OneFirst;
    public readonly bool Free,
        Keep,
        Flows;

    public Rules(Proto p)
    {
        Tag = p.Tag;
        Flows = Tag is "row" or "column" or "grid";
        Align = p["align"] ?? (Tag == "row" ? "middle" : "start");
        Spread = p["spread"] ?? "";
        Side = p["side"];
        var size = p["size"]?.Split(' ') ?? [];
        Wide = Length.Read(size.ElementAtOrDefault(0));
        High = Length.Read(
            size.Length == 1
                ? Tag is "label" or "row" or "column" or "grid" or "figure"
                    ? "-"
                    : size[0]
                : size.ElementAtOrDefault(1)
        );
        Left = Edge("left");
        Right = Edge("right");
        Top = Edge("top");
        Bottom = Edge("bottom");
        float? Edge(string name) => p[name] is { } v ? Proto.Float(v) : null;
        if (p.Numbers("at") is { } at)
            At = new(at[0], at[1]);
        if (p.Numbers("nudge") is { } by)
            Nudge = new(by[0], by[1]);
        var pad = p.Numbers("pad") ?? [0];
        Pad =
            pad.Length == 1 ? new(pad[0], pad[0], pad[0], pad[0])
            : pad.Length == 2 ? new(pad[0], pad[1], pad[0], pad[1])
            : new(pad[0], pad[1], pad[2], pad[3]);
        var gap = p.Numbers("gap") ?? [0];
        GapX = gap[0];
        GapY = gap[^1];
        Grow = p.Number("grow");
        Cell = p.Number("cell");
        Columns = (int)p.Number("columns", 2);
        var lines = p.Numbers("lines") ?? [0];
        Lines = (int)lines[^1];
        OneFirst = lines.Length > 1;
        Letters = p.Number("letters");
        Tall = p.Number("tall", 600);
        Least = p.Number("least");
        Free = p["free"] != null;
        Keep = p["keep"] == "1";
    }
}

/// <summary>
/// Gives every object its place and size. In a panel things stand free: at="x y" from its middle (y up), or left right top
/// bottom from its edges. A row, column or grid lines its children up: gap, pad, align (across), spread (along), grow. Only what
/// has changed is arranged anew; what the game has placed or sized itself stays so.
/// </summary>
public static class Layout
{
    /// <summary>Arranges everything that has changed since the last time.</summary>
    public static void Update() => Update(Scene.Root);

    public static void Update(Node root)
    {
        if (root.NeedsLayout)
            Begin(root);
    }

    /// <summary>Brings the place and size of one object up to date, shown or not.</summary>
    internal static void Reach(Node n)
    {
        Node? top = null;
        for (var p = n; p != null; p = p.Parent)
            if (p.NeedsLayout || top is { Active: false })
                top = p; // a hidden one has not got its place yet
        if (top == null)
            return;
        var was = s_reach;
        s_reach = n;
        try
        {
            Begin(top);
        }
        finally
        {
            s_reach = was;
        }
    }

    /// <summary>What lies nowhere yet is arranged as if it had the screen for itself.</summary>
    static void Begin(Node n)
    {
        if (n.Parent == null && n != Scene.Root)
            Free(n, new(-Scene.Width / 2, -Scene.Height / 2, Scene.Width / 2, Scene.Height / 2));
        else
            Inside(n);
    }

    static Node? s_reach;

    static Rules Of(Node n) => n.Proto?.Rules ?? Rules.None;

    /// <summary>Hidden things are arranged when they appear, or when somebody asks where they are.</summary>
    static bool Rests(Node n) => !n.Active && s_reach?.IsIn(n) != true;

    static bool Takes(Node n)
    {
        var r = Of(n);
        return !r.Free && (n.Active || r.Keep);
    }

    static bool Sized(Node n, bool wide) => n._sized || (wide ? Of(n).Wide : Of(n).High).Fixed;

    // ---------------------------------------------------------------- measuring

    static SKSize Measure(Node n, float roomW, float roomH)
    {
        if (n._sized && !n.IsLabel)
            return new(n._size.X, n._size.Y);
        var room = new SKSize(roomW, roomH); // a parent asks twice: how much it needs itself, and when it lines up its children
        if (n._measured > 0 && n._room == room)
            return n._need;
        if (n._measured > 1 && n._room2 == room)
            return n._need2;
        (n._room2, n._need2) = (n._room, n._need);
        n._need = Need(n, roomW, roomH);
        n._room = room;
        n._measured = Math.Min(2, n._measured + 1);
        return n._need;
    }

    static SKSize Need(Node n, float roomW, float roomH)
    {
        var r = Of(n);
        float w = n._sized ? n._size.X : r.Wide.Of(roomW),
            h = n._sized ? n._size.Y : r.High.Of(roomH);
        var pad = r.Pad;
        if (n.IsLabel)
        {
            var b = Set(n, w >= 0 ? w : roomW, h);
            return new(w >= 0 ? w : b.Width, h >= 0 ? h : b.Height);
        }
        if (w >= 0 && h >= 0)
            return new(w, h);
        float inW = (w >= 0 ? w : roomW) - pad.Left - pad.Right,
            inH = (h >= 0 ? h : roomH) - pad.Top - pad.Bottom,
            cw = 0,
            ch = 0;
        switch (r.Tag)
        {
            case "picture":
                (cw, ch) = Own(n, w, h);
                break;
            case "figure":
                ch = h >= 0 ? h : r.Tall;
                cw = ch * .52f;
                break;
            case "row" or "column":
                var along = r.Tag == "row";
                var first = true;
                foreach (var i in n.Children)
                {
                    if (!Takes(i))
                        continue;
                    var s = Measure(i, along ? inW - cw : inW, along ? inH : inH - ch);
                    var g = first ? 0 : r.GapX;
                    first = false;
                    if (along)
                    {
                        cw += s.Width + g;
                        ch = MathF.Max(ch, s.Height);
                    }
                    else
                    {
                        ch += s.Height + g;
                        cw = MathF.Max(cw, s.Width);
                    }
                }
                break;
            case "grid":
                float cell = (inW - r.GapX * (r.Columns - 1)) / r.Columns,
                    high = r.Cell;
                var count = 0;
                foreach (var i in n.Children)
                    if (Takes(i))
                    {
                        count++;
                        if (r.Cell <= 0)
                            high = MathF.Max(high, Measure(i, cell, inH).Height);
                    }
                var rows = (count + r.Columns - 1) / r.Columns;
                cw = inW;
                ch = rows * high + Math.Max(0, rows - 1) * r.GapY;
                break;
            default:
                if (n.Proto == null && n.Sprite is { Length: > 0 })
                    (cw, ch) = Own(n, w, h);
                foreach (var i in n.Children)
                {
                    if (!Takes(i) || n.Proto == null)
                        continue;
                    var s = Measure(i, inW, inH);
                    var c = Of(i);
                    cw = MathF.Max(cw, s.Width + (c.Left ?? 0) + (c.Right ?? 0));
                    ch = MathF.Max(ch, s.Height + (c.Top ?? 0) + (c.Bottom ?? 0));
                }
                break;
        }
        return new(w >= 0 ? w : cw + pad.Left + pad.Right, h >= 0 ? h : MathF.Max(r.Least, ch + pad.Top + pad.Bottom));
    }

    /// <summary>A picture keeps its shape.</summary>
    static (float, float) Own(Node n, float w, float h)
    {
        var own = Pictures.Size(n.Sprite);
        var k =
            w >= 0 ? w / own.Width
            : h >= 0 ? h / own.Height
            : 1;
        return (own.Width * k, own.Height * k);
    }

    static Block Set(Node n, float room, float high)
    {
        var r = Of(n);
        var style = n.Style;
        var size =
            n.LetterSize > 0 ? n.LetterSize
            : r.Letters > 0 ? r.Letters
            : style.Size;
        var lines =
            r.Lines > 0 ? r.Lines
            : high > 0 ? Math.Max(1, (int)(high / (size * style.Line) + .1f))
            : 1;
        var one = r.OneFirst ? Letters.Set(n.Seen ?? n.Text, size, style.Line, room, high, 1, n.BestFit) : null;
        if (one is { Fits: true })
            return one;
        var all = Letters.Set(n.Seen ?? n.Text, size, style.Line, room, high, lines, n.BestFit);
        return all.Fits ? all : one ?? all;
    }

    // ---------------------------------------------------------------- arranging

    /// <summary>Arranges the children of an object whose own size is settled.</summary>
    static void Inside(Node n)
    {
        var r = Of(n);
        n.NeedsLayout = false;
        n._arranged = n._size;
        if (n.IsLabel)
        {
            n.Words = Set(n, n._size.X, r.High.Way == '-' && !n._sized ? -1 : n._size.Y);
            return;
        }
        float w = n._size.X,
            h = n._size.Y;
        var box = n.Box;
        var inner = new SKRect(
            box.Left + r.Pad.Left,
            box.Top + r.Pad.Top,
            box.Right - r.Pad.Right,
            box.Bottom - r.Pad.Bottom
        );
        foreach (var i in n.Children)
            if (!r.Flows || !Takes(i))
            {
                if (!Rests(i))
                    Free(i, Of(i).Free || r.Flows ? box : inner);
            }
        if (r.Tag is "row" or "column")
            Line(n, r, inner, r.Tag == "row");
        else if (r.Tag == "grid")
            Grid(n, r, inner);
    }

    /// <summary>The box is in the coordinates of the parent, y downwards.</summary>
    static void Place(Node i, SKRect box)
    {
        var r = Of(i);
        i.Settle(
            new(box.MidX + r.Nudge.X, -(i.Stands ? box.Bottom : box.MidY) + r.Nudge.Y),
            new(box.Width, box.Height)
        );
        if (i.NeedsLayout || i._arranged != i._size)
            Inside(i);
    }

    /// <summary>A child of a panel: at its place from the middle, or from the edges it names.</summary>
    static void Free(Node i, SKRect room)
    {
        var r = Of(i);
        var at = r.At ?? default;
        float roomW = room.Width - (r.Left ?? 0) - (r.Right ?? 0),
            roomH = room.Height - (r.Top ?? 0) - (r.Bottom ?? 0);
        var s = Measure(i, roomW, roomH);
        var sized = Sized(i, true);
        var w = !sized && (r.Left != null && r.Right != null || Wide(i, r)) ? roomW : s.Width;
        var h = r.Top != null && r.Bottom != null && !Sized(i, false) ? roomH : s.Height;
        if (r.Tag is "row" or "column" && !sized)
            w = MathF.Min(w, roomW); // then its labels give way
        float x =
            r.Left != null ? room.Left + r.Left.Value
            : r.Right != null ? room.Right - r.Right.Value - w
            : room.MidX + at.X - w / 2;
        float y =
            r.Top != null ? room.Top + r.Top.Value
            : r.Bottom != null ? room.Bottom - r.Bottom.Value - h
            : room.MidY - at.Y - (i.Stands ? h : h / 2);
        Place(i, SKRect.Create(x, y, w, h));
    }

    /// <summary>Takes the whole width without being told: a column that stretches its lines, a row that spreads or has something that grows.</summary>
    static bool Wide(Node i, Rules r)
    {
        if (r.At != null || r.Left != null || r.Right != null)
            return false;
        if (r.Tag == "column")
            return r.Align == "stretch";
        if (r.Tag != "row")
            return false;
        if (r.Spread != "")
            return true;
        foreach (var c in i.Children)
            if (Of(c).Grow > 0)
                return true;
        return false;
    }

    static void Line(Node n, Rules r, SKRect room, bool along)
    {
        var items = new List<Node>(n.Children.Count);
        foreach (var i in n.Children)
            if (Takes(i))
                items.Add(i);
        if (items.Count == 0)
            return;
        var size = new SKSize[items.Count];
        float length = along ? room.Width : room.Height,
            across = along ? room.Height : room.Width,
            used = r.GapX * (items.Count - 1),
            grow = 0;
        for (var i = 0; i < items.Count; i++)
        {
            var g = Of(items[i]).Grow;
            grow += g;
            if (g > 0)
                continue;
            size[i] = Measure(items[i], along ? room.Width : across, along ? across : room.Height);
            used += Long(size[i]);
        }
        float kept = 0;
        if (along && grow > 0 && used > length / 2) // a caption beside a long value
            foreach (var i in items)
                if (i.IsLabel && Of(i).Grow > 0)
                    kept += Measure(i, room.Width, across).Width * .74f;
        if (used + kept > length + 1 && along) // labels give way
        {
            float all = 0;
            for (var i = 0; i < items.Count; i++)
                if (Soft(items[i]))
                    all += size[i].Width;
            for (var i = 0; i < items.Count; i++)
                if (Soft(items[i]))
                    size[i].Width = MathF.Max(20, size[i].Width - (used + kept - length) * size[i].Width / all);
            if (all > 0)
                used = length - kept;
        }
        for (var i = 0; i < items.Count; i++)
            if (Of(items[i]).Grow is > 0 and var g)
            {
                var part = MathF.Max(0, length - used) * g / grow;
                var s = Measure(items[i], along ? part : across, along ? across : part);
                size[i] = along ? new(part, s.Height) : new(s.Width, part);
            }
        if (grow > 0)
            used = length;
        var rest = length - used;
        var at =
            (along ? room.Left : room.Top)
            + (
                r.Spread is "middle" ? rest / 2
                : r.Spread is "end" ? rest
                : 0
            );
        var more = r.Spread == "between" && items.Count > 1 ? rest / (items.Count - 1) : 0;
        for (var i = 0; i < items.Count; i++)
        {
            var align = Of(items[i]).Side ?? r.Align;
            var own = along ? size[i].Height : size[i].Width;
            if (align == "stretch" && !Sized(items[i], !along))
                own = across;
            var off =
                align is "middle" ? (across - own) / 2
                : align is "end" ? across - own
                : 0;
            Place(
                items[i],
                along
                    ? SKRect.Create(at, room.Top + off, size[i].Width, own)
                    : SKRect.Create(room.Left + off, at, own, size[i].Height)
            );
            at += Long(size[i]) + r.GapX + more;
        }
        float Long(SKSize s) => along ? s.Width : s.Height;
        static bool Soft(Node i) => i.IsLabel && Of(i).Wide.Way == '-' && Of(i).Grow == 0;
    }

    static void Grid(Node n, Rules r, SKRect room)
    {
        var w = (room.Width - r.GapX * (r.Columns - 1)) / r.Columns;
        var h = r.Cell;
        if (h <= 0)
            foreach (var i in n.Children)
                if (Takes(i))
                    h = MathF.Max(h, Measure(i, w, room.Height).Height);
        var k = 0;
        foreach (var i in n.Children)
        {
            if (!Takes(i))
                continue;
            var s = Measure(i, w, h);
            float x = room.Left + k % r.Columns * (w + r.GapX) + w / 2,
                y = room.Top + k / r.Columns * (h + r.GapY) + h / 2;
            k++;
            float iw = Sized(i, true) ? s.Width : w,
                ih = Sized(i, false) ? s.Height : h;
            Place(i, SKRect.Create(x - iw / 2, y - ih / 2, iw, ih));
        }
    }
}
