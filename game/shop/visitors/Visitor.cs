using System.Numerics;

namespace Lumora;

/// <summary>Somebody who waits before the building, above the bars of the sales.</summary>
public abstract class Visitor : Component
{
    const float Gap = 15;

    /// <summary>In the units of the building's picture.</summary>
    private protected abstract Vector2 Place { get; }

    /// <summary>How far its picture hangs below its point.</summary>
    protected abstract float Reach { get; }

    /// <summary>How far it moves to the right when it is lifted.</summary>
    protected virtual float Aside => 0;

    protected void Wait() => Node.At = PlaceAboveBars;

    Vector2 PlaceAboveBars
    {
        get
        {
            var plan = BuildingPlan.Now;
            var hidden = SaleBar.FoldedTop + Gap - plan.OnCanvas(Place.Y - Reach);
            return hidden > 0 ? Lifted(hidden / plan.Zoom) : Place;
        }
    }

    protected virtual Vector2 Lifted(float by) => Place + new Vector2(Aside, by);

    protected override void EveryFrame()
    {
        var place = PlaceAboveBars;
        if (Node.At != place)
            Movement.Glide(Node, place);
    }
}
