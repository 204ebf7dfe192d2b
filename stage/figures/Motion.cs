using System.Globalization;
using System.Numerics;

namespace Lumora.Stage.People;

/// <summary>
/// How a layer moves by itself: data-move="KIND SECONDS NUMBERS" on its group. Kinds and their numbers: flap x (a wing
/// around its middle); spin x y; orbit x y width height copies; fall and rise x y width way copies; hop width height;
/// flicker y (the still root of a flame); wave width; flop x y degrees start; blink start.
/// </summary>
public sealed record Motion(string Kind, float Seconds, float[] N)
{
    public static Motion Parse(string text)
    {
        var t = text.Split(' ');
        var n = t[1..].Select(v => float.Parse(v, CultureInfo.InvariantCulture)).ToArray();
        return new(t[0], n[0], n[1..]);
    }

    public int Copies => Kind is "orbit" or "fall" or "rise" ? (int)N[^1] : 1;

    /// <summary>Flying things pass behind their middle and before it.</summary>
    public bool Behind(float time, int copy) => Kind == "orbit" && Sin(time / Seconds + (float)copy / Copies) < 0;

    public Vector2 Place(Vector2 v, float time, int copy)
    {
        var t = time / Seconds + (float)copy / Copies;
        var part = t - MathF.Floor(t);
        switch (Kind)
        {
            case "flap":
                return v with
                {
                    X = N[0] + (v.X - N[0]) * (.74f + .26f * Cos(t)),
                    Y = v.Y - MathF.Abs(v.X - N[0]) * .1f * Sin(t),
                };
            case "spin":
                return At(new(N[0], N[1]), v, part * MathF.Tau, 1);
            case "flop":
                return At(new(N[0], N[1]), v, N[2] * MathF.PI / 180 * Ease(Sin(t + N[3])), 1);
            case "orbit":
                return At(new(N[0], N[1]), v, 0, .85f + .25f * Sin(t))
                    + new Vector2(Cos(t) * N[2], Sin(t) * N[3] + Sin(t * 3) * 5);
            case "fall" or "rise":
                var side = copy * .618f % 1 - .5f;
                var way = Kind == "rise" ? -N[3] : N[3];
                return At(new(N[0], N[1]), v, t * 4 + copy, MathF.Min(1, 4 * MathF.Min(part, 1 - part)))
                    + new Vector2(side * 2 * N[2] + Sin(t * 2 + side) * 14, way * part);
            case "hop":
                return v + new Vector2(N[0] * Ease(Sin(t)) * 2 - N[0], -N[1] * MathF.Abs(Cos(t)));
            case "flicker":
                var up = MathF.Max(N[0] - v.Y, 0);
                return v + new Vector2(up * .09f * Sin(t * 2 + v.X * .011f), -up * .13f * Sin(t * 3 + v.X * .017f));
            case "wave":
                return v + new Vector2(N[0] * Sin(t + v.Y / 340), 0);
            case "blink":
                return Sin(t + N[0]) > -.2f ? v : default;
            default:
                throw new ArgumentException("no such motion: " + Kind);
        }
    }

    static float Sin(float t) => MathF.Sin(t * MathF.Tau);

    static float Cos(float t) => MathF.Cos(t * MathF.Tau);

    static float Ease(float s)
    {
        var t = Math.Clamp(s * 1.4f + .5f, 0, 1);
        return t * t * (3 - 2 * t);
    }

    static Vector2 At(Vector2 middle, Vector2 v, float turn, float size)
    {
        var (s, c) = MathF.SinCos(turn);
        v = (v - middle) * size;
        return middle + new Vector2(v.X * c - v.Y * s, v.X * s + v.Y * c);
    }
}
