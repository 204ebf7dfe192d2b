namespace Lumora;

/// <summary>A figure that walks across the screen the way it faces, and comes back in from the other side.</summary>
public class Stroller : Component
{
    /// <summary>Beyond it nobody is seen.</summary>
    public const float Edge = 1060;

    /// <summary>In a second, everybody walks so much of their own height.</summary>
    const float Pace = .27f;

    protected virtual Node Figure => Node;

    /// <summary>1 to the right, -1 to the left, 0 while standing.</summary>
    int _way;

    protected override void FirstFrame() => Walk(Figure.Person.Facing == Facing.Left ? -1 : 1);

    protected void Walk(int way)
    {
        _way = way;
        Figure.Person.Facing = Facing.Front;
        Figure.Animation = "Character/Char_Animation/Me_Idol_walk_" + (way < 0 ? "L" : "R");
    }

    protected void Stand(string motion)
    {
        _way = 0;
        Figure.Animation = motion;
    }

    protected override void EveryFrame()
    {
        Node.X += _way * Pace * Figure.Person.Tall * Scene.Delta;
        if (Node.X * _way > Edge)
            PassEdge();
    }

    protected virtual void PassEdge() => Node.X = -_way * Edge;
}
