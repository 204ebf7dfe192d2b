using System.Numerics;

namespace Lumora;

/// <summary>How a group lines up in a story: where the heads are, and how the camera takes them all in.</summary>
sealed record StoryLineUp(IReadOnlyList<Vector2> Places, float Zoom, float Lift, Vector2? BubbleAt = null)
{
    const float OneRowZoom = 2.3f;
    const float OneRowLift = 375;

    public static StoryLineUp Of(int members) =>
        members switch
        {
            <= 1 => OneRow(0),
            2 => OneRow(-105, 105),
            3 => OneRow(-187, 0, 187),
            4 => TwoRows(0),
            5 => TwoRows(-99, 99),
            6 => TwoRows(-187, 0, 187),
            7 => TwoRows(-235, -77, 77, 235),
            8 => ThreeRows(Row(y: -3, 0)),
            9 => ThreeRows(Row(y: 23, -77, 77)),
            _ => ThreeRows(Row(y: 23, -187, 0, 187)),
        };

    static StoryLineUp OneRow(params float[] places) => new(Row(y: -159, places), OneRowZoom, OneRowLift);

    static StoryLineUp TwoRows(params float[] back) =>
        new([.. Row(y: -159, -187, 0, 187), .. Row(y: -31, back)], Zoom: 2.1f, Lift: 135);

    static StoryLineUp ThreeRows(Vector2[] back) =>
        new(
            [.. Row(y: -225, -187, 0, 187), .. Row(y: -117, -235, -77, 77, 235), .. back],
            Zoom: 2,
            Lift: 120,
            BubbleAt: new(0, 391)
        );

    static Vector2[] Row(float y, params float[] places) => [.. places.Select(x => new Vector2(x, y))];
}

/// <summary>One member of that line-up. Its object is named "Event_Group_member/" and the member's id.</summary>
public class Event_Group_member : Component
{
    public Node figure;

    protected override void FirstFrame() => setImg();

    public void setImg()
    {
        if (Node.NamedCharacter is { } member)
            Wardrobe.Dress(figure, member);
    }
}
