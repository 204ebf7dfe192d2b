using System.Numerics;
using SkiaSharp;

namespace Lumora.Stage.People;

/// <summary>What moves together.</summary>
enum Bone
{
    Shadow,
    HairBack,
    Behind,
    Leg,
    Trunk,
    Prop,
    Item,
    Arm,
    Arm2,
    Head,
    Eyes,
    Mouth,
    Wear,
    Fringe,
    Brows,
    Hat,
    Over,
    FlyBack,
    FlyHead,
    FlyUnder,
    FlyOver,
    FlyAround,
}

/// <summary>One drawn piece of a person and the points where it can bend, row by row.</summary>
sealed record Piece(Bone Bone, string Name, SKPicture Picture, SKRect Box, Vector2[] Grid, int Columns, Motion? Motion);

/// <summary>
/// A person from the front or from behind, put together from the layers of all that is worn, with some of the faces.
/// </summary>
sealed class Doll : IDisposable
{
    public readonly List<Piece> Pieces = [];

    readonly Parts _parts;
    readonly Look _look;
    readonly Colours _colours = new(),
        _lower;
    readonly float _head;

    /// <summary>Which of the extras is a hat or a hood, -1: none; and where hair shows under it.</summary>
    readonly int _hat;
    readonly SKPath? _room;

    public Doll(Parts parts, Look look, bool back, Faces faces)
    {
        _parts = parts;
        _look = look;
        _head = Figure.Build(look.Sex).Head;
        parts.Fill(_colours, "skin", look.Skin);
        parts.Fill(_colours, "hair", look.HairColour);
        parts.Fill(_colours, "eyes", look.Eyes);
        _colours["sex"] = look.Sex;
        _colours["shape"] = look.Sex + "-" + look.EyeShape;
        _hat = Array.FindIndex(look.Extras, e => parts.Note(Part(e), "room") != null);
        if (_hat >= 0)
            _room = parts.Outline("defs", parts.Note(Part(look.Extras[_hat]), "room")!);
        _lower = _colours.Copy();
        parts.Fill(_colours, "cloth", look.Cloth);
        parts.Fill(_lower, "cloth", look.Cloth2 ?? look.Cloth);
        if (look.Pattern is { } print and not "plain")
            Print(print);

        if (!look.Bare)
            Add(Bone.Shadow, Shadow);
        if (back)
            Rear();
        else
            Front(faces);
        Add(Bone.Item, c => Layer(c, look.Item, "item"));
        Add(Bone.Arm, c => Arm(c, "arm"));
        if (look.Extras.Any(e => parts.Has(Part(e), "arm-one")))
            Add(Bone.Arm2, c => Arm(c, "arm", "arm-one"));
        Add(Bone.Over, c => Extras(c, "over"));
        foreach (var extra in look.Extras)
            AddMoving(extra);
    }

    /// <summary>Each layer that moves by itself is a piece of its own.</summary>
    void AddMoving(string extra)
    {
        foreach (var (slot, motion) in _parts.Layers(Part(extra)).Where(layer => layer.Motion != null))
        {
            var bone = Enum.Parse<Bone>("Fly" + slot.Split('-')[1], true);
            Add(bone, c => Layer(c, extra, slot), slot, default, motion);
        }
    }

    public void Dispose()
    {
        foreach (var p in Pieces)
            p.Picture.Dispose();
    }

    /// <summary>A print is for the dress, the skirt or the jacket; only fine ones cover the whole outfit.</summary>
    void Print(string print)
    {
        bool skirt = _look.Bottom != null && !_parts.Has(_look.Bottom, "leg"),
            all = _parts.Note("pattern/" + print, "all") != null;
        if (!skirt || all)
            _colours.Pattern = _parts.Pattern(print, _colours);
        if (skirt || all)
            _lower.Pattern = _parts.Pattern(print, _lower);
    }

    // ---------------------------------------------------------------- layers, from back to front

