using System.Numerics;

namespace Lumora;

/// <summary>
/// How much of the building is seen. The folded bars of sales must not cover cat and bird, who wait before it: it rises
/// as far as the tabs at the top let it, and then it is drawn smaller.
/// </summary>
public partial class office_controll
{
    /// <summary>The lower edge of the tabs at the top of the screen.</summary>
    const float Ceiling = 1190;

    /// <summary>What the sales make of the usual sight: how large it is, and how much higher.</summary>
    readonly record struct Sight(float Share, float Lift)
    {
        Vector2 Up => new(0, Lift);

        public Vector2 Of(Vector2 usualPlace) => usualPlace * Share + Up;

        public Vector2 Usual(Vector2 place) => (place - Up) / Share;
    }

    Sight _sight = new(1, 0);

    static Sight SightBesideSales
    {
        get
        {
            var plan = BuildingPlan.Now;
            var roof = plan.OnCanvas(plan.Roof);
            var ground = plan.OnCanvas(plan.Ground);
            var lifted = MathF.Max(ground, SaleBar.FoldedTop);
            var share = MathF.Min(1, (MathF.Max(roof, Ceiling) - lifted) / (roof - ground));
            return new(share, lifted - ground * share);
        }
    }

    /// <summary>Where the upper left corner of all that can be scrolled is.</summary>
    Vector2 Corner
    {
        get => Scroll.At + new Vector2(-1, 1) * (Scroll.Size / 2 + Scroll.Get<Scroll>()!.Position);
        set => Scroll.Get<Scroll>()!.Position = new Vector2(-1, 1) * (value - Scroll.At) - Scroll.Size / 2;
    }

    /// <summary>Brings the whole house onto the screen.</summary>
    public void office_scroll_check()
    {
        var plan = BuildingPlan.Now;
        var left = (-scroll_list.Size.X / 2 - plan.Focus.X) * plan.Zoom;
        var topOfSky = scroll_list.Size.Y - backgroundImg.Size.Y / 2;
        Look(SightBesideSales, new(left, plan.OnCanvas(topOfSky)));
    }

    protected override void EveryFrame()
    {
        var goal = SightBesideSales;
        if (_sight == goal)
            return;

        var step = MathF.Min(1, Scene.Delta * SaleBar.Pace);
        var next = new Sight(float.Lerp(_sight.Share, goal.Share, step), float.Lerp(_sight.Lift, goal.Lift, step));
        var isThere = MathF.Abs(next.Lift - goal.Lift) < 1;
        Look(isThere ? goal : next, _sight.Usual(Corner));
    }

    void Look(Sight sight, Vector2 usualCorner)
    {
        _sight = sight;
        scroll_list.Scale = new(BuildingPlan.Now.Zoom * sight.Share);
        Corner = sight.Of(usualCorner);
    }
}
