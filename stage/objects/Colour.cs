using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// A colour in parts from 0 to 1; in a tint, parts beyond 1 brighten. The game gets its colours from the kit by name:
/// <see cref="Styles.Colour"/>.
/// </summary>
public readonly record struct Colour
{
    internal static readonly Colour White = new(1, 1, 1);
    internal static readonly Colour Black = new(0, 0, 0);

    public readonly float Red;
    public readonly float Green;
    public readonly float Blue;
    public readonly float Alpha;

    internal Colour(float red, float green, float blue, float alpha = 1) =>
        (Red, Green, Blue, Alpha) = (red, green, blue, alpha);

    internal static Colour Of(SKColor bytes) =>
        new(bytes.Red / 255f, bytes.Green / 255f, bytes.Blue / 255f, bytes.Alpha / 255f);

    internal SKColorF Parts => new(Red, Green, Blue, Alpha);

    internal SKColor Bytes => new(Byte(Red), Byte(Green), Byte(Blue), Byte(Alpha));

    /// <summary>This share of the way to another colour.</summary>
    public Colour Towards(Colour other, float share) =>
        new(
            float.Lerp(Red, other.Red, share),
            float.Lerp(Green, other.Green, share),
            float.Lerp(Blue, other.Blue, share),
            float.Lerp(Alpha, other.Alpha, share)
        );

    /// <summary>"#aarrggbb".</summary>
    public override string ToString() => Bytes.ToString();

    /// <summary>Whatever led there, no part gets beyond the darkest or the brightest.</summary>
    internal static byte Byte(float part) => (byte)Math.Clamp((int)(part * 255 + .5f), 0, 255);
}
