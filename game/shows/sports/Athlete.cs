using System.Numerics;

namespace Lumora;

/// <summary>A lane of the sports day, and whoever competes there by the points of each try.</summary>
public class Athlete : Component
{
    /// <summary>No move takes longer.</summary>
    public const float MoveSeconds = 1.6f;

    const float Start = -650;

    /// <summary>Five perfect tries reach the end of the lane.</summary>
    const float WayOfAPoint = 80;
    const float UnitsInASecond = 240;

    // Hurdles: one for each perfect try.
    const float FirstHurdle = -450;
    const float HurdleStep = 240;
    const float TakeOff = 72;
    const float LeapSeconds = .6f;

    // Archery: the arrow leaves the bow, and sticks the nearer to the middle the more points it brings.
    const float ReleaseSeconds = 1.05f;
    const float FlightSeconds = .3f;
    const float RingWidth = 50;
    static readonly Vector2 s_bullseye = new(690, 215);

    Node runner,
        points_t,
        arrow;

    Node? figure;

    Sport _sport;

    public int Points { get; private set; }

    public Node Figure => figure!;

    float Goal => _sport == Sport.Archery ? Start : Start + Points * WayOfAPoint;

    public void Prepare(Sport sport)
    {
        _sport = sport;
        runner.X = Start;
        if (sport.Gear != "")
            Node.Find(sport.Gear)!.Active = true;

        Rest();
    }

    public void MoveOn(int points)
    {
        Points += points;
        points_t.Text = $"{Points}";
        Movement.Jump(points_t);
        Figure.Animation = _sport.Motion;
        if (_sport == Sport.Archery)
        {
            arrow.PlayState("shoot");
            After(ReleaseSeconds, () => Shoot(points));
        }

        After(MoveSeconds, Rest);
    }

    void Rest() => Figure.Animation = _sport.Pause;

    /// <summary>When all tries are over.</summary>
    public void React(bool hasMedal)
    {
        Cancel(Rest);
        Figure.Animation = hasMedal ? "cheer" : "tired";
    }

    // ---------------------------------------------------------------- running

    protected override void EveryFrame()
    {
        if (runner.X >= Goal)
            return;

        runner.X = Math.Min(Goal, runner.X + UnitsInASecond * Scene.Delta);
        if (runner.X >= Goal)
            Rest();
        else if (_sport == Sport.Hurdles && IsBeforeHurdle && Figure.Animation == _sport.Motion)
            Leap();
    }

    /// <summary>Whoever stops before one does not leap.</summary>
    bool IsBeforeHurdle
    {
        get
        {
            var hurdle = FirstHurdle + HurdleStep * MathF.Ceiling((runner.X - FirstHurdle) / HurdleStep);
            return hurdle - runner.X <= TakeOff && hurdle < Goal;
        }
    }

    void Leap()
    {
        Figure.Animation = "sport/hurdle";
        After(LeapSeconds, Land);
    }

    void Land()
    {
        if (runner.X < Goal)
            Figure.Animation = _sport.Motion;
    }

    // ---------------------------------------------------------------- archery

    void Shoot(int points)
    {
        var shot = Templates.Place("Prefab/AhYukDae/shot", Node);
        var side = Dice.Loose.Next(2) == 0 ? -1 : 1;
        var ring = (TimingBar.BestPoints - points + Dice.Loose.NextSingle() / 2) * RingWidth;
        shot.Screen = arrow.Screen;
        Movement.Glide(shot, s_bullseye + new Vector2(0, side * ring), FlightSeconds);
    }
}
