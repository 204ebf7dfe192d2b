using System.Text;
using SkiaSharp;
using SkiaSharp.HarfBuzz;

namespace Lumora.Stage;

/// <summary>A text, broken into lines at one size, ready to be drawn.</summary>
public sealed class Block
{
    public readonly record struct Line(string Text, float Width);

    public required IReadOnlyList<Line> Lines { get; init; }
    public required float Size { get; init; }

    /// <summary>From one line to the next.</summary>
    public required float Step { get; init; }

    /// <summary>Letters of a text that is too long are made narrower.</summary>
    public float Squeeze { get; init; } = 1;

    /// <summary>False: something had to be left out, or runs over the edge.</summary>
    public bool Fits { get; init; } = true;
    public float Width { get; init; }
    public float Height => Lines.Count * Step;

    internal (SKTextBlob Blob, float X, float Y)[]? Drawn;
}

/// <summary>
/// Sets texts: the face goes by script, a long text shrinks first and then takes another line. Every text is shaped
/// once.
/// </summary>
public static class Letters
{
    const float Unit = 100;

    /// <summary>Letters get no narrower than this; those of a number that has several lines still do.</summary>
    const float Narrowest = .75f;
    const float LeastOfNumbers = .65f;

    /// <summary>A piece of text in its faces at the size of 100.</summary>
    sealed record Shape(float Width, IReadOnlyList<Run> Runs);

    /// <param name="Scale">Smaller than 1 for the sign behind an amount.</param>
    sealed record Run(SKTypeface Face, ushort[] Glyphs, SKPoint[] Places, float Scale);

    static readonly SKTypeface s_jua = Open("Jua_400Regular"),
        s_round = Open("ChironGoRoundTC_700Bold"),
        s_mali = Open("Mali_700Bold");
    static readonly Dictionary<FaceOrder, SKTypeface[]> s_faces = new()
    {
        [FaceOrder.Latin] = [s_jua, s_round, s_mali],
        [FaceOrder.Thai] = [s_jua, s_mali, s_round],
        [FaceOrder.Han] = [s_round, s_mali],
    };
    static readonly Dictionary<SKTypeface, SKShaper> s_shapers = [];
    static readonly Dictionary<SKTypeface, SKFont> s_fonts = [];
    static readonly Dictionary<(SKTypeface, bool), float> s_middles = [];
    static readonly Dictionary<(FaceOrder, bool LowStops), Dictionary<string, Shape>> s_shapes = [];
    static readonly Dictionary<(string, float, float, float, float, int, int), Block> s_blocks = [];

    /// <summary>In place of a font that is missing or broken stands that of the system, if it has one.</summary>
    internal static SKTypeface Open(string name)
    {
        if (Resources.Find("fonts/" + name, ".ttf") is { } file && SKTypeface.FromFile(file) is { } face)
            return face;
        Log.Error("Letters", "no font " + name);
        return SKTypeface.Default;
    }

    static readonly HashSet<uint> s_stops = [.. "、。，．".Select(c => (uint)Font(s_round).GetGlyph(c))];

    /// <summary>The round face looks larger than the first one at the same size, and so do Thai marks.</summary>
    static float Scale(SKTypeface f) => f == s_jua ? 1 : .92f;

    static SKFont Font(SKTypeface face) => s_fonts.TryGetValue(face, out var f) ? f : s_fonts[face] = Font(face, Unit);

    static SKFont Font(SKTypeface face, float size) =>
        new(face, size * Scale(face))
        {
            Edging = SKFontEdging.Antialias,
            Subpixel = true,
            Hinting = SKFontHinting.None,
            LinearMetrics = true,
        };

    static SKTypeface Face(int rune)
    {
        // the first face's comma has so short a tail that it reads as a full stop at the size of play
        if (rune == ',')
            return s_round;

        var faces = s_faces[Writing.Current.Faces];
        foreach (var f in faces)
            if (Font(f).ContainsGlyph(rune))
                return f;
        return faces[0];
    }

    /// <summary>Characters that no face has. A blank needs none.</summary>
    public static string Missing(string text) =>
        string.Concat(
            text.EnumerateRunes()
                .Where(r =>
                    !Rune.IsWhiteSpace(r)
                    && r.Value is not (>= 0x200B and <= 0x200D)
                    && !s_faces[Writing.Current.Faces].Any(f => Font(f).ContainsGlyph(r.Value))
                )
        );

