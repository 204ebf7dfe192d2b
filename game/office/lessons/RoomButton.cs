namespace Lumora;

/// <summary>
/// One of the <see cref="Train_Btn"/> buttons. It lies over its whole room, and tells what a lesson costs.
/// </summary>
public class RoomButton : Component
{
    /// <summary>What stays free between the sign and the edges of the screen or of the room.</summary>
    const float Margin = 18;

    /// <summary>Less of a sign says nothing. The room is tapped all the same.</summary>
    const float NarrowestSign = 360;

    /// <summary>They float over the building, and higher still above the bars of the sales.</summary>
    static readonly string[] s_floating = ["chain_handle", "HPBtn_obj", "All_HPBtn_obj", "move_btn"];

    Node offer,
        sign,
        subject,
        cost;

    float _widestSign;

    Lesson Lesson => field ??= Lesson.All.First(lesson => Node.Name.StartsWith(lesson.Studio.Name + "_"));

    protected override void FirstFrame()
    {
        Node.At = RoomLook.Of(Lesson.Studio).Middle;
        _widestSign = sign.Size.X;
        subject.Row = Lesson.CaptionRow;
        cost.Text = $"-{Lesson.Cost:0.#}";
        EveryFrame();
    }

    /// <summary>
    /// The building is wider than the screen: the sign shrinks to the part of the room that is seen, and never leaves
    /// the room, where it would hide another sign and not be touched.
    /// </summary>
    protected override void EveryFrame()
    {
        offer.Active = !Lesson.IsBusy;

        var zoom = Node.ScreenScale.X;
        var (leftEdge, rightEdge) = FreeEdges();
        var left = MathF.Max(-Node.Size.X / 2, (leftEdge - Node.Screen.X) / zoom) + Margin;
        var right = MathF.Min(Node.Size.X / 2, (rightEdge - Node.Screen.X) / zoom) - Margin;
        var width = MathF.Min(_widestSign, (right - left) / sign.Scale.X);
        sign.Active = width >= NarrowestSign;
        if (!sign.Active)
            return;

        var half = width * sign.Scale.X / 2;
        sign.Size = sign.Size with { X = width };

        // A sign that takes all the room has only one place, which rounding may turn around.
        var leftmost = left + half;
        sign.X = Math.Clamp(0, leftmost, MathF.Max(leftmost, right - half));
    }

    /// <summary>What the screen leaves free at the height of the sign, between the buttons that float there.</summary>
    (float Left, float Right) FreeEdges()
    {
        var left = -Scene.Width / 2f;
        var right = Scene.Width / 2f;
        var height = sign.Screen.Y;
        foreach (var button in s_floating.Select(name => Scene.Find(name)).OfType<Node>().Where(node => node.Shown))
        {
            var reach = button.Size * button.ScreenScale / 2;
            if (MathF.Abs(button.Screen.Y - height) > reach.Y + sign.Size.Y * sign.ScreenScale.Y / 2)
                continue;

            if (button.Screen.X > Node.Screen.X)
                right = MathF.Min(right, button.Screen.X - reach.X);
            else
                left = MathF.Max(left, button.Screen.X + reach.X);
        }

        return (left, right);
    }
}
