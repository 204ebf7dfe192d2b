using System.Globalization;
using System.Numerics;
using System.Text;
using System.Text.RegularExpressions;

namespace Lumora.Tools;

/// <summary>
/// Drawing by points in place of curves. A path may carry one of these attributes, from which its d is written:
///   data-pts  = "x y, x y!, ..."        closed curve through the points; ! makes a corner; a leading ~ leaves it open
///   data-both = the same, and its mirror image
///   data-sym  = "x y, x y!, ..."        left half of a symmetric shape, from top middle to bottom middle
///   data-lock = "x y w, x y w, ..."     a lock of hair along its middle line, w is half its width there (0: a tip)
///   data-pair = the same, and its mirror image
/// Several shapes in one path are divided by |.
/// </summary>
static partial class Outline
{
    readonly record struct Point(Vector2 At, bool Corner)
    {
        public Point Mirrored => this with { At = new(400 - At.X, At.Y) };
    }

    [GeneratedRegex("data-(pts|both|sym|lock|pair)=\"([^\"]*)\"(?: d=\"[^\"]*\")?")]
    private static partial Regex Shape();

    public static string Draw(string picture) =>
        Shape()
            .Replace(
                picture,
                m =>
                    $"data-{m.Groups[1].Value}=\"{m.Groups[2].Value}\" d=\"{Data(m.Groups[1].Value, m.Groups[2].Value)}\""
            );

    static string Data(string kind, string value)
    {
        var b = new StringBuilder();
        foreach (var shape in value.Split('|', StringSplitOptions.TrimEntries))
        {
            var open = shape.StartsWith('~');
            var rows = shape
                .TrimStart('~')
                .Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);
            List<Point> points = kind is "lock" or "pair"
                ? Lock([.. rows.Select(Numbers)])
                : [.. rows.Select(r => new Point(new(Numbers(r)[0], Numbers(r)[1]), r.EndsWith('!')))];
            if (kind == "sym")
                points.AddRange(
                    Enumerable
                        .Reverse(points)
                        .Where(p => MathF.Abs(p.At.X - 200) > .01f)
                        .Select(p => p.Mirrored)
                        .ToList()
                );
            Curve(b, points, !open);
            if (kind is "both" or "pair")
                Curve(b, [.. points.Select(p => p.Mirrored)], !open);
        }
        return b.ToString().TrimEnd();
    }

    static float[] Numbers(string row) =>
        [
            .. row.TrimEnd('!')
                .Split(' ', StringSplitOptions.RemoveEmptyEntries)
                .Select(v => float.Parse(v, CultureInfo.InvariantCulture)),
        ];

    /// <summary>Down one side of the middle line and up the other.</summary>
    static List<Point> Lock(List<float[]> middle)
    {
        List<Point> left = [],
            right = [];
        for (var i = 0; i < middle.Count; i++)
        {
            float[] before = middle[Math.Max(0, i - 1)],
                after = middle[Math.Min(middle.Count - 1, i + 1)],
                here = middle[i];
            var at = new Vector2(here[0], here[1]);
            var wide = here[2];
            if (wide == 0)
            {
                left.Add(new(at, true));
                continue;
            }
            var way = Unit(new(after[0] - before[0], after[1] - before[1]));
            var side = new Vector2(-way.Y, way.X) * wide;
            var end = i == 0 || i == middle.Count - 1;
            left.Add(new(at + side, end));
            right.Add(new(at - side, end));
        }
        right.Reverse();
        return [.. left, .. right];
    }

    /// <summary>A smooth curve through the points, with corners where they are marked.</summary>
    static void Curve(StringBuilder b, List<Point> points, bool closed)
    {
        var n = points.Count;
        var last = closed ? n : n - 1;
        b.Append('M').Append(Text(points[0].At));
        Point At(int i) => closed ? points[(i % n + n) % n] : points[Math.Clamp(i, 0, n - 1)];
        Vector2 Way(int i) =>
            At(i).Corner || !closed && (i == 0 || i == n - 1)
                ? default
                : Unit(Unit(At(i + 1).At - At(i).At) + Unit(At(i).At - At(i - 1).At));
        for (var i = 0; i < last; i++)
        {
            Vector2 from = At(i).At,
                to = At(i + 1).At,
                leaves = Way(i),
                comes = Way(i + 1);
            var reach = (to - from).Length() * .36f;
            if (leaves == default && comes == default)
            {
                b.Append(" L").Append(Text(to));
                continue;
            }
            Vector2 first = from + leaves * reach,
                second = to - comes * reach;
            if (leaves == default)
                first = from + (second - from) * .45f;
            if (comes == default)
                second = to + (first - to) * .45f;
            b.Append(" C").Append(Text(first)).Append(' ').Append(Text(second)).Append(' ').Append(Text(to));
        }
        b.Append(closed ? " Z " : " ");
    }

    static Vector2 Unit(Vector2 v) => v.Length() < 1e-4f ? default : v / v.Length();

    static string Text(Vector2 p) =>
        string.Create(CultureInfo.InvariantCulture, $"{MathF.Round(p.X, 1):0.#} {MathF.Round(p.Y, 1):0.#}");
}
