using Lumora.Stage.People;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// Rows of people over a box, fans from behind if nothing else is said: rows="3" step="190" tall="520" of="fan/" item
/// facing seed.
/// </summary>
sealed class Crowd : View
{
    readonly record struct Member(Figure Figure, Move Move, float X, float Y, float Phase);

    static readonly string[] s_moves = ["still/cheer", "still/wave", "still/stand", "still/cheer"];

    readonly List<Member> _members = [];
    readonly Proto _proto;
    readonly Facing _facing;
    readonly float _tall;
    SKSize _size;

    public Crowd(Proto p)
    {
        _proto = p;
        _tall = p.Number("tall", 520);
        _facing = p["facing"] == "front" ? Facing.Front : Facing.Back;
    }

    public override bool Moves => true;
    public override float Reach => _tall;

    public override void Draw(SKCanvas canvas, Node node)
    {
        var box = node.Box;
        if (box.Size != _size)
        {
            _size = box.Size;
            Gather(box);
        }
        foreach (var m in _members)
        {
            var hop = Pictures.Exact
                ? 0
                : MathF.Abs(MathF.Sin((float)(Scene.Time % 1000) * MathF.PI * 1.1f + m.Phase)) * _tall * .035f;
            m.Figure.Draw(
                canvas,
                m.X,
                m.Y - hop,
                _tall / Figure.Tall,
                m.Move.At(0),
                _facing,
                shadow: false,
                wait: Pictures.Exact
            );
        }
    }

    void Gather(SKRect b)
    {
        var random = new Random((int)_proto.Number("seed", 4));
        var rows = (int)_proto.Number("rows", 3);
        var step = _proto.Number("step", 190);
        _members.Clear();
        var names = Figures
            .Wardrobe.Names(_proto["of"] ?? "fan/")
            .Where(n => !n.Contains("mascot"))
            .Order(StringComparer.Ordinal)
            .ToArray();
        for (var r = 0; r < rows; r++)
        {
            var y = rows == 1 ? b.Bottom : b.Top + b.Height * r / (rows - 1);
            for (var x = b.Left + r % 2 * step / 2 - step / 4; x < b.Right + step / 2; x += step)
            {
                var look = Figures.Wardrobe.Person(names[random.Next(names.Length)])!;
                if (_proto["item"] is { } item)
                    look = look with { Item = "item/" + item };
                float dx = random.Next(-24, 25),
                    dy = random.Next(-18, 19);
                _members.Add(
                    new(
                        Figures.Of(look),
                        Figures.Moves[s_moves[random.Next(s_moves.Length)]],
                        x + dx,
                        y + dy,
                        x * .37f + r
                    )
                );
            }
        }
    }
}
