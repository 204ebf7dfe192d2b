using System.Numerics;
using SkiaSharp;

namespace Lumora;

/// <summary>Finds what the player is to touch next: the light and the pointer fly there, and the guide keeps out of the way.</summary>
public partial class TUTORIAL
{
    /// <summary>Heights of the guide, the best one first; and under a window, without the figure.</summary>
    static readonly float[] s_heights = [-440, -1500, 345, 1150];
    const float UnderWindow = -1640;

    Step _step = Step.From(0);

    /// <summary>How many things of the step have been tapped, and which.</summary>
    int _done;
    readonly List<Node> _tapped = [];
    Node? _last;

    /// <summary>What lies over the first thing of the step.</summary>
    Node? _highlight;
    Node? _meant,
        _top;

    /// <summary>What the player is to touch now; null while the step waits or its thing is not there yet.</summary>
    public Node? Meant => _step.WaitsForNext ? Next_btn : _meant;

    /// <summary>The place that stays bright, in units of the canvas; empty without one. It flies from thing to thing.</summary>
    public SKRect Light { get; private set; }

    /// <summary>A window with a veil of its own is open.</summary>
    public bool Window { get; private set; }

    /// <summary>The pointer shows it too; what belongs to the guide's words needs none.</summary>
    public bool Points => !_step.Slim && _meant != null && _meant.Above<TUTORIAL>() == null;

    /// <summary>All but that place is dimmed.</summary>
    public bool Dims => !Window && !_step.Bright && Gray_panel!.Shown;
    SKRect _goal;
    float _height = s_heights[0];

    void Begin()
    {
        _done = 0;
        _tapped.Clear();
        _last = Touch.Last;
        _meant = null;
        _highlight?.Remove();
        _highlight = _step.Highlight == "" ? null : Templates.Place("Prefab/TUTORIAL/" + _step.Highlight, Node);
        if (TutorialArrow is not { Removed: false })
            InstantBlueArrow();
        TutorialArrow!.Active = true;
        if (Gray_panel!.Removed || Gray_panel.Parent == Node)
            Gray_panel.MoveTo(Node, index: 0);
        Gray_panel.Active = true;
        Look();
    }

    void Look()
    {
        var top = Panels.Top?.Node;
        var asked = top?.IsOver(Node) == true; // a question lies over everything
        CountTap();
        _meant = _step.WaitsForNext || asked ? null : FindMeant();
        if (_meant == null && _done > 0)
        {
            _done = 0;
            _tapped.Clear();
        } // something was left out: from the beginning
        var lit = _meant ?? (_step.Light == "" || asked ? null : Scene.Find(_step.Light));
        _goal = lit == null ? default : Around(lit);
        if (_highlight is { Removed: false })
        {
            _highlight.Alpha = _meant != null && _done == 0 ? 1 : 0;
            if (_meant != null)
                _highlight.Screen = _meant.Screen;
        }
        if (top != _top)
        {
            _top = top;
            Skip_btn.X = top?.Family().Any(n => n.Sprite == "ui/close" && n.Screen.Y > 1400) == true ? 510 : 656;
        } // beside the panel's close button
        Window = top?.Children.Any(c => c.Active && c.Sprite == "ui/cover") == true;
        if (!Window && !_step.Bright && _meant != null && !(Gray_panel!.Shown && Gray_panel.IsOver(_meant)))
        {
            Gray_panel.MoveTo(Node, index: 0);
            Gray_panel.Active = true;
        } // a panel has put it away
        PlaceGuide(asked);
    }

    void PlaceGuide(bool asked)
    {
        Guide.Active = !Window || asked || _meant != null || _step.WaitsForNext;
        Speaker.Active = !_step.Slim && (!Window || !Points);
        _height =
            !Points || !Window && !Covers(_step.Height) ? _step.Height
            : Window ? UnderWindow
            : s_heights.FirstOrDefault(y => !Covers(y), s_heights[0]);
    }

    /// <summary>At this height the guide would hide the thing, or the pointer above it.</summary>
    bool Covers(float height) => 295 - _goal.Top > height - 195 && -_goal.Bottom < height + 720;

    protected override void EveryFrame()
    {
        var near = MathF.Min(1, Scene.Delta * 12);
        if (_goal != Light)
        {
            Light =
                _goal.IsEmpty || Light.IsEmpty
                    ? _goal
                    : new(
                        To(Light.Left, _goal.Left),
                        To(Light.Top, _goal.Top),
                        To(Light.Right, _goal.Right),
                        To(Light.Bottom, _goal.Bottom)
                    );
            Gray_panel!.Changed();
        }
        Guide.Y = To(Guide.Y, _height - TUTO_OBJ!.Y);

        float To(float from, float to) => MathF.Abs(to - from) < 1 ? to : from + (to - from) * near;
    }

    void CountTap()
    {
        if (Touch.Last is not { } last || last == _last)
            return;
        _last = last;
        for (var i = _done; i < _step.Things.Length; i++)
            if (Is(last, _step.Things[i]))
            {
                _done = i + 1;
                _tapped.Add(last);
                return;
            }
    }

    static bool Is(Node n, string[] thing) =>
        Array.IndexOf(thing, n.Name) >= 0 || n.Proto?["tap"] is { } tap && Array.IndexOf(thing, tap) >= 0;

    Node? FindMeant()
    {
        for (var i = _done; i < _step.Things.Length; i++)
            if (Seek(Scene.Root, _step.Things[i]) is { } next)
                return next;
        return Seek(Scene.Root, _step.WayBack);
    }

    /// <summary>The first one that a finger reaches and has not touched yet.</summary>
    Node? Seek(Node n, string[] thing)
    {
        if (!n.Active || n.Alpha <= 0 || thing.Length == 0)
            return null;
        if (Is(n, thing) && !_tapped.Contains(n) && Touch.At(n) == n)
            return n;
        for (var i = 0; i < n.Children.Count; i++)
            if (Seek(n.Children[i], thing) is { } found)
                return found;
        return null;
    }

    static SKRect Around(Node n)
    {
        var half = n.Size * n.ScreenScale / 2 + new Vector2(24);
        var at = n.Screen;
        const float edge = Scene.Width / 2 - 33;
        return new(MathF.Max(-edge, at.X - half.X), -at.Y - half.Y, MathF.Min(edge, at.X + half.X), half.Y - at.Y);
    }
}
