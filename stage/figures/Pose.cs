namespace Lumora.Stage.People;

public enum Depth
{
    Behind,
    Front,
    OverHead,
}

/// <summary>
/// One arm: degrees at the shoulder and the elbow (0 hangs down, + is outwards), its depth, the turn of what it holds.
/// </summary>
public readonly record struct Arm(float Shoulder, float Elbow, Depth Depth = Depth.Front, float Item = 0);

/// <summary>One leg: degrees at hip and knee (+ is outwards), and how high the knee is lifted towards us.</summary>
public readonly record struct Leg(float Turn, float Knee = 0, float Lift = 0);

/// <summary>One moment of a movement. Left and right are those of the screen.</summary>
public record struct Pose()
{
    /// <summary>
    /// X moves everybody; Y below 0 is a jump, above 0 the knees give; Hip shifts the weight over standing feet.
    /// </summary>
    public float X,
        Y,
        Hip,
        Lean,
        Roll,
        Breath;

    /// <summary>
    /// Head: degrees; Nod down; Turn of the whole body and Look of the head alone, -1 to the left, 1 to the right.
    /// </summary>
    public float Head,
        Nod,
        Turn,
        Look;

    /// <summary>What follows late: degrees of hair and skirt, hair that flies up, a skirt that opens.</summary>
    public float Hair,
        Skirt,
        Rise,
        Flare;
    public Arm Left = new(10, -12),
        Right = new(10, -12);
    public Leg LeftLeg = new(1),
        RightLeg = new(1);
    public string? Face,
        Mouth;

    /// <summary>All faces of the movement, so that they are printed together.</summary>
    public Faces Faces;

    /// <summary>Seconds, for what moves by itself.</summary>
    public float Time;

    /// <summary>
    /// On the way from one movement to the next: the joints in between, the face already the new one.
    /// </summary>
    public static Pose Between(in Pose a, in Pose b, float t)
    {
        float M(float x, float y) => x + (y - x) * t;
        Arm Arm(in Arm x, in Arm y) =>
            new(M(x.Shoulder, y.Shoulder), M(x.Elbow, y.Elbow), t < .5f ? x.Depth : y.Depth, M(x.Item, y.Item));
        Leg Leg(in Leg x, in Leg y) => new(M(x.Turn, y.Turn), M(x.Knee, y.Knee), M(x.Lift, y.Lift));
        return b with
        {
            X = M(a.X, b.X),
            Y = M(a.Y, b.Y),
            Hip = M(a.Hip, b.Hip),
            Lean = M(a.Lean, b.Lean),
            Roll = M(a.Roll, b.Roll),
            Breath = M(a.Breath, b.Breath),
            Head = M(a.Head, b.Head),
            Nod = M(a.Nod, b.Nod),
            Turn = M(a.Turn, b.Turn),
            Look = M(a.Look, b.Look),
            Hair = M(a.Hair, b.Hair),
            Skirt = M(a.Skirt, b.Skirt),
            Rise = M(a.Rise, b.Rise),
            Flare = M(a.Flare, b.Flare),
            Left = Arm(a.Left, b.Left),
            Right = Arm(a.Right, b.Right),
            LeftLeg = Leg(a.LeftLeg, b.LeftLeg),
            RightLeg = Leg(a.RightLeg, b.RightLeg),
        };
    }
}
