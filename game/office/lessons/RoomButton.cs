namespace Lumora;

/// <summary>
/// One of the <see cref="Train_Btn"/> buttons. It lies over its whole room, and tells what a lesson costs.
/// </summary>
public class RoomButton : Component
{
    /// <summary>So near to the edge of the screen the middle of the sign may come.</summary>
    const float SignMargin = 270;

    Node offer,
        sign,
        subject,
        cost;

    Lesson Lesson => field ??= Lesson.All.First(lesson => Node.Name.StartsWith(lesson.Studio.Name + "_"));

    protected override void FirstFrame()
    {
        Node.At = RoomLook.Of(Lesson.Studio).Middle;
        subject.Row = Lesson.CaptionRow;
        cost.Text = $"-{Lesson.Cost:0.#}";
        EveryFrame();
    }

    /// <summary>The building is wider than the screen: the sign slides to the part of the room that is seen.</summary>
    protected override void EveryFrame()
    {
        const float Edge = Scene.Width / 2 - SignMargin;
        var reach = Node.Size.X / 2;
        var inSight = Math.Clamp(Node.Screen.X, -Edge, Edge) - Node.Screen.X;
        sign.X = Math.Clamp(inSight / Node.ScreenScale.X, -reach, reach);
        offer.Active = !Lesson.IsBusy;
    }
}