    static Shape Shaped(string text)
    {
        var writing = Writing.Current;
        if (!s_shapes.TryGetValue((writing.Faces, writing.LowStops), out var all))
            all = s_shapes[(writing.Faces, writing.LowStops)] = [];
        if (all.TryGetValue(text, out var known))
            return known;
        var runs = new List<Run>();
        float x = 0;
        var start = 0;
        SKTypeface? now = null;
        for (var i = 0; i < text.Length; )
        {
            if (AmountSign.At(text, i) is { } sign)
            {
                Finish(i);
                x += sign.Gap * Unit;
                Shape(text.Substring(i, 1), Face(text[i]), sign.Scale);
                start = ++i;
                now = null;
                continue;
            }
            var pair = char.IsSurrogatePair(text, i);
            var rune = pair ? char.ConvertToUtf32(text, i) : text[i];
            var face = rune is ' ' or 0x200B or 0x200D or >= 0xFE00 and <= 0xFE0F ? now ?? Face(' ') : Face(rune);
            if (now != null && face != now)
                Finish(i);
            now = face;
            i += pair ? 2 : 1;
        }
        Finish(text.Length);
        if (all.Count > 6000)
            all.Clear();
        return all[text] = new(x, runs);

        void Finish(int end)
        {
            if (now != null)
                Shape(text[start..end], now, 1);
            start = end;
        }

        void Shape(string part, SKTypeface face, float scale)
        {
            if (!s_shapers.TryGetValue(face, out var shaper))
                s_shapers[face] = shaper = new(face);
            var r = shaper.Shape(part, Font(face));
            var places = new SKPoint[r.Points.Length];
            for (var i = 0; i < places.Length; i++)
                places[i] = new(r.Points[i].X * scale + x, r.Points[i].Y * scale);
            if (Writing.Current.LowStops && face == s_round)
                for (var i = 0; i < places.Length; i++)
                    if (s_stops.Contains(r.Codepoints[i]))
                        places[i].Offset(-.27f * Unit, .25f * Unit);
            runs.Add(new(face, Array.ConvertAll(r.Codepoints, c => (ushort)c), places, scale));
            x += r.Width * scale;
        }
    }

    public static float Width(string text, float size) => text == "" ? 0 : Shaped(text).Width * size / Unit;

    // ---------------------------------------------------------------- lines

    /// <summary>
    /// Breaks at blanks, at zero-width spaces, after commas in a list, and between Chinese and Japanese signs; if there
    /// is room, not in a name in quotes, not in a Chinese word, and in Japanese only where a phrase ends. A colon stays
    /// with what is before it.
    /// </summary>
    static List<string> Pieces(string line, bool whole)
    {
        var list = new List<string>();
        var start = 0;
        const string never = " を、。，．！？」』）…ー・!?,.)っゃゅょッャュョ々：；:;％%\u00A0";
        for (var i = 1; i < line.Length; i++)
        {
            if (whole && (Phrases.IsInName(line, i) || Writing.Current.KeepsWords && Phrases.IsInWord(line, i)))
                continue;

            char a = line[i - 1],
                b = line[i]; // a number keeps its unit
            var wide =
                (Wide(a) || Wide(b))
                && !never.Contains(b)
                && a is not ('「' or '『' or '（' or '\u00A0')
                && !char.IsDigit(a)
                && !char.IsLowSurrogate(b);
            if (whole && Writing.Current.KeepsPhrases)
                wide = (wide || b == '…') && Phrases.EndsBefore(line, i);
            var isThaiUnit = a == ' ' && i > 1 && char.IsDigit(line[i - 2]) && b is >= '\u0E00' and < '\u0E80';
            var isListed = a == ',' && char.IsLetter(b) || a == '・'; // names without blanks between them
            if (a is ' ' or '\u200B' && b is not (' ' or '\u200B' or ':') && !isThaiUnit || isListed || wide)
            {
                list.Add(line[start..i]);
                start = i;
            }
        }
        list.Add(line[start..]);
        return list;
        static bool Wide(char c) => c is >= '\u3000' and < '\uAC00' or > '\uFF00';
    }

