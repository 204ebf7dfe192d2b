namespace Lumora;

/// <summary>
/// The blue pointer. The tutorial's own stands where the game puts it, but what is seen of it flies to the button that is meant;
/// others point at their place.
/// </summary>
public partial class Tuto_arrow : Component
{
    /// <summary>From the edge of the button to the pointer's middle.</summary>
    const float Away = 165;

    /// <summary>White is not seen on a white page.</summary>
    static readonly SkiaSharp.SKColorF s_pink = new(1, .33f, .6f, 1);

    Node point,
        ring;

    protected override void Created() => EveryFrame();

    protected override void EveryFrame()
    {
        if (Node != TUTORIAL.TutorialArrow || Tutorial_controll.TutorialObj is not { } tutorial)
        {
            point.Active = true;
            ring.Active = false;
            return;
        }
        var light = tutorial.Light;
        ring.Active = !light.IsEmpty;
        point.Active = ring.Active && tutorial.Points;
        if (!ring.Active)
            return;
        ring.Screen = new(light.MidX, -light.MidY);
        ring.Size = new(light.Width + 60, light.Height + 60);
        ring.Tint = tutorial.Dims ? new(1, 1, 1, 1) : s_pink;
        var under = light.Top < -Scene.Height / 2 + 2 * Away + 246; // no room above it
        point.Screen = new(light.MidX, under ? -light.Bottom - Away : -light.Top + Away);
        point.Turn = under ? 180 : 0;
    }
}
