using System.Numerics;

namespace Lumora;

/// <summary>
/// How much of the building is seen. The folded bars of sales must not cover cat and bird, who wait before it: the view
/// rises as far as the tabs at the top let it, and then the building is drawn smaller.
/// </summary>
public partial class office_controll
{
    /// <summary>The height at which the focus of the building's plan is seen.</summary>
    const float Middle = 210;

    /// <summary>The lower edge of the tabs at the top of the screen.</summary>
    const float Ceiling = 1190;

    /// <summary>How fast it makes room, in shares of the way a second.</summary>
    const float Pace = 14;

    /// <summary>What a sale makes of the usual view: how large it is, and how much higher.</summary>
    readonly record struct View(float Share, float Lift)
    {
        Vector2 Up => new(0, Lift);

        /// <summary>Where a place of the usual view is seen.</summary>
        public Vector2 Of(Vector2 place) => place * Share + Up;

        public Vector2 Usual(Vector2 place) => (place - Up) / Share;
    }

    View _view = new(1, 0);

    static View ViewBesideSales
    {
        get
        {
            var plan = BuildingPlan.Now;
            var roof = HeightOf(plan.Roof);
            var ground = HeightOf(plan.Ground);
            var lifted = MathF.Max(ground, SaleBar.FoldedTop);
            var share = MathF.Min(1, (MathF.Max(roof, Ceiling) - lifted) / (roof - ground));
            return new(share, lifted - ground * share);
        }
    }

    /// <summary>Where a height of the building's picture is usually seen.</summary>
    static float HeightOf(float height) => (height - BuildingPlan.Now.Focus.Y) * BuildingPlan.Now.Zoom + Middle;

    /// <summary>Where the upper left corner of all that can be scrolled is seen.</summary>
    Vector2 Corner
    {
        get => new Vector2(-1, 1) * (Scroll.Size / 2 + Scroll.Get<Scroll>()!.Position) + Scroll.At;
        set => Scroll.Get<Scroll>()!.Position = new Vector2(-1, 1) * (value - Scroll.At) - Scroll.Size / 2;
    }

    /// <summary>Brings the whole house onto the screen.</summary>
    public void office_scroll_check()
    {
        var plan = BuildingPlan.Now;
        var sky = scroll_list.Size.Y - backgroundImg.Size.Y / 2;
        var left = (-scroll_list.Size.X / 2 - plan.Focus.X) * plan.Zoom;
        Look(ViewBesideSales, new(left, HeightOf(sky)));
    }

    protected override void EveryFrame()
    {
        var goal = ViewBesideSales;
        if (_view == goal)
            return;

        var step = MathF.Min(1, Scene.Delta * Pace);
        var next = new View(float.Lerp(_view.Share, goal.Share, step), float.Lerp(_view.Lift, goal.Lift, step));
        var isThere = MathF.Abs(next.Lift - goal.Lift) < 1;
        Look(isThere ? goal : next, _view.Usual(Corner));
    }

    void Look(View view, Vector2 usualCorner)
    {
        _view = view;
        scroll_list.Scale = new(BuildingPlan.Now.Zoom * view.Share);
        Corner = view.Of(usualCorner);
    }
}
