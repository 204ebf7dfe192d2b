using SkiaSharp;

namespace Lumora;

/// <summary>Dims the screen but for the place that the tutorial means.</summary>
sealed class Spotlight(TUTORIAL tutorial) : View
{
    const float CornerRadius = 75;

    static readonly SKPaint s_dark = new() { Color = new(59, 37, 96, 158), IsAntialias = true };

    public override void Draw(SKCanvas canvas, Node node)
    {
        if (!tutorial.Dims)
            return;

        canvas.Save();
        if (!tutorial.Light.IsEmpty)
            SpareLight(canvas, node);

        canvas.DrawRect(-Scene.Width, -Scene.Height, 2 * Scene.Width, 2 * Scene.Height, s_dark);
        canvas.Restore();
    }

    void SpareLight(SKCanvas canvas, Node node)
    {
        var light = tutorial.Light;
        light.Offset(-node.Screen.X, node.Screen.Y);
        using var hole = new SKRoundRect(light, CornerRadius);
        canvas.ClipRoundRect(hole, SKClipOperation.Difference, antialias: true);
    }
}
