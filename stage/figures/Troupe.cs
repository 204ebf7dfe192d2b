using System.Numerics;
using Lumora.Stage.People;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// Without a graphics card everybody who was to be seen a moment ago, or was covered then, is bent ahead, on all
/// processors at once. Who then stands as it was thought, or has only walked on a little, just has to be put there;
/// anybody else is drawn on the spot.
/// </summary>
static class Troupe
{
    /// <summary>A figure bent into the pixels of a canvas.</summary>
    internal sealed class Print(Person person)
    {
        /// <summary>Pixels that are bent beyond what is seen, for those who walk into sight.</summary>
        const int Margin = 12;

        public readonly Person Person = person;

        Figure.Plan _plan;
        SKMatrix _matrix;
        SKRectI _clip,
            _seen,
            _box;
        Mesh? _mesh;

        /// <summary>The drawing that it was bent for.</summary>
        long _ready;

        /// <summary>It is on the list for the next rehearsal.</summary>
        public bool IsExpected;

        /// <summary>Its place among the pixels of all.</summary>
        public int Start;
        public int Pixels => _box.Width * _box.Height;

        public void Plan(in Figure.Plan plan, in SKMatrix matrix)
        {
            _plan = plan;
            _matrix = matrix;
            _clip = _seen.IsEmpty ? s_canvas : SKRectI.Inflate(_seen, Margin, Margin);
        }

        public void Place()
        {
            _plan.Sheet.Fit(ref _mesh);
            _plan.Figure.Assemble(_mesh!, _plan);
            _box = Raster.Place(_mesh!, _matrix, _clip);
        }

        public void Bend()
        {
            Raster.Bend(_plan.Sheet, _mesh!, _box, s_pixels.AsSpan(Start));
            _ready = Painter.Drawings;
        }

        /// <summary>False: it is not as it was thought.</summary>
        public bool Put(SKCanvas canvas, in Figure.Plan plan, SKPaint paint)
        {
            canvas.GetDeviceClipBounds(out _seen);
            if (_ready != Painter.Drawings || _plan != plan || WayTo(canvas.TotalMatrix, _seen) is not { } way)
                return false;

            var box = _box;
            box.Offset(way);
            Raster.Put(canvas, s_pixels.AsSpan(Start), box, paint);
            return true;
        }

        /// <summary>How many whole pixels the print has to be shifted; null if shifting it will not do.</summary>
        SKPointI? WayTo(in SKMatrix matrix, SKRectI clip)
        {
            if (matrix != _matrix with { TransX = matrix.TransX, TransY = matrix.TransY })
                return null;

            var way = SKPointI.Round(new(matrix.TransX - _matrix.TransX, matrix.TransY - _matrix.TransY));
            clip.Offset(-way.X, -way.Y);
            return _clip.Contains(clip) ? way : null;
        }
    }

    /// <summary>So few are not worth sharing out.</summary>
    const int Few = 3;

    /// <summary>When a crowd has gone, its room goes too.</summary>
    const int MuchTooLarge = 8;

    static readonly SKPaint s_paint = new();
    static SKRectI s_canvas;
    static List<Print> s_expected = [],
        s_before = [];

    /// <summary>Everybody who is bent ahead, one after another.</summary>
    static uint[] s_pixels = [];

    /// <summary>At the beginning of a drawing.</summary>
    public static void Rehearse(SKCanvas canvas)
    {
        (s_expected, s_before) = (s_before, s_expected);
        s_expected.Clear();
        foreach (var print in s_before)
            print.IsExpected = false;
        if (Pictures.Exact || !Raster.Fits(canvas))
            return;

        canvas.GetDeviceClipBounds(out s_canvas);
        var matrix = canvas.TotalMatrix;
        s_before.RemoveAll(print => !print.Person.Rehearse(matrix));
        if (s_before.Count <= Few)
            return;

        Parallel.ForEach(s_before, static print => print.Place());
        var pixels = 0;
        foreach (var print in s_before)
        {
            print.Start = pixels;
            pixels += print.Pixels;
        }

        if (pixels > s_pixels.Length || pixels < s_pixels.Length / MuchTooLarge)
            s_pixels = new uint[BitOperations.RoundUpToPowerOf2((uint)pixels)];
        Parallel.ForEach(s_before, static print => print.Bend());
    }

    /// <summary>It will be bent ahead of the next drawing, if it can be seen there.</summary>
    public static void Expect(Print print)
    {
        if (print.IsExpected)
            return;

        print.IsExpected = true;
        s_expected.Add(print);
    }

    public static void Paint(SKCanvas canvas, Print print, in Figure.Plan plan, float alpha, SKColorFilter? filter)
    {
        if (!Pictures.Exact && Raster.Fits(canvas))
        {
            s_paint.Color = SKColors.White.Faded(alpha);
            s_paint.ColorFilter = filter;
            Expect(print);
            if (print.Put(canvas, plan, s_paint))
                return;
        }

        Figure.Paint(canvas, plan, alpha, filter);
    }
}