    /// <summary>
    /// The pieces of every paragraph with their widths at the size of 100, with and without the blank at their end.
    /// </summary>
    static List<List<(string Text, float Width, float Bare)>> Measured(string text, bool whole) =>
        [
            .. text.Split('\n')
                .Select(p =>
                    Pieces(p, whole).Select(s => (s, Width(s, Unit), Width(s.TrimEnd(' ', '\u200B'), Unit))).ToList()
                ),
        ];

    /// <summary>A phrase that no line can hold may end anywhere; the others stay whole.</summary>
    static void CutLongPhrases(List<(string Text, float Width, float Bare)> pieces, float longest)
    {
        for (var i = pieces.Count - 1; i >= 0; i--)
        {
            if (pieces[i].Bare <= longest)
                continue;

            var parts = Measured(pieces[i].Text, false)[0];
            pieces.RemoveAt(i);
            pieces.InsertRange(i, parts);
        }
    }

    /// <summary>The same paragraph in longer pieces: lines had better end at a pause.</summary>
    static List<(string Text, float Width, float Bare)> AtPauses(List<(string Text, float Width, float Bare)> pieces)
    {
        var list = new List<(string Text, float Width, float Bare)>();
        foreach (var piece in pieces)
            if (list is [.., var last] && !Phrases.IsPauseAfter(last.Text, piece.Text))
                list[^1] = (last.Text + piece.Text, last.Width + piece.Width, last.Width + piece.Bare);
            else
                list.Add(piece);

        return list;
    }

    static (int Count, float Width) Break(
        List<List<(string Text, float Width, float Bare)>> text,
        float room,
        List<Block.Line>? lines = null
    )
    {
        var count = 0;
        var widest = 0f;
        foreach (var paragraph in text)
        {
            float now = 0,
                bare = 0;
            var start = 0;
            for (var i = 0; i < paragraph.Count; i++)
            {
                if (i > start && now + paragraph[i].Bare > room)
                {
                    End(i, false);
                    start = i;
                    now = 0;
                }
                bare = now + paragraph[i].Bare;
                now += paragraph[i].Width;
            }
            End(paragraph.Count, true);
            void End(int end, bool last)
            {
                count++;
                widest = MathF.Max(widest, last ? now : bare);
                if (lines == null)
                    return;
                var s = string.Concat(paragraph.Skip(start).Take(end - start).Select(p => p.Text))
                    .Replace("\u200B", "");
                lines.Add(new(last ? s : s.TrimEnd(' '), last ? now : bare));
            }
        }
        return (count, widest);
    }

    /// <summary>
    /// Long texts: smaller first, down to three quarters; then a text of one line gets narrower letters, down to three
    /// quarters again, and at last ends in three dots. A text of several lines takes one line more, or narrower letters
    /// where its box has no room for that; there a word that is longer than the line ends in dots. Numbers are never cut.
    /// </summary>
    public static Block Set(string text, float size, float line, float room, float high = -1, int lines = 1)
    {
        if (room <= 0)
            room = 9999;
        var key = (text, size, line, room, high, lines, Texts.Language);
        if (s_blocks.TryGetValue(key, out var known))
            return known;
        if (s_blocks.Count > 3000)
            s_blocks.Clear();
        var isOne = lines == 1 && !text.Contains('\n');
        return s_blocks[key] = isOne
            ? One(text.Replace("\u200B", ""), size, line, room)
            : Many(text, size, line, room, high, lines);
    }

    static Block One(string text, float size, float line, float room)
    {
        float full = Width(text, size),
            least = Least(size),
            k = full <= room ? size : MathF.Max(least, size * room / full),
            wide = Width(text, k);
        var squeeze = wide <= room + .5f ? 1 : MathF.Max(Narrowest, room / wide);
        var fits = wide * squeeze <= room + 1;
        if (!fits && IsNumber(text))
        {
            k *= room / (wide * squeeze);
            wide = Width(text, k);
            fits = true;
        }
        if (!fits)
        {
            text = Shorten(text, k, room / squeeze);
            wide = Width(text, k);
        }
        return new()
        {
            Lines = [new(text, wide * squeeze)],
            Size = k,
            Step = k * line,
            Width = wide * squeeze,
            Squeeze = squeeze,
            Fits = fits,
        };
    }

    /// <summary>It is never cut, whatever signs the country sets into it.</summary>
    static bool IsNumber(string text) => text.All(c => char.IsDigit(c) || ".,-+/%:−’\u00A0\u202F".Contains(c));

