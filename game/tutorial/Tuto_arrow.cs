using SkiaSharp;

namespace Lumora;

/// <summary>
/// The blue pointer. The tutorial's own stands where the game puts it, but what is seen of it flies to the button that
/// is meant; others point at their place.
/// </summary>
public partial class Tuto_arrow : Component
{
    /// <summary>From the edge of the button to the pointer's middle.</summary>
    const float Away = 165;

    /// <summary>The strip at the top of the screen that the pointer keeps out of.</summary>
    const float TopMargin = 246;

    /// <summary>So much larger is the ring than the light.</summary>
    const float RingMargin = 60;

    const float UpsideDown = 180;

    static readonly SKColorF s_white = new(1, 1, 1, 1);

    /// <summary>White is not seen on a white page.</summary>
    static readonly SKColorF s_pink = new(1, .33f, .6f, 1);

    Node point;
    Node ring;

    protected override void Created() => EveryFrame();

    protected override void EveryFrame()
    {
        if (Node != TUTORIAL.TutorialArrow || Tutorial_controll.TutorialObj is not { } tutorial)
        {
            point.Active = true;
            ring.Active = false;
            return;
        }

        ring.Active = !tutorial.Light.IsEmpty;
        point.Active = ring.Active && tutorial.Points;
        if (!ring.Active)
            return;

        ring.Tint = tutorial.Dims ? s_white : s_pink;
        PlaceRing(tutorial.Light);
        PlacePoint(tutorial.Light);
    }

    void PlaceRing(SKRect light)
    {
        ring.Screen = new(light.MidX, -light.MidY);
        ring.Size = new(light.Width + RingMargin, light.Height + RingMargin);
    }

    void PlacePoint(SKRect light)
    {
        var hasRoomAbove = light.Top >= -Scene.Height / 2 + TopMargin + 2 * Away;
        point.Screen = new(light.MidX, hasRoomAbove ? -light.Top + Away : -light.Bottom - Away);
        point.Turn = hasRoomAbove ? 0 : UpsideDown;
    }
}
