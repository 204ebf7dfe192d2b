using System.Globalization;
using System.Numerics;
using System.Text.Json;
using SkiaSharp;

namespace Lumora.Stage.People;

/// <summary>
/// The parts that every person is put together from: resources/people/figure. One file is one item; each top-level
/// group in it is one layer, named after its slot. Colours are {placeholders}, so the same part serves every palette;
/// defs.svg holds the gradients and shapes that all parts share. A part is read when it is first worn, by whatever
/// thread asks for it.
/// </summary>
public sealed class Parts
{
    public const float Width = 400,
        Height = 640;
    const string Folder = "people/figure/";

    readonly Dictionary<string, Lazy<Svg>> _parts = [];
    readonly JsonElement _palettes = JsonDocument
        .Parse(Resources.Text("people/palettes", ".json") ?? throw new FileNotFoundException("people/palettes.json"))
        .RootElement;
    readonly Svg _common;

    public Parts()
    {
        foreach (var path in Resources.Paths(".svg"))
            if (path.StartsWith(Folder))
                _parts[path[Folder.Length..]] = new(() => new(Resources.Text(path, ".svg")!));
        _common = Find("defs");
    }

    Svg Find(string item) =>
        _parts.TryGetValue(item, out var part)
            ? part.Value
            : throw new ArgumentException($"there is no {Folder}{item}.svg");

    // ---------------------------------------------------------------- what is there

    public IEnumerable<string> Items(string folder) =>
        _parts.Keys.Where(k => k.StartsWith(folder + "/")).Order(StringComparer.Ordinal);

    public bool Has(string item) => _parts.ContainsKey(item);

    public bool Has(string? item, string slot) => item != null && Find(item).Layers.Exists(l => l.Name == slot);

    /// <summary>The layers of an item in their order, and how they move by themselves, if they do.</summary>
    public IEnumerable<(string Slot, Motion? Motion)> Layers(string item) =>
        Find(item).Layers.Select(l => (l.Name, l.Shape.Motion is { } m ? Motion.Parse(m) : null));

    /// <summary>
    /// An attribute of the item's root element without its "data-", e.g. concept: cool, cute, pretty, sexy or plain.
    /// </summary>
    public string? Note(string? item, string name) =>
        item == null ? null : Find(item).Notes.GetValueOrDefault("data-" + name);

    public float Number(string? item, string name) =>
        Note(item, name) is { } v ? float.Parse(v, CultureInfo.InvariantCulture) : 0;

    /// <summary>Two numbers that an item says, if it does.</summary>
    public Vector2? Pair(string? item, string name)
    {
        var numbers = Note(item, name)?.Split(' ').Select(v => float.Parse(v, CultureInfo.InvariantCulture));
        return numbers == null ? null : new Vector2([.. numbers]);
    }

    // ---------------------------------------------------------------- colours

    /// <summary>
    /// Adds the colours of a palette: its name in palettes.json, or base colours like "#FF9EC4,#FFFFFF,#FFD166".
    /// </summary>
    public void Fill(Colours colours, string group, string palette)
    {
        if (palette.StartsWith('#'))
            FillShades(colours, group == "hair" ? ["hair"] : ["cloth1", "cloth2", "accent"], palette.Split(','));
        else if (!_palettes.GetProperty(group).TryGetProperty(palette, out var named))
            throw new ArgumentException($"palettes.json has no {group} '{palette}'");
        else
            foreach (var c in named.EnumerateObject())
                colours[c.Name] = c.Value.GetString()!;
    }

    static void FillShades(Colours colours, string[] names, string[] given)
    {
        for (var i = 0; i < names.Length; i++)
        {
            var main = SKColor.Parse(given[Math.Min(i, given.Length - 1)]);
            foreach (var (shade, colour) in Shades.Of(main))
                colours[names[i] + shade] = colour;
        }
    }

    /// <summary>A print on cloth in these colours, or null for plain cloth.</summary>
    public Pattern? Pattern(string? name, Colours colours)
    {
        if (name is null or "plain")
            return null;
        var item = "pattern/" + name;
        var size = new SKRect(0, 0, Number(item, "wide"), Number(item, "high"));
        using var recorder = new SKPictureRecorder();
        Draw(recorder.BeginRecording(size), item, "tile", colours);
        return new(recorder.EndRecording(), size, Note(item, "at") == "hem");
    }

    // ---------------------------------------------------------------- drawing

    /// <summary>
    /// Draws one layer of an item on its 400 x 640 canvas; does nothing when the item has no such layer. With flat,
    /// everything gets that one colour.
    /// </summary>
    public void Draw(SKCanvas canvas, string? item, string slot, Colours colours, string? flat = null)
    {
        if (item == null)
            return;
        var part = Find(item);
        foreach (var (name, shape) in part.Layers)
            if (name == slot)
            {
                new SvgPainter(canvas, part, _common, colours, flat).Draw(shape);
                return;
            }
    }

    /// <summary>The path of this id in an item, for clipping.</summary>
    public SKPath Outline(string item, string id) => Find(item).Shapes[id].Path!;
}
