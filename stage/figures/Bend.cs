using System.Numerics;
using SkiaSharp;

namespace Lumora.Stage.People;

/// <summary>
/// Moves the points of a drawn person from the straight pose of the parts into a pose. Joints bend softly, feet stay on
/// the ground while hips sway and knees give, hair and skirt follow late, and a turned head slides its features.
/// </summary>
readonly struct Bend
{
    readonly Pose _p;
    readonly bool _back;
    readonly Matrix3x2 _upper,
        _lower,
        _head,
        _screen;
    readonly float _look,
        _sag,
        _size;

    public Bend(in Pose p, bool back, float x, float y, float scale, float head)
    {
        _p = p;
        _back = back;
        _size = head;
        _look = Math.Clamp(p.Turn + p.Look, -1.3f, 1.3f);
        var hip = Matrix3x2.CreateTranslation(p.Hip, p.Y);
        _upper = Turned(p.Lean, Figure.Waist) * Matrix3x2.CreateScale(1, 1 + p.Breath, Figure.Waist) * hip;
        _lower = Turned(p.Lean * .3f, Figure.Waist) * hip;
        _head = Turned(p.Head, Figure.Neck) * Matrix3x2.CreateTranslation(back ? 0 : _look * 3, p.Nod * .4f) * _upper;
        _sag = MathF.Sin((p.Head + p.Lean) * Rad) * .6f;
        _screen =
            Turned(p.Roll, new(200, Figure.Ground - 60))
            * Matrix3x2.CreateTranslation(p.X - 200, -Figure.Ground)
            * Matrix3x2.CreateScale(scale)
            * Matrix3x2.CreateTranslation(x, y);
    }

    const float Rad = MathF.PI / 180;

    static Matrix3x2 Turned(float degrees, Vector2 at) => Matrix3x2.CreateRotation(degrees * Rad, at);

    /// <summary>0 before the joint, 1 behind it, and a soft passage of this width around it.</summary>
    static float Soft(float v, float joint, float width)
    {
        var t = Math.Clamp((v - joint) / width + .5f, 0, 1);
        return t * t * (3 - 2 * t);
    }

    static Vector2 Spin(Vector2 v, Vector2 at, float degrees)
    {
        if (degrees == 0)
            return v;
        var (s, c) = MathF.SinCos(degrees * Rad);
        v -= at;
        return at + new Vector2(v.X * c - v.Y * s, v.X * s + v.Y * c);
    }

    static Vector2 Mirror(Vector2 v, bool right) => right ? v with { X = 400 - v.X } : v;

    /// <summary>Where a point of the straight drawing is on the screen.</summary>
    public SKPoint Place(Bone bone, Vector2 v, bool right)
    {
        v = bone switch
        {
            Bone.Shadow => Shadow(v),
            Bone.Leg => Leg(v, right),
            Bone.Arm or Bone.Arm2 => Arm(v, right, Soft(v.Y, Figure.Elbow.Y, 36)),
            Bone.Item => Arm(Spin(v, Figure.Hand, _p.Right.Item), true, 1),
            Bone.Trunk or Bone.Behind or Bone.Prop or Bone.Over or Bone.FlyBack => Trunk(v),
            Bone.HairBack => Hair(v, -6),
            Bone.Fringe or Bone.Hat => Hair(v, _back ? 0 : 9),
            Bone.FlyHead => Hair(Figure.Neck + (v - Figure.Neck) * _size, 0),
            Bone.Head => Face(v, 3, 1),
            Bone.Eyes or Bone.Mouth or Bone.Wear or Bone.Brows => Face(v, 19, 4),
            _ => v,
        };
        v = Vector2.Transform(v, _screen);
        return new(v.X, v.Y);
    }

    /// <summary>Smaller while the feet are off the ground.</summary>
    Vector2 Shadow(Vector2 v) => v with { X = 200 + _p.Hip * .5f + (v.X - 200) * (1 + Math.Min(_p.Y, 0) * .004f) };

    Vector2 Trunk(Vector2 v)
    {
        var below = Math.Max(v.Y - 395, 0);
        if (!_back)
            v.X += Side(v.X, 45) * _p.Turn * 4;
        v.X = 200 + (v.X - 200) * (1 - .1f * MathF.Abs(_p.Turn));
        var q = Vector2.Lerp(Vector2.Transform(v, _upper), Vector2.Transform(v, _lower), Soft(v.Y, 366, 44));
        var hem = Math.Min(below / 205, 1);
        q.X += below * _p.Skirt * Rad - _p.Hip * hem * .6f + (v.X - 200) * hem * _p.Flare;
        q.Y -= Math.Max(_p.Y, 0) * hem + MathF.Abs(v.X - 200) * hem * _p.Flare * .3f;
        return q;
    }

    Vector2 Leg(Vector2 v, bool right)
    {
        var leg = right ? _p.RightLeg : _p.LeftLeg;
        var y = v.Y;
        var sits = Math.Clamp((_p.Y - 20) / 30, 0, 1);
        // Knees come near.
        v.X += (v.X - Figure.Knee.X) * .3f * sits * Math.Max(1 - MathF.Abs(y - Figure.Knee.Y) / 80, 0);
        v = Spin(v, Figure.Knee, leg.Knee * Soft(y, Figure.Knee.Y, 28));
        v = Spin(v, Figure.Hip, leg.Turn * Soft(y, 402, 36));
        v.Y -= leg.Lift * Math.Clamp((y - 400) / 82, 0, 1);
        var loose = 1 - Math.Clamp((y - 395) / 180, 0, 1); // 1 at the hip, 0 at the sole
        loose = Math.Min(loose, 1 - Math.Clamp((y - 395) / 87, 0, 1) * sits); // and thighs point at us
        v = Mirror(v, right);
        v.X += _p.Hip * loose + MathF.Abs(_p.Turn) * (right ? -6 : 6) + _p.Turn * Math.Max(y - 580, 0) * .5f;
        v.Y += _p.Y > 0 ? _p.Y * loose : _p.Y;
        return v;
    }

    Vector2 Arm(Vector2 v, bool right, float below)
    {
        var arm = right ? _p.Right : _p.Left;
        v = Mirror(Spin(Spin(v, Figure.Elbow, arm.Elbow * below), Figure.Shoulder, arm.Shoulder), right);
        v.X += MathF.Abs(_p.Turn) * (right ? -4 : 4);
        return Vector2.Transform(v, _upper);
    }

    /// <summary>Features slide over the head when it turns or nods; at its edge nothing moves.</summary>
    Vector2 Face(Vector2 v, float turn, float nod)
    {
        var x = Side(v.X, 74);
        var y = Side(v.Y + 10, 74);
        v.X = 200 + (v.X - 200) * (1 - turn * .004f * MathF.Abs(_look));
        v.X += x * _look * turn;
        v.Y += y * _p.Nod * nod * .25f;
        return Vector2.Transform(v, _head);
    }

    Vector2 Hair(Vector2 v, float turn)
    {
        var below = Math.Max(v.Y - 225, 0);
        if (!_back)
            v.X += (turn > 0 ? Side(v.X, 92) : 1) * _look * turn;
        var q = Vector2.Transform(v, _head);
        q.X += below * (_p.Hair * Rad + _sag);
        q.Y -= below * _p.Rise;
        return q;
    }

    static float Side(float v, float half)
    {
        var u = (v - 200) / half;
        return Math.Max(1 - u * u, 0);
    }
}
