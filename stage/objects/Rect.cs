namespace Lumora.Stage;

/// <summary>An upright box in units from the middle of the canvas, y running down.</summary>
public readonly record struct Rect(float Left, float Top, float Right, float Bottom)
{
    public static Rect Empty => default;

    public static Rect OfSize(float left, float top, float width, float height) =>
        new(left, top, left + width, top + height);

    public bool IsEmpty => this == Empty;
    public float Width => Right - Left;
    public float Height => Bottom - Top;
    public float Area => Width * Height;
    public float MidX => Left + Width / 2;
    public float MidY => Top + Height / 2;

    public bool Contains(float x, float y) => x >= Left && x < Right && y >= Top && y < Bottom;

    public bool Contains(Rect other) =>
        Left <= other.Left && Right >= other.Right && Top <= other.Top && Bottom >= other.Bottom;

    public bool Overlaps(Rect other) =>
        Left < other.Right && Right > other.Left && Top < other.Bottom && Bottom > other.Top;

    /// <summary>What lies in both; empty if they are apart.</summary>
    public Rect Within(Rect other)
    {
        var both = new Rect(
            MathF.Max(Left, other.Left),
            MathF.Max(Top, other.Top),
            MathF.Min(Right, other.Right),
            MathF.Min(Bottom, other.Bottom)
        );
        return both.Width < 0 || both.Height < 0 ? Empty : both;
    }

    /// <summary>Larger by so much on each side.</summary>
    public Rect Grown(float x, float y) => new(Left - x, Top - y, Right + x, Bottom + y);

    public Rect Moved(float x, float y) => new(Left + x, Top + y, Right + x, Bottom + y);
}
