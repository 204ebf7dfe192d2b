using System.Numerics;

namespace Lumora;

/// <summary>A lane of the sports day, and whoever competes there by the points of each try.</summary>
public class Athlete : Component
{
    /// <summary>No move takes longer.</summary>
    public const float MoveSeconds = 1.6f;

    const float Start = -650;

    const float WayOfAPoint = 80;
    const float UnitsInASecond = 240;

    // A race: the last try brings everybody home, one after the other.
    const float FinishLine = 670;
    const float BehindLine = 760;
    const float FirstIsHomeAfter = 1.4f;
    const float SecondsBetweenPlaces = .6f;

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
    float _goal = Start;
    float _speed = UnitsInASecond;

    /// <summary>What it does while it stands.</summary>
    string _pause = "idle";

    public int Points { get; private set; }

    public Node Figure => figure!;

    public void Prepare(Sport sport)
    {
        _sport = sport;
        _pause = sport.Pause;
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
        else
        {
            _goal = Start + Points * WayOfAPoint;
        }

        After(MoveSeconds, Rest);
    }

    void Rest() => Figure.Animation = _pause;

    /// <summary>When all tries are over. Who still runs does so behind the line.</summary>
    public void React(bool hasMedal)
    {
        Cancel(Rest);
        _pause = hasMedal ? "cheer" : "tired";
        if (runner.X >= _goal)
            Rest();
    }

    // ---------------------------------------------------------------- running

    public void RunHome(int place)
    {
        _goal = BehindLine;
        _speed = (BehindLine - runner.X) / (FirstIsHomeAfter + (place - 1) * SecondsBetweenPlaces);
    }

    protected override void EveryFrame()
    {
        if (runner.X >= _goal)
            return;

        runner.X = Math.Min(_goal, runner.X + _speed * Scene.Delta);
        if (runner.X >= _goal)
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
            return hurdle - runner.X <= TakeOff && hurdle < Math.Min(_goal, FinishLine);
        }
    }

    void Leap()
    {
        Figure.Animation = "sport/hurdle";
        After(LeapSeconds, Land);
    }

    void Land()
    {
        if (runner.X < _goal)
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
