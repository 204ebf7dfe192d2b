using System.Collections.Concurrent;
using System.Globalization;
using System.Xml.Linq;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>A way to write words.</summary>
public sealed record TextStyle(
    string Name,
    float Size,
    float Line,
    SKColor Colour,
    SKColor? Edge,
    float EdgeWidth,
    SKColor? Drop,
    float DropDepth
)
{
    public static readonly TextStyle Body = new("body", 54, 1.28f, new(0x43, 0x30, 0x5F), null, 0, null, 0);
}

/// <summary>Colours and text styles of resources/kit.xml.</summary>
public static class Styles
{
    static readonly Dictionary<string, string> s_colours = [];
    static readonly ConcurrentDictionary<string, Colour> s_asked = [];

    /// <summary>All styles by their names.</summary>
    public static readonly Dictionary<string, TextStyle> Words = [];

    /// <summary>The currencies' signs.</summary>
    internal static readonly List<AmountSign> Signs = [];

    internal static void Read(XElement e)
    {
        var name = (string?)e.Attribute("name") ?? "";
        if (e.Name == "colour")
            s_colours[name] = (string)e.Attribute("is")!;
        float N(string a, float other) =>
            e.Attribute(a) is { } v ? float.Parse(v.Value, CultureInfo.InvariantCulture) : other;
        if (e.Name == "sign")
            Signs.Add(
                new(name[0], (string)e.Attribute("behind")!, N("size", 1), N("gap", 0), e.Attribute("word") != null)
            );
        if (e.Name != "text")
            return;
        SKColor? C(string a) => e.Attribute(a) is { } v ? Bytes(v.Value) : null;
        Words[name] = new(
            name,
            N("size", 54),
            N("line", 1.2f),
            C("colour") ?? Bytes("ink"),
            C("edge"),
            N("edge-width", 6),
            C("drop"),
            N("drop-depth", 6)
        );
    }

    /// <summary>The colour that has this name in the kit.</summary>
    public static Colour Colour(string name) => s_asked.GetOrAdd(name, LookUp);

    static Colour LookUp(string name)
    {
        Kit.Load();
        if (!s_colours.TryGetValue(name, out var spelled))
            throw new ArgumentException($"The kit has no colour '{name}'.");

        var factors = spelled.Split(' ');
        return factors is [var red, var green, var blue]
            ? new(Factor(red), Factor(green), Factor(blue))
            : Stage.Colour.Of(Bytes(name));
    }

    /// <summary>What a template may say: "pink", "#FF6FAD", and either with "@.5" for its strength.</summary>
    internal static SKColor Bytes(string text)
    {
        var at = text.IndexOf('@');
        var name = at < 0 ? text : text[..at];
        while (s_colours.TryGetValue(name, out var other))
            name = other;
        var c = SKColor.Parse(name);
        return at < 0 ? c : c.WithAlpha(Stage.Colour.Byte(Factor(text[(at + 1)..])));
    }

    static float Factor(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
