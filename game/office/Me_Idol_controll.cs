using System.Numerics;
using Lumora.Stage.People;

namespace Lumora;

/// <summary>An idol in a room: walks about, stops, waves and tries a few steps of a dance.</summary>
public partial class Me_Idol_controll : Component
{
    /// <summary>Units of the room in a second.</summary>
    const float Speed = 110;
    const float DecideSeconds = 5;

    /// <summary>One decision in so many is for a walk.</summary>
    const int WalkOdds = 3;

    static readonly string[] s_pastimes = ["idle", "idle", "wave", "hop", "clap", "train/dance", "nod"];

    /// <summary>Where it stands, or walks to.</summary>
    public Vector2 Goal { get; private set; }
    bool _walks;

    protected override void Created()
    {
        Goal = Node.At;
        Stand();
        Every(DecideSeconds, Decide, Draw.Loose.NextSingle() * DecideSeconds);
    }

    /// <summary>Wears what the player chose, seen from this side.</summary>
    void Look(Facing facing)
    {
        if (Character.Parse(Node.Name.Split('/')[^1]) is { } who)
            Wardrobe.Dress(Node, who, facing);
    }

    void Stand()
    {
        _walks = false;
        Look(Facing.Front);
        Node.Animation = s_pastimes[Draw.Loose.Next(s_pastimes.Length)];
    }

    void Decide()
    {
        if (Draw.Loose.Next(WalkOdds) > 0 || Node.Above<setIdolsinOffice>()?.FreePlace(Node) is not { } place)
        {
            Stand();
            return;
        }

        Goal = place;
        _walks = true;

        var facing = FacingAlong(place - Node.At);
        Look(facing);
        Node.Animation =
            "Character/Char_Animation/Me_Idol_walk_"
            + facing switch
            {
                Facing.Left => "L",
                Facing.Right => "R",
                _ => "U",
            };
    }

    static Facing FacingAlong(Vector2 way)
    {
        if (MathF.Abs(way.X) > MathF.Abs(way.Y))
            return way.X < 0 ? Facing.Left : Facing.Right;

        return way.Y > 0 ? Facing.Back : Facing.Front;
    }

    protected override void FixedStep()
    {
        if (!_walks)
            return;
        var way = Goal - Node.At;
        var step = Speed * Scene.Step;
        if (way.Length() <= step)
        {
            Node.At = Goal;
            Stand();
        }
        else
            Node.At += way / way.Length() * step;
    }
}
