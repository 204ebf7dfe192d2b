using System.Numerics;

namespace Lumora;

/// <summary>Shows for a moment that a number has risen or fallen.</summary>
public abstract class ChangeArrow(int direction) : Component
{
    public const int Rising = 0;
    public const int Falling = 1;

    const float Seconds = .3f;

    /// <summary>From the end of a number to the middle of its arrow.</summary>
    const float Gap = 42;

    public Node Anim_obj;

    Node? _number;

    /// <summary>The arrow keeps its place, but what is seen of it stands behind this number.</summary>
    public static void Lean(Node arrow, Node number) => arrow.Get<ChangeArrow>()!._number = number;

    protected override void FirstFrame()
    {
        if (_number != null)
            Anim_obj.Screen = _number.Screen + new Vector2(_number.Size.X / 2 + Gap, 0);

        Anim_obj.PlayState(direction == Rising ? "pro_arrow" : "pro_arrow_down");
        After(Seconds, Delete);
    }

    public void Delete() => Node.Remove();

    protected static Node Place(string template, Vector2 at)
    {
        var arrow = Templates.Place("Prefab/PRODUCING/" + template, "Main_panel");
        arrow.At = at;
        return arrow;
    }
}

/// <summary>The arrow of a grade, a price or a score.</summary>
public class Pro_Arrow() : ChangeArrow(Arrow_plusminus)
{
    /// <summary>The direction of the next one.</summary>
    public static int Arrow_plusminus;

    /// <summary>An arrow at this place of the screen.</summary>
    public static Node Show(bool rising, Vector2 at)
    {
        Arrow_plusminus = rising ? Rising : Falling;
        return Place(nameof(Pro_Arrow), at);
    }
}

/// <summary>The arrow of what a member brings or takes away.</summary>
public class Pro_Arrow_down() : ChangeArrow(Arrow_plusminus_down)
{
    /// <summary>The direction of the next one.</summary>
    public static int Arrow_plusminus_down;

    public static Node Show(bool rising, Vector2 at)
    {
        Arrow_plusminus_down = rising ? Rising : Falling;
        return Place(nameof(Pro_Arrow_down), at);
    }
}
