using System.Runtime.CompilerServices;

namespace Lumora;

/// <summary>Whole numbers to draw from: the first bound is among them, the second is not.</summary>
/// <param name="Unit">What each point of the draw is worth.</param>
public readonly record struct DiceRange(int From, int Until, int Unit = 1)
{
    public int Roll([CallerFilePath] string file = "") => Dice.Int(From, Until, file) * Unit;
}
