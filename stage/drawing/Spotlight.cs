using SkiaSharp;

namespace Lumora.Stage;

/// <summary>Dims the whole screen but for one place.</summary>
/// <param name="light">The place that stays bright; empty for none.</param>
public sealed class Spotlight(Colour dark, Func<Rect> light) : View
{
    const float CornerRadius = 75;

    static readonly SKPaint s_paint = new() { IsAntialias = true };

    /// <summary>It stays bright to the last while the dark fades away.</summary>
    Rect _light;

    public override bool Tints => true;

    public override void Draw(SKCanvas canvas, Node node)
    {
        if (node.Shown)
            _light = light();

        canvas.Save();
        if (!_light.IsEmpty)
            Spare(canvas, _light.Moved(-node.Screen.X, node.Screen.Y));

        s_paint.Color = dark.Bytes.Faded(Painter.Strength);
        canvas.DrawRect(-Scene.Width, -Scene.Height, 2 * Scene.Width, 2 * Scene.Height, s_paint);
        canvas.Restore();
    }

    static void Spare(SKCanvas canvas, Rect place)
    {
        using var hole = new SKRoundRect(new(place.Left, place.Top, place.Right, place.Bottom), CornerRadius);
        canvas.ClipRoundRect(hole, SKClipOperation.Difference, antialias: true);
    }
}
