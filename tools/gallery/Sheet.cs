using SkiaSharp;

namespace Lumora.Tools;

/// <summary>Many pictures on one sheet, and the comparison of the samples with how they should look.</summary>
static class Sheet
{
    public static void Save(SKImage image, string file)
    {
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, data.ToArray());
        Console.WriteLine($"{file} {image.Width} x {image.Height}");
    }

    /// <summary>Rows of pictures, each with its name below.</summary>
    public static SKImage Of(List<(string Name, SKImage Image)> pictures, float times = 1, int columns = 0)
    {
        if (columns == 0)
            columns = Math.Clamp((int)MathF.Ceiling(MathF.Sqrt(pictures.Count * 1.6f)), 1, 8);
        var k = pictures.Count > columns ? .6f * times : times;
        var wide = pictures.Max(p => p.Image.Width) * k;
        var high = pictures.Max(p => p.Image.Height) * k;
        const int gap = 12,
            name = 24;
        var rows = (pictures.Count + columns - 1) / columns;
        using var surface = SKSurface.Create(
            new SKImageInfo((int)(columns * (wide + gap) + gap), (int)(rows * (high + gap + name) + gap))
        );
        var c = surface.Canvas;
        c.Clear(new SKColor(0xE6, 0xE2, 0xEE));
        for (var i = 0; i < pictures.Count; i++)
        {
            var (title, image) = pictures[i];
            float x = gap + i % columns * (wide + gap),
                y = gap + i / columns * (high + gap + name);
            c.DrawImage(
                image,
                SKRect.Create(x, y, image.Width * k, image.Height * k),
                new SKSamplingOptions(SKCubicResampler.Mitchell)
            );
            Label(c, title, x, y + high, wide);
        }
        return surface.Snapshot();
    }

    static void Label(SKCanvas c, string text, float x, float y, float wide) =>
        Letters.Draw(
            c,
            Letters.Set(text, 15, 1.4f, wide),
            TextStyle.Body,
            SKColors.Black,
            SKRect.Create(x, y, wide, 22),
            'm'
        );

    /// <summary>Draws every sample, tells how much of it differs clearly from its picture, and puts both side by side.</summary>
    public static int Compare(string folder, string target)
    {
        if (target != "")
            Directory.CreateDirectory(target);
        var results = new List<(float Share, string Name)>();
        foreach (var file in Stand.Templates("docs/screens"))
        {
            var name = Path.GetFileNameWithoutExtension(file);
            using var wanted = SKBitmap.Decode(Path.Combine(folder, name + ".png"));
            if (wanted == null)
                continue;
            Stand.Place(file, [], .6f);
            using var shot = Stand.Shot();
            using var found = SKBitmap.FromImage(shot);
            results.Add((Differs(wanted, found), name));
            if (target != "")
            {
                using var w = SKImage.FromBitmap(wanted);
                Save(Of([("wanted", w), (name, shot)], 1, 2), Path.Combine(target, name + ".png"));
            }
        }
        foreach (var (share, name) in results.OrderByDescending(r => r.Share))
            Console.WriteLine($"{share, 7:0.00} %  {name}");
        Console.WriteLine(
            $"{results.Average(r => r.Share), 7:0.00} %  of all pixels differ clearly in {results.Count} screens"
        );
        return results.Any(r => r.Share > 5) ? 1 : 0;
    }

    /// <summary>Percent of pixels that are clearly different, a shift by one pixel forgiven.</summary>
    public static float Differs(SKBitmap a, SKBitmap b)
    {
        int w = Math.Min(a.Width, b.Width),
            h = Math.Min(a.Height, b.Height),
            count = 0;
        var p = a.Pixels;
        var q = b.Pixels;
        for (var y = 1; y < h - 1; y++)
        for (var x = 1; x < w - 1; x++)
        {
            var wanted = p[y * a.Width + x];
            var least = 999;
            for (var dy = -1; dy <= 1 && least > 60; dy++)
            for (var dx = -1; dx <= 1 && least > 60; dx++)
            {
                var f = q[(y + dy) * b.Width + x + dx];
                least = Math.Min(
                    least,
                    Math.Abs(f.Red - wanted.Red) + Math.Abs(f.Green - wanted.Green) + Math.Abs(f.Blue - wanted.Blue)
                );
            }
            if (least > 60)
                count++;
        }
        return 100f * count / (w * h);
    }
}
