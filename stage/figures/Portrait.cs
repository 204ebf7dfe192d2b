using Lumora.Stage.People;
using SkiaSharp;

namespace Lumora.Stage;

/// <summary>
/// Whoever stands still in a frame that cuts them off, as on a card, is drawn once and then shown as a picture. So a
/// list of many people scrolls as easily as one of pictures.
/// </summary>
public sealed partial class Person
{
    /// <summary>For so many drawings nothing may change first.</summary>
    const int Sittings = 3;

    /// <summary>So many are made in a frame.</summary>
    const int AtOnce = 4;

    /// <summary>A picture that nobody looks at goes after so many milliseconds.</summary>
    const int Kept = 3000;

    readonly record struct Likeness(
        Figure Figure,
        Move? Move,
        float Turn,
        Facing Facing,
        string? Face,
        Show Show,
        bool Ground,
        float Scale,
        float Rise,
        SKRect Frame,
        float Across,
        float Down
    );

    static readonly List<Person> s_portraits = [];
    static readonly SKPaint s_glass = new();
    static long s_frame;
    static int s_made;

    /// <summary>The picture that is shown at the moment.</summary>
    internal SKImage? Portrait { get; private set; }
    Likeness _likeness;
    int _sittings;
    long _seen;

    /// <summary>False: there is no picture, and the person has to be drawn.</summary>
    bool ShowPortrait(
        SKCanvas canvas,
        Node node,
        Figure figure,
        float scale,
        float rise,
        in Pose pose,
        Facing facing,
        Show show,
        float alpha
    )
    {
        if (
            Moves
            || Pictures.Exact
            || node.Parent is not { Proto.Coat.Clip: >= 0 } frame
            || node.Sway != null
            || node.Played != null
            || !Painter.IsUpright(node)
        )
            return false;
        var m = canvas.TotalMatrix;
        if (m.SkewX != 0 || m.SkewY != 0 || m.ScaleX <= 0 || m.ScaleY <= 0)
            return false;
        var box = frame.Box;
        box.Offset(-frame.Slide.X - node._at.X, frame.Slide.Y + node._at.Y);
        var now = new Likeness(
            figure,
            Move,
            pose.Turn,
            facing,
            Face,
            show,
            Ground,
            scale,
            rise,
            box,
            m.ScaleX,
            m.ScaleY
        );
        if (now != _likeness)
        {
            Forget();
            _likeness = now;
        }
        int wide = (int)MathF.Ceiling(box.Width * m.ScaleX),
            high = (int)MathF.Ceiling(box.Height * m.ScaleY);
        if (wide <= 0 || high <= 0)
            return false;
        if (Portrait == null && !Make(wide, high, pose))
            return false;
        float left = MathF.Round(box.Left * m.ScaleX + m.TransX),
            top = MathF.Round(box.Top * m.ScaleY + m.TransY); // on whole pixels, like the card around it
        s_glass.Color = SKColors.White.Faded(alpha);
        _seen = Environment.TickCount64;
        canvas.DrawImage(
            Portrait,
            SKRect.Create((left - m.TransX) / m.ScaleX, (top - m.TransY) / m.ScaleY, wide / m.ScaleX, high / m.ScaleY),
            new SKSamplingOptions(SKFilterMode.Nearest),
            s_glass
        );
        return true;
    }

    bool Make(int wide, int high, in Pose pose)
    {
        if (++_sittings < Sittings || !Figures.Ready)
            return false;
        if (s_frame != Scene.Frame)
        {
            s_frame = Scene.Frame;
            s_made = 0;
        }
        if (s_made++ >= AtOnce)
            return false;
        var l = _likeness;
        using var surface = SKSurface.Create(new SKImageInfo(wide, high));
        var c = surface.Canvas;
        c.Clear();
        c.Scale(l.Across, l.Down);
        c.Translate(-l.Frame.Left, -l.Frame.Top);
        l.Figure.Draw(c, 0, -l.Rise, l.Scale, pose, l.Facing, l.Face, l.Ground, l.Show);
        Portrait = surface.Snapshot();
        s_portraits.Add(this);
        return true;
    }

    void Forget()
    {
        _sittings = 0;
        if (Portrait == null)
            return;
        Portrait.Dispose();
        Portrait = null;
        s_portraits.Remove(this);
    }

    internal static void ForgetOld()
    {
        var before = Environment.TickCount64 - Kept;
        for (var i = s_portraits.Count - 1; i >= 0; i--)
            if (s_portraits[i]._seen < before)
                s_portraits[i].Forget();
    }
}
