namespace Lumora;

/// <summary>Somebody who strolls to the right along the gallery of the autograph hall.</summary>
public class GalleryWalker : Component
{
    const float FarEnd = 1129;

    /// <summary>Units a second.</summary>
    const float Pace = 270;

    public bool HasCrossed => Node.X == FarEnd;

    protected override void EveryFrame() =>
        Node.X = MathF.Min(FarEnd, Node.X + Pace * Node.AnimationSpeed * Scene.Delta);
}
