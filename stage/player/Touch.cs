using System.Numerics;

namespace Lumora.Stage;

public sealed partial class Node
{
    /// <summary>What lies outside its box is neither seen nor touched.</summary>
    internal bool Cuts => Clips || Proto?.Coat.Clip >= 0;
}

/// <summary>
/// Fingers, the mouse and its wheel, in canvas units. What is drawn on top and answers gets the touch; nothing beneath
/// it does. A button acts when it is let go, whatever moves; with at-once="1" when the finger comes down.
/// </summary>
public static class Touch
{
    /// <summary>A finger may slip so far off a button, or move so far before it scrolls.</summary>
    const float Slip = 30;

    /// <summary>A smaller button answers a little beside it too, so that a thumb finds it.</summary>
    const float Least = 126;

    /// <summary>So soon after a tap, another one beside it is the second half of a double click.</summary>
    const double DoubleClickSeconds = .3;

    sealed class Finger
    {
        public long Id;
        public Node? Button;
        public Scroll? Scroll;
        public Entry? Entry;
        public Vector2 From,
            At;
        public bool Scrolls,
            Inside;
    }

    /// <summary>The finger of <see cref="Tap"/>.</summary>
    const long OwnFinger = -1;

    static readonly List<Finger> s_fingers = [];

    /// <summary>The latest tap that a button answered: when and where it was, and in which panel.</summary>
    static (double Time, Vector2 At, Node? Panel)? s_tap;

    /// <summary>The button pressed last; its handler can ask which one it was.</summary>
    public static Node? Last { get; private set; }

    /// <summary>A finger comes down, moves and goes up; each has a number of its own.</summary>
    public static void Down(long finger, float x, float y)
    {
        Cancel(finger);
        var at = new Vector2(x, y);
        var hit = At(x, y);
        if (IsStray(hit, at))
        {
            if (ActsAtOnce(Last)) // whoever hammers on it goes on for a while when it is gone
                s_tap = s_tap!.Value with { Time = Scene.Time };
            return;
        }
        Entry.Leave(hit);
        var f = new Finger
        {
            Id = finger,
            From = at,
            At = at,
            Scroll = hit?.Above<Scroll>(),
        };
        s_fingers.Add(f);
        var caught = false;
        for (var s = f.Scroll; s != null; s = s.Outer)
            caught |= s.Catch();
        if (caught || hit == null || !Answers(hit))
            return;
        if (hit.CanTap && ActsAtOnce(hit))
        {
            Answer(hit, at);
            return;
        }
        f.Button = hit;
        f.Inside = true;
        f.Entry = hit.Get<Entry>();
        if (!hit.CanTap)
            return;
        if (f.Entry != null)
            f.Entry.Touched(at);
        else
            Movement.Press(hit);
    }

    public static void Move(long finger, float x, float y)
    {
        if (s_fingers.Find(f => f.Id == finger) is not { } f)
            return;
        var at = new Vector2(x, y);
        var way = at - f.From;
        if (!f.Scrolls && f.Scroll != null && MathF.Max(MathF.Abs(way.X), MathF.Abs(way.Y)) > Slip)
        {
            var across = MathF.Abs(way.X) > MathF.Abs(way.Y);
            var s = f.Scroll;
            while (s != null && !s.Goes(across))
                s = s.Outer;
            if (s != null)
            {
                Loose(f);
                f.Button = null;
                f.Scroll = s;
                f.Scrolls = true;
                f.At = at; // from here on, so that it does not jump
                s.Hold();
            }
        }
        if (f.Scrolls)
            f.Scroll!.Drag(at - f.At);
        f.At = at;
        if (f.Button is not { } b)
            return;
        if (f.Entry != null)
        {
            if (way != default)
                f.Entry.Dragged(at);
            return;
        }
        var inside = Reaches(f, b, at);
        if (inside == f.Inside)
            return;
        f.Inside = inside;
        if (!b.CanTap)
            return;
        if (inside)
            Movement.Press(b);
        else
            Movement.Release(b);
    }

    public static void Up(long finger, float x, float y)
    {
        Move(finger, x, y);
        if (s_fingers.Find(f => f.Id == finger) is not { } f)
            return;
        s_fingers.Remove(f);
        if (f.Scrolls)
            f.Scroll!.Let();
        if (f.Button is not { } b)
            return;
        Loose(f);
        if (!Reaches(f, b, new(x, y)))
            return;

        if (b.CanTap)
            Answer(b, new(x, y));
        else
            Movement.Refuse(b);
    }

    /// <summary>
    /// A double click is meant for one button. Its second half takes nothing in a panel that the first has opened or
    /// laid bare: it might pay for what nobody has chosen, or throw away a plan.
    /// </summary>
    static bool IsStray(Node? hit, Vector2 at) =>
        s_tap is { } first
        && Scene.Time - first.Time < DoubleClickSeconds
        && Vector2.Distance(at, first.At) < Least
        && PanelOf(hit) != first.Panel;

    /// <summary>The panel that it lies in, or the screen: a place where the player walks is not among the panels.</summary>
    static Node? PanelOf(Node? node)
    {
        while (node != null && node.Proto?.Habit?.Opens != "screen" && !Panels.All.Any(open => open.Node == node))
            node = node.Parent;
        return node;
    }

    static bool ActsAtOnce(Node? b) => b?.Proto?.Is("at-once") == true;

