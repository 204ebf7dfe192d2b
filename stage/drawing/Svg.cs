/*
 * Turns the text of a vector picture into a tree of shapes and draws it. The constructor goes
 * through the XML once, forwards only: root attributes go to Notes, and Read takes each element
 * below with all that it holds. Whatever has an id is also kept in Shapes or Gradients, so that
 * others can name it, before or after it in the text. Draw fits the view box into the stated size
 * and hands the layers to an SvgPainter, together with this object for looking up names.
 */
using System.Globalization;
using System.Xml;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// A path or a group of a vector picture. What it does not say itself, it has from the group around it.
/// </summary>
sealed class Shape
{
    /// <summary>
    /// Null means that the element has no such attribute, which is not the same as a stated value
    /// such as "none".
    /// </summary>
    public string? Fill,
        Stroke,
        Cap,
        Join;
    public float? Width,
        Miter,
        FillAlpha,
        StrokeAlpha;
    public float[]? Dash;
    /// <summary>
    /// Not nullable like the numbers above: a shape without an opacity counts as 1.
    /// </summary>
    public float Alpha = 1;
    public SKMatrix? Move;
    public SKPath? Path;

    /// <summary>The names of another shape to draw, and of one outside which nothing is seen.</summary>
    public string? Use,
        Clip;

    /// <summary>How it moves by itself, in people's parts.</summary>
    public string? Motion;
    public readonly List<Shape> Inside = [];
}

/// <summary>
/// At holds centre x, centre y and radius when Round, else the start and end points as x1, y1, x2,
/// y2. Boxed is true unless the gradient says userSpaceOnUse. Stops is filled after the record is
/// made.
/// </summary>
sealed record Gradient(
    bool Round,
    bool Boxed,
    float[] At,
    SKMatrix Move,
    List<(float Offset, string Colour, float Alpha)> Stops
);

/// <summary>
/// A vector picture: paths, rectangles, circles and ellipses in groups, plain colours and gradients, clips, uses. That
/// is all that our pictures are made of, and it takes a tenth of the time of a reader for the whole language.
/// </summary>
sealed class Svg
{
    /// <summary>What is drawn, from back to front; in people's parts each group is a layer with a name.</summary>
    public readonly List<(string Name, Shape Shape)> Layers = [];

    /// <summary>Attributes of the root element.</summary>
    public readonly Dictionary<string, string> Notes = [];
    /// <summary>
    /// By id, from any depth, including what lies in defs and is in no layer. A later shape with
    /// the same id replaces the earlier one.
    /// </summary>
    public readonly Dictionary<string, Shape> Shapes = [];
    public readonly Dictionary<string, Gradient> Gradients = [];

    static readonly XmlReaderSettings s_settings = new()
    {
        IgnoreComments = true,
        IgnoreWhitespace = true,
        CheckCharacters = false,
    };

    public Svg(string text)
    {
        using var x = XmlReader.Create(new StringReader(text), s_settings);
        x.MoveToContent();
        while (x.MoveToNextAttribute())
            Notes[x.Name] = x.Value;
        while (x.Read())
            if (x.NodeType == XmlNodeType.Element && x.Depth == 1)
            {
                // Asked for before Read, which moves the reader on to the end of this element.
                var name = x.GetAttribute("id") ?? "";
                if (Read(x) is { } shape)
                    Layers.Add((name, shape));
            }
    }

    /// <summary>Draws the whole picture from the upper left corner, in units of the size that it names.</summary>
    public void Draw(SKCanvas canvas)
    {
        float wide = Number(Notes["width"]),
            high = Number(Notes["height"]);
        var view = Notes.TryGetValue("viewBox", out var v) ? Numbers(v) : [0, 0, wide, high];
        canvas.Save();
        if (Notes.GetValueOrDefault("overflow") != "visible")
            canvas.ClipRect(new(0, 0, wide, high));
        // One scale for both directions keeps the proportions, and what is left over is shared
        // between both sides. A view box of 50 by 100 in a picture of 200 by 100 gives min(4, 1) =
        // 1 and a shift of 75 to the right.
        var scale = MathF.Min(wide / view[2], high / view[3]);
        canvas.Translate((wide - view[2] * scale) / 2, (high - view[3] * scale) / 2);
        canvas.Scale(scale);
        canvas.Translate(-view[0], -view[1]);
        var painter = new SvgPainter(canvas, this);
        foreach (var (_, shape) in Layers)
            painter.Draw(shape);
        canvas.Restore();
    }

