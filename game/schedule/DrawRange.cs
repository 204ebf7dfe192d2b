namespace Lumora;

/// <summary>Whole numbers to draw from: the first bound is among them, the second is not.</summary>
/// <param name="Unit">What each point of the draw is worth.</param>
public sealed record DrawRange(int From, int Until, int Unit = 1)
{
    public int Roll() => Draw.Int(From, Until) * Unit;
}
