namespace Lumora;

/// <summary>Where the pointer stands, how it is turned from pointing down, and how large it is.</summary>
public readonly record struct PointerPlace(Rect Box, float Turn, float Scale);

/// <summary>
/// Finds places for the tutorial's ring, pointer and guide that keep off the words on the screen. Boxes are in units
/// from the middle of the canvas with y running down; the guide's heights run up, as all places of objects do.
/// </summary>
public sealed class FreeRoom(IEnumerable<Rect> wordBoxes)
{
    /// <summary>
    /// How far the ring stands off its thing, the best distance first, and half the width of its line.
    /// </summary>
    static readonly float[] s_ringMargins = [21, 12, 3, -6, 36, 51, 66, 81, 96];
    public const float RingLine = 8;

    /// <summary>The pointer with the room that it hops in. Where it is cramped it gets smaller.</summary>
    const float PointerWidth = 180;
    const float PointerLength = 290;
    static readonly float[] s_pointerScales = [1, .7f, .45f];

    /// <summary>Where along a side of its thing the pointer may stand, the best place first.</summary>
    static readonly float[] s_along = [.5f, .7f, .3f, .85f, .15f, .95f, .05f];

    /// <summary>The guide's panel with its name plate, and the figure above it, at the height 0.</summary>
    static readonly Rect s_guide = new(-821, -267, 821, 195);
    static readonly Rect s_speaker = new(-800, -750, -280, -195);
    const float LowestGuide = -1665;
    const float HighestGuide = 1335;
    const float GuideStep = 15;

    /// <summary>Hiding what is to be tapped is so much worse than hiding other words.</summary>
    const float MeantWeight = 100;

    /// <summary>The screen, but for a rim at its sides.</summary>
    static readonly Rect s_screen = new(
        -Scene.Width / 2 + 12,
        -Scene.Height / 2,
        Scene.Width / 2 - 12,
        Scene.Height / 2
    );

    /// <summary>Where the button that ends the tutorial may stand, the best place first: in a corner, or lower.</summary>
    static readonly Rect[] s_skipPlaces =
    [
        .. from top in new[] { -1572f, -1320, -1170, -1020, -870, -720, -570, -420 }
        from left in new[] { 431f, -821 }
        select Rect.OfSize(left, top, SkipWidth, SkipHeight),
    ];
    const float SkipWidth = 390;
    const float SkipHeight = 126;

    public static Rect SkipInTheCorner => s_skipPlaces[0];

    /// <summary>The corners of the main screen belong to the tips, which come and go.</summary>
    public static Rect SkipInTheSky => s_skipPlaces[2];

    readonly Rect[] _words = [.. wordBoxes];

    /// <summary>Each side of the ring runs between words, not through them.</summary>
    public Rect RingAround(Rect thing)
    {
        var top = Side(margin => Across(thing.Top - margin, thing.Left, thing.Right));
        var bottom = Side(margin => Across(thing.Bottom + margin, thing.Left, thing.Right));
        var left = Side(margin => Upright(thing.Left - margin, thing.Top - top, thing.Bottom + bottom));
        var right = Side(margin => Upright(thing.Right + margin, thing.Top - top, thing.Bottom + bottom));
        var ring = new Rect(thing.Left - left, thing.Top - top, thing.Right + right, thing.Bottom + bottom);
        return ring.Within(s_screen);
    }

    /// <summary>
    /// The largest pointer, on the best side of the ring, that hides neither words nor any of these: faces, and fields
    /// in which something is written.
    /// </summary>
    public PointerPlace PointerAt(Rect ring, Rect[] others) =>
        s_pointerScales
            .SelectMany(scale => PointersAround(ring, scale))
            .OrderBy(place => !s_screen.Contains(place.Box))
            .ThenBy(place => Hidden(place.Box, _words))
            .ThenBy(place => Hidden(place.Box, others))
            .First();

    /// <summary>
    /// The height nearest to this one at which the guide hides least, and the manager above it nothing.
    /// </summary>
    public float GuideNear(float height, Rect[] meant, bool withSpeaker)
    {
        var steps = (int)((HighestGuide - LowestGuide) / GuideStep);
        return Enumerable
            .Range(0, steps + 1)
            .Select(step => LowestGuide + step * GuideStep)
            .Prepend(height)
            .OrderBy(other => Hidden(GuideAt(other), _words) + MeantWeight * Hidden(GuideAt(other), meant))
            .ThenBy(other => withSpeaker && !FitsSpeaker(other, meant))
            .ThenBy(other => MathF.Abs(other - height))
            .First();
    }

    /// <summary>This place if nothing is hidden there, or else the best one: words weigh more than buttons.</summary>
    public Rect SkipNear(Rect place, Rect[] buttons) =>
        s_skipPlaces.Prepend(place).MinBy(other => (Hidden(other, _words), Hidden(other, buttons)));

    public static bool GuideKeepsOff(float height, Rect[] meant) => Hidden(GuideAt(height), meant) == 0;

    public bool FitsSpeaker(float height, Rect[] meant) =>
        s_screen.Contains(SpeakerAt(height))
        && Hidden(SpeakerAt(height), _words) + Hidden(SpeakerAt(height), meant) == 0;

    public static Rect GuideAt(float height) => Raised(s_guide, height);

    public static Rect SpeakerAt(float height) => Raised(s_speaker, height);

    static Rect Raised(Rect box, float height) => box.Moved(0, -height);

    float Side(Func<float, Rect> line) => s_ringMargins.MinBy(margin => Hidden(line(margin), _words));

    static Rect Across(float y, float left, float right) => new(left, y - RingLine, right, y + RingLine);

    static Rect Upright(float x, float top, float bottom) => new(x - RingLine, top, x + RingLine, bottom);

    static IEnumerable<PointerPlace> PointersAround(Rect ring, float scale)
    {
        var width = PointerWidth * scale;
        var length = PointerLength * scale;
        foreach (var share in s_along)
        {
            var x = ring.Left + ring.Width * share - width / 2;
            var y = ring.Top + ring.Height * share - width / 2;
            yield return new(Rect.OfSize(x, ring.Top - length, width, length), Turn: 0, scale);
            yield return new(Rect.OfSize(x, ring.Bottom, width, length), Turn: 180, scale);
            yield return new(Rect.OfSize(ring.Left - length, y, length, width), Turn: 90, scale);
            yield return new(Rect.OfSize(ring.Right, y, length, width), Turn: -90, scale);
        }
    }

    /// <summary>
    /// How much of these things lies beneath a box. A plain loop, for each look at the screen asks hundreds of times.
    /// </summary>
    static float Hidden(Rect box, Rect[] things)
    {
        var hidden = 0f;
        foreach (var thing in things)
            hidden += box.Within(thing).Area;

        return hidden;
    }
}
