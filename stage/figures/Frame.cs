namespace Lumora.Stage.People;

/// <summary>
/// What a picture frame shows of somebody who stands in it, in heights above the soles. It never cuts off hair or a
/// hat: who would reach over its upper edge is drawn a little smaller.
/// </summary>
readonly record struct Frame(float Top, float Bottom)
{
    /// <summary>So much of somebody's size stays free above the tallest hat, also when its wearer hops.</summary>
    const float Air = .027f;

    static readonly Frame s_none = new(float.PositiveInfinity, 0);

    /// <summary>The nearest frame around a person who is so tall.</summary>
    public static Frame Around(Node person, float tall)
    {
        var soles = person._at.Y;
        var scale = person._scale.Y;
        for (var node = person.Parent; node != null; node = node.Parent)
        {
            soles += node.Slide.Y;
            if (node.Proto?.Coat.Clip > 0)
                return Of(node, soles, scale, tall);

            soles = soles * node._scale.Y + node._at.Y;
            scale *= node._scale.Y;
        }

        return s_none;
    }

    /// <summary>A round one is for a face alone, and where not even the crown is seen, nobody misses the hat.</summary>
    static Frame Of(Node frame, float soles, float scale, float tall)
    {
        var high = frame._size.Y;
        var top = high / 2 - soles;
        var isRound = frame.Proto!.Coat.Clip * 2 >= high;
        return isRound || top < tall * scale
            ? s_none
            : new(top / scale - Air * tall, MathF.Max(0, (-high / 2 - soles) / scale));
    }

    /// <summary>
    /// The part of its size at which somebody so high fits in, and how much higher it is drawn then: what the lower edge
    /// shows stays as it is.
    /// </summary>
    public (float Part, float Rise) Fit(float height)
    {
        if (height <= Top)
            return (1, 0);

        var part = (Top - Bottom) / (height - Bottom);
        return (part, Bottom * (1 - part));
    }
}
