using Lumora.Stage.People;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// Without a graphics card everybody who was seen a moment ago is bent ahead, on all processors at once. Who then
/// stands where and how it was thought only has to be put there; anybody else is drawn on the spot.
/// </summary>
static class Troupe
{
    /// <summary>A figure bent into the pixels of a canvas.</summary>
    internal sealed class Print
    {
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
            if (!_isFresh || _matrix != matrix || _clip != clip || _plan != plan)
            {
                _plan = plan;
                _matrix = matrix;
                _clip = clip;
                Bend();
            }
            Raster.Put(canvas, _pixels, _box, paint);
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
            if (p.Plan() is not { } plan)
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
        s_paint.Color = SKColors.White.WithAlpha((byte)(alpha * 255));
        s_paint.ColorFilter = filter;
        s_seen.Add(person);
        (person.Print ??= new()).Put(canvas, plan, s_paint);
    }
}
