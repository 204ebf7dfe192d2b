namespace Lumora;

/// <summary>
/// The blue pointer. The tutorial's own stands where the game puts it, but what is seen of it flies to the button that
/// is meant; others point at their place.
/// </summary>
public class Tuto_arrow : Component
{
    /// <summary>So much larger is the ring than the light: its line lies on the light's edge.</summary>
    const float RingMargin = 16;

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

        ring.Active = !tutorial.Light.IsEmpty && !tutorial.LightsNothingYet;
        point.Active = ring.Active && tutorial.Points;
        if (!ring.Active)
            return;

        ring.Tint = Styles.Colour(tutorial.LightsTheDark ? "white" : "tutorial-ring");
        PlaceRing(tutorial.Light);
        PlacePoint(tutorial.Pointer);
    }

    void PlaceRing(Rect light)
    {
        ring.Screen = new(light.MidX, -light.MidY);
        ring.Size = new(light.Width + RingMargin, light.Height + RingMargin);
    }

    void PlacePoint(PointerPlace place)
    {
        point.Screen = new(place.Box.MidX, -place.Box.MidY);
        point.Turn = place.Turn;
        point.Scale = new(place.Scale);
    }
}
