using Lumora.Stage.People;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// Without a graphics card everybody who was seen a moment ago is bent ahead, on all processors at once. Who then
/// stands as it was thought, or has only walked on a little, just has to be put there; anybody else is drawn on the
/// spot.
/// </summary>
static class Troupe
{
    /// <summary>A figure bent into the pixels of a canvas.</summary>
    internal sealed class Print
    {
        /// <summary>Pixels that are bent beyond what is seen, for those who walk into sight.</summary>
        const int Margin = 12;

        Figure.Plan _plan;
        SKMatrix _matrix;
        SKRectI _clip,
            _box;
        Mesh? _mesh;
        uint[]? _pixels;
        bool _isFresh;

        public void Plan(in Figure.Plan plan)
        {
            _plan = plan;
            _isFresh = false;
        }

        public void Bend()
        {
            _plan.Sheet.Fit(ref _mesh);
            _plan.Figure.Assemble(_mesh!, _plan);
            _box = Raster.Bend(_plan.Sheet, _mesh!, _matrix, _clip, ref _pixels);
            _isFresh = true;
        }

        public void Put(SKCanvas canvas, in Figure.Plan plan, SKPaint paint)
        {
            canvas.GetDeviceClipBounds(out var clip);
            var matrix = canvas.TotalMatrix;
            var way = WayTo(matrix, clip);
            _matrix = matrix;
            _clip = SKRectI.Inflate(clip, Margin, Margin);
            if (!_isFresh || way == null || _plan != plan)
            {
                _plan = plan;
                way = SKPointI.Empty;
                Bend();
            }

            var box = _box;
            box.Offset(way.Value);
            Raster.Put(canvas, _pixels, box, paint);
            _isFresh &= way == SKPointI.Empty;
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

    static readonly SKPaint s_paint = new();
    static List<Person> s_seen = [],
        s_before = [];
    static readonly Action<int> s_bend = static i => s_before![i].Print!.Bend();

    /// <summary>At the beginning of a drawing.</summary>
    public static void Rehearse(SKCanvas canvas)
    {
        (s_seen, s_before) = (s_before, s_seen);
        s_seen.Clear();
        if (Pictures.Exact || !Raster.Fits(canvas))
            return;
        s_before.RemoveAll(static p =>
        {
            if (!Painter.Shows(p.Owner!) || p.Plan() is not { } plan)
                return true;
            p.Print!.Plan(plan);
            return false;
        });
        if (s_before.Count > Few)
            Parallel.For(0, s_before.Count, s_bend);
    }

    public static void Paint(SKCanvas canvas, Person person, in Figure.Plan plan, float alpha, SKColorFilter? filter)
    {
        if (Pictures.Exact || !Raster.Fits(canvas))
        {
            Figure.Paint(canvas, plan, alpha, filter);
            return;
        }
        s_paint.Color = SKColors.White.Faded(alpha);
        s_paint.ColorFilter = filter;
        s_seen.Add(person);
        (person.Print ??= new()).Put(canvas, plan, s_paint);
    }
}
