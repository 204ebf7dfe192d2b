using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// Anything an object can show beside words and pictures: people, crowds, pets, effects. Set it as Node.View.
/// </summary>
public abstract class View
{
    /// <summary>
    /// The object that shows it. A view that several objects share never changes, and has no use for this.
    /// </summary>
    internal Node? Owner { get; set; }

    /// <summary>
    /// Draws at the object's point: the canvas has its origin there, the units of the scene, and y downwards.
    /// </summary>
    public abstract void Draw(SKCanvas canvas, Node node);

    /// <summary>It looks different in every frame, so the screen has to be drawn again.</summary>
    public virtual bool Moves => false;

    /// <summary>
    /// The point of the object is the middle of its lower edge, like the soles of a person, not its middle.
    /// </summary>
    public virtual bool Stands => false;

    /// <summary>It follows the object's tint and strength itself, which spares a layer.</summary>
    public virtual bool Tints => false;

    /// <summary>How far it may reach beyond the object's box; what is out of sight is not drawn.</summary>
    public virtual float Reach => 0;
}
