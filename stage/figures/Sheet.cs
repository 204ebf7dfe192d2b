using System.Numerics;
using SkiaSharp;

namespace Lumora.Stage.People;

/// <summary>Some of the faces of people/figure/face, by their places in the list.</summary>
public readonly record struct Faces(uint Bits)
{
    const string Folder = "people/figure/face/";

    static readonly string[] s_names =
    [
        .. Resources
            .Paths(".svg")
            .Where(p => p.StartsWith(Folder))
            .Select(p => p[Folder.Length..])
            .Order(StringComparer.Ordinal),
    ];

    public static Faces Of(params ReadOnlySpan<string?> names)
    {
        var bits = 0u;
        foreach (var name in names)
        {
            var index = Index(name);
            if (index >= 0)
                bits |= 1u << index;
        }
        return new(bits);
    }

    internal static int Index(string? name) => Array.IndexOf(s_names, name);

    public IEnumerable<string> Names
    {
        get
        {
            var bits = Bits;
            return s_names.Where((_, i) => (bits >> i & 1) != 0);
        }
    }

    public bool Has(Faces others) => (Bits & others.Bits) == others.Bits;

    public static Faces operator |(Faces a, Faces b) => new(a.Bits | b.Bits);
}

/// <summary>Room for one drawing: points on the screen and on the sheet, corners of triangles.</summary>
sealed class Mesh(int points, int corners)
{
    public readonly SKPoint[] To = new SKPoint[points],
        From = new SKPoint[points];
    public readonly ushort[] Corners = new ushort[corners];
    public int PointCount,
        CornerCount;

    /// <summary>What the figure covers as it is bent now.</summary>
    public SKRect Bounds
    {
        get
        {
            if (PointCount == 0)
                return SKRect.Empty;

            var box = new SKRect(To[0].X, To[0].Y, To[0].X, To[0].Y);
            foreach (var point in To.AsSpan(0, PointCount))
            {
                box.Left = MathF.Min(box.Left, point.X);
                box.Top = MathF.Min(box.Top, point.Y);
                box.Right = MathF.Max(box.Right, point.X);
                box.Bottom = MathF.Max(box.Bottom, point.Y);
            }

            return box;
        }
    }
}

/// <summary>
/// All pieces of a person printed side by side at one size: where the points of each lie there, and which of its cells
/// are not empty. Made by any thread, then only looked at.
/// </summary>
sealed class Sheet
{
    public sealed record Part(
        Bone Bone,
        int Face,
        Vector2[] Grid,
        int Columns,
        Motion? Motion,
        SKPoint[] Places,
        int[] Cells
    );

    public readonly Part[] Parts;
    public readonly float Scale;
    public readonly bool Back;
    public readonly Faces Faces;
    public readonly SKBitmap Bitmap;

    /// <summary>The frame in which it was drawn last.</summary>
    public long Used = Scene.Frame;

    readonly int _points,
        _corners;
    public Mesh Mesh => field ??= new(_points, _corners);

    /// <summary>A mesh of one's own that is large enough for this sheet.</summary>
    public void Fit(ref Mesh? mesh)
    {
        if (mesh == null || mesh.To.Length < _points || mesh.Corners.Length < _corners)
            mesh = new(_points, _corners);
    }

    SKPaint? _paint;