    static void Answer(Node b, Vector2 at)
    {
        s_tap = (Scene.Time, at, PanelOf(b));
        var soundsBefore = Sound.Starts;
        Last = b;
        if (b.Tapped != null)
            Scene.Run(b.Tapped);
        if (Sound.Starts == soundsBefore)
            Sound.Click();
    }

    /// <summary>The system took the finger away: nothing happens.</summary>
    public static void Cancel(long finger)
    {
        if (s_fingers.Find(f => f.Id == finger) is not { } f)
            return;
        s_fingers.Remove(f);
        Loose(f);
        if (f.Scrolls)
            f.Scroll!.Let();
    }

    /// <summary>
    /// The wheel turned over this place; the list moves by so many units, upwards and to the right being positive.
    /// </summary>
    public static void Wheel(float x, float y, float dx, float dy)
    {
        var list = At(x, y)?.Above<Scroll>();
        while (list != null && !list.Wheel(WheelWay(list, dx, dy)))
            list = list.Outer;
    }

    /// <summary>
    /// Most mice have one wheel only: it also moves a list sideways, unless the page around it scrolls.
    /// </summary>
    static Vector2 WheelWay(Scroll list, float dx, float dy)
    {
        if (list.Lies && list.Goes(across: true) && list.Outer?.Goes(across: false) != true)
            return new(dx - dy, 0);

        return new(list.Goes(across: true) ? dx : 0, list.Goes(across: false) ? dy : 0);
    }

    /// <summary>A tap as a player makes it, who has seen what the one before has done.</summary>
    public static void Tap(float x, float y)
    {
        s_tap = null;
        Down(OwnFinger, x, y);
        Up(OwnFinger, x, y);
    }

    /// <summary>
    /// The button that the Enter key takes: enter="1" in the kit or a template says which ones stand out. Of those in
    /// reach it is the one in front.
    /// </summary>
    public static Node? Outstanding() =>
        Scene
            .Root.Family()
            .LastOrDefault(n => n.Proto?.Is("enter") == true && n.Tapped != null && n.Shown && At(n) == n);

    static void Loose(Finger f)
    {
        if (f.Button is { CanTap: true } b && f.Inside && f.Entry == null)
            Movement.Release(b);
        f.Inside = false;
    }

    internal static void Clear()
    {
        s_fingers.Clear();
        s_tap = null;
        Last = null;
        Entry.Leave();
    }

    // ---------------------------------------------------------------- who is touched

    static bool Answers(Node n) => n.Tapped != null || !n.CanTap || n.Get<Entry>() != null;

    /// <summary>
    /// What gets a tap at this place: a button, or something solid that keeps it from what is beneath. Null: nothing
    /// does.
    /// </summary>
    public static Node? At(float x, float y)
    {
        Layout.Update();
        return MathF.Abs(x) <= Scene.Width / 2 && MathF.Abs(y) <= Scene.Height / 2
            ? Hit(Scene.Root, new(x, y), null)
            : null;
    }

    /// <summary>What gets a tap at the middle of this object.</summary>
    public static Node? At(Node node) => At(node.Screen.X, node.Screen.Y);

    /// <summary>
    /// The finger still lies on the button, or hardly beside it, and nothing has come between. While it rests, a card may
    /// turn over beneath it, and bring a button of its own there.
    /// </summary>
    static bool Reaches(Finger finger, Node button, Vector2 at)
    {
        var hit = button.Shown ? Hit(Scene.Root, at, button) : null;
        if (hit == button)
            return true;

        var rests = Vector2.Distance(finger.From, at) <= Slip;
        return rests && hit?.Tapped != null && hit.IsIn(button);
    }

    static Node? Hit(Node n, Vector2 p, Node? pressed)
    {
        if (!n.Active || n.Alpha <= 0 || n.Played?.Alpha <= 0 || !Matrix3x2.Invert(n.Local, out var back))
            return null;
        p = Vector2.Transform(p, back);
        if (n.Cuts && !Inside(n, p, 0))
            return null;
        for (var i = n.Children.Count - 1; i >= 0; i--)
            if (Hit(n.Children[i], p - n.Slide, pressed) is { } hit)
                return hit;
        if (!n.Solid && !Answers(n))
            return null;
        if (n.Size == default)
            return n.Children.Any(c => Covers(c, p - n.Slide)) ? n : null;
        var more = n == pressed ? Slip : 0;
        var least = n.Tapped != null ? Least : 0;
        return Inside(n, p, more, least) ? n : null;
    }

    static bool Inside(Node n, Vector2 p, float more, float least = 0)
    {
        var b = n.Box;
        b.Inflate(MathF.Max(more, (least - b.Width) / 2), MathF.Max(more, (least - b.Height) / 2));
        return p.X >= b.Left && p.X <= b.Right && -p.Y >= b.Top && -p.Y <= b.Bottom;
    }

    /// <summary>A button without a size of its own is as large as what it shows.</summary>
    static bool Covers(Node n, Vector2 p)
    {
        if (!n.Active || n.Alpha <= 0 || !Matrix3x2.Invert(n.Local, out var back))
            return false;
        p = Vector2.Transform(p, back);
        return Inside(n, p, 0) && n.Size != default || n.Children.Any(c => Covers(c, p - n.Slide));
    }
}
