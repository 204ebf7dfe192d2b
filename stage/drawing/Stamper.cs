using Lumora.Stage.People;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// Draws hundreds of grey grains without a graphics card: all into one picture, which the canvas then takes over in one
/// go. The canvas itself would set up its whole machinery for each of them.
/// </summary>
static class Stamper
{
    /// <summary>Two channels of a pixel, with room to multiply both at once.</summary>
    const uint EveryOther = 0x00FF00FF;
    const uint Colours = 0x00FFFFFF;
    const int AlphaShift = 24;

    static uint[] s_pixels = [];

    /// <summary>The pixels of a sheet of pictures, their colours multiplied by their alpha.</summary>
    public sealed record Source(uint[] Pixels, int Width);

    public static void Draw(
        SKCanvas canvas,
        Source source,
        SKRect[] cells,
        SKRotationScaleMatrix[] places,
        SKColor[] colours,
        SKPaint paint
    )
    {
        var toDevice = canvas.TotalMatrix;
        var all = SKRect.Empty;
        for (var i = 0; i < cells.Length; i++)
        {
            var covered = toDevice.PreConcat(places[i].ToMatrix()).MapRect(SKRect.Create(cells[i].Size));
            all = i == 0 ? covered : SKRect.Union(all, covered);
        }

        var box = SKRectI.Intersect(SKRectI.Ceiling(all, outwards: true), canvas.DeviceClipBounds);
        if (s_pixels.Length < box.Width * box.Height)
            s_pixels = new uint[box.Width * box.Height];

        Array.Clear(s_pixels, 0, box.Width * box.Height);
        for (var i = 0; i < cells.Length; i++)
        {
            if (colours[i].Alpha > 0)
                Stamp(source, SKRectI.Round(cells[i]), toDevice.PreConcat(places[i].ToMatrix()), colours[i], box);
        }

        Raster.Put(canvas, s_pixels, box, paint);
    }

    static void Stamp(Source source, SKRectI cell, SKMatrix place, SKColor colour, SKRectI box)
    {
        var area = SKRectI.Intersect(SKRectI.Ceiling(place.MapRect(SKRect.Create(cell.Size)), outwards: true), box);
        if (area.IsEmpty || !place.TryInvert(out var back))
            return;

        var ink = Ink(colour);
        var strength = colour.Alpha + 1u;
        var (width, height) = ((uint)cell.Width, (uint)cell.Height);
        var texels = source.Pixels.AsSpan(cell.Top * source.Width + cell.Left);
        for (var y = area.Top; y < area.Bottom; y++)
        {
            var row = s_pixels.AsSpan((y - box.Top) * box.Width + area.Left - box.Left, area.Width);
            var u = back.ScaleX * (area.Left + .5f) + back.SkewX * (y + .5f) + back.TransX;
            var v = back.SkewY * (area.Left + .5f) + back.ScaleY * (y + .5f) + back.TransY;
            for (var x = 0; x < row.Length; x++, u += back.ScaleX, v += back.SkewY)
            {
                if (u < 0 || v < 0 || u >= width || v >= height)
                    continue;

                var texel = texels[(int)v * source.Width + (int)u];
                var cover = (texel >> AlphaShift) * strength >> 8;
                if (cover == 0)
                    continue;

                var grey = (texel & 0xFF) * strength >> 8;
                row[x] = (Times(ink, grey) | cover << AlphaShift) + Times(row[x], 256 - cover);
            }
        }
    }

    /// <summary>Red, green and blue in the order of this machine's pixels.</summary>
    static uint Ink(SKColor colour) =>
        SKImageInfo.PlatformColorType == SKColorType.Bgra8888
            ? (uint)colour & Colours
            : (uint)new SKColor(colour.Blue, colour.Green, colour.Red) & Colours;

    /// <summary>All four channels by so many 256ths.</summary>
    static uint Times(uint pixel, uint share) =>
        ((pixel & EveryOther) * share >> 8 & EveryOther) | ((pixel >> 8 & EveryOther) * share & ~EveryOther);
}