    public Sheet(Doll doll, float scale, bool back, Faces faces, bool bare)
    {
        Scale = scale;
        Back = back;
        Faces = faces;
        var pieces = doll.Pieces;
        var at = Arrange(pieces, scale, out var wide, out var high);
        Bitmap = new SKBitmap(new SKImageInfo(wide, high));
        using (var c = new SKCanvas(Bitmap))
        {
            c.Clear();
            for (var i = 0; i < at.Length; i++)
            {
                var b = pieces[i].Box;
                c.Save();
                c.Translate(at[i].X, at[i].Y);
                c.Scale(scale);
                c.ClipRect(new(0, 0, b.Width, b.Height));
                c.Translate(-b.Left, -b.Top);
                c.DrawPicture(pieces[i].Picture);
                c.Restore();
            }
        }
        Bitmap.SetImmutable();
        Parts =
        [
            .. pieces.Select(
                (p, i) =>
                {
                    SKPoint[] places =
                    [
                        .. p.Grid.Select(g => new SKPoint(
                            at[i].X + (g.X - p.Box.Left) * scale,
                            at[i].Y + (g.Y - p.Box.Top) * scale
                        )),
                    ];
                    int[] cells =
                    [
                        .. Enumerable
                            .Range(0, p.Grid.Length - p.Columns)
                            .Where(k =>
                                k % p.Columns != p.Columns - 1
                                && Filled(places[k], places[k + p.Columns + 1])
                                && (
                                    p.Bone != Bone.HairBack
                                    || bare
                                    || p.Grid[k] != new Vector2(Doll.Hidden.Left, Doll.Hidden.Top)
                                )
                            ),
                    ];
                    return new Part(p.Bone, Faces.Index(p.Name), p.Grid, p.Columns, p.Motion, places, cells);
                }
            ),
        ];
        int points = 0,
            corners = 0;
        foreach (var p in Parts.DistinctBy(p => p.Motion == null ? (object)p.Bone : p)) // one face at a time
        {
            var times = p.Bone is Bone.Leg or Bone.Arm ? 2 : p.Motion?.Copies ?? 1;
            points += p.Grid.Length * times;
            corners += (p.Columns - 1) * (p.Grid.Length / p.Columns - 1) * 6 * times;
        }
        _points = points;
        _corners = corners;
    }

    public int Bytes => Bitmap.ByteCount;

    /// <summary>The sheet as something to draw with.</summary>
    public SKPaint Paint
    {
        get
        {
            if (_paint != null)
                return _paint;
            using var image = SKImage.FromBitmap(Bitmap);
            return _paint = new()
            {
                Shader = image.ToShader(
                    SKShaderTileMode.Clamp,
                    SKShaderTileMode.Clamp,
                    new SKSamplingOptions(SKFilterMode.Linear)
                ),
            };
        }
    }

    public void Drop()
    {
        _paint?.Shader?.Dispose();
        _paint?.Dispose();
        Bitmap.Dispose();
    }

    /// <summary>The tallest first, row by row.</summary>
    static SKPoint[] Arrange(List<Piece> pieces, float scale, out int wide, out int high)
    {
        const int gap = 2;
        var at = new SKPoint[pieces.Count];
        float x = gap,
            y = gap,
            row = 0;
        wide = high = 1;
        if (at.Length == 0)
            return at;
        wide =
            gap
            + (int)
                Math.Max(
                    MathF.Sqrt(pieces.Sum(p => p.Box.Width * p.Box.Height)) * 1.1f * scale,
                    pieces.Max(p => p.Box.Width) * scale + gap + 1
                );
        foreach (var i in Enumerable.Range(0, at.Length).OrderByDescending(i => pieces[i].Box.Height))
        {
            float w = MathF.Ceiling(pieces[i].Box.Width * scale),
                h = MathF.Ceiling(pieces[i].Box.Height * scale);
            if (x + w + gap > wide)
            {
                x = gap;
                y += row + gap;
                row = 0;
            }
            at[i] = new(x, y);
            x += w + gap;
            row = Math.Max(row, h);
        }
        high = (int)(y + row) + gap;
        return at;
    }

    bool Filled(SKPoint a, SKPoint z)
    {
        var all = Bitmap.GetPixelSpan();
        var line = Bitmap.RowBytes;
        int left = (int)a.X * 4,
            right = (int)MathF.Ceiling(z.X) * 4;
        for (var y = (int)a.Y; y < MathF.Ceiling(z.Y); y++)
            if (all[(y * line + left)..(y * line + right)].ContainsAnyExcept((byte)0))
                return true;
        return false;
    }
}
