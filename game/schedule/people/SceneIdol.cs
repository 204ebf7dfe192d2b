namespace Lumora;

/// <summary>An idol on a stage. The object's name, like "sche_idol_1/19", says who it is.</summary>
[OwnDraws]
public abstract partial class SceneIdol : Component
{
    protected const string Motions = "schedule/Animation/sche_idol_";
    public const string Crying = Motions + "9";

    static readonly string[] s_atHead = ["face", "tears", "talk_box"];

    /// <summary>The layers of the paper doll.</summary>
    protected Node Clo,
        Leg1,
        Leg2,
        SpHair;

    /// <summary>What plays the body's motion.</summary>
    protected Node idol_motion;

    protected Character? Named => Character.Parse(Node.Name.Split('/').ElementAtOrDefault(1));

    /// <summary>In a solo week it is the soloist, whatever the figure is called.</summary>
    protected Character? Performer => Week.Running is { IsSolo: true } week ? week.Soloist : Named;

    public static string NameOf(Character idol) => "sche_idol_1/" + idol;

    /// <summary>The dance that fits what is sung; the pitcher has none.</summary>
    public virtual void dance_1() { }

    /// <summary>Moves as the show asks for.</summary>
    protected void Move(StageMovement movement)
    {
        switch (movement)
        {
            case StageMovement.Dance:
                dance_1();
                break;
            case StageMovement.Talk:
                motion_1();
                break;
        }
    }

    /// <summary>One of the light motions.</summary>
    public void motion_1() => idol_motion.Animation = Gestures.AnyLightMotion();

    /// <summary>This face stays, whatever the motion.</summary>
    public void Feel(string face) => idol_motion.Person.Face = face;

    /// <summary>Stands taller on the same spot, and what belongs to the head goes along.</summary>
    public void Grow(float factor)
    {
        var soles = -Node.Size.Y / 2;
        Node.Person.Tall *= factor;
        foreach (var atHead in Node.Children.Where(child => s_atHead.Contains(child.Name)))
            atHead.Y = soles + (atHead.Y - soles) * factor;
    }

    protected static bool IsOpen(string panel) => Scene.Find(panel) != null;

    protected void Dress(Character? who, Facing facing)
    {
        if (who == null)
            return;

        Idol_N = who.Id;
        Wardrobe.Dress(Node, who, facing);
    }

    protected void Hurry()
    {
        schedule_controll.buff_check();
        idol_motion.AnimationSpeed += schedule_controll.speed_buff_f;
    }
}
