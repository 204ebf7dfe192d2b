using Lumora.Stage.People;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// A small animal: &lt;pet kind="4"/&gt; is one of the eleven pets, others are "visitor" and "goldenbird". Its layers
/// are named after the side that they show, and drawn in their order: "front-leg1". Feet step while it walks, tails and
/// wings swing. The animations "PET_ANIM/PET_L_4" say its kind and where it walks.
/// </summary>
public sealed class Pet : View
{
    /// <summary>How high its parts are drawn.</summary>
    const float High = 160;

    static readonly Colours s_none = new();
    static readonly Dictionary<(string, string), List<(SKPicture Picture, Motion? Motion)>> s_sides = [];

    public Pet() { }

    internal Pet(Proto p)
    {
        Kind = p["kind"] ?? "0";
        Tall = p.Number("tall", Tall);
        if (p["facing"] is { } facing)
            Facing = Enum.Parse<Facing>(facing, true);
    }

    readonly Steps _steps = new();

    public string Kind { get; set; } = "0";

    /// <summary>Where it walks; standing it looks at us.</summary>
    public Facing Facing { get; set; }

    /// <summary>It walks even on the spot.</summary>
    public bool Walks { get; set; }
    public float Tall { get; set; } = 180;

    public override bool Stands => true;
    public override bool Moves => true;
    public override float Reach => Tall;

    public override void Draw(SKCanvas c, Node node)
    {
        var walks = _steps.Taken(c.TotalMatrix) || Walks;
        var facing = walks || Facing != Facing.Back ? Facing : Facing.Front;
        var side = facing switch
        {
            Facing.Front => "front",
            Facing.Back => "back",
            _ => "side",
        };
        var seconds = Pictures.Exact ? 0 : (float)(Scene.Time % 1000);
        var scale = Tall / High;
        if (!s_sides.TryGetValue((Kind, side), out var layers))
            s_sides[(Kind, side)] = layers = Record(side);
        c.Save();
        c.Scale(facing == Facing.Right ? -scale : scale, scale);
        c.Translate(-200, -181);
        var bob = walks ? -MathF.Abs(Sin(seconds * 2)) * 5 : Sin(seconds * .4f) * 1.2f;
        foreach (var (picture, motion) in layers)
        {
            c.Save();
            var t =
                motion == null ? 0 : Sin(seconds / motion.Seconds * (motion.Kind == "step" ? .5f : 1) + motion.N[^1]);
            if (motion?.Kind == "step")
            {
                if (walks)
                    c.Translate(t * (side == "side" ? 7 : 0), -MathF.Max(0, t) * 7);
            }
            else
                c.Translate(0, bob);
            if (motion?.Kind == "swing")
                c.RotateDegrees(motion.N[2] * t * (walks ? 1 : .5f), motion.N[0], motion.N[1]);
            c.DrawPicture(picture);
            c.Restore();
        }
        c.Restore();
    }

    List<(SKPicture, Motion?)> Record(string side)
    {
        var part = "pet/" + Kind;
        if (!Figures.Parts.Has(part))
        {
            Log.Once("Pet", "no " + part);
            return [];
        }
        return
        [
            .. Figures
                .Parts.Layers(part)
                .Where(l => l.Slot.StartsWith(side))
                .Select(l => (Picture(part, l.Slot), l.Motion)),
        ];
    }

    static SKPicture Picture(string part, string slot)
    {
        using var recorder = new SKPictureRecorder();
        Figures.Parts.Draw(recorder.BeginRecording(new(0, -100, Parts.Width, 300)), part, slot, s_none);
        return recorder.EndRecording();
    }

    static float Sin(float t) => MathF.Sin(t * MathF.Tau);

    /// <summary>"PET_ANIM/PET_L_4" lets the object show pet 4 walking to the left.</summary>
    internal static Playing? Walk(Node node, string path)
    {
        if (
            !path.StartsWith("PET_ANIM/PET_", StringComparison.OrdinalIgnoreCase)
            || path.Split('_') is not [_, _, var way, var kind]
            || !Figures.Parts.Has("pet/" + kind)
        )
            return null;
        if (node.View is not Pet pet)
            node.View = pet = new();
        pet.Kind = kind;
        pet.Facing = way switch
        {
            "L" => Facing.Left,
            "R" => Facing.Right,
            "U" => Facing.Back,
            _ => Facing.Front,
        };
        return new Still();
    }
}

/// <summary>Notices whether somebody moves from the spot, for those who step only then.</summary>
sealed class Steps
{
    SKPoint _at;
    double _last = double.NegativeInfinity;

    public bool Taken(in SKMatrix m)
    {
        var at = new SKPoint(m.TransX, m.TransY);
        var far = SKPoint.Distance(at, _at);
        _at = at;
        if (far is > .02f and < 30)
            _last = Scene.Time;
        return Scene.Time - _last < .2;
    }
}
