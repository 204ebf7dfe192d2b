using System.Numerics;

namespace Lumora;

/// <summary>Where somebody walks: up, down, left or right. S is standing.</summary>
public enum Idol_D
{
    U,
    D,
    L,
    R,
    S,
}

/// <summary>
/// An idol or a pet that strolls through a room. It draws a new direction every few seconds, and stops before walls,
/// furniture and others.
/// </summary>
[OwnDraws]
public abstract class Walker : Component
{
    protected const float TurnSeconds = 5;

    /// <summary>Units of the screen in a second.</summary>
    const float Speed = 150;

    /// <summary>So long it waits for the way to clear before it finds something else to do.</summary>
    const float Patience = 1;

    /// <summary>So many times as fast it gets out of somebody's way.</summary>
    const float Hurry = 3;

    static readonly Idol_D[] s_directions = Enum.GetValues<Idol_D>();

    /// <summary>False while it is busy elsewhere: it stays where it is put, and is in nobody's way.</summary>
    public bool IdolMove = true;

    /// <summary>It looks where it goes already.</summary>
    public bool changeD;

    /// <summary>The direction of the present step.</summary>
    public Vector2 moveDir;

    float _waited;

    /// <summary>The free place to which it gives way.</summary>
    Vector2? _refuge;

    protected Idol_D Direction { get; set; }

    /// <summary>Half the width and depth of the floor that it keeps to itself.</summary>
    protected abstract Vector2 Elbows { get; }

    /// <summary>The room in which it lives.</summary>
    protected setIdolsinOffice? Place => field ??= Node.Above<setIdolsinOffice>();

    /// <summary>Looks in its direction and moves its legs.</summary>
    protected abstract void SetOut();

    /// <summary>It has given up on its direction, for a wall or for somebody in the way.</summary>
    protected abstract void Linger(Walker? met);

    public abstract void Stop();

    public void CollisionInvoke() => RandomDirection();

    public void RandomDirection()
    {
        Direction = s_directions[Dice.Int(1, s_directions.Length + 1) - 1];
        changeD = false;
        _waited = 0;
        if (Direction == Idol_D.S)
            Stop();
    }

    public void CancelInvokeCollision() => Cancel(CollisionInvoke);

    public void StartInvokeCollision()
    {
        CancelInvokeCollision();
        Every(TurnSeconds, CollisionInvoke, first: 0);
    }

    protected override void FixedStep()
    {
        if (!IdolMove || Place is not { } place)
        {
            _refuge = null;
            return;
        }

        var stride = Speed * Scene.Step / place.Idol_obj_Parent.ScreenScale.X;
        if (StepAside(stride))
            return;

        moveDir = Along(Direction);
        if (Direction == Idol_D.S || _waited >= Patience)
            return;

        if (!changeD)
        {
            SetOut();
            changeD = true;
        }

        Walk(Node.At + moveDir * stride);
    }

    void Walk(Vector2 goal)
    {
        var met = Met(goal);
        if (met == null && Place!.Floor.Holds(goal))
        {
            Node.At = goal;
            return;
        }

        _waited += Scene.Step;
        if (_waited >= Patience)
            Linger(met);
    }

    /// <summary>Whoever stands too near to a place.</summary>
    Walker? Met(Vector2 place)
    {
        var others = Node.Parent!.Children;
        for (var i = 0; i < others.Count; i++)
        {
            if (others[i] == Node || !others[i].Active || others[i].Get<Walker>() is not { IdolMove: true } other)
                continue;

            var apart = Vector2.Abs(other.Node.At - place);
            var needed = Elbows + other.Elbows;
            if (apart.X < needed.X && apart.Y < needed.Y)
                return other;
        }

        return null;
    }

    /// <summary>
    /// Makes room when it was put where another one stands, or the other way round: back from a lesson or a meal.
    /// </summary>
    bool StepAside(float stride)
    {
        if (_refuge == null && Met(Node.At) is { _refuge: null } other && GivesWayTo(other))
            _refuge = NearestFreePlace();
        if (_refuge is not { } refuge)
            return false;

        var way = refuge - Node.At;
        var step = stride * Hurry;
        if (way.Length() > step)
        {
            Node.At += Vector2.Normalize(way) * step;
            return true;
        }

        Node.At = refuge;
        _refuge = null;
        return true;
    }

    /// <summary>The smaller one does, and of two alike the one who came later.</summary>
    bool GivesWayTo(Walker other) =>
        Elbows == other.Elbows ? Node.Number > other.Node.Number : Elbows.X < other.Elbows.X;

    Vector2? NearestFreePlace()
    {
        const int Bearings = 16;
        const float RingGap = 15;
        const float Farthest = 900;

        for (var distance = RingGap; distance <= Farthest; distance += RingGap)
        {
            for (var i = 0; i < Bearings; i++)
            {
                var angle = MathF.Tau * i / Bearings;
                var place = Node.At + distance * new Vector2(MathF.Cos(angle), MathF.Sin(angle));
                if (Place!.Floor.Holds(place) && Met(place) == null)
                    return place;
            }
        }

        return null;
    }

    static Vector2 Along(Idol_D direction) =>
        direction switch
        {
            Idol_D.U => Vector2.UnitY,
            Idol_D.D => -Vector2.UnitY,
            Idol_D.L => -Vector2.UnitX,
            Idol_D.R => Vector2.UnitX,
            _ => Vector2.Zero,
        };
}
