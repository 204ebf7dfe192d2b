using System.Numerics;

namespace Lumora;

/// <summary>Cuts between the whole set, which it holds, and a closer view. The picture never leaves the set.</summary>
public class ShowCamera : Component
{
    const float CloseUp = 1.7f;

    /// <summary>From the soles of a figure to the part that a closer view is aimed at.</summary>
    const float ChestHeight = .6f;

    /// <summary>The set, a picture of the screen's size.</summary>
    Node filmed;

    /// <summary>Darkens the foot of a closer view, where it cuts through whatever stands in front.</summary>
    Node foot_shade;

    bool IsClose => foot_shade.Active;

    public void Wide() => CutTo(Vector2.Zero, 1);

    /// <summary>For a talk of several lines: from the whole set to the speaker, or back.</summary>
    public void Alternate(Node speaker)
    {
        if (IsClose)
            Wide();
        else
            CutTo(speaker);
    }

    /// <summary>Somebody on the set, or any other object of it.</summary>
    /// <param name="raised">How far above the middle of the picture it is to be.</param>
    public void CutTo(Node subject, float zoom = CloseUp, float raised = 0)
    {
        var chest = new Vector2(0, (subject.View as Person)?.Tall * ChestHeight ?? 0);
        Matrix3x2.Invert(filmed.Inside, out var toSet);
        var point = Vector2.Transform(chest, subject.Matrix * toSet);
        CutTo(point - new Vector2(0, raised / zoom), zoom);
    }

    public void CutTo(Vector2 point, float zoom)
    {
        var room = Node.Size * (zoom - 1) / 2;
        filmed.Scale = new(zoom);
        filmed.At = Vector2.Clamp(-point * zoom, -room, room);
        foot_shade.Active = zoom > 1;
    }
}
