using SkiaSharp;

namespace Lumora.Tools;

/// <summary>Many pictures on one sheet.</summary>
static class Sheet
{
    public static void Save(SKImage image, string file)
    {
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, data.ToArray());
        Console.WriteLine($"{file} {image.Width} x {image.Height}");
    }

    /// <summary>Rows of pictures, each with its name below.</summary>
    public static SKImage Of(List<(string Name, SKImage Image)> pictures, float times)
    {
        var columns = Math.Clamp((int)MathF.Ceiling(MathF.Sqrt(pictures.Count * 1.6f)), 1, 8);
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
}
