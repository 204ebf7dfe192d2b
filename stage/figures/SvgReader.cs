using System.Globalization;
using System.Xml;
using SkiaSharp;

namespace Lumora.Stage.People;

/// <summary>Reads just as much of the picture language as the parts of people use: path, circle, ellipse, rect, g, use, gradients.</summary>
sealed class SvgReader(Parts parts)
{
    readonly Part _part = new();

    static readonly XmlReaderSettings s_settings = new() { DtdProcessing = DtdProcessing.Ignore, XmlResolver = null, IgnoreComments = true, IgnoreWhitespace = true, CheckCharacters = false };

    public Part Read(string text)
    {
        using var x = XmlReader.Create(new StringReader(text), s_settings);
        x.MoveToContent();
        while (x.MoveToNextAttribute()) if (x.Name.StartsWith("data-")) _part.Notes[x.Name[5..]] = x.Value;
        while (x.Read())
            if (x.NodeType == XmlNodeType.Element && x.Depth == 1)
            {
                var id = x.GetAttribute("id") ?? "";
                if (Element(x) is { } shape) _part.Slots.Add((id, shape));
            }
        return _part;
    }

    /// <summary>Reads the element that the reader stands on. A gradient goes to the shared ones and gives null.</summary>
    Shape? Element(XmlReader x)
    {
        var kind = x.Name; var depth = x.Depth; var empty = x.IsEmptyElement;
        if (kind.EndsWith("Gradient")) { ReadGradient(x, kind[0] == 'r'); return null; }
        var s = new Shape(); string? id = null; SKPoint middle = default, radius = default, corner = default, size = default;
        while (x.MoveToNextAttribute())
            switch (x.Name)
            {
                case "id": id = x.Value; break;
                case "fill": s.Fill = x.Value; break;
                case "stroke": s.Stroke = x.Value; break;
                case "stroke-width": s.Width = Number(x.Value); break;
                case "stroke-linecap": s.Cap = x.Value; break;
                case "stroke-linejoin": s.Join = x.Value; break;
                case "stroke-dasharray": s.Dash = Numbers(x.Value); break;
                case "opacity": s.Alpha = Number(x.Value); break;
                case "fill-opacity": s.FillAlpha = Number(x.Value); break;
                case "transform": s.Move = Transform(x.Value); break;
                case "xlink:href": s.Use = x.Value[1..]; break;
                case "d": s.Path = SKPath.ParseSvgPathData(x.Value); break;
                case "data-move": s.Motion = Motion.Parse(x.Value); break;
                case "cx": middle.X = Number(x.Value); break;
                case "cy": middle.Y = Number(x.Value); break;
                case "r": radius = new(Number(x.Value), Number(x.Value)); break;
                case "rx": radius.X = Number(x.Value); break;
                case "ry": radius.Y = Number(x.Value); break;
                case "x": corner.X = Number(x.Value); break;
                case "y": corner.Y = Number(x.Value); break;
                case "width": size.X = Number(x.Value); break;
                case "height": size.Y = Number(x.Value); break;
            }
        if (kind is "circle" or "ellipse" or "rect")
        {
            using var b = new SKPathBuilder();
            if (kind == "rect") b.AddRoundRect(SKRect.Create(corner.X, corner.Y, size.X, size.Y), radius.X, radius.Y == 0 ? radius.X : radius.Y);
            else b.AddOval(new(middle.X - radius.X, middle.Y - radius.Y, middle.X + radius.X, middle.Y + radius.Y));
            s.Path = b.Detach();
        }
        _ = s.Path?.Bounds; // found out now, since several threads will draw it
        if (id != null && s.Path != null) _part.Paths[id] = s.Path;
        if (!empty)
            while (x.Read() && x.Depth > depth)
                if (x.NodeType == XmlNodeType.Element && Element(x) is { } inner) s.Inside.Add(inner);
        return s;
    }

    void ReadGradient(XmlReader x, bool round)
    {
        var depth = x.Depth; var boxed = x.GetAttribute("gradientUnits") != "userSpaceOnUse";
        float A(string name, float other) => x.GetAttribute(name) is { } v ? Number(v) : other;
        var g = new Gradient(round, boxed, round ? [A("cx", .5f), A("cy", .5f), A("r", .5f)] : [A("x1", 0), A("y1", 0), A("x2", 1), A("y2", 0)], []);
        var id = x.GetAttribute("id")!;
        while (x.Read() && x.Depth > depth)
            if (x.NodeType == XmlNodeType.Element) g.Stops.Add((A("offset", 0), x.GetAttribute("stop-color")!, A("stop-opacity", 1)));
        parts.Gradients[id] = g;
    }

    static SKMatrix Transform(string text)
    {
        var m = SKMatrix.Identity;
        foreach (var step in text.Split(')', StringSplitOptions.RemoveEmptyEntries | StringSplitOptions.TrimEntries))
        {
            var open = step.IndexOf('('); var v = Numbers(step[(open + 1)..]);
            m = m.PreConcat(step[..open].Trim() switch
            {
                "translate" => SKMatrix.CreateTranslation(v[0], v.Length > 1 ? v[1] : 0),
                "scale" => SKMatrix.CreateScale(v[0], v.Length > 1 ? v[1] : v[0]),
                "rotate" => v.Length > 1 ? SKMatrix.CreateRotationDegrees(v[0], v[1], v[2]) : SKMatrix.CreateRotationDegrees(v[0]),
                _ => new SKMatrix(v[0], v[2], v[4], v[1], v[3], v[5], 0, 0, 1)
            });
        }
        return m;
    }

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
    static float[] Numbers(string text) => text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries).Select(Number).ToArray();
}
