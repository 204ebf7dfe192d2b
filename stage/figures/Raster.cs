using System.Numerics;
using System.Runtime.CompilerServices;
using System.Runtime.Intrinsics;
using SkiaSharp;

namespace Lumora.Stage.People;

/// <summary>
/// Bends a sheet without a graphics card: textured triangles into a small picture of the figure, which the canvas then
/// takes over in one go. Several times as fast as letting the canvas draw the triangles, and only for canvases in
/// memory.
/// </summary>
static unsafe class Raster
{
    /// <summary>A number in all four channels.</summary>
    const ulong Four = 0x0001_0001_0001_0001;

    [ThreadStatic]
    static uint[]? s_pixels;

    [ThreadStatic]
    static SKCanvas? s_canvas;

    [ThreadStatic]
    static bool s_inMemory;

    /// <summary>A canvas that draws into memory at once, not on a graphics card or into a recording.</summary>
    public static bool Fits(SKCanvas canvas)
    {
        if (!ReferenceEquals(canvas, s_canvas))
        {
            s_canvas = canvas;
            s_inMemory = canvas.Surface != null && canvas.Context == null;
        }
        return s_inMemory;
    }

    public static void Draw(SKCanvas canvas, Sheet sheet, Mesh mesh, SKPaint paint)
    {
        canvas.GetDeviceClipBounds(out var clip);
        var box = Place(mesh, canvas.TotalMatrix, clip);
        var size = box.Width * box.Height;
        if (s_pixels == null || s_pixels.Length < size)
            s_pixels = new uint[size];
        Bend(sheet, mesh, box, s_pixels);
        Put(canvas, s_pixels, box, paint);
    }

    /// <summary>Moves the corners to where they are on the canvas, and tells which part of it the figure covers.</summary>
    public static SKRectI Place(Mesh mesh, in SKMatrix m, SKRectI clip)
    {
        var to = mesh.To.AsSpan(0, mesh.PointCount);
        float left = float.MaxValue,
            top = float.MaxValue,
            right = float.MinValue,
            bottom = float.MinValue;
        for (var i = 0; i < to.Length; i++)
        {
            var p = to[i];
            p = new(m.ScaleX * p.X + m.SkewX * p.Y + m.TransX, m.SkewY * p.X + m.ScaleY * p.Y + m.TransY);
            to[i] = p;
            left = MathF.Min(left, p.X);
            right = MathF.Max(right, p.X);
            top = MathF.Min(top, p.Y);
            bottom = MathF.Max(bottom, p.Y);
        }
        var box = SKRectI.Intersect(
            clip,
            new((int)MathF.Floor(left), (int)MathF.Floor(top), (int)MathF.Ceiling(right), (int)MathF.Ceiling(bottom))
        );
        return box.Width > 0 && box.Height > 0 ? box : default;
    }

    /// <summary>Fills the pixels of the box with the part of the figure that is seen there. From any thread.</summary>
    public static void Bend(Sheet sheet, Mesh mesh, SKRectI box, Span<uint> picture)
    {
        picture[..(box.Width * box.Height)].Clear();
        fixed (uint* pixels = picture)
        {
            var source = (uint*)sheet.Bitmap.GetPixels();
            var from = mesh.From;
            var c = mesh.Corners;
            int wide = sheet.Bitmap.Width,
                high = sheet.Bitmap.Height;
            for (var i = 0; i < mesh.CornerCount; i += 3)
                Triangle(pixels, box, source, wide, high, mesh.To, from, c[i], c[i + 1], c[i + 2]);
        }
    }

    public static void Put(SKCanvas canvas, ReadOnlySpan<uint> picture, SKRectI box, SKPaint paint)
    {
        if (box.Width == 0)
            return;
        fixed (uint* pixels = picture)
        {
            using var image = SKImage.FromPixels(new SKImageInfo(box.Width, box.Height), (nint)pixels, box.Width * 4);
            canvas.Save();
            canvas.ResetMatrix();
            canvas.DrawImage(image, box.Left, box.Top, default, paint);
            canvas.Restore();
        }
    }

