namespace Lumora;

/// <summary>A lane of the sports day, and whoever moves along it by the points of each try.</summary>
public class Athlete : Component
{
    /// <summary>So long a move takes, however far it goes.</summary>
    public const float MoveSeconds = 1.6f;

    const float Start = -650;

    /// <summary>Five perfect tries reach the end of the lane.</summary>
    const float WayOfAPoint = 80;

    Node runner,
        points_t,
        arrow;

    Node? figure;

    Sport _sport;
    float _speed;

    public int Points { get; private set; }

    public Node Figure => figure!;

    float Goal => Start + Points * WayOfAPoint;

    public void Prepare(Sport sport)
    {
        _sport = sport;
        runner.X = Start;
        if (sport.Gear != "")
            Node.Find(sport.Gear)!.Active = true;
    }

    public void MoveOn(int points)
    {
        Points += points;
        points_t.Text = $"{Points}";
        Movement.Jump(points_t);
        _speed = (Goal - runner.X) / MoveSeconds;
        Figure.Animation = _sport.Motion;
        arrow.PlayState("fly");
        After(MoveSeconds, Rest);
    }

    void Rest() => Figure.Animation = "idle";

    /// <summary>When all tries are over.</summary>
    public void React(bool hasMedal)
    {
        Cancel(Rest);
        Figure.Animation = hasMedal ? "cheer" : "tired";
    }

    protected override void EveryFrame() => runner.X = Math.Min(Goal, runner.X + _speed * Scene.Delta);
}