    /// <summary>Reads the element that the reader stands on. Null: it is only drawn where something names it.</summary>
    Shape? Read(XmlReader x)
    {
        var kind = x.Name;
        // Name, depth and emptiness are taken before the walk through the attributes, because on
        // an attribute the reader answers for that attribute and lies one level deeper.
        var depth = x.Depth;
        var isEmpty = x.IsEmptyElement;
        if (kind.EndsWith("Gradient"))
        {
            ReadGradient(x, kind[0] == 'r');
            return null;
        }
        var s = new Shape { Path = ReadPath(x, kind) };
        var name = x.GetAttribute("id");
        while (x.MoveToNextAttribute())
            switch (x.Name)
            {
                case "fill":
                    s.Fill = x.Value;
                    break;
                case "fill-opacity":
                    s.FillAlpha = Number(x.Value);
                    break;
                case "fill-rule":
                    if (x.Value == "evenodd")
                        s.Path!.FillType = SKPathFillType.EvenOdd;
                    break;
                case "stroke":
                    s.Stroke = x.Value;
                    break;
                case "stroke-opacity":
                    s.StrokeAlpha = Number(x.Value);
                    break;
                case "stroke-width":
                    s.Width = Number(x.Value);
                    break;
                case "stroke-linecap":
                    s.Cap = x.Value;
                    break;
                case "stroke-linejoin":
                    s.Join = x.Value;
                    break;
                case "stroke-miterlimit":
                    s.Miter = Number(x.Value);
                    break;
                case "stroke-dasharray":
                    s.Dash = Numbers(x.Value);
                    break;
                case "opacity":
                    s.Alpha = Number(x.Value);
                    break;
                case "transform":
                    s.Move = Transform(x.Value);
                    break;
                case "clip-path":
                    s.Clip = Named(x.Value);
                    break;
                case "href" or "xlink:href":
                    // Drops the # in front, since Shapes has the bare id.
                    s.Use = x.Value[1..];
                    break;
                case "data-move":
                    s.Motion = x.Value;
                    break;
            }
        _ = s.Path?.Bounds; // found out now, since several threads will draw it
        if (name != null)
            Shapes[name] = s;
        // An empty element has no end tag, so reading on would swallow its neighbour. Otherwise
        // the loop stops at the end tag, which has the element's own depth, and the caller's next
        // Read goes on behind it.
        if (!isEmpty)
            while (x.Read() && x.Depth > depth)
                if (x.NodeType == XmlNodeType.Element && Read(x) is { } inner)
                    s.Inside.Add(inner);
        // Their contents were still read above, so named shapes within them are in Shapes.
        return kind is "defs" or "clipPath" ? null : s;
    }

    static SKPath? ReadPath(XmlReader x, string kind)
    {
        if (kind is "g" or "use" or "defs" or "clipPath")
            return null;
        float N(string name, float other = 0) => x.GetAttribute(name) is { } v ? Number(v) : other;
        if (kind == "path")
            return SKPath.ParseSvgPathData(x.GetAttribute("d")!)
                ?? throw new FormatException("a path cannot be read: " + x.GetAttribute("d"));
        // Each radius falls back on another: a circle with r = 5 gets 5 and 5, a rect with only rx
        // = 8 gets 8 and 8, one without any gets 0 and sharp corners.
        float r = N("r"),
            rx = N("rx", N("ry", r)),
            ry = N("ry", rx);
        using var b = new SKPathBuilder();
        switch (kind)
        {
            case "rect":
                var box = SKRect.Create(N("x"), N("y"), N("width"), N("height"));
                b.AddRoundRect(box, MathF.Min(rx, box.Width / 2), MathF.Min(ry, box.Height / 2));
                break;
            case "circle" or "ellipse":
                b.AddOval(SKRect.Create(N("cx") - rx, N("cy") - ry, rx * 2, ry * 2));
                break;
            default:
                // An unknown element fails the whole picture, as the exception leaves the
                // constructor.
                throw new FormatException($"<{kind}> cannot be drawn");
        }
        return b.Detach();
    }

    void ReadGradient(XmlReader x, bool round)
    {
        var depth = x.Depth;
        // Asks the element on which the reader stands at the time of the call: first the gradient,
        // later each of its stops.
        float N(string name, float other) => x.GetAttribute(name) is { } v ? Number(v) : other;
        float[] at = round
            ? [N("cx", .5f), N("cy", .5f), N("r", .5f)]
            : [N("x1", 0), N("y1", 0), N("x2", 1), N("y2", 0)];
        var move = x.GetAttribute("gradientTransform") is { } m ? Transform(m) : SKMatrix.Identity;
        var g = new Gradient(round, x.GetAttribute("gradientUnits") != "userSpaceOnUse", at, move, []);
        Gradients[x.GetAttribute("id")!] = g;
        while (x.Read() && x.Depth > depth)
            if (x.NodeType == XmlNodeType.Element)
                g.Stops.Add((N("offset", 0), x.GetAttribute("stop-color") ?? "#000", N("stop-opacity", 1)));
    }

    /// <summary>
    /// Steps are joined so that the last one written acts on a point first: "translate(10 0)
    /// scale(2)" takes x = 1 to 2 and then to 12. Splitting at the closing bracket leaves a comma
    /// between steps at the front of the next name, hence the Trim.
    /// </summary>
    static SKMatrix Transform(string text)
    {
        var m = SKMatrix.Identity;
        foreach (var step in text.Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var open = step.IndexOf('(');
            var v = Numbers(step[(open + 1)..]);
            // "matrix" lists its numbers column by column while SKMatrix wants rows, so they are
            // passed as 0, 2, 4 and 1, 3, 5. "rotate" takes either the angle alone or the angle
            // and a centre.
            m = m.PreConcat(
                step[..open].Trim(' ', ',') switch
                {
                    "translate" => SKMatrix.CreateTranslation(v[0], v.Length > 1 ? v[1] : 0),
                    "scale" => SKMatrix.CreateScale(v[0], v.Length > 1 ? v[1] : v[0]),
                    "rotate" => v.Length > 1
                        ? SKMatrix.CreateRotationDegrees(v[0], v[1], v[2])
                        : SKMatrix.CreateRotationDegrees(v[0]),
                    "matrix" => new SKMatrix(v[0], v[2], v[4], v[1], v[3], v[5], 0, 0, 1),
                    var other => throw new FormatException($"the transform {other} is not known"),
                }
            );
        }
        return m;
    }

    /// <summary>The name in "url(#name)".</summary>
    public static string Named(string url) => url[5..^1];

    /// <summary>
    /// The invariant culture keeps the point a decimal point on every machine. A unit or percent
    /// sign, as in "50%", throws.
    /// </summary>
    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);

    /// <summary>
    /// Numbers must be parted by spaces or commas, and repeated ones do no harm; run together, as
    /// in "10-5", they throw.
    /// </summary>
    static float[] Numbers(string text) =>
        [.. text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(Number)];
}