    /// <summary>The longest beginning that leaves room for three dots.</summary>
    static string Shorten(string text, float size, float room)
    {
        int low = 0,
            high = text.Length - 1;
        while (low < high)
        {
            var mid = (low + high + 1) / 2;
            if (Width(Cut(mid), size) <= room + 1)
                low = mid;
            else
                high = mid - 1;
        }
        return Cut(low);

        string Cut(int n) => text[..(n > 0 && char.IsHighSurrogate(text[n - 1]) ? n - 1 : n)].TrimEnd() + "...";
    }

    static float Least(float size) => MathF.Max(size * .74f, MathF.Min(size, 38));

    static Block Many(string text, float size, float line, float room, float high, int lines)
    {
        if (text.Any(c => c is >= '\u0E00' and < '\u0E80'))
            line = MathF.Max(line, 1.36f); // Thai has marks above and below
        var k = size;
        var least = Least(size);
        var pieces = Measured(text, true);
        foreach (var paragraph in pieces)
            CutLongPhrases(paragraph, room * Unit / least);
        int count;
        float wide;
        bool good;
        lines = Math.Max(lines, pieces.Count);
        for (; ; k = MathF.Max(least, k - 2))
        {
            (count, wide) = Break(pieces, room * Unit / k);
            wide *= k / Unit;
            good = count <= lines && wide <= room + 1 && (high <= 0 || count * k * line <= high + 2);
            if (good || k <= least)
                break;
        }
        var squeeze = 1f;
        // No room for one line more, or a long word: narrower letters.
        if (!good && (high > 0 || wide > room + 1))
            for (
                float s = .97f,
                    narrowest = char.IsDigit(text.FirstOrDefault(char.IsLetterOrDigit)) ? LeastOfNumbers : Narrowest;
                s >= narrowest && !good;
                s -= .02f
            )
            {
                var (n, w) = Break(pieces, room * Unit / k / s);
                good = n <= lines && w * k * s / Unit <= room + 1 && (high <= 0 || n * k * line <= high + 2);
                if (good)
                {
                    squeeze = s;
                    count = n;
                    wide = w * k / Unit;
                }
            }
        var set = new List<Block.Line>();
        var isWordTooLong = !good && pieces.SelectMany(p => p).Any(p => p.Bare * k / Unit > room + 1);
        if (isWordTooLong)
            squeeze = Narrowest;

        var scale = k / Unit * squeeze;
        wide = 0;
        foreach (var paragraph in pieces)
        {
            List<List<(string, float, float)>> one = [paragraph];
            var use = room / scale;
            var (rows, widest) = Break(one, use);
            if (rows > 1)
            {
                List<List<(string, float, float)>> pauses = [AtPauses(paragraph)];
                var (pausedRows, pausedWidest) = Break(pauses, use);
                if (pausedRows == rows && pausedWidest <= use)
                    (one, widest) = (pauses, pausedWidest);

                // Lines of about the same length.
                float low = widest * .5f,
                    top = widest + .5f;
                for (var i = 0; i < 7; i++)
                {
                    var mid = (low + top) / 2;
                    var (n, w) = Break(one, mid);
                    if (n > rows || w > mid + 1)
                        low = mid;
                    else
                        top = mid;
                }
                if (Break(one, top).Count == rows)
                    use = top;
            }
            wide = MathF.Max(wide, Break(one, use, set).Width * scale);
        }
        if (isWordTooLong)
        {
            set = [.. set.Select(l => l.Width * scale <= room + 1 || IsNumber(l.Text) ? l : Shortened(l.Text))];
            wide = set.Max(l => l.Width) * scale;
        }

        var fits = good || !isWordTooLong && high > 0 && count * k * line <= high + 2 && wide <= room + 1;
        return new()
        {
            Lines = [.. set.Select(l => l with { Width = l.Width * scale })],
            Size = k,
            Step = k * line,
            Width = wide,
            Squeeze = squeeze,
            Fits = fits,
        };

        Block.Line Shortened(string line)
        {
            var beginning = Shorten(line, Unit, room / scale);
            return new(beginning, Width(beginning, Unit));
        }
    }

    // ---------------------------------------------------------------- drawing

    /// <summary>
    /// How far the baseline lies below the middle of a line, as a part of the size: the middle is that of capitals or
    /// signs.
    /// </summary>
    static float Middle(SKTypeface face, bool signs)
    {
        if (s_middles.TryGetValue((face, signs), out var m))
            return m;
        Font(face)
            .MeasureText(
                signs
                    ? face == s_jua
                        ? "한"
                        : "国"
                    : "Hx0",
                out var box
            );
        return s_middles[(face, signs)] = -box.MidY / Unit;
    }

