using SkiaSharp;

namespace Lumora.Tools;

/// <summary>Writes a picture as the icon of a program for Windows, drawn anew for each size in which it is shown.</summary>
static class Icon
{
    const int HeaderLength = 6;
    const int EntryLength = 16;
    const int BitmapHeaderLength = 40;

    /// <summary>The largest size is kept as a PNG file, the others as plain pixels.</summary>
    const int Largest = 256;
    static readonly int[] s_sizes = [16, 20, 24, 32, 40, 48, 64, Largest];

    public static void Save(string sprite, string file)
    {
        var images = s_sizes.Select(size => Image(sprite, size)).ToList();
        using var icon = new BinaryWriter(File.Create(file));
        icon.Write((short)0);
        icon.Write((short)1); // an icon, not a cursor
        icon.Write((short)images.Count);

        var place = HeaderLength + images.Count * EntryLength;
        foreach (var (size, image) in s_sizes.Zip(images))
        {
            var shortSize = (byte)(size % Largest); // 0 stands for 256
            icon.Write(shortSize);
            icon.Write(shortSize);
            icon.Write((short)0); // no palette
            WriteDepth(icon);
            icon.Write(image.Length);
            icon.Write(place);
            place += image.Length;
        }

        foreach (var image in images)
            icon.Write(image);
        Console.WriteLine($"{file} {string.Join(", ", s_sizes)}");
    }

    static void WriteDepth(BinaryWriter icon)
    {
        icon.Write((short)1); // planes
        icon.Write((short)32); // bits
    }

    static byte[] Image(string sprite, int size)
    {
        using var bitmap = new SKBitmap(size, size, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        using (var surface = SKSurface.Create(new SKImageInfo(size, size, SKColorType.Bgra8888, SKAlphaType.Premul)))
        {
            Pictures.Find(sprite)!.Draw(surface.Canvas, new(0, 0, size, size), 1);
            surface.ReadPixels(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes, 0, 0);
        }
        if (size < Largest)
            return Pixels(bitmap);

        using var png = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return png.ToArray();
    }

    /// <summary>The rows from the bottom up, then a mask of one bit a pixel, which nobody needs beside the alpha.</summary>
    static byte[] Pixels(SKBitmap bitmap)
    {
        var size = bitmap.Width;
        var maskLength = (size + 31) / 32 * 4 * size;
        using var image = new MemoryStream();
        using var writer = new BinaryWriter(image);
        writer.Write(BitmapHeaderLength);
        writer.Write(size);
        writer.Write(2 * size); // pixels and mask together
        WriteDepth(writer);
        writer.Write(new byte[BitmapHeaderLength - 16]);
        for (var row = size - 1; row >= 0; row--)
            writer.Write(bitmap.GetPixelSpan().Slice(row * bitmap.RowBytes, size * 4));
        writer.Write(new byte[maskLength]);
        return image.ToArray();
    }
}