    void Front(Faces faces)
    {
        var l = _look;
        Add(
            Bone.HairBack,
            c =>
            {
                OnHead(c, l.Hair, BackOfHair);
                ExtrasOnHead(c, "back");
            }
        );
        Add(
            Bone.Behind,
            c =>
            {
                Extras(c, "behind");
                Layer(c, l.Top, "behind");
                Layer(c, l.Dress, "behind");
            }
        );
        Add(Bone.Leg, c => Leg(c, "shoe"));
        Add(
            Bone.Trunk,
            c =>
            {
                Body(c, "hips", "torso");
                Layer(c, l.Top, "under");
                Layer(c, l.Bottom, "hips");
                Layer(c, l.Dress, "skirt", "top");
                Layer(c, l.Top, "top");
                Layer(c, l.Dress, "front");
                Layer(c, l.Top, "front");
                Layer(c, l.Bottom, "bib");
                Extras(c, "body");
            }
        );
        Add(Bone.Prop, c => Extras(c, "prop"));
        if (!l.Bare)
        {
            Add(
                Bone.Head,
                c =>
                {
                    var head = "head/" + l.Sex;
                    Layer(c, head, "head");
                    if (l.Hair == null)
                        return;
                    c.ClipPath(_parts.Outline(head, "face-outline"), antialias: true);
                    c.Translate(0, 9);
                    _parts.Draw(c, Part(l.Hair), "front", _colours, _colours["skin-dark"]); // the fringe's shadow
                }
            );
            foreach (var face in faces.Names)
            {
                var part = "face/" + face;
                Add(Bone.Eyes, c => Layer(c, part, "eyes"), face, new(112, 140, 288, 232));
                Add(Bone.Mouth, c => Layer(c, part, "mouth"), face, new(172, 209, 228, 249));
                Add(Bone.Brows, c => Layer(c, part, "brows"), face, new(128, 128, 272, 176));
            }
        }
        Add(Bone.Wear, c => Extras(c, "face"));
        Add(Bone.Fringe, c => OnHead(c, l.Hair, "front"));
        Add(Bone.Hat, c => ExtrasOnHead(c, "around", "front"));
    }

    void Rear()
    {
        var l = _look;
        Add(Bone.Prop, c => Extras(c, "prop"));
        Add(Bone.Leg, c => Leg(c, _parts.Has(l.Shoes, "shoe-rear") ? "shoe-rear" : "shoe"));
        Add(
            Bone.Trunk,
            c =>
            {
                Body(c, "hips", "torso");
                Layer(c, l.Top, "under");
                Layer(c, l.Bottom, "hips", "rear");
                Layer(c, l.Dress, "skirt", "top");
                Layer(c, l.Top, "top");
                Layer(c, l.Dress, "behind", "rear");
                Layer(c, l.Top, "behind", "rear");
                Layer(c, l.Bottom, "bib");
                Extras(c, "body-rear");
            }
        );
        Add(
            Bone.Behind,
            c =>
            {
                foreach (var e in ExtrasWithout("body-rear"))
                    Layer(c, e, "behind");
            }
        );
        Add(
            Bone.Fringe,
            c =>
            {
                c.Save();
                Mirror(c);
                foreach (var e in ExtrasWithout("rear"))
                    OnHead(c, e, "front"); // the near side of a halo is the far one now
                c.Restore();
                ExtrasOnHead(c, "back");
                if (!l.Bare)
                    Layer(c, "head/" + l.Sex, "rear");
                Mirror(c);
                if (l.Hair != null)
                    OnHead(c, l.Hair, _parts.Has(Part(l.Hair), "nape") ? "nape" : BackOfHair, "rear");
                ExtrasOnHead(c, "around", "rear");
            }
        );
    }

    static void Mirror(SKCanvas c)
    {
        c.Translate(400, 0);
        c.Scale(-1, 1);
    }

    void Leg(SKCanvas c, string shoe)
    {
        // A long skirt hides the rest, however it swings.
        var hem = Math.Max(_parts.Number(_look.Dress, "hem"), _parts.Number(_look.Bottom, "hem"));
        c.ClipRect(new(0, hem, Parts.Width, Parts.Height));

        // Wide trousers fall over the shoe.
        var over = _parts.Note(_look.Bottom, "long") != null || _parts.Note(_look.Dress, "long") != null;
        Body(c, "leg");
        Layer(c, _look.Shoes, "sock");
        if (over)
            Layer(c, _look.Shoes, shoe);
        c.Save();
        var bootTop = _parts.Number(_look.Shoes, "tuck");
        if (bootTop > 0)
            c.ClipRect(new(0, 0, Parts.Width, bootTop)); // others go into the boot
        Layer(c, _look.Dress, "leg");
        Layer(c, _look.Bottom, "leg");
        c.Restore();
        Extras(c, "leg");
        if (!over)
            Layer(c, _look.Shoes, shoe);
    }

    void Arm(SKCanvas c, params ReadOnlySpan<string> extras)
    {
        Body(c, "arm", "forearm");
        Layer(c, _look.Dress, "arm", "forearm", "shoulder");
        Layer(c, _look.Top, "arm", "forearm", "shoulder");
        Extras(c, extras);
    }

    static void Shadow(SKCanvas c)
    {
        SKColor Dark(byte alpha) => new(60, 30, 80, alpha);
        using var shader = SKShader.CreateRadialGradient(
            new(0, 0),
            1,
            [Dark(90), Dark(60), Dark(0)],
            [0, .55f, 1],
            SKShaderTileMode.Clamp
        );
        using var paint = new SKPaint { IsAntialias = true, Shader = shader };
        c.Translate(200, Figure.Ground - 3);
        c.Scale(72, 13);
        c.DrawCircle(0, 0, 1, paint);
    }

