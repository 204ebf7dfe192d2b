using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// Gives every object its place and size. In a panel things stand free: at="x y" from its middle (y up), or left right
/// top bottom from its edges. A row, column or grid lines its children up: gap, pad, align (across), spread (along),
/// grow. Only what has changed is arranged anew; what the game has placed or sized itself stays so.
/// </summary>
public static class Layout
{
    /// <summary>A figure's width for each unit of its height.</summary>
    const float FigureWidth = .52f;

    /// <summary>The share of its width that a growing caption keeps beside a long value.</summary>
    const float CaptionShare = .74f;

    /// <summary>No label gives way further.</summary>
    const float NarrowestLabel = 20;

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

        // A parent asks twice: how much it needs itself, and when it lines up its children.
        var room = new SKSize(roomW, roomH);
        if (n._measured > 0 && n._room == room)
            return n._need;
        if (n._measured > 1 && n._room2 == room)
            return n._need2;
        n._room2 = n._room;
        n._need2 = n._need;
        n._need = Need(n, roomW, roomH);
        n._room = room;
        n._measured = Math.Min(2, n._measured + 1);
        return n._need;
    }

    static SKSize Need(Node n, float roomW, float roomH)
    {
        var r = Of(n);
        roomW = MathF.Min(roomW, r.Most);
        float w = n._sized ? n._size.X : r.Wide.Of(roomW),
            h = n._sized ? n._size.Y : r.High.Of(roomH);
        var pad = r.Pad;
        if (n.IsLabel)
        {
            var b = Set(n, w >= 0 ? w : roomW, h);
            n.Widest = n.Seen == null ? 0 : MathF.Max(n.Widest, b.Width);
            var wide = MathF.Max(b.Width, MathF.Min(n.Widest, roomW));
            return new(w >= 0 ? w : wide, h >= 0 ? h : b.Height);
        }
        if (w >= 0 && h >= 0)
            return new(w, h);

        var room = new SKSize((w >= 0 ? w : roomW) - pad.Left - pad.Right, (h >= 0 ? h : roomH) - pad.Top - pad.Bottom);
        var content = r.Tag switch
        {
            "picture" => PictureNeed(n, w, h),
            "figure" => FigureNeed(h >= 0 ? h : r.Tall),
            "row" or "column" => LineNeed(n, r, room),
            "grid" => GridNeed(n, r, room),
            _ when n.Proto != null => PanelNeed(n, room),
            _ when n.Sprite is { Length: > 0 } => PictureNeed(n, w, h),
            _ => SKSize.Empty,
        };
        return new(
            w >= 0 ? w : content.Width + pad.Left + pad.Right,
            h >= 0 ? h : MathF.Max(r.Least, content.Height + pad.Top + pad.Bottom)
        );
    }

    /// <summary>A picture keeps its shape. A length below 0 is not given.</summary>
    static SKSize PictureNeed(Node picture, float wide, float high)
    {
        var own = Pictures.Size(picture.Sprite);
        var scale = 1f;
        if (wide >= 0)
            scale = wide / own.Width;
        else if (high >= 0)
            scale = high / own.Height;

        return new(own.Width * scale, own.Height * scale);
    }

    static SKSize FigureNeed(float high) => new(high * FigureWidth, high);

    static SKSize LineNeed(Node line, Rules rules, SKSize room)
    {
        var isRow = rules.Tag == "row";
        var need = SKSize.Empty;
        var gap = 0f;
        foreach (var child in line.Children)
        {
            if (!Takes(child))
                continue;

            if (isRow)
            {
                var size = Measure(child, room.Width - need.Width, room.Height);
                need = new(need.Width + (size.Width + gap), MathF.Max(need.Height, size.Height));
            }
            else
            {
                var size = Measure(child, room.Width, room.Height - need.Height);
                need = new(MathF.Max(need.Width, size.Width), need.Height + (size.Height + gap));
            }

            gap = rules.GapX;
        }

        return need;
    }

    static SKSize GridNeed(Node grid, Rules rules, SKSize room)
    {
        var cell = Cell(grid, rules, room);
        var rows = (grid.Children.Count(Takes) + rules.Columns - 1) / rules.Columns;
        return new(room.Width, rows * cell.Height + Math.Max(0, rows - 1) * rules.GapY);
    }

    /// <summary>The cells of a grid are as high as the template says, or as the highest child.</summary>
    static SKSize Cell(Node grid, Rules rules, SKSize room)
    {
        var cell = new SKSize((room.Width - rules.GapX * (rules.Columns - 1)) / rules.Columns, rules.Cell);
        if (rules.Cell > 0)
            return cell;

        foreach (var child in grid.Children)
        {
            if (Takes(child))
                cell.Height = MathF.Max(cell.Height, Measure(child, cell.Width, room.Height).Height);
        }

        return cell;
    }

    static SKSize PanelNeed(Node panel, SKSize room)
    {
        var need = SKSize.Empty;
        foreach (var child in panel.Children)
        {
            if (!Takes(child))
                continue;

            var size = Measure(child, room.Width, room.Height);
            var rules = Of(child);
            need.Width = MathF.Max(need.Width, size.Width + (rules.Left ?? 0) + (rules.Right ?? 0));
            need.Height = MathF.Max(need.Height, size.Height + (rules.Top ?? 0) + (rules.Bottom ?? 0));
        }

        return need;
    }

    static float LetterSize(Node label, Rules rules)
    {
        if (label.LetterSize > 0)
            return label.LetterSize;

        return rules.Letters > 0 ? rules.Letters : label.Style.Size;
    }

    static Block Set(Node n, float room, float high)
    {
        var r = Of(n);
        var style = n.Style;
        var size = LetterSize(n, r);
        var linesThatFit = high > 0 ? Math.Max(1, (int)(high / (size * style.Line) + .1f)) : 1;
        var lines = r.Lines > 0 ? r.Lines : linesThatFit;

        var words = n.Seen ?? n.Text;
        var one = r.OneFirst ? Letters.Set(words, size, style.Line, room, high, 1) : null;
        if (one is { Fits: true })
            return one;
        var all = Letters.Set(words, size, style.Line, room, high, lines);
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

        var box = n.Box;
        var inner = new SKRect(
            box.Left + r.Pad.Left,
            box.Top + r.Pad.Top,
            box.Right - r.Pad.Right,
            box.Bottom - r.Pad.Bottom
        );
        foreach (var i in n.Children)
        {
            var isLinedUp = r.Flows && Takes(i);
            if (!isLinedUp && !Rests(i))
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
        var isInPoint = room.Width <= 0; // a point has no edges to keep to
        if (r.Tag is "row" or "column" && !sized && !isInPoint)
            w = MathF.Min(w, roomW); // then its labels give way

        // The left edge goes before the right one, the top before the bottom, and each before the middle.
        var x = (room.Left + r.Left) ?? (room.Right - r.Right - w) ?? (room.MidX + at.X - w / 2);
        var y = (room.Top + r.Top) ?? (room.Bottom - r.Bottom - h) ?? (room.MidY - at.Y - (i.Stands ? h : h / 2));
        Place(i, SKRect.Create(x, y, w, h));
    }

    /// <summary>
    /// Takes the whole width without being told: a column that stretches its lines, a row that spreads or has something
    /// that grows.
    /// </summary>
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

        if (along)
        {
            var kept = grow > 0 && used > length / 2 ? KeptForCaptions(items, room) : 0;
            if (used + kept > length + 1 && Squeeze(items, size, by: used + kept - length))
                used = length - kept;
        }

        for (var i = 0; i < items.Count; i++)
        {
            var share = Of(items[i]).Grow;
            if (share <= 0)
                continue;

            var part = MathF.Max(0, length - used) * share / grow;
            var need = Measure(items[i], along ? part : across, along ? across : part);
            size[i] = along ? new(part, need.Height) : new(need.Width, part);
        }

        if (grow > 0)
            used = length;
        var rest = length - used;
        var at = (along ? room.Left : room.Top) + Offset(r.Spread, rest);
        var more = r.Spread == "between" && items.Count > 1 ? rest / (items.Count - 1) : 0;
        for (var i = 0; i < items.Count; i++)
        {
            var align = Of(items[i]).Side ?? r.Align;
            var own = along ? size[i].Height : size[i].Width;
            if (align == "stretch" && !Sized(items[i], !along))
                own = across;
            var off = Offset(align, across - own);
            Place(
                items[i],
                along
                    ? SKRect.Create(at, room.Top + off, size[i].Width, own)
                    : SKRect.Create(room.Left + off, at, own, size[i].Height)
            );
            at += Long(size[i]) + r.GapX + more;
        }
        float Long(SKSize s) => along ? s.Width : s.Height;
    }

    /// <summary>How much of the spare room lies before a thing that is aligned so.</summary>
    static float Offset(string align, float spare) =>
        align switch
        {
            "middle" => spare / 2,
            "end" => spare,
            _ => 0,
        };

    /// <summary>The width that the growing labels of a row keep beside a long value.</summary>
    static float KeptForCaptions(List<Node> items, SKRect room)
    {
        var kept = 0f;
        foreach (var item in items)
        {
            if (item.IsLabel && Of(item).Grow > 0)
                kept += Measure(item, room.Width, room.Height).Width * CaptionShare;
        }

        return kept;
    }

    /// <summary>The labels of a row that is too long give way, each by its share. False when there are none.</summary>
    static bool Squeeze(List<Node> items, SKSize[] size, float by)
    {
        static bool GivesWay(Node item) => item.IsLabel && Of(item).Wide.Way == '-' && Of(item).Grow == 0;

        var all = 0f;
        for (var i = 0; i < items.Count; i++)
        {
            if (GivesWay(items[i]))
                all += size[i].Width;
        }

        for (var i = 0; i < items.Count; i++)
        {
            if (GivesWay(items[i]))
                size[i].Width = MathF.Max(NarrowestLabel, size[i].Width - by * size[i].Width / all);
        }

        return all > 0;
    }

    static void Grid(Node n, Rules r, SKRect room)
    {
        var cell = Cell(n, r, room.Size);
        var w = cell.Width;
        var h = cell.Height;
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
