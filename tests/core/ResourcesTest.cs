using System.Collections.Concurrent;
using NVorbis;
using SkiaSharp;

namespace Lumora.Tests;

/// <summary>Everything packaged can be drawn, played and found by its path, and nothing else ever is.</summary>
public class ResourcesTest : GameTest
{
    [Fact]
    public void Every_picture_is_drawn_from_its_file()
    {
        var faults = new ConcurrentBag<string>();
        var all = Resources
            .Paths(".svg")
            .Where(p => !p.StartsWith("people/"))
            .Select(p => (p, Pictures.Size(p)))
            .ToList();
        Parallel.ForEach(
            all,
            picture =>
            {
                var (path, size) = picture;
                try
                {
                    using var map = new SKBitmap(48, 48);
                    using var c = new SKCanvas(map);
                    c.Clear(SKColors.Transparent);
                    c.Scale(48 / size.Width, 48 / size.Height);
                    new Svg(Resources.Text(path, ".svg")!).Draw(c);
                    if (path is not ("Blank" or "Character/Transperant") && map.Pixels.All(p => p.Alpha == 0))
                        faults.Add(path + ": nothing is seen");
                }
                catch (Exception e)
                {
                    faults.Add($"{path}: {e.Message}");
                }
            }
        );
        Assert.Empty(faults);
        NoErrors();
    }

    [Fact]
    public void What_stretches_does_so_inside_its_picture()
    {
        foreach (
            var row in Resources
                .Text("nine", ".tsv")!
                .Split('\n', StringSplitOptions.RemoveEmptyEntries)
                .Skip(1)
                .Select(l => l.Split('\t'))
        )
        {
            Assert.True(Resources.Find(row[0], ".svg") != null, row[0]);
            var size = Pictures.Size(row[0]);
            var n = row[1..].Select(Proto.Float).ToArray();
            Assert.True(
                n[0] >= 0
                    && n[1] >= 0
                    && n[2] > 0
                    && n[3] > 0
                    && n[0] + n[2] <= size.Width
                    && n[1] + n[3] <= size.Height,
                row[0]
            );
        }
    }

    [Fact]
    public void Every_sound_is_played_from_its_file() =>
        Assert.All(
            Resources.Paths(".ogg"),
            path =>
            {
                using var sound = new VorbisReader(Resources.Find(path, ".ogg")!);
                var samples = new float[8192];
                Assert.True(
                    sound.TotalSamples > 1000
                        && sound.ReadSamples(samples, 0, samples.Length) > 0
                        && samples.Any(s => s != 0),
                    path
                );
                Assert.Equal(44100, sound.SampleRate);
            }
        );

    [Fact]
    public void Every_animation_shows_pictures_and_effects_that_exist()
    {
        var faults = new List<string>();
        var was = Templates.Fault;
        Templates.Fault = faults.Add;
        try
        {
            foreach (var path in Resources.Paths(".xml"))
            {
                var root = System.Xml.Linq.XDocument.Load(Resources.Find(path, ".xml")!).Root!;
                if (root.Name != "animation")
                    continue;
                var node = new Node { Animation = path };
                if (node.Playing == null)
                    faults.Add(path + ": cannot be played");
                faults.AddRange(
                    root.Descendants("key")
                        .Select(k => (string?)k.Attribute("sprite"))
                        .Where(s => s != null && !Pictures.Has(s))
                        .Select(s => $"{path}: no picture {s}")
                );
            }
        }
        finally
        {
            Templates.Fault = was;
        }
        Assert.Empty(faults);
    }

    [Theory]
    [InlineData("prefab/NOTIFICATION", ".xml", true)]
    [InlineData("bgm/SONG/main_song", ".ogg", true)]
    [InlineData("../LICENCES", ".md", false)]
    [InlineData("Prefab/../kit", ".xml", false)]
    [InlineData("/etc/passwd", "", false)]
    [InlineData("", "", false)]
    public void Only_what_is_packaged_is_found_whatever_the_case(string path, string ending, bool found) =>
        Assert.Equal(found, Resources.Find(path, ending) != null);
}