    void Body(SKCanvas c, params ReadOnlySpan<string> slots)
    {
        if (!_look.Bare)
            Layer(c, "body/" + _look.Sex, slots);
    }

    void Extras(SKCanvas c, params ReadOnlySpan<string> slots)
    {
        foreach (var e in _look.Extras)
            Layer(c, e, slots);
    }

    /// <summary>What has no layer of its own for the view from behind shows there what it shows in front.</summary>
    IEnumerable<string> ExtrasWithout(string rear) => _look.Extras.Where(e => !_parts.Has(Part(e), rear));

    void ExtrasOnHead(SKCanvas c, params ReadOnlySpan<string> slots)
    {
        foreach (var e in _look.Extras)
            OnHead(c, e, slots);
    }

    /// <summary>Hair, and what was put on before the hat, shows only where that leaves room.</summary>
    void OnHead(SKCanvas c, string? item, params ReadOnlySpan<string> slots)
    {
        c.Save();
        if (Array.IndexOf(_look.Extras, item) < _hat)
            c.ClipPath(_room, antialias: true);
        Layer(c, item, slots);
        c.Restore();
    }

    /// <summary>Under a hat, tails that are tied high sit lower, and wide curls begin at its rim.</summary>
    string BackOfHair => _hat >= 0 && _look.Hair is { } hair && _parts.Has(Part(hair), "low") ? "low" : "back";

    void Layer(SKCanvas c, string? item, params ReadOnlySpan<string> slots)
    {
        if (item == null)
            return;
        var part = Part(item);
        var colours = item == _look.Bottom || item == _look.Shoes ? _lower : _colours;
        if (part != item)
        {
            colours = colours.Copy();
            colours.Pattern = null;
            _parts.Fill(colours, "cloth", item[(part.Length + 1)..]);
        }
        foreach (var slot in slots)
            _parts.Draw(c, part, slot, colours);
    }

    /// <summary>The name of a part without the colours that it may bring.</summary>
    public static string Part(string item)
    {
        var colours = item.IndexOf('@');
        return colours > 0 ? item[..colours] : item;
    }

    // ---------------------------------------------------------------- pieces

    void Add(Bone bone, Action<SKCanvas> draw, string name = "", SKRect box = default, Motion? motion = null)
    {
        using var recorder = new SKPictureRecorder();
        var c = recorder.BeginRecording(new SKRect(-200, -200, 600, 840), true);
        var onHead = SKMatrix.CreateScale(_head, _head, Figure.Neck.X, Figure.Neck.Y); // heads are drawn large
        if (bone is Bone.HairBack or >= Bone.Head and <= Bone.Hat)
            c.Concat(in onHead);
        draw(c);
        var picture = recorder.EndRecording();
        var drawn = picture.CullRect;
        if (drawn.IsEmpty)
        {
            picture.Dispose();
            return;
        }
        box = box.IsEmpty ? SKRect.Inflate(drawn, 1, 1) : onHead.MapRect(box);
        var (x, y) = Lines(bone, motion);
        float[] xs = Cuts(box.Left, box.Right, x),
            ys = Cuts(box.Top, box.Bottom, y);
        Pieces.Add(
            new(bone, name, picture, box, [.. from v in ys from u in xs select new Vector2(u, v)], xs.Length, motion)
        );
    }

    /// <summary>Where a piece can bend.</summary>
    static (float[] X, float[] Y) Lines(Bone bone, Motion? motion) =>
        bone switch
        {
            Bone.Arm or Bone.Arm2 => ([], [317, 323, 328, 333, 337, 342, 347, 353]),
            Bone.Leg => ([], [386, 402, 418, 468, 477, 487, 496, 580]),
            Bone.Trunk or Bone.Behind or Bone.Prop => ([160, 200, 240], [300, 345, 359, 373, 395, 430, 500]),
            Bone.HairBack => ([Hidden.Left, Hidden.Right], [Hidden.Top, Hidden.Bottom, 290, 360]),
            Bone.Fringe or Bone.Hat => ([135, 200, 265], [130, 170, 225, 290]),
            Bone.Head or Bone.Eyes or Bone.Wear or Bone.Brows => ([155, 200, 245], []),
            _ => motion?.Kind switch
            {
                "flicker" => ([130, 155, 180, 205, 230, 255, 280], [10, 50]),
                "wave" => ([], [60, 120, 180, 240, 300, 360, 420, 480, 540]),
                "flap" => ([200], []),
                _ => ([], []),
            },
        };

    /// <summary>Hair that always lies behind the face is not drawn.</summary>
    public static readonly SKRect Hidden = new(160, 130, 240, 212);

    static float[] Cuts(float from, float to, float[] between) =>
        [from, .. between.Where(v => v > from + 2 && v < to - 2), to];
}