    /// <summary>
    /// Thai has marks above and below its letters, and a line of its own has them in its middle: so far down it goes, as
    /// a part of the size.
    /// </summary>
    static float Sink(string line)
    {
        const float ForMarkAbove = .05f;
        const float ForTwoAbove = .13f;
        const float ForVowelBelow = -.08f;

        static bool IsBelow(char c) => c is >= '\u0E38' and <= '\u0E3A';
        static bool IsVowelAbove(char c) => c is '\u0E31' or (>= '\u0E34' and <= '\u0E37');
        static bool IsTone(char c) => c is >= '\u0E47' and <= '\u0E4E';

        // The ring of "am" stands above as well, beneath the tone that is written before it.
        static bool AreStacked(char first, char second) =>
            IsVowelAbove(first) && IsTone(second) || IsTone(first) && second == '\u0E33';

        if (line.Zip(line.Skip(1)).Any(pair => AreStacked(pair.First, pair.Second)))
            return ForTwoAbove;

        if (line.Any(IsBelow))
            return ForVowelBelow;

        return line.Any(c => IsVowelAbove(c) || IsTone(c)) ? ForMarkAbove : 0;
    }

    static (SKTextBlob, float, float)[] Glyphs(Block block)
    {
        var all = new List<(SKTextBlob, float, float)>();
        var k = block.Size / Unit;
        var y = -block.Height / 2;
        if (block.Lines.Count == 1)
            y += block.Size * Sink(block.Lines[0].Text);

        foreach (var line in block.Lines)
        {
            if (line.Text != "")
            {
                var shape = Shaped(line.Text);
                var face = Face(line.Text[0]);
                var signs = face != s_mali && line.Text.Any(c => c is >= '\u1100' and < '\uFF00');
                using var build = new SKTextBlobBuilder();
                foreach (var (f, glyphs, places, scale) in shape.Runs)
                {
                    if (glyphs.Length == 0)
                        continue;
                    using var font = Font(f, block.Size * scale);
                    var run = build.AllocatePositionedRun(font, glyphs.Length);
                    glyphs.CopyTo(run.Glyphs);
                    var to = run.Positions;
                    for (var i = 0; i < places.Length; i++)
                        to[i] = new(places[i].X * k, places[i].Y * k);
                }
                if (build.Build() is { } blob)
                    all.Add((blob, line.Width, y + block.Step / 2 + block.Size * Middle(face, signs)));
            }
            y += block.Step;
        }
        return [.. all];
    }

    static readonly SKPaint s_paint = new() { IsAntialias = true, StrokeJoin = SKStrokeJoin.Round };

    /// <summary>Draws a block into a box: at its left edge, in the middle or at its right one.</summary>
    public static void Draw(
        SKCanvas c,
        Block block,
        TextStyle style,
        SKColor colour,
        SKRect box,
        char align,
        float alpha = 1
    )
    {
        var p = s_paint;
        foreach (var (blob, width, base_) in block.Drawn ??= Glyphs(block))
        {
            float x = align switch
                {
                    'l' or 's' => box.Left,
                    'r' or 'e' => box.Right - width,
                    _ => box.MidX - width / 2,
                },
                y = box.MidY + base_;
            if (block.Squeeze != 1)
            {
                c.Save();
                c.Translate(x, 0);
                c.Scale(block.Squeeze, 1);
                x = 0;
            }
            if (style.Drop is { } drop)
            {
                if (style.Edge != null)
                    Wide();
                p.Color = drop.Faded(alpha);
                c.DrawText(blob, x, y + style.DropDepth, p);
            }
            if (style.Edge is { } edge)
            {
                Wide();
                p.Color = edge.Faded(alpha);
                c.DrawText(blob, x, y, p);
            }
            p.Style = SKPaintStyle.Fill;
            p.Color = colour.Faded(alpha);
            c.DrawText(blob, x, y, p);
            if (block.Squeeze != 1)
                c.Restore();
        }
        void Wide()
        {
            p.Style = SKPaintStyle.StrokeAndFill;
            p.StrokeWidth = style.EdgeWidth * 2;
        }
    }
}
