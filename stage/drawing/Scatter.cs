/*
 * Strews pictures over a node's box at places that the seed fixes. The constructor settles
 * picture, place, size and turn of each bit once; Draw only reads them back, so nothing jumps
 * between drawings. Places are kept as shares of the box and so follow it when it changes size.
 */
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// Small pictures strewn over the box: sprites="a b" count="20" sizes="30 60" seed spin.
/// </summary>
sealed class Scatter : View
{
    readonly record struct Bit(Picture Picture, float U, float V, float Size, float Turn);

    readonly List<Bit> _bits = [];

    public Scatter(Proto p)
    {
        var random = new Random((int)p.Number("seed", 1));
        var sprites = p["sprites"]?.Split(' ') ?? [];
        var sizes = p.Numbers("sizes") ?? [40, 80];
        var count = (int)p.Number("count", 20);
        for (var i = 0; i < count && sprites.Length > 0; i++)
        {
            // evenly spread by a low-discrepancy row, then shaken
            float u = (i * .7548777f + .5f) % 1 + (float)(random.NextDouble() - .5) * .08f,
                v = (i * .5698403f + .3f) % 1 + (float)(random.NextDouble() - .5) * .08f;
            float size = sizes[0] + (float)random.NextDouble() * (sizes[1] - sizes[0]),
                turn = (float)(random.NextDouble() - .5) * 2 * p.Number("spin", 30);
            // Uses up a fifth number for this bit; without it all later bits of the same seed
            // would change.
            random.Next();
            if (Pictures.Find(sprites[i % sprites.Length]) is { } picture)
                _bits.Add(new(picture, u, v, size, turn));
        }
    }

    public override void Draw(SKCanvas c, Node node)
    {
        var b = node.Box;
        var dots = Painter.Dots(c);
        foreach (var bit in _bits)
        {
            var own = bit.Picture.Size;
            // The longer side becomes Size: a picture of 200 by 100 with Size 40 gives k = .2, so
            // 40 by 20.
            var k = bit.Size / MathF.Max(own.Width, own.Height);
            c.Save();
            c.Translate(b.Left + bit.U * b.Width, b.Top + bit.V * b.Height);
            c.RotateDegrees(bit.Turn);
            bit.Picture.Draw(
                c,
                SKRect.Create(-own.Width * k / 2, -own.Height * k / 2, own.Width * k, own.Height * k),
                dots
            );
            c.Restore();
        }
    }
}