    // Its machine code is final from the first call: while it changes, all processors that bend a crowd would wait.
    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Triangle(
        uint* pixels,
        SKRectI box,
        uint* source,
        int wide,
        int high,
        ReadOnlySpan<SKPoint> to,
        SKPoint[] from,
        int a,
        int b,
        int c
    )
    {
        if (to[b].Y < to[a].Y)
            (a, b) = (b, a);
        if (to[c].Y < to[a].Y)
            (a, c) = (c, a);
        if (to[c].Y < to[b].Y)
            (b, c) = (c, b);
        SKPoint pa = to[a],
            pb = to[b],
            pc = to[c]; // from top to bottom
        int first = Math.Max((int)MathF.Ceiling(pa.Y - .5f), box.Top),
            last = Math.Min((int)MathF.Ceiling(pc.Y - .5f), box.Bottom);
        if (first >= last)
            return;
        float x1 = pb.X - pa.X,
            y1 = pb.Y - pa.Y,
            x2 = pc.X - pa.X,
            y2 = pc.Y - pa.Y,
            area = x1 * y2 - x2 * y1;
        if (MathF.Abs(area) < 1e-4f)
            return;
        SKPoint fa = from[a],
            f1 = from[b] - fa,
            f2 = from[c] - fa;
        // how far the place on the sheet moves with each pixel to the right and down
        float ux = (f1.X * y2 - f2.X * y1) / area,
            uy = (f2.X * x1 - f1.X * x2) / area,
            vx = (f1.Y * y2 - f2.Y * y1) / area,
            vy = (f2.Y * x1 - f1.Y * x2) / area;
        float slope = x2 / y2,
            upper = y1 > 0 ? x1 / y1 : 0,
            lower = pc.Y > pb.Y ? (pc.X - pb.X) / (pc.Y - pb.Y) : 0;
        int du = (int)(ux * 65536),
            dv = (int)(vx * 65536);
        for (var y = first; y < last; y++)
        {
            var middle = y + .5f;
            float xl = pa.X + (middle - pa.Y) * slope,
                xr = middle < pb.Y ? pa.X + (middle - pa.Y) * upper : pb.X + (middle - pb.Y) * lower;
            if (xl > xr)
                (xl, xr) = (xr, xl);
            int start = Math.Max((int)MathF.Ceiling(xl - .5f), box.Left),
                count = Math.Min((int)MathF.Ceiling(xr - .5f), box.Right) - start;
            if (count <= 0)
                continue;
            float x = start + .5f - pa.X,
                down = middle - pa.Y;
            int u = (int)((fa.X + x * ux + down * uy - .5f) * 65536),
                v = (int)((fa.Y + x * vx + down * vy - .5f) * 65536);
            int eu = u + du * (count - 1),
                ev = v + dv * (count - 1); // the edge of the sheet is empty, so nothing is lost beyond it
            if (
                Math.Min(u, eu) < 0
                || Math.Max(u, eu) >> 16 > wide - 2
                || Math.Min(v, ev) < 0
                || Math.Max(v, ev) >> 16 > high - 2
            )
            {
                Edge(pixels + (y - box.Top) * box.Width + start - box.Left, count, source, wide, high, u, v, du, dv);
                continue;
            }
            Span(pixels + (y - box.Top) * box.Width + start - box.Left, count, source, wide, u, v, du, dv);
        }
    }

    static void Edge(uint* target, int count, uint* source, int wide, int high, int u, int v, int du, int dv)
    {
        for (; count > 0; count--, target++, u += du, v += dv)
            Span(
                target,
                1,
                source,
                wide,
                Math.Clamp(u, 0, (wide - 1 << 16) - 1),
                Math.Clamp(v, 0, (high - 1 << 16) - 1),
                0,
                0
            );
    }

    [MethodImpl(MethodImplOptions.AggressiveOptimization)]
    static void Span(uint* target, int count, uint* source, int wide, int u, int v, int du, int dv)
    {
        var end = target + count;
        for (; target < end; target++, u += du, v += dv)
        {
            var at = source + (v >> 16) * wide + (u >> 16);
            ulong above = *(ulong*)at,
                below = *(ulong*)(at + wide);
            if ((above | below) == 0)
                continue;
            int right = u >> 8 & 255,
                under = v >> 8 & 255;
            // four neighbours, first mixed downwards, then sideways
            var mixed =
                Vector128.WidenLower(Vector128.CreateScalar(above).AsByte()) * (ushort)(256 - under)
                    + Vector128.WidenLower(Vector128.CreateScalar(below).AsByte()) * (ushort)under
                >>> 8;
            mixed *= Vector128.Create((ulong)(256 - right) * Four, (ulong)right * Four).AsUInt16();
            var colour = mixed + Vector128.CreateScalar(mixed.AsUInt64().GetElement(1)).AsUInt16() >>> 8;
            int alpha = colour.GetElement(3);
            if (alpha < 255)
                colour +=
                    Vector128.WidenLower(Vector128.CreateScalar(*target).AsByte())
                        * (ushort)(256 - alpha - (alpha >> 7))
                    >>> 8;
            *target = Vector128.Narrow(colour, colour).AsUInt32().ToScalar();
        }
    }
}
