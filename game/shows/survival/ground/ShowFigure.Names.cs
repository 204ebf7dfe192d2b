namespace Lumora;

// Kept under their established names: plays call these, the game itself does not.
public static partial class ShowFigure
{
    public static void SetShowUniform(IEnumerable<Node> bodies, IEnumerable<Node> legs) => Wear(bodies, legs, Uniform);

    public static string GetEntrantName() => Season.EntrantName;
}
