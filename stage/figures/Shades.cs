using SkiaSharp;

namespace Lumora.Stage.People;

/// <summary>Finds the light, dark and line shades of a base colour, as palettes.json needs them (in OKLCH: light turns
/// a little towards yellow, dark and line towards violet).</summary>
public static class Shades
{
    public static (string Shade, string Colour)[] Of(SKColor colour)
    {
        var (l, c, h) = Lch(colour);
        return
        [
            ("", Hex(l, c, h)),
            (
                "-light",
                Hex(MathF.Min(l + .095f * (l < .85f ? 1 : .6f), .99f), c * (l > .45f ? .9f : 1.1f), Toward(h, 75, 10))
            ),
            ("-dark", Hex(l - .1f * (l > .5f ? 1 : .75f), MathF.Min(c * 1.05f + .004f, .3f), Toward(h, 300, 10))),
            (
                "-line",
                Hex(MathF.Max(l * (l < .9f ? .58f : .66f), .19f), MathF.Min(c * .85f + .02f, .125f), Toward(h, 300, 16))
            ),
        ];
    }

    static float Toward(float h, float goal, float most) => h + Math.Clamp((goal - h + 540) % 360 - 180, -most, most);

    static float Linear(byte v)
    {
        var u = v / 255f;
        return u <= .04045f ? u / 12.92f : MathF.Pow((u + .055f) / 1.055f, 2.4f);
    }

    static float Gamma(float u) => u <= .0031308f ? 12.92f * u : 1.055f * MathF.Pow(u, 1 / 2.4f) - .055f;

    static (float L, float C, float H) Lch(SKColor k)
    {
        float r = Linear(k.Red),
            g = Linear(k.Green),
            b = Linear(k.Blue);
        float l = MathF.Cbrt(.41222f * r + .53633f * g + .05145f * b),
            m = MathF.Cbrt(.2119f * r + .6807f * g + .1074f * b),
            s = MathF.Cbrt(.0883f * r + .28172f * g + .62998f * b);
        float x = 1.978f * l - 2.42859f * m + .45059f * s,
            y = .0259f * l + .78277f * m - .80868f * s;
        return (
            .21045f * l + .79362f * m - .00407f * s,
            MathF.Sqrt(x * x + y * y),
            (MathF.Atan2(y, x) * 180 / MathF.PI + 360) % 360
        );
    }

    static string Hex(float L, float C, float H)
    {
        while (true)
        {
            float a = C * MathF.Cos(H * MathF.PI / 180),
                b = C * MathF.Sin(H * MathF.PI / 180);
            float l = MathF.Pow(L + .3963378f * a + .2158038f * b, 3),
                m = MathF.Pow(L - .1055613f * a - .0638542f * b, 3),
                s = MathF.Pow(L - .0894842f * a - 1.2914855f * b, 3);
            float[] v =
            [
                4.0767417f * l - 3.3077116f * m + .2309699f * s,
                -1.268438f * l + 2.6097574f * m - .3413194f * s,
                -.0041961f * l - .7034186f * m + 1.7076147f * s,
            ];
            if (C < .002f || v.All(u => u is >= -.002f and <= 1.002f))
                return "#"
                    + string.Concat(v.Select(u => ((int)MathF.Round(Gamma(Math.Clamp(u, 0, 1)) * 255)).ToString("X2")));
            C *= .95f;
        }
    }
}
