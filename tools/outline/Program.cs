using Lumora.Stage.People;
using Lumora.Tools;
using SkiaSharp;

// outline                      writes the curves of all parts of people from their points
// outline -- "#FF9EC4" ...     the shades of a colour, as palettes.json lists them
if (args.Length == 0)
{
    var count = 0;
    foreach (
        var file in Directory.EnumerateFiles(
            Path.Combine(Resources.Folder, "people", "figure"),
            "*.svg",
            SearchOption.AllDirectories
        )
    )
    {
        var text = File.ReadAllText(file);
        var drawn = Outline.Draw(text);
        if (drawn == text)
            continue;
        File.WriteAllText(file, drawn);
        count++;
        Console.WriteLine(Path.GetRelativePath(Resources.Folder, file));
    }
    Console.WriteLine(count + " files drawn");
}
foreach (var colour in args)
    Console.WriteLine(
        string.Join(", ", Shades.Of(SKColor.Parse(colour)).Select(s => $"\"X{s.Shade}\": \"{s.Colour}\""))
    );
